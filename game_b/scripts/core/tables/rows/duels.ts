import type { BLOW_SKILL_TYPE } from "../../enums";

/** A beggar whom the player can choose. */
export type PauperRow = {
  Id: number;
  NpcId: number;
  Name: string;
  /** Available once this task was opened; 0: always. */
  TaskId: number;
  /** Videos that open it. */
  Unlock: number;
  /** Gold for each donation. */
  Cost: number;
  /** Name of the skeleton animation file. */
  Animate: string;
};

/** A level of the blowing duel. */
export type BlowRow = {
  Id: number;
  NpcId: number;
  Name: string;
  /** Strength that moves the target over the whole track. */
  Groove: number;
  Skill: [strength: number, seconds: number];
  /** Seconds. */
  Time: number;
  /** Number of videos that unlock it. */
  Unlock: number;
  /** Lines that can be said up to this progress in percent. */
  Talk: [percent: number, languageIds: number[]][];
};

export type BlowSkillRow = {
  Level: number;
  Type: BLOW_SKILL_TYPE;
  /** The strength of a blow and the oxygen that it uses, or the oxygen that is restored in each interval. */
  Effect: number;
  Cost: number;
  /** Seconds of that interval. */
  CD: number;
  Des: string;
};
