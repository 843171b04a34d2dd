import { Label, Particles } from "#engine/draw";
import { clone, type Node } from "#engine/node";
import { AutoLayout, ScrollView } from "#engine/widgets";
import { PRICE } from "../../../assets/pieces";
import {
  ComponentBase,
  Core,
  GameUtil,
  GUIDE_STAGE,
  type ItemData,
  type OwedReward,
  type Reward,
  Util,
} from "../../core";
import { flyIntoBag } from "./fly-into-bag";

/** More items than this are shown in a scrollable grid. */
const ROW = 5;
/** The dialog is this much higher if it contains a grid. */
const GRID_GROWTH = 240;
const GRID = { runs: "grid", gapX: 51, gapY: 26, margins: { left: 25, right: 25, top: 24, bottom: 24 } };
/** Step of the farm's tutorial: take the seeds. */
const TAKING_SEEDS = 2;
const CUTTING_STAGES = [GUIDE_STAGE.jade, GUIDE_STAGE.jadeSlicing, GUIDE_STAGE.jadeSculpture];

/** The reward dialog. The player gets the items, or twice as many after a video. Opened by `GameUtil.showReward`. */
export class GetItemPage extends ComponentBase<Reward | undefined> {
  #reward!: OwedReward;
  #cells: Node[] = [];

  override initBtnEvent(): void {
    this.onTap("getAwardBtn", this.getAwardBtnEvent);
    this.onTap("getDoubleAwardBtn", this.getDoubleAwardBtnEvent);
  }

  override initData(): void {
    const { itemDataArr = [], bMergeShow = false } = this.data ?? {};
    this.#reward = Core.data.owe(itemDataArr);
    if (bMergeShow) this.#reward.itemDataArr = merge(itemDataArr);
  }

  override initView(): void {
    Util.lightTurnAct(this.rc.get("lightNd"));
    if (this.data?.itemDataArr) this.showAward();
    this.showFarmGuide();
    const takeBtn = this.rc.get("getAwardBtn");
    for (const stage of CUTTING_STAGES) Core.guide.addFingerClick(stage, takeBtn);
  }

  /** If the dialog is closed by another page, the reward is paid without a tap. */
  override onDestroy(): void {
    this.getAward();
    super.onDestroy();
  }

  showAward(): void {
    const { itemDataArr } = this.#reward;
    if (itemDataArr.length > ROW) this.#makeGrid();
    const model = this.rc.get("itemNd");
    this.#cells = itemDataArr.map((item) => {
      const cell = model.parent!.addChild(Object.assign(clone(model), { active: true }));
      GameUtil.showItem(cell, item);
      return cell;
    });
    Util.popAct(this.#cells);
    this.#celebrate();
    const total = itemDataArr.reduce((sum, item) => sum + item.itemNum * priceOf(item), 0);
    this.rc.get("allPriceLb", Label).text = `总价值：[color=${PRICE}]${Util.formatNumUnit(total)}[/color]`;
  }

  getAwardBtnEvent(): void {
    this.#take(1);
  }

  getDoubleAwardBtnEvent(): void {
    GameUtil.watchAd("双倍领取物品", () => this.#take(2));
  }

  /** Pays the reward. Returns false, and gives nothing, if it was already paid. */
  getAward(times = 1): boolean {
    return GameUtil.payReward(this.#reward, times, this.data?.closeCb);
  }

  showFarmGuide(): void {
    if (GameUtil.isFarmGuideStep(TAKING_SEEDS))
      GameUtil.showFingerClick(this.rc.get("getAwardBtn"), { pos: { x: 70, y: 0 } });
  }

  /** Sounds and effects depend on the quality of the best item. */
  #celebrate(): void {
    const qualities = this.#reward.itemDataArr.map(({ itemId }) => Core.config.getItem(itemId)?.Quality ?? 0);
    const best = Math.max(0, ...qualities);
    Core.audio2.playSound(`getItem/audio/quality-${best}`);
    this.rc.get("sparksNd", Particles).emit(10 + 14 * best);
  }

  #take(times: number): void {
    if (this.getAward(times)) flyIntoBag(this.#cells, this.rc.get("itemSv"), times);
    this.closePage();
  }

  /** Makes the scroll view higher without moving its upper edge. */
  #makeGrid(): void {
    this.findNode("mainLayer")!.height += GRID_GROWTH;
    const view = this.rc.get("itemSv", ScrollView);
    const { width, height, anchorY } = view.node;
    const top = height * (1 - anchorY);
    view.node.height = height + GRID_GROWTH;
    view.node.setAnchor(0.5, 1 - top / view.node.height);
    view.runs = "down";
    const items = this.rc.get("itemsNd");
    items.setSize(width, 0);
    items.setAnchor(0.5, 1);
    items.y = top;
    Object.assign(items.getComponent(AutoLayout)!, GRID);
  }
}

/** A price of 0 counts as missing. */
const priceOf = ({ itemId, itemPrice }: ItemData) => itemPrice || (Core.config.getItem(itemId)?.Cost ?? 0);

/** Combines equal items at the position of the first. */
function merge(items: readonly ItemData[]): ItemData[] {
  const merged = new Map<number, ItemData>();
  for (const item of items) {
    const itemNum = (merged.get(item.itemId)?.itemNum ?? 0) + item.itemNum;
    merged.set(item.itemId, { ...(merged.get(item.itemId) ?? item), itemNum });
  }
  return [...merged.values()];
}
