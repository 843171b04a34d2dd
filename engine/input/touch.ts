import { Vec2 } from "../math";
import type { Node } from "../node";

export const FINGER_EVENTS = ["touch-start", "touch-move", "touch-end", "touch-cancel"] as const;

/** The names under which nodes emit a `Touch`. "hover" is a mouse that moves with no button down. */
export type TouchType = (typeof FINGER_EVENTS)[number] | "hover" | "wheel";

/** The name under which a node hears an event before its children do. */
export const capturing = (type: TouchType): string => `${type}:capture`;

/** A finger, or the mouse with its button down. */
export interface Finger {
  readonly id: number;
  /** In the world. */
  location: Vec2;
  /**
   * The node hit and its ancestors, as they were when it landed: they hear the end even if that node is gone. Of a
   * second finger only those hear that ask for it.
   */
  way: readonly Node[];
  /** Who has claimed it. */
  owner: Node | null;
}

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
  /** The last node that hears it rise. */
  keeper: Node | null = null;
  /** All fingers that are down now. */
  down: readonly Finger[] = [];
  claimFor: (node: Node) => boolean = () => false;

  constructor(
    readonly type: TouchType,
    /** In the world. */
    readonly location: Vec2,
    readonly target: Node,
  ) {
    this.currentTarget = target;
  }

  /** The fingers that are down on the current target, in the order in which they landed. */
  get fingers(): readonly Finger[] {
    return this.down.filter(({ way }) => way.includes(this.currentTarget));
  }

  /**
   * Lets only the current target and its ancestors keep the fingers that are on it: the nodes below hear a cancel. The
   * first claim holds until the finger lifts; a later one of another node answers false.
   */
  claim(): boolean {
    return this.claimFor(this.currentTarget);
  }

  /** The current target hears it rise, but no node above does. */
  keep(): void {
    this.keeper = this.currentTarget;
  }

  /** No further node hears it. */
  stop(): void {
    this.isStopped = true;
  }
}
