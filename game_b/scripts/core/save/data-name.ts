import { AREA_TYPE } from "../enums";
import type * as records from "./records";

/** As much of a value as the game can't do without; null stands for anything. */
type Like<Value> = Value extends (infer Entry)[]
  ? Like<Entry>[]
  : Value extends object
    ? { [Name in keyof Value]?: Like<Value[Name]> }
    : Value | null;

/** A key of the save record. */
export interface DataKey<Value> {
  readonly k: string;
  /** Its value in a new game. */
  readonly v: Value;
  /** What a stored value must be like; otherwise it is damaged. */
  readonly like?: Like<Value>;
  /** The only values that the game knows. */
  readonly among?: readonly Value[];
}

const choice = <Value>(k: string, among: readonly Value[]): DataKey<Value> => ({ k, v: among[0], among });
const key = <Value>(k: string, v: Value, like = v as Like<Value>): DataKey<Value> => ({ k, v, like });
const list = <Entry>(k: string, like: Like<Entry>): DataKey<Entry[]> => ({ k, v: [], like: [like] as Like<Entry[]> });

const ITEM = { itemId: 0, itemNum: 0 };
const COUNT = { currNum: 0, maxNum: 0 };
const FACES = { frontDataArr: [{ posId: 0 }], backDataArr: [{ posId: 0 }] };

/** The save record, in the order of its keys. */
export const DATA_NAME = {
  openId: key<string | null>("openId", null, ""),
  unlockGuideTaskIdArr: list<number>("unlockGuideTaskIdArr", 0),
  /** False until a tutorial stage starts. */
  guideData: key<records.GuideData | false>("guideData", false, { guideStage: 1 }),
  getSidebarAwardData: key<records.SidebarAwardData>("getSidebarAwardData", { maxCount: 3, dateArr: [] }),
  /** The first random order hasn't been replaced by another yet. */
  bFirstRandomIndent: key<boolean>("bFirstRandomIndent", true),
  /** The house page hasn't shown the roadmap yet. */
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
  /** By building: ticks of earning since its gold was last collected. */
  buildingEarningTimeArr: list<number | null | undefined>("buildingEarningTimeArr", null),
  /** The task that was finished last. */
  lastTaskId: key<number | null>("lastTaskId", null, 0),
  chatOrDialogueIdArr: list<number>("chatOrDialogueIdArr", 0),
  blowSkillDataArr: list<records.BlowSkillData>("blowSkillDataArr", { skillType: 1, skillLevel: 0 }),
  blowLevelDataArr: list<records.BlowLevelData>("blowLevelDataArr", { levelId: 0, currAdNum: 0 }),
  currBegRoleId: key<number | null>("currBegRoleId", null, 0),
  begRoleDataArr: list<records.BegRoleData>("unlockBegRoleArr", { npcId: 0, currAdNum: 0 }),
  /** Parts of the opening story that have been played. */
  plotIdArr: list<number>("plotIdArr", 0),
  /** Story games whose task is finished. */
  gameIdArr: list<number>("gameIdArr", 0),
  auctionNumData: key<records.CountData | null>("auctionNumData", null, COUNT),
  auctionStallUnlockDataArr: list<records.AuctionStallData>("auctionStallUnlockDataArr", { stallId: 0 }),
  sculptureNumData: key<records.CountData | null>("sculptureNumData", null, COUNT),
  jadeSculptureModelDataArr: list<records.JadeSculptureModelData>("jadeSculptureModelDataArr", { modelId: 0 }),
  slicingNumData: key<records.CountData | null>("slicingNumData", null, COUNT),
  /** The next unit's id. */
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
  /** Seconds. */
  gamePlanCountDown: key<number>("gamePlanCountDown", 86399),
  calendarData: key<records.CalendarData | null>("calendarData", null, { date: 1, hour: 0, minute: 0 }),
  currPortraitId: key<number>("currPortraitId", 1),
  portraitIdArr: key<number[]>("portraitIdArr", [1]),
  stallPosDataArr: list<records.StallPosData>("stallPosDataArr", { id: 0 }),
  /** The shop's stock. */
  shopData: list<records.ItemData>("shopData", ITEM),
  /** Where the way out of the house leads. */
  goOutArea: choice("goOutArea", [AREA_TYPE.slum, AREA_TYPE.richArea]),
  bagData: list<records.ItemData>("bagData", ITEM),
  taskDataArr: list<records.TaskData>("taskDataArr", { taskId: 0, finishedTaskItemArr: [ITEM] }),
  dialogueDataArr: list<records.DialogueData>("dialogueDataArr", { dialogueId: 0 }),
  chatDataArr: list<records.ChatData>("chatDataArr", { humanId: 0, chatRecordArr: [{ chatId: 0, sortArr: [0] }] }),
  coinData: key<{ goldNum?: number }>("coinData", {}),
  /** How often the record was saved. */
  dataVersion: key<number>("dataVersion", 1),
  /** The highest version of the game that has used the record. */
  gameVersion: key<string | null>("gameVersion", null, ""),
} as const;

/** Not in a new game: what was paid for or won, and hasn't reached the player. */
export const OWED_REWARDS = list<records.OwedReward>("owedRewardArr", { itemDataArr: [ITEM] });
