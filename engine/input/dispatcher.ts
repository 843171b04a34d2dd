import { type Point, Vec2 } from "../math";
import { type Node, scenes } from "../node";
import { clock } from "../time";
import { DoubleTaps } from "./double-taps";
import { areaOf, covers, hitTest } from "./hit-test";
import { capturing, type Finger, Touch, type TouchType } from "./touch";

/** Sends events of fingers and the mouse to nodes. All points are in world coordinates. */
export class Dispatcher {
  /** The last position of the pointer. With several fingers, that of the first. */
  location = new Vec2();
  /** How often a finger was put down since the start. */
  presses = 0;
  /** Called when a finger is lifted, even if no node gets touches. `since` is the time when it was put down. */
  onTouched: (since: number) => unknown = () => {};
  #fingers: readonly Finger[] = [];
  readonly #doubleTaps = new DoubleTaps((point) => this.#wayAt(point));
  #isDeaf = false;

  /** `ignored` and its descendants are never hit, so that simulated touches reach the nodes below. */
  constructor(private readonly ignored?: Node) {}

  get isDown(): boolean {
    return this.#fingers.length > 0;
  }

  /** While it is true, no node gets any touch. */
  get isDeaf(): boolean {
    return this.#isDeaf;
  }

  set isDeaf(isDeaf: boolean) {
    this.#isDeaf = isDeaf;
    if (isDeaf) this.cancel();
  }

  /**
   * The node that was hit gets all events of this finger until it is lifted. While one finger is down, others are only
   * sent to nodes with `multitouch`. `time` is that of the clock when the finger was put down, which can be long ago if
   * the page was busy.
   */
  press(point: Point, id = 0, time = clock.now): void {
    if (this.#find(id)) return;
    this.presses++;
    const hit = this.#wayAt(point);
    const way = this.isDown ? hit.filter((node) => areaOf(node)?.multitouch) : hit;
    if (this.isDown && way.length === 0) return;
    const finger: Finger = { id, since: time, location: Vec2.from(point), way, owner: null };
    if (!this.isDown) this.#doubleTaps.press(finger);
    this.#fingers = [...this.#fingers, finger];
    this.#follow(finger);
    this.#send("touch-start", finger, { id });
  }

  /** `passed` are the finger's places since its previous event, including this one. */
  move(point: Point, id = 0, passed: readonly Point[] = [point]): void {
    const finger = this.#find(id);
    if (!finger) return;
    const delta = Vec2.from(point).minus(finger.location);
    finger.location = Vec2.from(point);
    this.#follow(finger);
    this.#send("touch-move", finger, { id, delta, passed });
  }

  /**
   * Sends "touch-end" if the finger is still on the node that was hit, and otherwise "touch-cancel". So does the second
   * tap of a double tap if it hits something that the first one couldn't hit.
   */
  lift(point: Point, id = 0, time = clock.now): void {
    const finger = this.#find(id);
    if (!finger) return;
    const delta = Vec2.from(point).minus(finger.location);
    finger.location = Vec2.from(point);
    this.#follow(finger);
    this.#forget(finger);
    const [target] = finger.way;
    const isStray = this.#doubleTaps.lift(finger, time);
    const type = target?.isLive && covers(target, point) && !isStray ? "touch-end" : "touch-cancel";
    this.#send(type, finger, { id, delta, lifted: !isStray });
    this.onTouched(finger.since);
  }

  /** Sends "touch-cancel" for this finger, or for all if there is no id, and ignores its later events. */
  cancel(id?: number): void {
    for (const finger of this.#fingers) {
      if (id !== undefined && finger.id !== id) continue;
      this.#forget(finger);
      this.#send("touch-cancel", finger, { id: finger.id });
    }
  }

  hover(point: Point): void {
    const delta = Vec2.from(point).minus(this.location);
    this.location = Vec2.from(point);
    this.#send("hover", this.#pointer(), { delta });
  }

  turnWheel(point: Point, wheel: number): void {
    this.location = Vec2.from(point);
    this.#send("wheel", this.#pointer(), { wheel });
  }

  #find(id: number): Finger | undefined {
    return this.#fingers.find((finger) => finger.id === id);
  }

  #forget(finger: Finger): void {
    this.#fingers = this.#fingers.filter((other) => other !== finger);
  }

  #follow(finger: Finger): void {
    if (finger === this.#fingers[0]) this.location = finger.location;
  }

  #pointer(): Finger {
    return { id: 0, since: clock.now, location: this.location, way: this.#wayAt(this.location), owner: null };
  }

  #wayAt(point: Point): Node[] {
    return this.#isDeaf ? [] : wayUp(hitTest(point, scenes.current, this.ignored));
  }

  #send(type: TouchType, finger: Finger, details: Partial<Touch>): void {
    const [target] = finger.way;
    if (!target) return;
    const touch = Object.assign(new Touch(type, finger.location, target), details, { down: this.#fingers });
    const listening = finger.way.filter((node) => node.isLive);
    let areBelowUnaware = type === "touch-start";
    touch.claimFor = (node) => {
      const others = this.#fingers.filter((other) => other !== finger && other.way.includes(node));
      for (const other of others) this.#claim(other, node, true);
      return this.#claim(finger, node, !areBelowUnaware);
    };
    const tell = (node: Node, name: string) => {
      if (touch.isStopped || !finger.way.includes(node)) return;
      touch.currentTarget = node;
      node.emit(name, touch);
    };
    for (const node of listening.toReversed()) tell(node, capturing(type));
    areBelowUnaware = false;
    for (const node of listening) {
      tell(node, type);
      if (node === touch.keeper) return;
    }
  }

  #claim(finger: Finger, node: Node, tellsThoseBelow: boolean): boolean {
    if (finger.owner) return finger.owner === node;
    const place = finger.way.indexOf(node);
    const below = finger.way.slice(0, place);
    Object.assign(finger, { owner: node, way: finger.way.slice(place) });
    if (tellsThoseBelow) this.#send("touch-cancel", { ...finger, way: below }, { id: finger.id });
    return true;
  }
}

function wayUp(node: Node | null): Node[] {
  return node ? [node, ...wayUp(node.parent)] : [];
}

export const input = new Dispatcher();
