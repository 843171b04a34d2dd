import type { StageNode } from "./stage-node";

/** The pointer's events, each with the hook of a script that hears it. A move also comes with no button down. */
export const HOOKS = {
  mousedown: "onMouseDown",
  mousemove: "onMouseMove",
  mouseup: "onMouseUp",
  click: "onClick",
} as const;

export type StageEventType = keyof typeof HOOKS;

/** Rises from the deepest node that takes input to the stage. The node pressed keeps the pointer until it lifts. */
export class StageEvent {
  currentTarget: StageNode;
  isStopped = false;

  constructor(
    readonly type: StageEventType,
    readonly target: StageNode,
    readonly stageX: number,
    readonly stageY: number,
  ) {
    this.currentTarget = target;
  }

  stop(): void {
    this.isStopped = true;
  }
}
