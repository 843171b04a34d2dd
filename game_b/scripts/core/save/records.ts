import type { BLOW_SKILL_TYPE, BUILDING_ID, CROP_STAGE, GUIDE_STAGE, JADE_TRAIL_TYPE } from "../enums";

/** An entry of the bag, which is also passed between pages. Entries with the number 0 are kept. */
export interface ItemData {
  itemId: number;
  itemNum: number;
  /** Only for items whose units are stored separately (`Dup` is 1 in the table). */
  itemUUID?: number;
  /** The price of this unit. */
  itemPrice?: number;
}

export interface TaskData {
  taskId: number;
  bFinished: boolean;
  bFinishSubmitItem: boolean;
  /** Items obtained at the task's building while the task was open. */
  finishedTaskItemArr: ItemData[];
  bFromDialogue: boolean;
  /** Number of draws with a video while the task was open. */
  itemAdNum: number;
  /** Whether the task bar has already opened automatically for this task. */
  bFinishShow: boolean;
}

/** A contact and the chats with it. */
export interface ChatData {
  humanId: number;
  chatRecordArr: ChatRecord[];
}

export interface ChatRecord {
  chatId: number;
  /** `TalkSort` of the lines that were shown. */
  sortArr: number[];
  bFinished: boolean;
  /** By `TalkSort`: 1 if the line's gift was taken. */
  awardArr: (1 | null | undefined)[];
}

export interface DialogueData {
  dialogueId: number;
  bFinished: boolean;
  /** `TalkSort` of the last line whose gifts and costs were applied. */
  appliedSort?: number;
}

/** An order of the story. */
export interface MerchantIndentData {
  indentId: number;
  raisePriceNum: number;
  bFinish: boolean;
}

export interface RandomIndentData {
  bHide: boolean;
  buildingId: BUILDING_ID;
  raisePriceNum: number;
  itemDataArr: ItemData[];
}

export interface GuideData {
  guideStage: GUIDE_STAGE;
  bFinish: boolean;
}

export interface FarmGuideData {
  bFinish: boolean;
  /** From 1 to 4. */
  step: number;
}

export interface FarmPlotData {
  /** From 1 to 9. */
  posId: number;
  bUnlock: boolean;
  seedId: number | null;
  cropStage: CROP_STAGE | null;
}

export interface CalendarData {
  /** Starts at 1. */
  date: number;
  hour: number;
  minute: number;
}

export interface SidebarAwardData {
  /** On how many days the reward can be taken. */
  maxCount: number;
  /** The days on which it was taken, as yyyymmdd. */
  dateArr: number[];
}

export interface GmData {
  bFreeWatchAd?: boolean;
  bUnlockAllBuild?: boolean;
}

export interface SecretaryData {
  buildingId: BUILDING_ID;
  secretaryIdArr: number[];
}

/** Remaining attempts: cuts, carvings or bids. */
export interface CountData {
  currNum: number;
  maxNum: number;
}

export interface BlowSkillData {
  skillType: BLOW_SKILL_TYPE;
  /** Starts at 0. */
  skillLevel: number;
}

export interface BlowLevelData {
  levelId: number;
  /** Number of videos watched to unlock the level. */
  currAdNum: number;
  bUnlock: boolean;
}

export interface BegRoleData {
  npcId: number;
  /** Number of videos watched to unlock the role. */
  currAdNum: number;
  bUnlock: boolean;
}

export interface AuctionStallData {
  /** From 1 to 6. */
  stallId: number;
  bUnlock: boolean;
}

export interface StallPosData {
  /** From 1 to 6. */
  id: number;
  bUnlock: boolean;
}

export interface JadeSculptureModelData {
  modelId: number;
  bUnlock: boolean;
}

/** A raw stone on offer. */
export interface JadeData {
  /** `IdenId` of its row in the table. */
  jadeId: number;
  jadeNum: number;
  /** The result of each round of bargaining, for example 0.1 for ten percent more. */
  priceCoefArr: number[];
  trail: { jadePos: JadeFaces; flawPos: JadeFaces; crackPos: JadeFaces };
}

export interface JadeFaces {
  frontDataArr: JadeTrailData[];
  backDataArr: JadeTrailData[];
}

/** A mark on a raw stone. */
export interface JadeTrailData {
  /** From 1 to 8. */
  posId: number;
  bFinished: boolean;
  trailIconId: number;
  jadeTrailType: JADE_TRAIL_TYPE;
}

/** Items that were paid for or won, but not yet received by the player. */
export interface OwedReward {
  itemDataArr: ItemData[];
}
