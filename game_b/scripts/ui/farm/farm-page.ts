import { Sprite } from "#engine/draw";
import { Color, type Point } from "#engine/math";
import type { Node } from "#engine/node";
import { tween } from "#engine/time";
import {
  BUILDING_ID,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  GameUtil,
  ITEM_TYPE,
  type Message,
  type OwedReward,
  Util,
} from "../../core";
import { CropItem } from "./crop-item";
import type { FarmItem } from "./farm-item";
import { harvestRipe, openPlots, ripenAll } from "./plots";
import type { SeedMachine } from "./seed-machine";

/** Steps of the tutorial. */
const [DRAWING, PLANTING] = [1, 3];
/** Seconds for which a result is visible before the reward dialog opens. */
const SEEDS_SHINE = 0.5;
const CROPS_LEAP = 1;
const SICKLE_CUTS = 0.2;
/** Colours of the light by quality. */
const SHINE = [null, null, "#b57af0", "#ffd75e"];

/** The farm with nine plots, and the machine from which the player gets seeds. */
export class FarmPage extends ComponentBase {
  override bCoverScreen = true;
  override buildingId = BUILDING_ID.farm;
  /** By the number of the plot. */
  farmItemTsArr: FarmItem[] = [];
  fingerNd?: Node;
  /** Rewards that were won but not handed over yet. */
  readonly #owed = new Set<OwedReward>();

  override initBtnEvent(): void {
    this.onTap("getSeedBtn", this.getSeedBtnEvent);
    this.onTap("adGetSeedBtn", this.adGetSeedBtnEvent);
    this.onTap("oneKeyHarvestBtn", this.oneKeyHarvestBtnEvent);
    this.onTap("backBtn", this.closePage);
  }

  override initView(): void {
    this.initFarm();
    GameUtil.addOrderUi(this.rc.get("orderNd"), this.buildingId);
    GameUtil.initSecretaryItem(this.rc.get("SecretaryItem"), this.buildingId);
    Util.scaleAct(this.rc.get("oneKeyHarvestBtn"), { bAutoShow: false });
  }

  /** Doesn't call the base class, which would block clicks: taps on a running machine get a reaction. */
  override update(): void {}

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.harvestAllCrop) this.harvestAllCrop();
    if (command === COMMAND_TYPE.releaseTask) GameUtil.renewOrderUi(this.rc.get("orderNd"), this.buildingId);
  }

  /** If the player leaves during a spin or a harvest, the items are paid at once. */
  override onDestroy(): void {
    for (const reward of this.#owed) {
      if (isSeeds(reward)) GameUtil.finishFarmGuide(DRAWING);
      GameUtil.payReward(reward);
    }
    CropItem.bStartHarvest = false;
    super.onDestroy();
  }

  async initFarm(): Promise<void> {
    const field = this.rc.get("farmLayer");
    const records = openPlots();
    const plots = await Promise.all(records.map(() => Core.ui.addUI<FarmItem>(field, "farm/prefab/FarmItem")));
    const onBag = (isOpen: boolean) => (isOpen ? this.hideGuideClick() : this.showGuideClick());
    for (const [index, plot] of plots.entries()) {
      const place = field.getChildByName(`farm_${index + 1}`)!;
      plot.init({ data: { farmData: records[index], lastFarmData: records[index - 1], place, onBag } });
    }
    this.farmItemTsArr = plots;
    this.showGuideClick();
  }

  getSeedBtnEvent(): void {
    if (!this.#mayDraw()) return;
    this.hideGuideClick();
    this.getSeed(1);
  }

  adGetSeedBtnEvent(): void {
    if (!this.#mayDraw()) return;
    this.hideGuideClick();
    GameUtil.watchAd("种子五连抽", () => {
      GameUtil.addTaskItemAdNum();
      this.getSeed(5);
    });
  }

  /** The result is recorded as an owed reward before the machine starts, so that it can't be lost. */
  async getSeed(count: 1 | 5): Promise<void> {
    const rows = GameUtil.drawSeeds(count);
    const seeds = rows.map(({ ItemId }) => GameUtil.getSeedItemConfig(ItemId)!);
    const reward = seeds.length > 0 ? Core.data.owe(seeds.map(({ ItemId }) => ({ itemId: ItemId, itemNum: 1 }))) : null;
    if (reward) this.#owed.add(reward);
    await this.#machine.spin(reward ? { kind: rows[0].Type - 1, quality: seeds[0].Quality } : undefined);
    if (!reward) return Core.dialog.openToast("没有抽中");
    this.#shine(seeds[0].Quality);
    if (await this.#isDue(reward, SEEDS_SHINE)) this.#giveSeeds(reward);
  }

  oneKeyHarvestBtnEvent(): void {
    GameUtil.watchAd("一键收获", () => {
      ripenAll();
      for (const { cropItem } of this.farmItemTsArr) cropItem?.refreshCrop();
      this.harvestAllCrop();
    });
  }

  /** Harvests all ripe crops. */
  async harvestAllCrop(): Promise<void> {
    const ripe = this.farmItemTsArr.filter((plot) => plot.isRipe);
    const reward = harvestRipe();
    if (!reward) return;
    const show = (goneCb?: () => void) => GameUtil.showReward(reward, { bMergeShow: true, goneCb });
    if (!this.node.isValid) return void show();
    CropItem.bStartHarvest = true;
    this.#owed.add(reward);
    for (const plot of ripe) plot.startHarvest();
    this.scheduleOnce(() => Core.audio2.playSound("farm/audio/harvests"), SICKLE_CUTS);
    if (!(await this.#isDue(reward, CROPS_LEAP))) return;
    show(() => {
      CropItem.bStartHarvest = false;
      for (const plot of ripe) plot.endHarvest();
    });
  }

  /** Shows the tutorial's finger at the place for the current step. */
  async showGuideClick(): Promise<void> {
    this.hideGuideClick();
    const hasSeeds = GameUtil.holdsType(ITEM_TYPE.seed);
    for (const plot of this.farmItemTsArr) if (plot.node.isValid) plot.invite(hasSeeds);
    const [target, pos] = this.#guideTarget();
    if (!target) return;
    const finger = await GameUtil.showFingerClick(target, { pos });
    const isWanted = this.#guideTarget()[0] === target && !this.fingerNd;
    if (isWanted) this.fingerNd = finger;
    else finger.destroy();
  }

  hideGuideClick(): void {
    this.fingerNd?.destroy();
    this.fingerNd = undefined;
  }

  get #machine(): SeedMachine {
    return this.rc.get("windowLayer").getComponent<SeedMachine>("SeedMachine")!;
  }

  #mayDraw(): boolean {
    const { isRolling } = this.#machine;
    if (isRolling) Core.dialog.openToast("正在抽奖中");
    return !isRolling;
  }

  /** Lights up the background for better seeds. */
  #shine(quality: number): void {
    const colour = SHINE[quality];
    if (!colour) return;
    const light = this.rc.get("lightNd");
    light.getComponent(Sprite)!.color = Color.from(colour);
    light.active = true;
    light.opacity = 0;
    Util.lightTurnAct(light, { time: 9 });
    tween(light)
      .to(0.2, { opacity: 255 })
      .delay(1.2)
      .to(0.5, { opacity: 0 })
      .call(() => {
        light.active = false;
      })
      .start();
  }

  /** Advances the tutorial first, since the reward dialog shows its next hint. */
  #giveSeeds(reward: OwedReward): void {
    GameUtil.finishFarmGuide(DRAWING);
    GameUtil.showReward(reward, { goneCb: () => this.node.isValid && this.showGuideClick() });
  }

  /** Waits. Returns false if the page was closed in the meantime, which has then paid the reward. */
  async #isDue(reward: OwedReward, seconds: number): Promise<boolean> {
    return (await this.wait(seconds)) && this.#owed.delete(reward);
  }

  #guideTarget(): [Node?, Point?] {
    if (!this.node.isValid || this.#machine.isRolling) return [];
    if (GameUtil.isFarmGuideStep(DRAWING) && lacksFirstItem()) return [this.rc.get("getSeedBtn"), { x: 70, y: 15 }];
    const empty = openPlots().find(({ bUnlock, seedId }) => bUnlock && seedId === null);
    if (GameUtil.isFarmGuideStep(PLANTING) && empty)
      return [this.rc.get("farmLayer").getChildByName(`farm_${empty.posId}`)!];
    return [];
  }
}

const isSeeds = ({ itemDataArr: [first] }: OwedReward) => Core.config.getItem(first.itemId)?.Type === ITEM_TYPE.seed;

/** Whether the first item of the open task is still missing. */
function lacksFirstItem(): boolean {
  const task = Core.config.getTaskConfig(GameUtil.getUnfinishedTask()?.taskId);
  const [itemId, count] = task?.Requirement?.[0] ?? [];
  return itemId !== undefined && Core.data.getItem(itemId).itemNum < count!;
}
