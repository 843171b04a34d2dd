import type { StageEvent } from "#engine/stage";

/** What the finger does in one step. */
export interface Tool {
  /** Not on a button. */
  press?(event: StageEvent): void;
  /** A mouse also moves with no button down. */
  move?(event: StageEvent): void;
  lift?(): void;
  update?(dt: number): void;
  /** The screen closes: nothing may sound or wait any more. */
  rest?(): void;
}
