import { Fw } from "../../framework";
import { type CutFace, NOT_CUT } from "../names";

/** What the end that was sawn off last has shown. The right end always comes first. */
export function lastCutFace(): CutFace {
  const { selectStoneCutLeft: left, selectStoneCutRight: right } = Fw.state;
  return left === NOT_CUT ? right : left;
}
