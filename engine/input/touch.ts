import { Vec2 } from "../math";
import type { Node } from "../node";

export const FINGER_EVENTS = ["touch-start", "touch-move", "touch-end", "touch-cancel"] as const;

/** The names under which nodes emit a `Touch`. "hover" is a mouse that moves with no button down. */
export type TouchType = (typeof FINGER_EVENTS)[number] | "hover" | "wheel";

/** The name under which a node hears an event before its children do. */
export const capturing = (type: TouchType): string => `${type}:capture`;

/** One event of a finger or the mouse, on its way up from the node that was hit. */
export class Touch {
  id = 0;
  /** Since the finger's last event. */
  delta = new Vec2();
  /** How far the wheel turned, in page pixels; positive is towards the hand. */
  wheel = 0;
  /** The finger left the glass. A cancel without this was the system's doing. */
  lifted = false;
  currentTarget: Node;
  isStopped = false;

  constructor(
    readonly type: TouchType,
    /** In the world. */
    readonly location: Vec2,
    readonly target: Node,
  ) {
    this.currentTarget = target;
  }

  /** No further node hears it. */
  stop(): void {
    this.isStopped = true;
  }
}
