import { type Point, Vec2 } from "../math";
import { type Node, scenes } from "../node";
import { areaOf, covers, hitTest } from "./hit-test";
import { capturing, type Finger, Touch, type TouchType } from "./touch";

/** Sends fingers, or the mouse, to the nodes. Points are in the world. */
export class Dispatcher {
  /** Where the pointer was last; of several fingers the first. */
  location = new Vec2();
  #fingers: readonly Finger[] = [];

  /** One for made-up touches looks through a tree, so that they reach what lies beneath. */
  constructor(private readonly ignored?: Node) {}

  get isDown(): boolean {
    return this.#fingers.length > 0;
  }

  /** The node hit keeps the finger until it lifts. Further fingers reach only nodes that ask for `multitouch`. */
  press(point: Point, id = 0): void {
    if (this.#find(id)) return;
    const hit = this.#wayAt(point);
    const way = this.isDown ? hit.filter((node) => areaOf(node)?.multitouch) : hit;
    if (this.isDown && way.length === 0) return;
    const finger: Finger = { id, location: Vec2.from(point), way, owner: null };
    this.#fingers = [...this.#fingers, finger];
    this.#follow(finger);
    this.#send("touch-start", finger, { id });
  }

  move(point: Point, id = 0): void {
    const finger = this.#find(id);
    if (!finger) return;
    const delta = Vec2.from(point).minus(finger.location);
    finger.location = Vec2.from(point);
    this.#follow(finger);
    this.#send("touch-move", finger, { id, delta });
  }

  /** Outside the node that was hit, it is a cancel. */
  lift(point: Point, id = 0): void {
    const finger = this.#find(id);
    if (!finger) return;
    const delta = Vec2.from(point).minus(finger.location);
    finger.location = Vec2.from(point);
    this.#follow(finger);
    this.#forget(finger);
    const [target] = finger.way;
    const type = target?.isLive && covers(target, point) ? "touch-end" : "touch-cancel";
    this.#send(type, finger, { id, delta, lifted: true });
  }

  /** Takes a finger away from its nodes; without an id, all that are down. */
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
    return { id: 0, location: this.location, way: this.#wayAt(this.location), owner: null };
  }

  #wayAt(point: Point): Node[] {
    return wayUp(hitTest(point, scenes.current, this.ignored));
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
