import { Component, type Node } from "#engine/node";
import { group, mesh, put, type Shape, shapes } from "#engine/space";
import { ease, tween } from "#engine/time";
import { CANDY, candy } from "./candy";
import { GOLD, MACHINE, WHITE } from "./colors";
import { ball, fused, PLAIN, slab, turned } from "./kit";
import { WITHOUT_SHADOW } from "./light";

const [LAMP_Y, LAMP_Z] = [0.72, -0.335];
/**
 * The mounts seem to hold the shaft, but are moved back along the line of sight, so that the wood passes in front of
 * them.
 */
const [CHEEK_X, CHEEK_Y, CHEEK_Z] = [0.092, -0.099, 0.46];
const LIT = candy({ emissive: [0.22, 0.1, 0] });

const MOTOR = fused(() => [
  slab(MACHINE, [1.06, 0.5, 0.62], 0.24, 0.1).moved(0, LAMP_Y, 0),
  slab(0xfff6e8, [0.8, 0.27, 0.06], 0.135, 0.028).moved(0, LAMP_Y, -0.31),
]);

// biome-ignore format: a profile reads best in one line
const CHEEK = fused(() => [
  slab(MACHINE, [0.15, 0.62, 0.3], 0.07, 0.065).moved(0, 0.27, 0),
  turned(MACHINE, [[0, -0.09], [0.16, -0.09], [0.185, -0.06], [0.185, 0.05], [0.165, 0.085], [0, 0.09]], PLAIN).turned(0, 0, -90),
  turned(GOLD, [[0.11, 0.08], [0.11, 0.12], [0.09, 0.145], [0, 0.15]], PLAIN).turned(0, 0, -90),
]);

const bulb = (color: number): Shape =>
  fused(() => [
    shapes.ball(1, 20).scaled(1, 1, 0.55).painted(color),
    ball(WHITE, 0.05, [0.32, 0.4, -0.45], { scale: [5.5, 3.4, 1.7], turn: [0, 0, 35] }),
  ]);
const [DONE, NOW, AHEAD] = [0x14c88f, 0xffb300, 0xc9d8ea].map(bulb);

class Breathing extends Component {
  static override stored = ["size"];

  size = 1;
  #seconds = 0;

  override update(dt: number): void {
    this.#seconds += dt;
    put(this.node, { scale: this.size * (1 + 0.07 * Math.sin(this.#seconds * 5)) });
  }
}

function lamp(index: number, steps: number, step: number): Node {
  const pitch = Math.min(0.185, 0.7 / steps);
  const setting = { at: [((steps - 1) / 2 - index) * pitch, LAMP_Y, LAMP_Z], ...WITHOUT_SHADOW } as const;
  if (index !== step) return mesh("lamp", index < step ? DONE : AHEAD, CANDY, { ...setting, scale: pitch * 0.32 });
  const size = pitch * 0.42;
  return mesh("lamp", NOW, LIT, { ...setting, scale: size }).addComponent(Breathing, { size }).node;
}

/** Shows that the step is finished: its lamp becomes green, and jumps. */
export function turnGreen(mount: Node, steps: number, step: number): void {
  mount.children.filter(({ name }) => name === "lamp")[step].destroy();
  const done = mount.addChild(lamp(step, steps, step + 1));
  const { scaleX, scaleY, scaleZ } = done;
  done.setScale(1.9 * scaleX, 1.9 * scaleY, 1.9 * scaleZ);
  tween(done).to(0.4, { scaleX, scaleY, scaleZ }, { easing: ease.backOut }).start();
}

/**
 * The mount of a tool head with this `reach`; its origin is the middle of the shaft. It has one lamp for each step;
 * `step` counts from 0.
 */
export function carriage(steps: number, step: number, reach: number): Node {
  return group("carriage", [
    mesh("motor", MOTOR, CANDY, WITHOUT_SHADOW),
    ...[-1, 1].map((side) =>
      mesh("cheek", CHEEK, CANDY, {
        at: [CHEEK_X + side * (reach + 0.135), CHEEK_Y, CHEEK_Z],
        scale: [side, 1, 1],
        ...WITHOUT_SHADOW,
      }),
    ),
    ...Array.from({ length: steps }, (_, index) => lamp(index, steps, step)),
  ]);
}
