import { COIN_TYPE } from "../coins/coin-type";
import { Core } from "../core";
import { Dao } from "../dao";
import type { BUILDING_ID } from "../enums";
import { addTaskItem } from "../rules/tasks/triggers";
import { DATA_NAME, OWED_REWARDS } from "./data-name";
import type { ItemData, JadeSculptureModelData, OwedReward, SecretaryData } from "./records";
import { SaveRecord } from "./save-record";

interface ItemOptions {
  itemNum?: number;
  /** Whether to show a message to the player. */
  bHint?: boolean;
}

interface GainOptions extends ItemOptions {
  /** Duration of the coins' flight, if the item is gold. */
  flyTime?: number;
  /** Price of each unit, if units are stored separately. */
  itemPrice?: number;
  /** Counts the item for the open task, wherever it was obtained. */
  bGm?: boolean;
}

interface TakeOptions extends ItemOptions {
  itemUUID?: number;
  succCb?: () => unknown;
}

/** The player's progress: the save record, with functions for items, rewards and secretaries. */
export class DataMgr extends SaveRecord {
  static readonly Ins = new DataMgr();

  override initData(stored: Record<string, unknown> | null): void {
    super.initData(stored);
    const used = this.get(DATA_NAME.bagData).map(({ itemUUID = 0 }) => itemUUID);
    const free = Math.max(0, ...used) + 1;
    if (this.get(DATA_NAME.itemUUID) < free) this.set(DATA_NAME.itemUUID, { value: free });
  }

  createItemUUID(): number {
    const itemUUID = this.get(DATA_NAME.itemUUID);
    this.set(DATA_NAME.itemUUID, { delta: 1 });
    return itemUUID;
  }

  /** The amount of an item that the player has: a stack in the bag, a single unit, or the sum over all units. */
  getItem(itemId: number, { itemUUID }: { itemUUID?: number } = {}): ItemData {
    const bag = this.get(DATA_NAME.bagData);
    if (itemId === Dao.goldId) return { itemId, itemNum: Core.coin.get(COIN_TYPE.gold) };
    if (itemUUID) return bag.find((item) => item.itemUUID === itemUUID) ?? { itemId, itemNum: 0 };
    const entries = bag.filter((item) => item.itemId === itemId);
    if (hasUnits(itemId)) return { itemId, itemNum: entries.reduce((sum, { itemNum }) => sum + itemNum, 0) };
    if (entries.length === 0) {
      entries.push({ itemId, itemNum: 0 });
      bag.push(entries[0]);
    }
    return entries[0];
  }

  addItem(itemId: number, { itemNum = 1, bHint = true, flyTime, itemPrice, bGm }: GainOptions = {}): void {
    if (itemId === Dao.goldId) {
      Core.coin.modify(COIN_TYPE.gold, itemNum, { bFryAct: bHint, flyTime });
      return;
    }
    if (hasUnits(itemId)) for (let unit = 0; unit < itemNum; unit++) this.#addUnit(itemId, itemPrice);
    else this.getItem(itemId).itemNum += itemNum;
    this.save();
    if (bHint) Core.dialog.openToast(`获取[${nameOf(itemId)}]x${itemNum}`);
    addTaskItem(itemId, { itemNum, bGm });
  }

  /** Removes either the full amount or nothing. */
  subItem(itemId: number, { itemNum = 1, bHint = true, itemUUID, succCb }: TakeOptions = {}): void {
    const isGold = itemId === Dao.goldId;
    if (!this.isEnoughItem(itemId, { itemNum, itemUUID, bHint: bHint && !isGold })) return;
    if (isGold) Core.coin.modify(COIN_TYPE.gold, -itemNum);
    else {
      this.#take(itemId, itemNum, itemUUID);
      this.save();
    }
    succCb?.();
    if (bHint) Core.dialog.openToast(`扣除[${nameOf(itemId)}]x${itemNum}`);
  }

  isEnoughItem(itemId: number, { itemNum = 1, bHint = true, itemUUID }: TakeOptions = {}): boolean {
    const isEnough = this.getItem(itemId, { itemUUID }).itemNum >= itemNum;
    if (!isEnough && bHint) Core.dialog.openToast(`[${nameOf(itemId)}] 数量不足!`);
    return isEnough;
  }

  /**
   * Records a reward that was paid for or won. It is saved together with its price, and removed by `settle` when the
   * player receives it. Items that are already recorded aren't added again.
   */
  owe(itemDataArr: ItemData[]): OwedReward {
    const present = this.owedRewards.find((reward) => reward.itemDataArr === itemDataArr);
    if (present) return present;
    const reward = { itemDataArr };
    this.set(OWED_REWARDS, { value: [...this.owedRewards, reward] });
    return reward;
  }

  get owedRewards(): readonly OwedReward[] {
    return this.get(OWED_REWARDS) ?? [];
  }

  /** Returns false if the reward was already paid. */
  settle(reward: OwedReward): boolean {
    if (!this.owedRewards.includes(reward)) return false;
    this.set(OWED_REWARDS, { value: this.owedRewards.filter((other) => other !== reward) });
    return true;
  }

  getJadeSculptureModel(modelId: number): JadeSculptureModelData {
    const models = this.get(DATA_NAME.jadeSculptureModelDataArr);
    return models.find((model) => model.modelId === modelId) ?? added(models, { modelId, bUnlock: false });
  }

  isExistPlot(plotId: number): boolean {
    return this.get(DATA_NAME.plotIdArr).includes(plotId);
  }

  addPlot(plotId: number): void {
    if (!this.isExistPlot(plotId)) this.get(DATA_NAME.plotIdArr).push(plotId);
    this.save();
  }

  getSecretary(buildingId: BUILDING_ID): SecretaryData {
    const secretaries = this.get(DATA_NAME.secretaryDataArr);
    const present = secretaries.find((secretary) => secretary.buildingId === buildingId);
    if (!present) this.save();
    return present ?? added(secretaries, { buildingId, secretaryIdArr: [] });
  }

  #addUnit(itemId: number, itemPrice?: number): void {
    const itemUUID = this.createItemUUID();
    this.get(DATA_NAME.bagData).push({ itemId, itemNum: 1, itemUUID, itemPrice });
  }

  #take(itemId: number, itemNum: number, itemUUID?: number): void {
    let missing = itemNum;
    for (const item of this.get(DATA_NAME.bagData)) {
      if (itemUUID ? item.itemUUID !== itemUUID : item.itemId !== itemId) continue;
      const taken = Math.min(item.itemNum, missing);
      item.itemNum -= taken;
      missing -= taken;
    }
  }
}

/** Whether each unit of this item has its own entry in the bag. */
function hasUnits(itemId: number): boolean {
  return Core.config.getItem(itemId)?.Dup === 1;
}

function nameOf(itemId: number): string {
  return Core.config.getItem(itemId)?.Name ?? "";
}

function added<Entry>(list: Entry[], entry: Entry): Entry {
  list.push(entry);
  return entry;
}
