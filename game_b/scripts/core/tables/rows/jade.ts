import type { JADE_TRAIL_TYPE } from "../../enums";
import type { Range } from "./pair";

/** A raw stone that the jade stall may offer. */
export type IdentifyPoolRow = {
  IdenId: number;
  ItemId: number;
  Name: string;
  /** The pool of `IdentifyRow` from which its marks are drawn. */
  PoolId: number;
  /** 1: a good stone. */
  Goods: number;
  TaskId: number;
  Weight: number;
  /** What the seller says about it. */
  Text: string;
};

/** Number of marks of each kind on a stone. */
export type IdentifyRow = { PoolId: number; Jade: Range; Flaw: Range; Crack: Range; Weight: number };

/** A dialogue about a mark. "%s" in its lines is replaced by the change of the price. */
export type IdentifyTalkRow = {
  Id: number;
  Type: JADE_TRAIL_TYPE;
  Text: string;
  Talk: string;
  NpcTalk: string;
  /** Change of the price, in percent of the stone's cost. */
  Rise: number;
  Weight: number;
};

/** A jade that may be found when a stone is cut. */
export type SlicingRow = {
  Id: number;
  ItemId: number;
  Name: string;
  Variety: string;
  Colour: string;
  /** Number of the picture that shows the grade. */
  Evaluate: number;
  /** The group of `SlicingAffixRow`, and how many of them the jade gets. */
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
  /** The cut jade that is required. */
  Index: number;
  /** The resulting ornament. */
  AccId: number;
  AccName: string;
  /** 0: unlocked with gold, 1: with a video. */
  Unlock: number;
  Cost: number;
  Des: string;
};
