import type { Touch } from "../input";
import { Component } from "../node";
import { Inertia } from "./inertia";

/** A finger that has moved less is still tapping. */
const SCROLL_FROM = 12;

/**
 * Turns drags and the wheel on its node into an offset, with inertia; moving the content is up to the listener.
 * Its node emits "scroll" with the offset, and "scroll-grab" with the touch once that is no tap any more.
 */
export class FingerScroll extends Component {
  /** The way in which the content goes on. */
  runs: "down" | "right" = "down";

  readonly #inertia = new Inertia();
  #told = 0;
  #landed: number | null = null;
  #grabbed = false;

  get offset(): number {
    return this.#inertia.offset;
  }

  set offset(offset: number) {
    this.#inertia.jumpTo(offset);
    this.#tell();
  }

  /** By how much the content overflows. At 0 it doesn't scroll. */
  get end(): number {
    return this.#inertia.end;
  }

  set end(end: number) {
    this.#inertia.end = Math.max(0, end);
  }

  override onEnable(): void {
    this.node.on("touch-start", this.#onLand, this);
    this.node.on("touch-move", this.#onMove, this);
    this.node.on("touch-end", this.#letGo, this);
    this.node.on("touch-cancel", this.#letGo, this);
    this.node.on("wheel", this.#onWheel, this);
  }

  override onDisable(): void {
    this.node.offAll(this);
    this.#letGo();
    this.offset = this.#inertia.offset;
  }

  override update(dt: number): void {
    this.#inertia.advance(dt);
    this.#tell();
  }

  #onLand(touch: Touch): void {
    this.#landed = this.end > 0 ? this.#along(touch) : null;
    if (this.#inertia.isRunning) this.#grab(touch);
    else this.#inertia.halt();
  }

  #onMove(touch: Touch): void {
    if (this.#landed === null) return;
    const finger = this.#along(touch);
    if (!this.#grabbed && Math.abs(finger - this.#landed) >= SCROLL_FROM) this.#grab(touch);
    this.#inertia.pull(finger);
    this.#tell();
  }

  #grab(touch: Touch): void {
    this.#grabbed = true;
    this.#inertia.grab(this.#along(touch));
    this.node.emit("scroll-grab", touch);
  }

  #letGo(): void {
    if (this.#grabbed) this.#inertia.letGo();
    this.#grabbed = false;
    this.#landed = null;
  }

  #onWheel({ wheel }: Touch): void {
    this.offset += wheel;
  }

  #along({ location }: Touch): number {
    const { x, y } = this.node.toLocal(location);
    return this.runs === "down" ? -y : x;
  }

  #tell(): void {
    if (this.offset === this.#told) return;
    this.#told = this.offset;
    this.node.emit("scroll", this.offset);
  }
}
