import type { AUCTION_SET, CONSTANT_NAME } from "../../enums";
import type { Range } from "./pair";

/** Lines of a duel, by its progress in percent. Speaker 1 is at the top, 2 at the bottom. */
export type DuelTalk = [percent: number, ...lines: [languageId: number, speaker: 1 | 2][]][];

export type ConstantValues = {
  /** Minutes by which the game's time advances in each step. */
  TimeJitter: number;
  /** Seconds between two steps of the game's time. */
  TimeCycle: number;
  /** Position of the hero's portrait in dialogues: 0 left, 1 right. */
  PortraitPos: number;
  StallRaiseMax: number;
  InitialGold: number;
  /** Price of each plot; 0: free, -1: a video. */
  FarmUnlockCost: number[];
  /** Percent that each video adds. */
  IndentADRise: number;
  HuntStrength: string;
  HuntStrengthRise: number;
  /** Progress gained by each tap, and lost in each interval without one. */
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
  /** Id of a row in the Language table. */
  EndGirlTalk: number;
  GrabStickTalk: DuelTalk;
  StreetFightTalk: DuelTalk;
  JadeMarketOpens: DuelTalk;
  /** Initial bonus in percent of a random order in the slum, and what each video adds. */
  IndentRandomPercent: number;
  IndentRandomMore: number;
  /** The same in the rich district. */
  IndentRandomPercentRich: number;
  IndentRandomMoreRich: number;
  /** Hours. */
  IndentRandomCD: number;
  /** Gold for the first, second and third day. */
  SidebarAward: number[];
  /** Ids of players who can open the debug page. */
  OpenIdArr: string;
};

export type ConstantRow<Name extends keyof typeof CONSTANT_NAME = keyof typeof CONSTANT_NAME> = {
  id: number;
  field: Name;
  value: ConstantValues[Name];
};

/** Probability of a further bid in percent, up to this number of bids. */
type BidChance = [bids: number, percent: number];

export type AuctionSetValues = {
  /** Percent of the item's value. */
  StartingPrice: number;
  /** Percent by which a bid raises the price. */
  BannerRange: Range;
  /** Percent of the value up to which other bidders always continue. */
  NPCShillRange: Range;
  NPCBattleRate: BidChance[];
  PlayerBattleRate: BidChance[];
  /** Number of bids that the player has initially, and after each refill. */
  BannerNum: [first: number, refilled: number];
  /** Percent. */
  SpecialEventRate: number;
  FirstNPCTalk: string;
  AfterNPCTalk: string;
  SpecialEventText: string;
  /** Number of items that the auction house sells before those of the player. */
  SystemPlanRange: Range;
  /** Price of each stall; 0: free, -1: a video. */
  GridUnlockCost: number[];
  /** Percent. */
  Brokerage: number;
};

export type AuctionSetRow<Name extends keyof typeof AUCTION_SET = keyof typeof AUCTION_SET> = {
  Id: number;
  Field: Name;
  Value: AuctionSetValues[Name];
};

/** A text of the mini-games, the tutorial and the story pages. */
export type LanguageRow = { Id: number; Text: string };
