/*
 * Shows one bag entry as a cell and opens its details on a tap, handing over the context that the
 * bag attached to it. It also places the tutorial's hint on the first cell, with the kind of hint
 * chosen by the bag's purpose. A tap removes the hints, and closing the details asks for them
 * again.
 */
import type { Point } from "#engine/math";
import type { Node } from "#engine/node";
import { BAG_TYPE, ComponentBase, Core, GameUtil, GUIDE_STAGE, LAYER, UI_PATH } from "../../core";
import type { BagCellData, BagDetailData } from "./bag-data";
import type { BagDetailPage } from "./bag-detail-page";
import { isAskedFor } from "./listing";

/** Step of the farm's tutorial. */
const PLANTING = 3;
const SPOTLIGHT = { width: 150, height: 150 };

/** A cell of a bag. A tap opens the item's details. */
export class BagItem extends ComponentBase<BagCellData> {
  fingerNd?: Node;

  override initBtnEvent(): void {
    this.onTap(this.node, this.clickEvent);
  }

  override initView(): void {
    const { itemData, itemConfig, itemNum = itemData.itemNum, bagType } = this.data;
    GameUtil.showItem(this.node, itemData, { count: itemNum > 1 ? `x${itemNum}` : "" });
    this.findNode("taskMarkNd")!.active = isAskedFor(bagType, itemConfig.ItemId);
    this.refreshGuide();
  }

  clickEvent(): void {
    // This isn't awaited, so the hints below disappear while the details are still being opened.
    this.#openDetail();
    Core.guide.closeGuidePage(GUIDE_STAGE.stall);
    Core.guide.removeFingerClick(GUIDE_STAGE.jadeSlicing);
    this.hideGuideClick();
  }

  /** The tutorial only uses the first cell. */
  async refreshGuide(): Promise<void> {
    // The details call this when they close, and by then a confirmed selection has already told
    // the bag to close, so the cell may be gone.
    if (!this.node.isValid || this.data.bagPosId !== 1) return;
    const icon = this.findNode("itemSp")!;
    const isFirstStep = Core.guide.guideStep === 1;
    switch (this.data.bagType) {
      case BAG_TYPE.stall:
        if (await this.wait(0.2)) Core.guide.openGuidePage(GUIDE_STAGE.stall, icon, SPOTLIGHT);
        break;
      case BAG_TYPE.jade:
        if (isFirstStep) Core.guide.addFingerClick(GUIDE_STAGE.jadeSlicing, icon);
        break;
      case BAG_TYPE.jadeSlicing:
        if (isFirstStep) Core.guide.addFingerClick(GUIDE_STAGE.jadeSculpture, icon);
        break;
      case BAG_TYPE.farm:
        if (GameUtil.isFarmGuideStep(PLANTING)) this.showGuideClick(icon);
    }
  }

  async showGuideClick(node: Node, pos?: Point): Promise<void> {
    this.hideGuideClick();
    this.fingerNd = await GameUtil.showFingerClick(node, { pos });
  }

  hideGuideClick(): void {
    this.fingerNd?.destroy();
    this.fingerNd = undefined;
  }

  async #openDetail(): Promise<void> {
    // The bag's type and the cell's position stay here; the rest is what the details page needs to
    // choose its action.
    const { bagType, bagPosId, ...data } = this.data;
    const page = await Core.ui.openPage<BagDetailPage>(LAYER.DIALOG_LAYER, UI_PATH.BagDetailPage);
    page?.init({ data: data satisfies BagDetailData, closeCb: () => this.refreshGuide() });
  }
}
