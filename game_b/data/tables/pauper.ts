/*
 * Lists two people down on their luck; NpcId points to their rows in the character table.
 */
import type { PauperRow } from "../../scripts/core/tables/rows";

export const pauper: PauperRow[] = [
  { Id: 1, NpcId: 3501, Name: "发呆的小舅", TaskId: 0, Unlock: 0, Cost: 3000, Animate: "xj" },
  { Id: 2, NpcId: 3401, Name: "门外的表姐", TaskId: 10055, Unlock: 0, Cost: 5000, Animate: "wbg" },
];
