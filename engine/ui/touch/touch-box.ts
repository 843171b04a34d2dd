import type { Listener } from "../../events";
import { TouchArea } from "../../input";
import type { Point } from "../../math";
import { Box } from "../../node";
import { isNear } from "../../widgets";
import type { UiObject } from "../objects/object";
import { TOUCH_EVENTS, type UiEvent, type UiEvents } from "./event";
import { Listeners } from "./listeners";

/** The side of a UI object that fingers meet: where it takes touches, and who listens to it. */
export abstract class TouchBox extends Box<UiObject> {
  /** Pixels around its rectangle that take touches too. */
  reach = 0;

  protected readonly area = this.node.addComponent(TouchArea, { contains: (local) => this.#covers(local) });
  readonly #listeners = new Listeners<UiEvents>();
  #opaque: boolean | undefined;
  #draggable = false;
  #touchable = true;
  #enabled = true;

  /** Whether its rectangle takes touches. Default: while it is draggable or has a listener for touches. */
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

  /** When false, it and all below it let touches through. */
  get touchable(): boolean {
    return this.#touchable;
  }

  set touchable(touchable: boolean) {
    this.#touchable = touchable;
    this.#fitArea();
  }

  /** When false it is grey and takes no touches. */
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

  /** Whether a point of the world lies in its touch area. */
  covers(point: Point): boolean {
    return this.#covers(this.node.toLocal(point));
  }

  on<Type extends keyof UiEvents>(type: Type, listener: Listener<UiEvents[Type]>, target?: unknown): void {
    this.#listeners.on(type, listener, target);
    this.#fitArea();
  }

  /** Without a listener, all of that type go. What a widget does by itself stays. */
  off<Type extends keyof UiEvents>(type: Type, listener?: Listener<UiEvents[Type]>, target?: unknown): void {
    this.#listeners.off(type, listener, target);
    this.#fitArea();
  }

  onClick(listener: Listener<UiEvents["click"]>, target?: unknown): void {
    this.on("click", listener, target);
  }

  /** An event comes by on its way up. A widget acts first, so its listeners see the new state. */
  hear(event: UiEvent): void {
    this.emit(event.type, event);
  }

  protected emit<Type extends keyof UiEvents>(type: Type, ...args: UiEvents[Type]): void {
    this.#listeners.emit(type, ...args);
  }

  protected abstract showEnabled(): void;

  /** The narrowest that its touch area gets, however small it looks. */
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
