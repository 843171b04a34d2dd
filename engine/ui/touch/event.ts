import type { Vec2 } from "../../math";
import type { UiObject } from "../objects/object";
import type { Press } from "./press";

export const TOUCH_EVENTS = ["click", "touch-begin", "touch-move", "touch-end", "wheel"] as const;

/** These rise from the initiator to the root; nothing stops them. */
export type RisingEvent =
  | (typeof TOUCH_EVENTS)[number]
  /** The touch will end without a click. */
  | "click-cancel"
  | "drag-start"
  | "drag-move"
  | "drag-end"
  /** The player has changed a slider, a toggle or a text input. */
  | "changed";

export type UiEvents = Record<RisingEvent, [event: UiEvent]> & {
  "size-changed": [];
  "item-click": [item: UiObject, index: number];
};

export class UiEvent {
  /** The object whose listeners are running. */
  currentTarget: UiObject;
  /** Positive when the wheel is turned away from the player. */
  wheelDelta = 0;
  /** As the root measures it; none where no pointer caused the event. */
  position: Vec2 | null;

  constructor(
    readonly type: RisingEvent,
    /** The object touched, dragged or changed. */
    readonly initiator: UiObject,
    readonly press: Press | null = null,
  ) {
    this.currentTarget = initiator;
    this.position = press?.position ?? null;
  }

  /** -1 where no touch caused the event. */
  get touchId(): number {
    return this.press?.id ?? -1;
  }

  /** The current target hears the moves and the end of this touch, whatever becomes of the object touched. */
  captureTouch(): void {
    this.press?.capture(this.currentTarget);
  }

  /** The way is fixed before the first listener runs, so one that closes a page doesn't cut it. */
  rise(way: Iterable<UiObject> = this.initiator.lineage): void {
    for (const object of way) {
      this.currentTarget = object;
      if (object.isValid) object.hear(this);
    }
  }
}
