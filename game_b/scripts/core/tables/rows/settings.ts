import type { AUCTION_SET, CONSTANT_NAME } from "../../enums";
import type { Range } from "./pair";

/** Lines of a duel by its progress in percent; speaker 1 stands above, 2 below. */
export type DuelTalk = [percent: number, ...lines: [languageId: number, speaker: 1 | 2][]][];

export type ConstantValues = {
  /** Minutes that the game's clock gains at each of its ticks. */
  TimeJitter: number;
  /** Seconds between two ticks of the game's clock. */
  TimeCycle: number;
  /** 0: the hero's portrait stands left in dialogues, 1: right. */
  PortraitPos: number;
  StallRaiseMax: number;
  InitialGold: number;
  /** For each plot: its price, 0 for a free one, -1 for a video. */
  FarmUnlockCost: number[];
  /** Percent for each video. */
  IndentADRise: number;
  HuntStrength: string;
  HuntStrengthRise: number;
  /** Progress for each tap, and what is lost at each step without one. */
  HuntProgressBars: [gain: number, loss: number];
  PubBossDiceRoll: Range;
  /** Percent. */
  PubRoleOdds: number;
  InitialCutsNum: number;
  CutsReplenishNum: number;
  BlowOxygenDose: number;
  /** Seconds. */
  BlowPenaltyTime: number;
  /** Seconds. */
  InfiniteOxygenTime: number;
  /** A Language row. */
  EndGirlTalk: number;
  GrabStickTalk: DuelTalk;
  StreetFightTalk: DuelTalk;
  JadeMarketOpens: DuelTalk;
  /** Percent that a random order in the slum pays on top at first, and more for each video. */
  IndentRandomPercent: number;
  IndentRandomMore: number;
  /** The same in the rich district. */
  IndentRandomPercentRich: number;
  IndentRandomMoreRich: number;
  /** Hours. */
  IndentRandomCD: number;
  /** Gold of the first, second and third day. */
  SidebarAward: number[];
  /** The players who may open the debug page. */
  OpenIdArr: string;
};

export type ConstantRow<Name extends keyof typeof CONSTANT_NAME = keyof typeof CONSTANT_NAME> = {
  id: number;
  field: Name;
  value: ConstantValues[Name];
};

/** Up to this number of bids, the chance in percent of one more. */
type BidChance = [bids: number, percent: number];

export type AuctionSetValues = {
  /** Percent of the item's value. */
  StartingPrice: number;
  /** Percent that a bid adds. */
  BannerRange: Range;
  /** Percent of the value up to which bidders always go on. */
  NPCShillRange: Range;
  NPCBattleRate: BidChance[];
  PlayerBattleRate: BidChance[];
  /** The player's bids at first, and after each refill. */
  BannerNum: [first: number, refilled: number];
  /** Percent. */
  SpecialEventRate: number;
  FirstNPCTalk: string;
  AfterNPCTalk: string;
  SpecialEventText: string;
  /** How many items of the house come before the player's own. */
  SystemPlanRange: Range;
  /** For each stall: its price, 0 for a free one, -1 for a video. */
  GridUnlockCost: number[];
  /** Percent. */
  Brokerage: number;
};

export type AuctionSetRow<Name extends keyof typeof AUCTION_SET = keyof typeof AUCTION_SET> = {
  Id: number;
  Field: Name;
  Value: AuctionSetValues[Name];
};

/** A line of the mini-games, the tutorial and the story pages. */
export type LanguageRow = { Id: number; Text: string };
