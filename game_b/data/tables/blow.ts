import type { BlowRow } from "../../scripts/core/tables/rows";

/** The opponent: the heroine, with a separate figure that is out of breath. */
const RIVAL = 9001;

const LEVELS: Pick<BlowRow, "Groove" | "Skill" | "Unlock">[] = [
  { Groove: 50, Skill: [5, 8], Unlock: 0 },
  { Groove: 100, Skill: [8, 5], Unlock: 3 },
  { Groove: 150, Skill: [10, 5], Unlock: 3 },
  { Groove: 200, Skill: [20, 5], Unlock: 3 },
];

const TALK: BlowRow["Talk"] = [
  [30, [2, 3, 4, 5]],
  [60, [6, 7]],
  [85, [8, 9]],
  [100, [10]],
];

export const blow: BlowRow[] = LEVELS.map((level, at) => ({
  Id: at + 1,
  NpcId: RIVAL,
  Name: `关卡${at + 1}`,
  ...level,
  Time: 60,
  Talk: TALK,
}));
