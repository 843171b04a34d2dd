import { capturing, type Touch } from "../input";
import { Component, type Node } from "../node";
import { Inertia } from "./inertia";

/** A touch scrolls as soon as the finger has moved this far. Until then it can still be a tap. */
const SCROLL_FROM = 12;

/** A position along and across the scroll direction. */
interface Spot {
  along: number;
  across: number;
}

/**
 * Converts drags and the wheel on its node to a scroll offset, with inertia. It doesn't move the content: this is done
 * by listeners. Its node emits:
 * - "scroll" with the offset;
 * - "scroll-grab" with the touch when a drag starts, so that it can't be a tap any more. The nodes below get
 * "touch-cancel";
 * - "scroll-thrown" with the speed when the finger is lifted, or after a turn of the wheel;
 * - "bounce-start" when the content starts to return from beyond its start.
 */
export class FingerScroll extends Component {
  /** The scroll direction. */
  runs: "down" | "right" = "down";

  readonly #inertia = new Inertia();
  #told = 0;
  #landed: Spot | null = null;
  #grabbed = false;
  #isTouched = false;
  #isBouncing = false;

  /** Whether a finger is on the node, no matter if it scrolls. */
  get isTouched(): boolean {
    return this.#isTouched;
  }

  get offset(): number {
    return this.#inertia.offset;
  }

  set offset(offset: number) {
    this.#inertia.jumpTo(offset);
    this.#tell();
  }

  /** The greatest offset. If it is 0, the content doesn't scroll. */
  get end(): number {
    return this.#inertia.end;
  }

  set end(end: number) {
    this.#inertia.end = Math.max(0, end);
  }

  /** Scrolls to the offset in this time. `Infinity` scrolls to the end, even if the end changes meanwhile. */
  glideTo(offset: number, seconds: number): void {
    this.#inertia.glideTo(offset, seconds);
  }

  override onEnable(): void {
    // The capture phase is used because buttons don't let their touches bubble.
    this.node.on(capturing("touch-start"), this.#onLand, this);
    this.node.on(capturing("touch-move"), this.#onMove, this);
    this.node.on(capturing("touch-end"), this.#letGo, this);
    this.node.on(capturing("touch-cancel"), this.#letGo, this);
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
    const isBouncing = !this.#inertia.isHeld && this.offset < -1;
    if (isBouncing && !this.#isBouncing) this.node.emit("bounce-start");
    this.#isBouncing = isBouncing;
  }

  #onLand(touch: Touch): void {
    this.#isTouched = true;
    this.#landed = this.end > 0 ? this.#within(touch) : null;
    if (this.#inertia.isRunning) this.#grab(touch);
    else this.#inertia.halt();
  }

  #onMove(touch: Touch): void {
    if (!this.#landed) return;
    if (!this.#grabbed && this.#isDrag(touch, this.#landed)) this.#grab(touch);
    this.#inertia.pull(this.#within(touch).along);
    this.#tell();
  }

  /** If scroll areas are nested, the inner one handles the drags in its own direction. */
  #isDrag(touch: Touch, landed: Spot): boolean {
    const { along, across } = this.#within(touch);
    const moved = Math.abs(along - landed.along);
    if (moved < SCROLL_FROM) return false;
    const inner = innerScroll(touch.target, this.node);
    return !inner || (inner.runs !== this.runs && moved > Math.abs(across - landed.across));
  }

  #grab(touch: Touch): void {
    if (!touch.claim()) return;
    this.#grabbed = true;
    this.#inertia.grab(this.#within(touch).along);
    this.node.emit("scroll-grab", touch);
  }

  #letGo(): void {
    this.#isTouched = false;
    this.#landed = null;
    if (!this.#grabbed) return;
    this.#grabbed = false;
    this.#inertia.letGo();
    this.node.emit("scroll-thrown", this.#inertia.speed);
  }

  #onWheel({ wheel }: Touch): void {
    this.offset += wheel;
    this.node.emit("scroll-thrown", 0);
  }

  #within({ location }: Touch): Spot {
    const { x, y } = this.node.toLocal(location);
    return this.runs === "down" ? { along: -y, across: x } : { along: x, across: -y };
  }

  #tell(): void {
    if (this.offset === this.#told) return;
    this.#told = this.offset;
    this.node.emit("scroll", this.offset);
  }
}

function innerScroll(node: Node | null, outer: Node): FingerScroll | null {
  if (!node || node === outer) return null;
  const scroll = node.getComponent(FingerScroll);
  return scroll?.isRunning && scroll.end > 0 ? scroll : innerScroll(node.parent, outer);
}
