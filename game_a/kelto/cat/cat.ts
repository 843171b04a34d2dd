import { lerp } from "#engine/math";
import { Component, type Node } from "#engine/node";
import { ease } from "#engine/time";
import { BLINK, BREATH, DELIGHT, FLICK, GLANCE, type Motion, PEEK, SURPRISE, WAVE, type Way } from "./motions";

const ROUND_SECONDS = 20;
/** Start time of each motion within one cycle. */
const ROUND: [number, Motion][] = [
  ...[0, 4, 8, 12, 16].map((at): [number, Motion] => [at, BREATH]),
  ...[2.6, 5.9, 6.3, 9.2, 15.6, 18.8].map((at): [number, Motion] => [at, BLINK]),
  [0.4, WAVE],
  [3.3, GLANCE],
  [6.2, FLICK],
  [7.2, WAVE],
  [10, PEEK],
  [11.2, SURPRISE],
  [12.4, DELIGHT],
  [14.6, FLICK],
  [16.2, WAVE],
];

/** Animates the joints below its node, which it finds by name. It starts with a wave each time it is enabled. */
export class Cat extends Component {
  readonly #joints = new Map<string, { node: Node; rest: Pick<Node, "x" | "y" | "angle" | "scaleX" | "scaleY"> }>();
  #seconds = 0;

  override onBuilt(): void {
    this.#collect(this.node);
  }

  override onEnable(): void {
    this.#seconds = 0;
  }

  override update(dt: number): void {
    this.#seconds = (this.#seconds + dt) % ROUND_SECONDS;
    const running = ROUND.filter(([at, { seconds }]) => at <= this.#seconds && this.#seconds < at + seconds);
    for (const [name, { node, rest }] of this.#joints) {
      const moved = (way: Way) =>
        running.reduce(
          (sum, [at, { seconds, joints }]) => sum + valueAt(joints[name]?.[way], (this.#seconds - at) / seconds),
          0,
        );
      node.setPosition(rest.x + moved("right"), rest.y - moved("down"));
      node.setScale(rest.scaleX + moved("wide"), rest.scaleY + moved("tall"));
      node.angle = rest.angle - moved("turn");
    }
  }

  #collect(parent: Node): void {
    for (const node of parent.children) {
      const { name, x, y, angle, scaleX, scaleY } = node;
      if (name) this.#joints.set(name, { node, rest: { x, y, angle, scaleX, scaleY } });
      this.#collect(node);
    }
  }
}

function valueAt(values: number[] | undefined, share: number): number {
  if (!values) return 0;
  const place = share * (values.length - 1);
  const before = Math.floor(place);
  return lerp(values[before], values[before + 1] ?? 0, ease.sineInOut(place - before));
}
