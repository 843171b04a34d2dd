import { stage } from "#engine/stage";

export type Caller = object | null;

/** The one dispatcher of the game is the stage, whose own events have lower-case names. */
export const StageEvents = { I: stage };
