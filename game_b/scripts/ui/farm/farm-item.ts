/*
 * Shows one farm plot and handles buying and planting it. The plot receives its record through
 * `init`, and each refresh derives the background, the marker and the purchase button from that
 * record, which buying and planting change in place. The crop is a separate node beside the plot,
 * loaded asynchronously and given the same record. Opening the bag passes the plot's number along,
 * and a seed comes back as a message that only the plot with that number accepts.
 */
import { type Frame, Label, Sprite } from "#engine/draw";
import type { Node } from "#engine/node";
import {
  BAG_TYPE,
  COIN_TYPE,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  CROP_STAGE,
  type FarmPlotData,
  GameUtil,
  type ItemData,
  LAYER,
  MESSAGE_TYPE,
  type Message,
  UI_PATH,
  Util,
} from "../../core";
import type { CropItem } from "./crop-item";
import { costOf, isRipe } from "./plots";

export interface PlotData {
  farmData: FarmPlotData;
  /** The data of the previous plot. */
  lastFarmData?: FarmPlotData;
  /** A node that defines the plot's position and depth. */
  place: Node;
  /** Called when the bag to select a seed is opened and closed. */
  onBag: (isOpen: boolean) => void;
}

/** Step of the farm's tutorial. */
const PLANTING = 3;
/**
 * A crop's z-index is its plot's number, at most 9, so 20 puts the purchase button over them.
 */
const ABOVE_CROPS = 20;

/** A plot of the farm: for sale, empty, or with a crop. */
export class FarmItem extends ComponentBase<PlotData> {
  static override stored = ["bgSpFrArr"];

  /** Backgrounds: for sale with odd and even numbers, then bought. */
  bgSpFrArr: Frame[] = [];
  cropItem?: CropItem;
  /**
   * True while the crop's prefab loads. `cropItem` is still unset then, so a refresh in the
   * meantime would otherwise add a second crop.
   */
  #isPlanting = false;

  override initBtnEvent(): void {
    this.onTap("unlockBtn", this.unlockBtnEvent);
  }

  override initTouchEvent(): void {
    const marker = this.rc.get("addNd");
    const release = () => this.data.farmData.bUnlock && Util.btnUpAct(marker);
    const onTouchStart = () => this.data.farmData.bUnlock && Util.btnDownAct(marker);
    const onTouchEnd = () => {
      release();
      this.#openBag();
    };
    Util.addTouchEvent(this.node, { onTouchStart, onTouchEnd, onTouchCancel: release });
  }

  override initView(): void {
    const { farmData, lastFarmData } = this.data;
    const { posId, bUnlock, seedId } = farmData;
    // Only a locked plot that follows a bought one is offered. With plots 1 to 3 bought, plot 4 is
    // for sale, while plot 5 sees a locked predecessor and shows `unlockNd` instead. The first
    // plot has no predecessor, and `undefined !== false` lets it be offered too.
    const isForSale = !bUnlock && lastFarmData?.bUnlock !== false;
    this.rc.get("bgSp", Sprite).frame = this.bgSpFrArr[bUnlock ? 2 : 1 - (posId % 2)];
    this.rc.get("addNd").active = bUnlock && seedId === null;
    this.rc.get("unlockNd").active = !bUnlock && !isForSale;
    this.#offer(isForSale);
    if (seedId !== null && !this.cropItem) this.#addCrop(false);
    this.#applyPlace();
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.data) this.#applyPlace();
  }

  override receiveMessage({ command, data }: Message): void {
    if (command === COMMAND_TYPE.refreshFarm) this.initView();
    if (command === COMMAND_TYPE.farmAddItem && data.farmPosId === this.data.farmData.posId)
      this.addItem(data.itemData);
  }

  get isRipe(): boolean {
    return isRipe(this.data.farmData);
  }

  /** Plants a seed from the bag. */
  addItem({ itemId }: ItemData): void {
    const { farmData } = this.data;
    if (!farmData.bUnlock || farmData.seedId !== null || !Core.data.isEnoughItem(itemId)) return;
    Object.assign(farmData, { seedId: itemId, cropStage: CROP_STAGE.state1 });
    Core.data.subItem(itemId);
    GameUtil.finishFarmGuide(PLANTING);
    Core.audio2.playSound("farm/audio/sows");
    this.#addCrop(true);
  }

  unlockBtnEvent(): void {
    const cost = costOf(this.data.farmData.posId);
    // A negative cost means the plot is paid for by watching an ad, so it is unlocked with cost 0
    // and no gold is taken.
    if (cost < 0) GameUtil.watchAd("解锁地块", () => this.#unlock(0));
    else if (Core.coin.isEnough(COIN_TYPE.gold, cost)) this.#unlock(cost);
    else GameUtil.showMoreGold();
  }

  /** Marks an empty plot if the player has seeds. */
  invite(hasSeeds: boolean): void {
    this.rc.get("seedsNd").active = hasSeeds;
  }

  /** Removes the reference to the crop, which then plays its harvest animation. */
  startHarvest(): void {
    this.cropItem?.startHarvest();
    this.cropItem = undefined;
  }

  /** Called when the player has received the crop. */
  endHarvest(): void {
    // The dialog can close after the page is gone, hence the check. The record decides, since the
    // plot may already be planted again.
    if (this.node.isValid) this.rc.get("addNd").active = this.data.farmData.seedId === null;
  }

  #unlock(cost: number): void {
    const { farmData } = this.data;
    // The ad's callback comes later, when the plot may already be bought. Stopping here keeps a
    // repeated call from charging or announcing it twice.
    if (farmData.bUnlock) return;
    farmData.bUnlock = true;
    if (cost > 0) Core.coin.modify(COIN_TYPE.gold, -cost);
    Core.data.save();
    Core.dialog.openToast("解锁成功");
    Core.audio2.playSound("farm/audio/digs");
    // Makes the other plots run `initView` again, so that the next locked one, whose predecessor
    // is now bought, goes on sale.
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.refreshFarm);
    if (this.node.isValid) Util.logoScaleAct(this.node, { startScale: 1.2 });
  }

  /** The button is drawn above all crops. */
  #offer(isForSale: boolean): void {
    const button = this.rc.get("unlockBtn");
    button.active = isForSale;
    if (!isForSale) return;
    const cost = costOf(this.data.farmData.posId);
    this.rc.get("adUnlockLayer").active = cost < 0;
    this.rc.get("goldUnlockLayer").active = cost >= 0;
    this.rc.get("goldLb", Label).text = Util.formatNumUnit(cost);
    button.zIndex = ABOVE_CROPS;
    // Z-index only orders siblings, so the button must leave the plot and join the crops' parent.
    // It no longer moves with the plot from then on, and `#applyPlace` positions it separately.
    button.parent = this.node.parent;
  }

  async #openBag(): Promise<void> {
    const { farmData, onBag } = this.data;
    if (this.isForbidBtnClick() || !farmData.bUnlock || farmData.seedId !== null) return;
    onBag(true);
    const bag = await Core.ui.openPage<ComponentBase<object>>(LAYER.WINDOW_LAYER, UI_PATH.BagPage2);
    bag?.init({ data: { bagType: BAG_TYPE.farm, farmPosId: farmData.posId }, closeCb: () => onBag(false) });
  }

  async #addCrop(isNew: boolean): Promise<void> {
    if (this.#isPlanting) return;
    this.#isPlanting = true;
    const { farmData, place } = this.data;
    this.rc.get("addNd").active = false;
    const crop = await Core.ui.addUI<CropItem>(this.node.parent!, "farm/prefab/CropItem");
    // Cleared before the check below, so a plot emptied during loading can be planted again. If it
    // was already replanted by now, this crop is kept and shows the new seed from the shared
    // record.
    this.#isPlanting = false;
    // It may have been harvested while it was loading.
    if (farmData.seedId === null) return crop.node.destroy();
    this.cropItem = crop;
    crop.init({ data: { farmData, place, isNew } });
  }

  #applyPlace(): void {
    const { x, y, scaleY } = this.data.place;
    this.node.setPosition(x, y);
    this.rc.get("bgSp").scaleY = scaleY;
    const button = this.rc.get("unlockBtn");
    if (button.parent === this.node.parent) button.setPosition(x, y);
  }
}
