import { AREA_TYPE } from "../enums";
import type * as records from "./records";

/** A key of the save record, with the value that it has in a new game. */
export interface DataKey<Value> {
  readonly k: string;
  readonly v: Value;
}

const key = <Value>(k: string, v: Value): DataKey<Value> => ({ k, v });
const list = <Entry>(k: string): DataKey<Entry[]> => ({ k, v: [] });

/** The save record, in the order of its keys. */
export const DATA_NAME = {
  openId: key<string | null>("openId", null),
  unlockGuideTaskIdArr: list<number>("unlockGuideTaskIdArr"),
  /** False until a tutorial stage starts. */
  guideData: key<records.GuideData | false>("guideData", false),
  getSidebarAwardData: key<records.SidebarAwardData>("getSidebarAwardData", { maxCount: 3, dateArr: [] }),
  /** The first random order hasn't been replaced by another yet. */
  bFirstRandomIndent: key<boolean>("bFirstRandomIndent", true),
  /** The house page hasn't shown the roadmap yet. */
  bFirstEnterGame: key<boolean>("bFirstEnterGame", true),
  farmGuideData: key<records.FarmGuideData>("farmGuideData", { bFinish: false, step: 1 }),
  randomIndentCountDownStartTimestamp: key<number | null>("randomIndentCountDownStartTimestamp", null),
  bUnlockRandomIndent: key<boolean>("bUnlockRandomIndent", false),
  randomIndentData: key<records.RandomIndentData | null>("randomIndentData", null),
  gmData: key<records.GmData>("gmData", {}),
  bUnlockBlow: key<boolean>("bUnlockBlow", false),
  /** 1 while the player lives at the refuge, otherwise -1. */
  refugeSign: key<number>("refugeSign", -1),
  secretaryDataArr: list<records.SecretaryData>("secretaryDataArr"),
  /** By building: ticks of earning since its gold was last collected. */
  buildingEarningTimeArr: list<number | null | undefined>("buildingEarningTimeArr"),
  /** The task that was finished last. */
  lastTaskId: key<number | null>("lastTaskId", null),
  chatOrDialogueIdArr: list<number>("chatOrDialogueIdArr"),
  blowSkillDataArr: list<records.BlowSkillData>("blowSkillDataArr"),
  blowLevelDataArr: list<records.BlowLevelData>("blowLevelDataArr"),
  currBegRoleId: key<number | null>("currBegRoleId", null),
  begRoleDataArr: list<records.BegRoleData>("unlockBegRoleArr"),
  /** Parts of the opening story that have been played. */
  plotIdArr: list<number>("plotIdArr"),
  /** Story games whose task is finished. */
  gameIdArr: list<number>("gameIdArr"),
  auctionNumData: key<records.CountData | null>("auctionNumData", null),
  auctionStallUnlockDataArr: list<records.AuctionStallData>("auctionStallUnlockDataArr"),
  sculptureNumData: key<records.CountData | null>("sculptureNumData", null),
  jadeSculptureModelDataArr: list<records.JadeSculptureModelData>("jadeSculptureModelDataArr"),
  slicingNumData: key<records.CountData | null>("slicingNumData", null),
  /** The next unit's id. */
  itemUUID: key<number>("itemUUID", 1),
  /** `CairnId` of the prizes that the pub offers. */
  pubOnlyIdArr: list<number>("pubOnlyIdArr"),
  jadeDataArr: list<records.JadeData>("jadeDataArr"),
  merchantIndentDataArr: list<records.MerchantIndentData>("merchantIndentDataArr"),
  farmDataArr: list<records.FarmPlotData>("farmDataArr"),
  currHousePropertyId: key<number>("currHousePropertyId", 1),
  housePropertyIdArr: key<number[]>("housePropertyIdArr", [1]),
  /** Seconds. */
  gamePlanCountDown: key<number>("gamePlanCountDown", 86399),
  calendarData: key<records.CalendarData | null>("calendarData", null),
  currPortraitId: key<number>("currPortraitId", 1),
  portraitIdArr: key<number[]>("portraitIdArr", [1]),
  stallPosDataArr: list<records.StallPosData>("stallPosDataArr"),
  /** The shop's stock. */
  shopData: list<records.ItemData>("shopData"),
  /** Where the way out of the house leads. */
  goOutArea: key<AREA_TYPE>("goOutArea", AREA_TYPE.slum),
  bagData: list<records.ItemData>("bagData"),
  taskDataArr: list<records.TaskData>("taskDataArr"),
  dialogueDataArr: list<records.DialogueData>("dialogueDataArr"),
  chatDataArr: list<records.ChatData>("chatDataArr"),
  coinData: key<{ goldNum?: number }>("coinData", {}),
  /** How often the record was saved. */
  dataVersion: key<number>("dataVersion", 1),
  /** The highest version of the game that has used the record. */
  gameVersion: key<string | null>("gameVersion", null),
} as const;
