import type { Vec2 } from "../../math";
import type { UiObject } from "../objects/object";
import type { Press } from "./press";

export const TOUCH_EVENTS = ["click", "touch-begin", "touch-move", "touch-end", "wheel"] as const;

/** These events bubble from the initiator to the root. They can't be stopped. */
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
  /** The object whose listeners are being called. */
  currentTarget: UiObject;
  /** Positive if the wheel is scrolled up. */
  wheelDelta = 0;
  /** In coordinates of the root, or null if the event wasn't caused by a touch. */
  position: Vec2 | null;

  constructor(
    readonly type: RisingEvent,
    /** The object that was touched, dragged or changed. */
    readonly initiator: UiObject,
    readonly press: Press | null = null,
  ) {
    this.currentTarget = initiator;
    this.position = press?.position ?? null;
  }

  /** -1 if the event wasn't caused by a touch. */
  get touchId(): number {
    return this.press?.id ?? -1;
  }

  /** The current target gets all later events of this touch, even if the touched object is removed. */
  captureTouch(): void {
    this.press?.capture(this.currentTarget);
  }

  /**
   * The ancestors are determined before the first listener is called, so the event still bubbles if a listener closes
   * the page.
   */
  rise(way: Iterable<UiObject> = this.initiator.lineage): void {
    for (const object of way) {
      this.currentTarget = object;
      if (object.isValid) object.hear(this);
    }
  }
}
