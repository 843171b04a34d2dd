import { names } from "./names";

export enum GUIDE_STAGE {
  stall = 1,
  shop,
  mountain,
  finishMountainBackHouse,
  quarry,
  wish,
  hunt,
  fish,
  farm,
  jade,
  toPub,
  pub,
  jadeSlicing,
  jadeSculpture,
  getMoney1,
  getMoney2,
}

export enum BUILDING_ID {
  house = 1,
  slum,
  richArea,
  shop,
  quarry,
  stall,
  wish,
  farm,
  fishery,
  hunt,
  pub,
  jade,
  jadeSlicing,
  jadeSculpture,
  auction,
  mountain,
  downstairs,
  refuge,
}

export enum AREA_TYPE {
  house = 1,
  slum,
  richArea,
  refuge,
}

export enum ITEM_TYPE {
  coin = 1,
  item,
  seed,
  /** A raw stone. */
  jade,
  /** A cut jade. */
  jadeSlicing,
}

export enum ITEM_QUALITY {
  lv1,
  lv2,
  lv3,
  lv4,
}

/** The purpose for which a bag is opened. */
export enum BAG_TYPE {
  stall = 1,
  farm,
  jade,
  jadeSlicing,
  auction,
}

/** The tabs of the general bag. */
export enum BAG_ITEM_TYPE {
  all = -1,
  none,
  item,
  prop,
  other,
}

export enum TASK_TYPE {
  giveHxlItem = 1,
  submitItem,
  getBuildRes,
  getItem,
  subItem,
  buyBuild,
  goSomeBuild,
  buyHouseProperty,
  merchant,
  game,
  clickBuild,
  getRandomItem,
  clickBuild2,
}

/** Mini-games of the story that the code refers to. The table Games contains all. */
export enum GAME_ID {
  pickupBoard = 1,
  repairHouse = 2,
  buyBuild = 3,
  boxingPlot = 4,
  beg = 8,
  goDownstairs = 13,
  goRefuge = 18,
  auctionPlot = 20,
  jadePlot = 21,
  unlockRandomIndent = 22,
}

export enum GAME_TYPE {
  default = 1,
  giveHxlItem,
}

export enum CROP_STAGE {
  state1 = 1,
  state2,
  state3,
  /** Ripe. */
  state4,
}

/** The kinds of marks on a raw stone. */
export enum JADE_TRAIL_TYPE {
  jade = 1,
  flaw,
  crack,
}

export enum BUILDING_HINT_TYPE {
  task = 1,
  dialogue,
}

export enum BLOW_SKILL_TYPE {
  blow = 1,
  inhale,
}

export enum BLOW_SKILL_Name {
  blow = "吹气",
  inhale = "吸气",
}

export enum ITEM_ID {
  board = 9003,
}

/** Names of the fields in the table Constant. */
export const CONSTANT_NAME = names(
  "TimeJitter",
  "TimeCycle",
  "PortraitPos",
  "StallRaiseMax",
  "InitialGold",
  "FarmUnlockCost",
  "IndentADRise",
  "HuntStrength",
  "HuntStrengthRise",
  "HuntProgressBars",
  "PubBossDiceRoll",
  "PubRoleOdds",
  "InitialCutsNum",
  "CutsReplenishNum",
  "BlowOxygenDose",
  "BlowPenaltyTime",
  "InfiniteOxygenTime",
  "EndGirlTalk",
  "GrabStickTalk",
  "StreetFightTalk",
  "JadeMarketOpens",
  "IndentRandomPercent",
  "IndentRandomCD",
  "SidebarAward",
  "IndentRandomPercentRich",
  "IndentRandomMore",
  "IndentRandomMoreRich",
  "OpenIdArr",
);

/** Names of the fields in the table AuctionSet. */
export const AUCTION_SET = names(
  "StartingPrice",
  "BannerRange",
  "NPCShillRange",
  "NPCBattleRate",
  "PlayerBattleRate",
  "BannerNum",
  "SpecialEventRate",
  "FirstNPCTalk",
  "AfterNPCTalk",
  "SpecialEventText",
  "SystemPlanRange",
  "GridUnlockCost",
  "Brokerage",
);

/** Types of values, as returned by `Util.getType`. */
export const TYPE = names(
  "number",
  "string",
  "boolean",
  "object",
  "function",
  "array",
  "null",
  "undefined",
  "symbol",
  "date",
  "regExp",
);
