import type { JADE_TRAIL_TYPE } from "../../enums";
import type { Range } from "./pair";

/** A raw stone that the jade stall may offer. */
export type IdentifyPoolRow = {
  IdenId: number;
  ItemId: number;
  Name: string;
  /** Pool of `IdentifyRow` that gives the stone its marks. */
  PoolId: number;
  /** 1: a good stone. */
  Goods: number;
  TaskId: number;
  Weight: number;
  /** What the seller says about it. */
  Text: string;
};

/** How many marks of each kind a stone bears. */
export type IdentifyRow = { PoolId: number; Jade: Range; Flaw: Range; Crack: Range; Weight: number };

/** A round of bargaining over a mark. "%s" in the lines stands for the change of price. */
export type IdentifyTalkRow = {
  Id: number;
  Type: JADE_TRAIL_TYPE;
  Text: string;
  Talk: string;
  NpcTalk: string;
  /** Percent of the stone's cost. */
  Rise: number;
  Weight: number;
};

/** A jade that a cut may bring to light. */
export type SlicingRow = {
  Id: number;
  ItemId: number;
  Name: string;
  Variety: string;
  Colour: string;
  /** Picture of the grade. */
  Evaluate: number;
  /** Group of `SlicingAffixRow`, and how many of them the jade gets. */
  AffixId: number;
  AffixNum: Range;
  TaskId: number;
  Weight: number;
  Des: string;
};

export type SlicingAffixRow = {
  AffixId: number;
  Name: string;
  /** A jade has at most one affix of each kind. */
  Kind: number;
  /** Percent of the jade's price. */
  rise: number;
  Weight: number;
};

/** A model to carve. */
export type OrnamentRow = {
  Id: number;
  /** The cut jade that it is carved from. */
  Index: number;
  /** The ornament that comes of it. */
  AccId: number;
  AccName: string;
  /** 0: opened with gold, 1: with a video. */
  Unlock: number;
  Cost: number;
  Des: string;
};
