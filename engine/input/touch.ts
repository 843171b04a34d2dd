import { type Point, Vec2 } from "../math";
import type { Node } from "../node";

export const FINGER_EVENTS = ["touch-start", "touch-move", "touch-end", "touch-cancel"] as const;

/** The events with which nodes emit a `Touch`. "hover" means that the mouse moves without a pressed button. */
export type TouchType = (typeof FINGER_EVENTS)[number] | "hover" | "wheel";

/** The event that a node emits before its descendants get theirs (the capture phase). */
export const capturing = (type: TouchType): string => `${type}:capture`;

/** A finger, or the mouse while its button is pressed. */
export interface Finger {
  readonly id: number;
  /** The time of the clock when it was put down. */
  readonly since: number;
  /** In world coordinates. */
  location: Vec2;
  /**
   * The node that was hit and its ancestors at that time. Ancestors get the end of the touch even if the node was
   * destroyed. For further fingers, it contains only nodes with `multitouch`.
   */
  way: readonly Node[];
  /** The node that has claimed the finger. */
  owner: Node | null;
}

/** An event of a finger or the mouse, which bubbles from the node that was hit to the root. */
export class Touch {
  id = 0;
  /** The movement since the finger's previous event. */
  delta = new Vec2();
  /**
   * The places at which the finger was since its previous event, up to `location`, in world coordinates. There is an event
   * for each frame at most, so a finger passes several places in between. Only for "touch-move".
   */
  passed: readonly Point[] = [];
  /** How far the wheel scrolls, in page pixels. Positive values scroll down. */
  wheel = 0;
  /** Whether the finger was lifted. It is false if a touch was cancelled for another reason. */
  lifted = false;
  currentTarget: Node;
  isStopped = false;
  /** The last node that gets the event while it bubbles. */
  keeper: Node | null = null;
  /** All fingers that are down now. */
  down: readonly Finger[] = [];
  claimFor: (node: Node) => boolean = () => false;

  constructor(
    readonly type: TouchType,
    /** In world coordinates. */
    readonly location: Vec2,
    readonly target: Node,
  ) {
    this.currentTarget = target;
  }

  /** The fingers that are down on the current target, in the order in which they were put down. */
  get fingers(): readonly Finger[] {
    return this.down.filter(({ way }) => way.includes(this.currentTarget));
  }

  /**
   * Reserves all fingers on the current target for it and its ancestors. The nodes below get "touch-cancel". A claim
   * lasts until the finger is lifted: later claims by other nodes return false.
   */
  claim(): boolean {
    return this.claimFor(this.currentTarget);
  }

  /**
   * Stops the event from bubbling to the ancestors of the current target. Other listeners of the current target still
   * get it.
   */
  keep(): void {
    this.keeper = this.currentTarget;
  }

  /** No other node gets the event. */
  stop(): void {
    this.isStopped = true;
  }
}
