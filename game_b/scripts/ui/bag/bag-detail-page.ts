/*
 * Fills a dialog from one bag entry and derives its button from the context that came with the
 * entry. The same derivation gives the button's label when the view is built and the message to
 * send when it is tapped, so the two can't disagree. Confirming sends the item to the waiting
 * page, tells the bag to close and then closes the dialog. Tutorial hints are attached to the
 * button once the page has opened.
 */
import { Label, Sprite } from "#engine/draw";
import type { Point } from "#engine/math";
import type { Node } from "#engine/node";
import { COMMAND_TYPE, ComponentBase, Core, GameUtil, GUIDE_STAGE, MESSAGE_TYPE, Util, windowAround } from "../../core";
import type { BagDetailData } from "./bag-data";

/** Step of the farm's tutorial. */
const PLANTING = 3;
/** The dialog is this much lower if it has no button. */
const BUTTON_HEIGHT = 134;

/** Shows the details of an item in the bag, and lets the player select it for the page that opened the bag. */
export class BagDetailPage extends ComponentBase<BagDetailData> {
  fingerNd?: Node;

  override initBtnEvent(): void {
    this.onTap("closeBtn", this.closePage);
    this.onTap("sureBtn", this.sureBtnEvent);
  }

  override initView(): void {
    // A count passed with the item wins over the entry's own: a stack of 3 with one unit in the
    // auction arrives with 2 and shows "x2".
    const { itemData, itemConfig, itemNum = itemData.itemNum } = this.data;
    const write = (key: string, words: string) => {
      this.rc.get(key, Label).text = words;
    };
    write("nameLb", itemConfig.Name);
    write("numLb", itemNum > 1 ? `x${itemNum}` : "");
    // Rounding comes before the fallback, so an entry price of 0.8 becomes 0 and the configured
    // cost is shown instead.
    write("priceLb", `单价：${Math.floor(itemData.itemPrice ?? 0) || Math.floor(itemConfig.Cost)}`);
    write("descLb", itemConfig.Text ?? "");
    GameUtil.loadBagItemSpFr(this.rc.get("iconSp", Sprite), itemConfig.ItemId);
    Util.lightTurnAct(this.rc.get("lightNd"));
    const [button, action] = [this.rc.get("sureBtn"), this.#action()];
    this.findComp(button, "top/title", Label)!.text = action?.label ?? "";
    button.active = action !== undefined;
    if (!action) this.findNode("mainLayer")!.height -= BUTTON_HEIGHT;
  }

  override afterOpenPage(): void {
    this.refreshGuide();
  }

  refreshGuide(): void {
    const button = this.rc.get("sureBtn");
    Core.guide.openGuidePage(GUIDE_STAGE.stall, button, windowAround(button));
    if (GameUtil.isFarmGuideStep(PLANTING)) this.showGuideClick(button);
    Core.guide.addFingerClick(GUIDE_STAGE.jadeSlicing, button);
    Core.guide.addFingerClick(GUIDE_STAGE.jadeSculpture, button);
  }

  async showGuideClick(node: Node, pos?: Point): Promise<void> {
    // The field holds one finger, so the one it has is destroyed before its reference is replaced.
    this.hideGuideClick();
    this.fingerNd = await GameUtil.showFingerClick(node, { pos });
  }

  hideGuideClick(): void {
    this.fingerNd?.destroy();
    this.fingerNd = undefined;
  }

  /** The item is sent to its receiver first, then the bag is closed. */
  sureBtnEvent(): void {
    this.#action()?.send();
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.closeBag2);
    this.closePage();
  }

  /**
   * The first context value that is set decides, and ids are tested for truthiness, so 0 counts as
   * not set. An item from the general bag has none of them and gets undefined, which hides the
   * button.
   */
  #action(): { label: string; send: () => void } | undefined {
    const { itemData, itemConfig, stallPosId, farmPosId, bSlicing, bSculpture, autionStallId } = this.data;
    // Holds the bag's own entry, so the receiver works on the same object that the bag lists. The
    // reduced count isn't passed on.
    const picked = { itemData, itemConfig };
    const { ui } = MESSAGE_TYPE;
    const { mc, guide } = Core;
    if (stallPosId)
      return {
        label: "上货",
        send() {
          mc.sendCustomMessage(ui, COMMAND_TYPE.stallAddItem, { ...picked, stallPosId });
          guide.closeGuidePage(GUIDE_STAGE.stall);
        },
      };
    if (farmPosId)
      return {
        label: "种植",
        send() {
          mc.sendCustomMessage(ui, COMMAND_TYPE.farmAddItem, { ...picked, farmPosId });
          GameUtil.finishFarmGuide(PLANTING);
        },
      };
    if (bSlicing)
      return {
        label: "切割",
        send() {
          mc.sendCustomMessage(ui, COMMAND_TYPE.slicingAddItem, picked);
          if (guide.guideStep === 1) guide.refreshGuideStep(GUIDE_STAGE.jadeSlicing);
        },
      };
    if (bSculpture)
      return {
        label: "雕刻",
        send() {
          mc.sendCustomMessage(ui, COMMAND_TYPE.sculptureAddItem, picked);
          if (guide.guideStep === 1) guide.refreshGuideStep(GUIDE_STAGE.jadeSculpture);
        },
      };
    if (autionStallId)
      return {
        label: "拍卖",
        send: () => mc.sendCustomMessage(ui, COMMAND_TYPE.auctionAddItem, { ...picked, autionStallId }),
      };
  }
}
