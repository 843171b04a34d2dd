import { COIN_TYPE } from "../../../game_b/scripts/core/coins/coin-type";
import { Core } from "../../../game_b/scripts/core/core";
import { BUILDING_ID, CONSTANT_NAME, type GAME_ID, ITEM_ID } from "../../../game_b/scripts/core/enums";
import * as GameUtil from "../../../game_b/scripts/core/game-util";
import { DATA_NAME } from "../../../game_b/scripts/core/save/data-name";
import type {
  EstateRow,
  IndentRow,
  ItemPair,
  ItemRow,
  OrnamentRow,
  ShopRow,
} from "../../../game_b/scripts/core/tables/rows";
import { openOffer, replenish } from "../../../game_b/scripts/ui/jade/offer";
import { drawCut } from "../../../game_b/scripts/ui/jadeSlicing/draw-jade";
import { FINDS } from "./finding";

const GOLD = COIN_TYPE.gold;

/** Durations of actions in seconds, including all taps. */
const PACE = { way: 5, pickUp: 2.5, buy: 8, craft: 12, sale: 5, sign: 6 };

/** Buildings that stay accessible while the player must live at the refuge. */
const NEAR_REFUGE = [BUILDING_ID.refuge, BUILDING_ID.slum, BUILDING_ID.shop];

/** Thrown if the player can't continue. */
export class Stuck extends Error {}

/** Each method does what a player would do on a page, using the game's rules without opening the page. */
export class Hands {
  seconds = 0;

  get gold(): number {
    return Core.coin.get(GOLD);
  }

  held(itemId: number): number {
    return Core.data.getItem(itemId).itemNum;
  }

  /** Advances time. Bought buildings earn gold. */
  pass(seconds: number): void {
    this.seconds += seconds;
    for (let second = 0; second < Math.round(seconds); second++) GameUtil.refreshBuildEarningTime();
  }

  /** Collects the gold that buildings have earned. */
  collect(): void {
    const earned = Core.data.get(DATA_NAME.buildingEarningTimeArr);
    earned.forEach((seconds, buildingId) => {
      if (!seconds) return;
      earned[buildingId] = 0;
      Core.coin.modify(GOLD, seconds * GameUtil.getBuildingEarning(buildingId));
    });
  }

  goTo(buildingId: BUILDING_ID): void {
    const isCutOff = GameUtil.isShowRefuge() && !NEAR_REFUGE.includes(buildingId);
    if (isCutOff || !GameUtil.isUnlockBuild(buildingId, false)) throw new Stuck(`building ${buildingId} is closed`);
    this.pass(PACE.way);
    GameUtil.isFinishGoSomeBuildTask(buildingId);
  }

  tap(buildingId: BUILDING_ID): void {
    this.pass(PACE.way);
    GameUtil.isFinishClickBuildTask(buildingId);
  }

  /** Plays a mini-game of the story, which may cost gold. */
  play(gameId: GAME_ID, price = 0): void {
    this.#pay(price, PACE.craft);
    GameUtil.submitTask({ gameId });
  }

  handOverAtHome(): void {
    this.pass(PACE.way);
    GameUtil.submitTask({});
  }

  pickUpBoard(): void {
    this.pass(PACE.pickUp);
    Core.data.addItem(ITEM_ID.board);
  }

  /** An attempt may yield nothing. */
  find(buildingId: BUILDING_ID): void {
    this.goTo(buildingId);
    const found = FINDS.get(buildingId)!.draw();
    for (const { ItemId } of buildingId === BUILDING_ID.farm ? found : []) this.#grow(ItemId);
    this.take(found);
  }

  /** Only if the shop currently has the item. Its stock may change with each visit. */
  buy({ ItemId, Cost }: ItemRow): void {
    this.goTo(BUILDING_ID.shop);
    if (Core.data.get(DATA_NAME.shopData).length === 0) this.#stock(Core.config.get("Shop").slice(0, 9));
    this.#stock(GameUtil.drawFreeGoods());
    const good = Core.data.get(DATA_NAME.shopData).find(({ itemId, itemNum }) => itemId === ItemId && itemNum > 0);
    if (!good) return;
    good.itemNum--;
    this.#pay(Cost, PACE.buy);
    Core.data.addItem(ItemId);
  }

  /** Only if the jade stall currently has the stone and the player can pay for it; without `wanted`, buys any stone. */
  buyStone(wanted?: ItemRow): boolean {
    this.goTo(BUILDING_ID.jade);
    openOffer();
    for (const stone of Core.data.get(DATA_NAME.jadeDataArr).slice(0, 3)) {
      const { ItemId, Cost } = Core.config.getItem(Core.config.getJadeConfig(stone.jadeId)!.ItemId)!;
      if (stone.jadeNum <= 0 || this.gold < Cost || (wanted && ItemId !== wanted.ItemId)) continue;
      stone.jadeNum--;
      this.#pay(Cost, PACE.craft);
      this.take([{ ItemId }]);
      replenish();
      return true;
    }
    return false;
  }

  cut(stoneId: number): void {
    this.#wear(DATA_NAME.slicingNumData, BUILDING_ID.jadeSlicing);
    this.give([[stoneId, 1]]);
    this.take([drawCut(stoneId).jade]);
  }

  /** The model is unlocked with gold or, unless the open task needs the carving, with a video. */
  carve({ Id, Index, AccId, AccName, Unlock, Cost }: OrnamentRow): void {
    if (!this.held(Index)) throw new Stuck(`there is no jade for ${AccName}`);
    this.#wear(DATA_NAME.sculptureNumData, BUILDING_ID.jadeSculpture);
    const model = Core.data.getJadeSculptureModel(Id);
    const isForVideo = Unlock === 1 && !GameUtil.isFreeForTask(BUILDING_ID.jadeSculpture);
    if (!model.bUnlock && isForVideo) throw new Stuck(`the model of ${AccName} costs a video`);
    if (!model.bUnlock) this.#pay(Cost, PACE.sign);
    model.bUnlock = true;
    this.give([[Index, 1]]);
    this.take([{ ItemId: AccId }]);
  }

  /** Sells goods on the street stall at their value. */
  sell(goods: ItemPair[]): void {
    this.goTo(BUILDING_ID.stall);
    for (const [itemId, count] of goods) {
      this.pass(count * PACE.sale);
      this.give([[itemId, count]]);
      Core.coin.modify(GOLD, count * Core.config.getItem(itemId)!.Cost);
    }
  }

  /** Delivers goods to the story's merchant. If the task itself needs them, they are kept for that. */
  deliver({ Request, Percent }: IndentRow, isTaskForIt: boolean): void {
    this.#earnOrder(Request, Percent);
    GameUtil.getUnfinishedMerchantIndent()!.bFinish = true;
    if (isTaskForIt) GameUtil.submitTask();
    else this.give(Request);
  }

  deliverRandomOrder(): void {
    const goods = GameUtil.getRandomIndent()?.itemDataArr.map(({ itemId, itemNum }): ItemPair => [itemId, itemNum]);
    if (!goods?.every(([itemId, count]) => this.held(itemId) >= count)) return;
    this.give(goods);
    this.#earnOrder(goods, Core.config.getConstantConfig(CONSTANT_NAME.IndentRandomPercent));
    Core.data.clearData(DATA_NAME.randomIndentData);
  }

  buyHome({ EstateId, Cost }: EstateRow): void {
    this.#pay(Cost, PACE.sign);
    Core.data.get(DATA_NAME.housePropertyIdArr).push(EstateId);
    GameUtil.submitTask();
  }

  give(goods: readonly ItemPair[]): void {
    for (const [itemId, itemNum] of goods) Core.data.subItem(itemId, { itemNum, bHint: false });
  }

  take(found: readonly { ItemId: number }[]): void {
    if (found.length === 0) return;
    GameUtil.payReward(Core.data.owe(found.map(({ ItemId }) => ({ itemId: ItemId, itemNum: 1 }))));
  }

  /** Gets a seed from the machine and plants it immediately. */
  #grow(crop: number): void {
    const seed = GameUtil.getSeedItemConfig(crop)!;
    this.take([seed]);
    this.give([[seed.ItemId, 1]]);
    this.pass(PACE.way);
  }

  #pay(price: number, seconds: number): void {
    if (this.gold < price) throw new Stuck(`${price} can't be paid`);
    Core.coin.modify(GOLD, -price);
    this.pass(seconds);
  }

  #earnOrder(goods: readonly ItemPair[], percent: number): void {
    this.pass(PACE.way + PACE.sign);
    const price = goods.reduce((sum, [itemId]) => sum + Core.config.getItem(itemId)!.Price, 0);
    Core.coin.modify(GOLD, price * (1 + percent / 100));
  }

  #stock(rows?: readonly ShopRow[]): void {
    const value = rows?.map(({ ItemId, Inventory }) => ({ itemId: ItemId, itemNum: Inventory[0] }));
    if (value) Core.data.set(DATA_NAME.shopData, { value });
  }

  /** Each tool can be used a limited number of times. Restoring it requires a video, unless the open task needs it. */
  #wear(key: typeof DATA_NAME.slicingNumData, workshop: BUILDING_ID): void {
    this.pass(PACE.craft);
    if (GameUtil.getTries(key).currNum === 0) {
      if (!GameUtil.isFreeForTask(workshop)) throw new Stuck("the blade is blunt");
      GameUtil.refillTries(key);
    }
    GameUtil.getTries(key).currNum--;
  }
}

export function heldItems(): ItemPair[] {
  const bag = Core.data.get(DATA_NAME.bagData).filter(({ itemNum }) => itemNum > 0);
  return bag.map(({ itemId, itemNum }) => [itemId, itemNum]);
}
