import type { BLOW_SKILL_TYPE } from "../../enums";

/** A role for begging. */
export type PauperRow = {
  Id: number;
  NpcId: number;
  Name: string;
  /** The role is offered once this task was opened; 0: always. */
  TaskId: number;
  /** Videos that open it. */
  Unlock: number;
  /** Gold for each alms. */
  Cost: number;
  /** The skeleton. */
  Animate: string;
};

/** A level of the blow duel. */
export type BlowRow = {
  Id: number;
  NpcId: number;
  Name: string;
  /** Strength that moves the target over the whole track. */
  Groove: number;
  Skill: [strength: number, seconds: number];
  /** Seconds. */
  Time: number;
  /** Videos that open it. */
  Unlock: number;
  /** What may be said up to this progress in percent. */
  Talk: [percent: number, languageIds: number[]][];
};

export type BlowSkillRow = {
  Level: number;
  Type: BLOW_SKILL_TYPE;
  /** Strength of a blow and the oxygen that it takes, or oxygen that comes back at each tick. */
  Effect: number;
  Cost: number;
  /** Seconds between two ticks of inhaling. */
  CD: number;
  Des: string;
};
