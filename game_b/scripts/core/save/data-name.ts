import { AREA_TYPE } from "../enums";
import type * as records from "./records";

/** The parts of a value that must be valid; null accepts anything. */
type Like<Value> = Value extends (infer Entry)[]
  ? Like<Entry>[]
  : Value extends object
    ? { [Name in keyof Value]?: Like<Value[Name]> }
    : Value | null;

/** The definition of a field of the save record. */
export interface DataKey<Value> {
  readonly k: string;
  /** The value in a new game. */
  readonly v: Value;
  /** A pattern for valid values. Others count as damaged. */
  readonly like?: Like<Value>;
  /** All valid values, if there is a fixed set. */
  readonly among?: readonly Value[];
}

const choice = <Value>(k: string, among: readonly Value[]): DataKey<Value> => ({ k, v: among[0], among });
const key = <Value>(k: string, v: Value, like = v as Like<Value>): DataKey<Value> => ({ k, v, like });
const list = <Entry>(k: string, like: Like<Entry>): DataKey<Entry[]> => ({ k, v: [], like: [like] as Like<Entry[]> });

const ITEM = { itemId: 0, itemNum: 0 };
const COUNT = { currNum: 0, maxNum: 0 };
const FACES = { frontDataArr: [{ posId: 0 }], backDataArr: [{ posId: 0 }] };

/** All fields of the save record, in their order. */
export const DATA_NAME = {
  openId: key<string | null>("openId", null, ""),
  unlockGuideTaskIdArr: list<number>("unlockGuideTaskIdArr", 0),
  /** False until the first tutorial stage starts. */
  guideData: key<records.GuideData | false>("guideData", false, { guideStage: 1 }),
  getSidebarAwardData: key<records.SidebarAwardData>("getSidebarAwardData", { maxCount: 3, dateArr: [] }),
  /** True until the first random order was replaced by another. */
  bFirstRandomIndent: key<boolean>("bFirstRandomIndent", true),
  /** True until the house page has shown the roadmap. */
  bFirstEnterGame: key<boolean>("bFirstEnterGame", true),
  farmGuideData: key<records.FarmGuideData>("farmGuideData", { bFinish: false, step: 1 }),
  randomIndentCountDownStartTimestamp: key<number | null>("randomIndentCountDownStartTimestamp", null, 0),
  bUnlockRandomIndent: key<boolean>("bUnlockRandomIndent", false),
  randomIndentData: key<records.RandomIndentData | null>("randomIndentData", null, {
    buildingId: 1,
    raisePriceNum: 0,
    itemDataArr: [ITEM],
  }),
  gmData: key<records.GmData>("gmData", {}),
  bUnlockBlow: key<boolean>("bUnlockBlow", false),
  /** 1 while the player lives at the refuge, otherwise -1. */
  refugeSign: choice("refugeSign", [-1, 1]),
  secretaryDataArr: list<records.SecretaryData>("secretaryDataArr", { buildingId: 1, secretaryIdArr: [0] }),
  /** By building: seconds of earning since its gold was last collected. */
  buildingEarningTimeArr: list<number | null | undefined>("buildingEarningTimeArr", null),
  /** The last finished task. */
  lastTaskId: key<number | null>("lastTaskId", null, 0),
  chatOrDialogueIdArr: list<number>("chatOrDialogueIdArr", 0),
  blowSkillDataArr: list<records.BlowSkillData>("blowSkillDataArr", { skillType: 1, skillLevel: 0 }),
  blowLevelDataArr: list<records.BlowLevelData>("blowLevelDataArr", { levelId: 0, currAdNum: 0 }),
  currBegRoleId: key<number | null>("currBegRoleId", null, 0),
  begRoleDataArr: list<records.BegRoleData>("unlockBegRoleArr", { npcId: 0, currAdNum: 0 }),
  /** Parts of the opening story that were played. */
  plotIdArr: list<number>("plotIdArr", 0),
  /** Mini-games whose task is finished. */
  gameIdArr: list<number>("gameIdArr", 0),
  auctionNumData: key<records.CountData | null>("auctionNumData", null, COUNT),
  auctionStallUnlockDataArr: list<records.AuctionStallData>("auctionStallUnlockDataArr", { stallId: 0 }),
  sculptureNumData: key<records.CountData | null>("sculptureNumData", null, COUNT),
  jadeSculptureModelDataArr: list<records.JadeSculptureModelData>("jadeSculptureModelDataArr", { modelId: 0 }),
  slicingNumData: key<records.CountData | null>("slicingNumData", null, COUNT),
  /** The id for the next unit of an item. */
  itemUUID: key<number>("itemUUID", 1),
  /** `CairnId` of the prizes that the pub offers. */
  pubOnlyIdArr: list<number>("pubOnlyIdArr", 0),
  jadeDataArr: list<records.JadeData>("jadeDataArr", {
    jadeId: 0,
    jadeNum: 0,
    priceCoefArr: [0],
    trail: { jadePos: FACES, flawPos: FACES, crackPos: FACES },
  }),
  merchantIndentDataArr: list<records.MerchantIndentData>("merchantIndentDataArr", { indentId: 0, raisePriceNum: 0 }),
  farmDataArr: list<records.FarmPlotData>("farmDataArr", { posId: 0 }),
  currHousePropertyId: key<number>("currHousePropertyId", 1),
  housePropertyIdArr: key<number[]>("housePropertyIdArr", [1]),
  /** In seconds. */
  gamePlanCountDown: key<number>("gamePlanCountDown", 86399),
  /** `CalendarMgr` repairs its fields one by one. */
  calendarData: key<records.CalendarData | null>("calendarData", null, {}),
  currPortraitId: key<number>("currPortraitId", 1),
  portraitIdArr: key<number[]>("portraitIdArr", [1]),
  stallPosDataArr: list<records.StallPosData>("stallPosDataArr", { id: 0 }),
  /** The shop's stock. */
  shopData: list<records.ItemData>("shopData", ITEM),
  /** The district to which the house's door leads. */
  goOutArea: choice("goOutArea", [AREA_TYPE.slum, AREA_TYPE.richArea]),
  bagData: list<records.ItemData>("bagData", ITEM),
  taskDataArr: list<records.TaskData>("taskDataArr", { taskId: 0, finishedTaskItemArr: [ITEM] }),
  dialogueDataArr: list<records.DialogueData>("dialogueDataArr", { dialogueId: 0 }),
  chatDataArr: list<records.ChatData>("chatDataArr", { humanId: 0, chatRecordArr: [{ chatId: 0, sortArr: [0] }] }),
  coinData: key<{ goldNum?: number }>("coinData", {}),
  /** How often the record was saved. */
  dataVersion: key<number>("dataVersion", 1),
  /** The highest game version that has used the record. */
  gameVersion: key<string | null>("gameVersion", null, ""),
} as const;

/** Rewards that the player hasn't received yet. Missing in a new game. */
export const OWED_REWARDS = list<records.OwedReward>("owedRewardArr", { itemDataArr: [ITEM] });
