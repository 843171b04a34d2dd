/*
 * Builds the upgrade tables of two skills, levels 0 to 25 each, and joins them into one list,
 * where Type tells them apart.
 */
import { BLOW_SKILL_TYPE } from "../../scripts/core/enums";
import type { BlowSkillRow } from "../../scripts/core/tables/rows";

const TOP_LEVEL = 25;
const LEVELS = Array.from({ length: TOP_LEVEL + 1 }, (_, level) => level);
const SECONDS = 2;

const blow = LEVELS.map((Level): BlowSkillRow => {
  // Level 24 gives 28, and the last level jumps to 30 instead of 29.
  const Effect = Level === TOP_LEVEL ? 30 : 4 + Level;
  // The lookup covers levels 0 and 1, and ?? keeps the 0 of level 0. Level 2 costs 30,000, level
  // 24 costs 470,000.
  const Cost = [0, 10_000][Level] ?? (Level === TOP_LEVEL ? 500_000 : 20_000 * Level - 10_000);
  return { Level, Type: BLOW_SKILL_TYPE.blow, Effect, Cost, CD: 0, Des: `吹气量+${Effect}` };
});

const inhale = LEVELS.map((Level): BlowSkillRow => {
  // Level 1 gives 3 and level 25 gives 15. Level 0 is set apart, as the formula would make it 2.5.
  const Effect = Level === 0 ? 2 : 2.5 + Level / 2;
  const Cost = Level === 0 ? 0 : 20_000 * (Level + 1);
  return { Level, Type: BLOW_SKILL_TYPE.inhale, Effect, Cost, CD: SECONDS, Des: `每${SECONDS}秒氧气恢复量+${Effect}` };
});

export const blowSkill = [...blow, ...inhale];
