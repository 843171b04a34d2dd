import { Component, type Node } from "#engine/node";
import { type Effect, group, holder, mesh, type Pair, Particles, shapes } from "#engine/space";
import { ease, tween } from "#engine/time";
import { CHALK_DUST, GOLD_BURST, JADE_CHIPS, RUBBLE, STONE_DUST, TWINKLES } from "../effects";
import { BRASS, LACQUER, STEEL } from "../stuff";
import { Staging } from "../workshop/staging";

/** Where the edge comes down on the big face, from the effect's own place. */
const BLOWS: Pair[] = [
  [0.022, 0.02],
  [-0.024, 0.016],
  [0.02, -0.022],
  [-0.018, -0.02],
  [0, 0],
];
const FACE_Z = -0.09;
const BEAT = 0.29;

/** Five blows of a chisel; under the dust of the last one the stone falls away. */
export class Chiselling extends Component {
  override start(): void {
    const chisel = this.node.getChildByName("chisel")!;
    const strokes = tween(chisel);
    for (const [index, [x, y]] of BLOWS.entries()) {
      if (index > 0)
        strokes.to(BEAT - 0.05, { x: x + 0.016, y: y + 0.014, z: FACE_Z + 0.04 }, { easing: ease.cubicOut });
      strokes.to(0.05, { x, y, z: FACE_Z - x / 2 }, { easing: ease.quadIn }).call(() => this.#strike(chisel, index));
    }
    strokes
      .to(0.24, { x: 0.3, y: 0.25 }, { easing: ease.backIn })
      .call(() => this.#shatter())
      .start();
  }

  #strike(chisel: Node, index: number): void {
    this.#throw("chips", chisel, 14 + 3 * index);
    this.#throw("dust", chisel, 2 + index);
    Staging.of(this.node)?.knock(4 + index);
  }

  #shatter(): void {
    const middle = { x: 0, y: 0, z: FACE_Z };
    this.#throw("rubble", middle, 44);
    this.#throw("cloud", middle, 16);
    Staging.of(this.node)?.knock(12);
  }

  #throw(name: string, { x, y, z }: { x: number; y: number; z: number }, count: number): void {
    const emitter = this.node.getChildByName(name)!;
    emitter.setPosition(x, y, z);
    emitter.getComponent(Particles)!.emit(count);
  }
}

const emitter = (name: string, effect: Effect, z = 0) => holder(name, Particles, { effect }, { at: [0, 0, z] });

/** Its edge is its origin. */
function chisel(): Node {
  const shank = shapes.cylinder(0.0062, 0.06, { top: 0.0034, around: 16 }).moved(0, 0.03, 0);
  const ground = shank.bent(({ position: { x, y, z } }) => [x, y, y < 0.01 ? z * 0.12 : z]);
  const grip: Pair[] = [
    [0.006, 0.066],
    [0.0095, 0.085],
    [0.008, 0.12],
    [0.0095, 0.15],
    [0, 0.156],
  ];
  const parts = [
    mesh("steel", ground, STEEL),
    mesh("ferrule", shapes.cylinder(0.0058, 0.012, { top: 0.007 }).moved(0, 0.062, 0), BRASS),
    mesh("grip", shapes.lathe(grip, { around: 20, smooth: 3 }), LACQUER),
  ];
  return group("chisel", parts, { at: [0.1, 0.1, 0], turn: [32, 0, -42] });
}

export function carvingEffect(): Node {
  const parts = [
    chisel(),
    emitter("chips", JADE_CHIPS),
    emitter("dust", CHALK_DUST),
    emitter("rubble", RUBBLE),
    emitter("cloud", STONE_DUST),
  ];
  return group("FxDiaoke", parts).addComponent(Chiselling).node;
}

export const completionEffect = (): Node =>
  group("FxWancheng", [emitter("gold", GOLD_BURST, -0.14), emitter("twinkles", TWINKLES)]);
