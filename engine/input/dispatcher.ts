import { type Point, Vec2 } from "../math";
import { type Node, scenes } from "../node";
import { covers, hitTest } from "./hit-test";
import { capturing, Touch, type TouchType } from "./touch";

interface Finger {
  id: number;
  location: Vec2;
  /** The node hit and its ancestors, as they were at the press: they hear the end even if that node is gone. */
  way: Node[];
}

/** Sends one finger, or the mouse, to the nodes. Points are in the world. */
export class Dispatcher {
  /** Where the pointer was last. */
  location = new Vec2();
  #finger?: Finger;

  /** One for made-up touches looks through a tree, so that they reach what lies beneath. */
  constructor(private readonly ignored?: Node) {}

  get isDown(): boolean {
    return this.#finger !== undefined;
  }

  /** The node hit keeps the finger until it lifts. A second finger is not heard. */
  press(point: Point, id = 0): void {
    if (this.#finger) return;
    this.location = Vec2.from(point);
    this.#finger = { id, location: this.location, way: this.#wayAt(point) };
    this.#send("touch-start", this.#finger.way, { id });
  }

  move(point: Point, id = 0): void {
    const finger = this.#finger;
    if (finger?.id !== id) return;
    this.location = Vec2.from(point);
    const delta = this.location.minus(finger.location);
    finger.location = this.location;
    this.#send("touch-move", finger.way, { id, delta });
  }

  /** Outside the node that was hit, it is a cancel. */
  lift(point: Point, id = 0): void {
    const finger = this.#finger;
    if (finger?.id !== id) return;
    this.#finger = undefined;
    this.location = Vec2.from(point);
    const [target] = finger.way;
    const type = target?.isLive && covers(target, point) ? "touch-end" : "touch-cancel";
    this.#send(type, finger.way, { id, delta: this.location.minus(finger.location), lifted: true });
  }

  /** Takes the finger away from its node; without an id, whichever is down. */
  cancel(id = this.#finger?.id): void {
    const finger = this.#finger;
    if (!finger || finger.id !== id) return;
    this.#finger = undefined;
    this.#send("touch-cancel", finger.way, { id });
  }

  hover(point: Point): void {
    const delta = Vec2.from(point).minus(this.location);
    this.location = Vec2.from(point);
    this.#send("hover", this.#wayAt(point), { delta });
  }

  turnWheel(point: Point, wheel: number): void {
    this.location = Vec2.from(point);
    this.#send("wheel", this.#wayAt(point), { wheel });
  }

  #wayAt(point: Point): Node[] {
    return wayUp(hitTest(point, scenes.current, this.ignored));
  }

  #send(type: TouchType, way: Node[], details: Partial<Touch>): void {
    if (way.length === 0) return;
    const touch = Object.assign(new Touch(type, this.location, way[0]), details);
    const listening = way.filter((node) => node.isLive);
    const tell = (node: Node, name: string) => {
      if (touch.isStopped) return;
      touch.currentTarget = node;
      node.emit(name, touch);
    };
    for (const node of listening.toReversed()) tell(node, capturing(type));
    for (const node of listening) tell(node, type);
  }
}

function wayUp(node: Node | null): Node[] {
  return node ? [node, ...wayUp(node.parent)] : [];
}

export const input = new Dispatcher();
