import type { BLOW_SKILL_TYPE, BUILDING_ID, CROP_STAGE, GUIDE_STAGE, JADE_TRAIL_TYPE } from "../enums";

/** An entry of the bag, and what pages hand each other. Entries stay in the bag when their number falls to 0. */
export interface ItemData {
  itemId: number;
  itemNum: number;
  /** Only on a unit of an item whose row has `Dup` 1. */
  itemUUID?: number;
  /** Such a unit's own price. */
  itemPrice?: number;
}

export interface TaskData {
  taskId: number;
  bFinished: boolean;
  bFinishSubmitItem: boolean;
  /** What was gained at the task's building while the task was open. */
  finishedTaskItemArr: ItemData[];
  bFromDialogue: boolean;
  /** Draws that were paid with a video while the task was open. */
  itemAdNum: number;
  /** The task bar has opened itself once for this task. */
  bFinishShow: boolean;
}

/** A contact's thread in the phone. */
export interface ChatData {
  humanId: number;
  chatRecordArr: ChatRecord[];
}

export interface ChatRecord {
  chatId: number;
  /** `TalkSort` of the lines shown so far. */
  sortArr: number[];
  bFinished: boolean;
  /** By `TalkSort`: 1 where the line's gift was taken. */
  awardArr: (1 | null | undefined)[];
}

export interface DialogueData {
  dialogueId: number;
  bFinished: boolean;
  /** `TalkSort` of the last line whose gifts and costs are settled. */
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
  /** From 1. */
  date: number;
  hour: number;
  minute: number;
}

export interface SidebarAwardData {
  /** Number of days on which the reward can be taken. */
  maxCount: number;
  /** Days on which it was taken, as yyyymmdd. */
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

/** Tries that are left: cuts, carvings or bids. */
export interface CountData {
  currNum: number;
  maxNum: number;
}

export interface BlowSkillData {
  skillType: BLOW_SKILL_TYPE;
  /** From 0. */
  skillLevel: number;
}

export interface BlowLevelData {
  levelId: number;
  /** Videos watched to open the level. */
  currAdNum: number;
  bUnlock: boolean;
}

export interface BegRoleData {
  npcId: number;
  /** Videos watched to open the role. */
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
  /** `IdenId` of its row. */
  jadeId: number;
  jadeNum: number;
  /** What each round of bargaining changed: 0.1 for ten percent more. */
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

/** Items that were paid for or won, and that the player hasn't received yet. */
export interface OwedReward {
  itemDataArr: ItemData[];
}
