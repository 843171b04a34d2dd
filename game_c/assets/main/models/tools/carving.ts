import type { Point } from "#engine/math";
import { Component, type Node } from "#engine/node";
import { type Effect, group, holder, mesh, type Pair, Particles, shapes } from "#engine/space";
import { ease, tween } from "#engine/time";
import { CHALK_DUST, GOLD_BURST, JADE_CHIPS, RUBBLE, STONE_DUST, TWINKLES } from "../effects";
import { BRASS, LACQUER, STEEL } from "../stuff";
import { TRACING } from "../works/stencil";
import { Staging } from "../workshop/staging";

const FACE_Z = -0.09;
/** Seconds for lowering the chisel, and for its way once around the carving. */
const [COMES, GOES_ROUND] = [0.12, 1.08];
const BLOWS = 9;

/** The chisel animation: it follows the outline of the carving. The stone falls away in the dust of the last blow. */
export class Chiselling extends Component {
  override start(): void {
    const chisel = this.node.getChildByName("chisel")!;
    const outline = this.#outline();
    const spotAt = (share: number) => outline[Math.floor(share * outline.length) % outline.length];
    const strokes = tween(chisel);
    for (let blow = 0; blow <= BLOWS; blow++) {
      const { x, y } = spotAt(blow / BLOWS);
      const z = FACE_Z - x / 2;
      if (blow === 0) strokes.to(COMES, { x, y, z }, { easing: ease.quadIn });
      else {
        // The chisel is drawn along the groove, and raised a little before each blow.
        const half = spotAt((blow - 0.5) / BLOWS);
        strokes
          .to((GOES_ROUND / BLOWS) * 0.6, { x: half.x, y: half.y, z: FACE_Z - half.x / 2 + 0.004 })
          .to((GOES_ROUND / BLOWS) * 0.4, { x, y, z }, { easing: ease.quadIn });
      }
      strokes.call(() => this.#strike(chisel, blow / 2));
    }
    strokes
      .to(0.24, { x: 0.3, y: 0.25 }, { easing: ease.backIn })
      .call(() => this.#shatter())
      .start();
  }

  /**
   * The outline, read from the marks that the stencil left on the face, in the space of this effect and in clockwise
   * order.
   */
  #outline(): Point[] {
    const tracing = this.node.parent?.getChildByName(TRACING);
    const spots = tracing?.children.filter(({ name }) => name.startsWith("p ")) ?? [];
    if (spots.length === 0) return [{ x: 0, y: 0 }];
    return spots.map(({ worldPosition }) => worldPosition.minus(this.node.worldPosition));
  }

  #strike(chisel: Node, strength: number): void {
    this.#throw("chips", chisel, 6 + 2 * strength);
    this.#throw("dust", chisel, 1 + strength / 2);
    Staging.of(this.node)?.shake(2 + strength);
  }

  #shatter(): void {
    const middle = { x: 0, y: 0, z: FACE_Z };
    this.#throw("rubble", middle, 44);
    this.#throw("cloud", middle, 16);
    Staging.of(this.node)?.shake(12);
  }

  #throw(name: string, { x, y, z }: { x: number; y: number; z: number }, count: number): void {
    const emitter = this.node.getChildByName(name)!;
    emitter.setPosition(x, y, z);
    emitter.getComponent(Particles)!.emit(count);
  }
}

/** The freshly ground part of the blade. */
const GROUND = STEEL.copy({ color: "#f4efe6", roughness: 0.2, emissive: "#54504a", side: "both" });

const emitter = (name: string, effect: Effect, z = 0) => holder(name, Particles, { effect }, { at: [0, 0, z] });

/** Side view of the blade: flat at the front, ground to an edge from behind. */
const BLADE: Pair[] = [
  [0, 0],
  [0.0034, 0.014],
  [0.0028, 0.058],
  [0, 0.058],
];

/** The origin is at the cutting edge. */
function chisel(): Node {
  const blade = shapes
    .extrude(BLADE, 0.013)
    .turned(0, -90, 0)
    .bent(({ position: { x, y, z } }) => [x * (1.15 - 9 * Math.min(y, 0.06)), y, z])
    .creased(20);
  const bevel = shapes.plane(0.0146, 0.0144).moved(0, 0.0072, 0.0002);
  const grip: Pair[] = [
    [0.006, 0.066],
    [0.0095, 0.085],
    [0.008, 0.12],
    [0.0095, 0.15],
    [0, 0.156],
  ];
  const parts = [
    mesh("steel", blade, STEEL),
    mesh("edge", bevel, GROUND),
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
