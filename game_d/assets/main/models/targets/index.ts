import { Vec3 } from "#engine/math";
import { Component, type Node } from "#engine/node";
import { BoxCollider, group, type Hooks, Mesh, mesh, type Shape, shapes, type Triple } from "#engine/space";
import { CANDY } from "../candy";
import { fused, onRing } from "../kit";
import { fleshMaterial } from "./flesh";
import { carrot, gourd, pineapple } from "./harvest";
import { Loose } from "./loose";
import { bamboo, cactus, mushroom } from "./plants";
import { iceCream, tanghulu } from "./sweets";
import type { Target } from "./target";
import { duck, lantern, rocket, snowman } from "./toys";

/** By skin number: 0 to 8 are ordinary, 9 to 11 special. */
// biome-ignore format: three to a row, as in the store
const TARGETS = [
  bamboo, pineapple, carrot,
  mushroom, cactus, tanghulu,
  gourd, iceCream, snowman,
  rocket, duck, lantern,
];

/** By type of cut: the normal, as seen by the player, that points to the half that flies higher and to the left. */
const CUTS: [name: string, normal: Triple][] = [
  ["whole", [0, 1, 0]],
  ["upright", [-1, 0, 0]],
  ["falling", [1, 1, 0]],
  ["rising", [-1, 1, 0]],
];

/**
 * Height of the target's middle in the scene. Pieces have scene coordinates, which stay valid when they are reparented.
 */
const STANDS_AT = 1;
const ROW = 0.2;

function prepare({ parts, flesh, crumbs }: Target) {
  const whole = fused(parts);
  // The swing rotates the target by 180 degrees before the cut.
  const facing = shapes.later(() => whole.turned(0, 180, 0));
  const half = (normal: Triple) => shapes.later(() => facing.cut({ normal }, flesh));
  const chip = (color: number, index: number) =>
    shapes
      .ball(0.075 - index * 0.014, 5)
      .creased(20)
      .placed({ at: onRing(index * 120, 0.11, index * 0.07 - 0.07), turn: [index * 50, 0, 30], scale: [1.3, 0.7, 1] })
      .painted(color);
  return {
    whole,
    halves: CUTS.map(([, [x, y]]) => [half([x, y, 0]), half([-x, -y, 0])]),
    crumbs: fused(() => crumbs.map(chip)),
    material: fleshMaterial(flesh),
  };
}

const PREPARED = TARGETS.map(prepare);

/**
 * The target consists of sixteen groups, two per row from the top. Their pieces are invisible until the blade knocks
 * them off.
 */
function crumbGroup(number: number, crumbs: Shape): Node {
  const [x, y] = [number % 2 ? 0.14 : -0.14, (3.5 - Math.floor(number / 2)) * ROW];
  const pieces = [0, 1].map((index) => {
    const at = [x, STANDS_AT + y + (index - 0.5) * (ROW / 2), 0] as const;
    const piece = mesh(`${index}`, crumbs, CANDY, { at, castsShadow: false, takesShadow: false });
    piece.visible = false;
    piece.addComponent(BoxCollider, { size: new Vec3(0.28, ROW / 2, 0.4) });
    return piece.addComponent(Loose, { spin: new Vec3(200 + number * 20, 300, number % 2 ? 260 : -260) }).node;
  });
  return group(`${number}`, pieces, { at: [0, -STANDS_AT, 0] });
}

/** Moves the halves together, because a cut leaves a tiny gap. */
const SQUEEZE = 2e-5;

/** Draws cut surfaces further back by `recess`. */
const RECESS: Hooks = {
  placed: "if (distance(vColor.rgb, flesh) < 0.002) gl_Position.z += recess * gl_Position.w;",
};

/** Called when a half leaves the other. Until then its cut surface is recessed, or it would shimmer through the seam. */
export function bareCut(half: Node): void {
  const skin = half.getComponent(Mesh)!;
  skin.material = skin.material!.copy({ uniforms: { recess: 0 } });
}

/** Creates the hidden halves one by one while the player prepares to swing, so that the cut causes no delay. */
class CutAhead extends Component {
  override async start(): Promise<void> {
    const waiting = new Set(this.node.getComponentsInChildren(Mesh).map(({ shape }) => shape!));
    for (const shape of waiting) if (await this.wait()) shape.make();
  }
}

export const TARGET_COUNT = TARGETS.length;

/** The uncut target with its front to the player, for pictures. */
export function wholeTarget(skin: number): Node {
  return mesh(TARGETS[skin].name, PREPARED[skin].whole, CANDY);
}

/** Child 0 is the uncut target. Children 1 to 3 are inactive, each with the two halves of one type of cut. */
export function swingTarget(skin: number): Node {
  const { halves, crumbs, material } = PREPARED[skin];
  const closed = material.copy({ glsl: [material.data.glsl ?? [], RECESS].flat(), uniforms: { recess: 1e-4 } });
  const cuts = CUTS.map(([name, [x, y]], type) => {
    // The halves turn their cut surfaces towards the player as they fly.
    const pair = [1, -1].map((side, index) => {
      const at = [-x * side * SQUEEZE, -y * side * SQUEEZE, 0] as const;
      const half = mesh(index === 0 ? "first" : "second", halves[type][index], closed, { at });
      return half.addComponent(Loose, { spin: new Vec3(-y * side * 70, x * side * 70, side * 24) }).node;
    });
    return group(name, pair, { active: type === 0 });
  });
  for (let number = 0; number < 16; number++) cuts[0].children[number < 8 ? 0 : 1].addChild(crumbGroup(number, crumbs));
  return group(TARGETS[skin].name, cuts).addComponent(CutAhead).node;
}
