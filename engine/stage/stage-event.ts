import type { Point } from "../math";
import type { StageNode } from "./stage-node";

/**
 * The pointer events, with the method of `Script` that handles each. "mousemove" is also sent if no button is pressed.
 */
export const HOOKS = {
  mousedown: "onMouseDown",
  mousemove: "onMouseMove",
  mouseup: "onMouseUp",
  click: "onClick",
} as const;

export type StageEventType = keyof typeof HOOKS;

/**
 * Bubbles from the innermost node that takes input to the stage. Until the pointer is released, all events are sent to
 * the node that was pressed.
 */
export class StageEvent {
  currentTarget: StageNode;
  isStopped = false;

  constructor(
    readonly type: StageEventType,
    readonly target: StageNode,
    readonly stageX: number,
    readonly stageY: number,
    /** The places since the previous event, including this one. Only for "mousemove" with a pressed button. */
    readonly passed: readonly Point[] = [],
  ) {
    this.currentTarget = target;
  }

  stop(): void {
    this.isStopped = true;
  }
}
