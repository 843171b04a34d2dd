import type { StageEvent } from "#engine/stage";

/** Handles touches during one step. */
export interface Tool {
  /** Not called for touches on buttons. */
  press?(event: StageEvent): void;
  /** Also called for mouse moves without a pressed button. */
  move?(event: StageEvent): void;
  lift?(): void;
  /** Called after `lift`, unless the touch was cancelled or was the second tap of a double tap on another screen. */
  tap?(): void;
  update?(dt: number): void;
  /** Called when the screen closes: stops all sounds and timers. */
  rest?(): void;
}
