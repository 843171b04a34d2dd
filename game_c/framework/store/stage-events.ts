import { stage } from "#engine/stage";

export type Caller = object | null;

/** The game's event dispatcher is the stage itself, whose own events have lower-case names. */
export const StageEvents = { I: stage };
