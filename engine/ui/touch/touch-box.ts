import type { Listener } from "../../events";
import { TouchArea } from "../../input";
import type { Point } from "../../math";
import { Box } from "../../node";
import { isNear } from "../../widgets";
import type { UiObject } from "../objects/object";
import { TOUCH_EVENTS, type UiEvent, type UiEvents } from "./event";
import { Listeners } from "./listeners";

/** The base class of `UiObject` for touches and listeners. */
export abstract class TouchBox extends Box<UiObject> {
  /** The size of the additional touch area around its rectangle, in pixels. */
  reach = 0;

  protected readonly area = this.node.addComponent(TouchArea, { contains: (local) => this.#covers(local) });
  readonly #listeners = new Listeners<UiEvents>();
  #opaque: boolean | undefined;
  #draggable = false;
  #touchable = true;
  #enabled = true;

  /** Whether its rectangle can be touched. By default, this is the case if it is draggable or has a touch listener. */
  get opaque(): boolean | undefined {
    return this.#opaque;
  }

  set opaque(opaque: boolean | undefined) {
    this.#opaque = opaque;
    this.#fitArea();
  }

  get draggable(): boolean {
    return this.#draggable;
  }

  set draggable(draggable: boolean) {
    this.#draggable = draggable;
    this.#fitArea();
  }

  /** If it is false, neither the object nor its descendants can be touched. */
  get touchable(): boolean {
    return this.#touchable;
  }

  set touchable(touchable: boolean) {
    this.#touchable = touchable;
    this.#fitArea();
  }

  /** If it is false, the object is grey and can't be touched. */
  get enabled(): boolean {
    return this.#enabled;
  }

  set enabled(enabled: boolean) {
    if (enabled === this.#enabled) return;
    this.#enabled = enabled;
    this.#fitArea();
    this.showEnabled();
  }

  get letsTouchesIn(): boolean {
    return this.#touchable && this.#enabled;
  }

  /** Whether a point in world coordinates is inside the touch area. */
  covers(point: Point): boolean {
    return this.#covers(this.node.toLocal(point));
  }

  on<Type extends keyof UiEvents>(type: Type, listener: Listener<UiEvents[Type]>, target?: unknown): void {
    this.#listeners.on(type, listener, target);
    this.#fitArea();
  }

  /** Without a listener, removes all of this type. The object's own reactions stay. */
  off<Type extends keyof UiEvents>(type: Type, listener?: Listener<UiEvents[Type]>, target?: unknown): void {
    this.#listeners.off(type, listener, target);
    this.#fitArea();
  }

  onClick(listener: Listener<UiEvents["click"]>, target?: unknown): void {
    this.on("click", listener, target);
  }

  /**
   * Called when an event bubbles to this object. Its own reaction comes first, so that listeners see the updated state.
   */
  hear(event: UiEvent): void {
    this.emit(event.type, event);
  }

  protected emit<Type extends keyof UiEvents>(type: Type, ...args: UiEvents[Type]): void {
    this.#listeners.emit(type, ...args);
  }

  protected abstract showEnabled(): void;

  /** The minimum width and height of the touch area. */
  protected get leastTouchSize(): number {
    return 0;
  }

  #fitArea(): void {
    const wantsTouches = this.#draggable || TOUCH_EVENTS.some((type) => this.#listeners.hasListener(type));
    this.area.solid = this.#opaque ?? wantsTouches;
    this.area.passThrough = !this.letsTouchesIn;
  }

  #covers(local: Point): boolean {
    return isNear(this.node.localRect, local, this.reach, this.leastTouchSize);
  }
}
