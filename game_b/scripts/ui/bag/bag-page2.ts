/*
 * Opens a bag for one purpose, whose type decides the title, the items listed and the context
 * copied into each cell. That context travels through the cell to the details page, which turns it
 * into a message for the opener. The details page then sends a second message, on which this bag
 * closes.
 */
import { Label } from "#engine/draw";
import { ScrollView } from "#engine/widgets";
import { BAG_TYPE, COMMAND_TYPE, ComponentBase, type Message } from "../../core";
import type { BagContext, BagOpenData } from "./bag-data";
import { CellList } from "./cell-list";
import { listFor } from "./listing";

/**
 * The Record type makes a title compulsory: a new BAG_TYPE doesn't compile until it has one here.
 */
const TITLES: Record<BAG_TYPE, string> = {
  [BAG_TYPE.stall]: "货仓",
  [BAG_TYPE.farm]: "农仓",
  [BAG_TYPE.jade]: "原石",
  [BAG_TYPE.jadeSlicing]: "玉石",
  [BAG_TYPE.auction]: "拍卖",
};

/**
 * The bag for a certain purpose: lists only suitable items, and sends the selected one as a message to the page that
 * opened it.
 */
export class BagPage2 extends ComponentBase<BagOpenData> {
  override bCoverScreen = true;

  override initBtnEvent(): void {
    this.onTap("closeBtn", this.closePage);
  }

  override initView(): void {
    this.rc.get("titleLb", Label).text = TITLES[this.data.bagType];
    this.refreshBagSv();
  }

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.closeBag2) this.closePage();
  }

  async refreshBagSv(): Promise<void> {
    const list = new CellList(this.rc.get("bagSv", ScrollView), this.rc.get("emptyNd"));
    // The list is filled after a wait, and not at all if the wait reports false.
    if (!(await this.wait())) return;
    const { bagType } = this.data;
    const context = contextOf(this.data);
    // Positions start at 1 because the tutorial looks for the cell with position 1.
    list.fill(listFor(bagType).map((item, index) => ({ ...item, ...context, bagType, bagPosId: index + 1 })));
  }
}

/**
 * Stones and slices have no place id to pass on, so a flag tells the details page which action to
 * offer.
 */
function contextOf({ bagType, stallPosId, farmPosId, autionStallId }: BagOpenData): BagContext {
  switch (bagType) {
    case BAG_TYPE.stall:
      return { stallPosId };
    case BAG_TYPE.farm:
      return { farmPosId };
    case BAG_TYPE.jade:
      return { bSlicing: true };
    case BAG_TYPE.jadeSlicing:
      return { bSculpture: true };
    case BAG_TYPE.auction:
      return { autionStallId };
  }
}
