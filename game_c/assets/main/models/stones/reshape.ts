import { lerp, toRadians, Vec3 } from "#engine/math";
import type { Node } from "#engine/node";
import { BoxCollider, Mesh, type Shape, shapes } from "#engine/space";
import { seededRandom } from "#engine/time";
import { CUTS, HALF_SIZE, LEAN, PIECES, SLANT, WHOLE } from "./cuts";
import { stained } from "./stone-shapes";

const { atan2, cos, max, min, PI, sin, tan } = Math;
const TAN = tan(toRadians(SLANT));

/**
 * Limits for half the height and half the depth of a stone, relative to one of scale 1: every stencil must fit, and the
 * stone must fit on the shelf.
 */
const [LEAST, MOST] = [
  [1, 0.92],
  [1.22, 1.36],
];

/** A new place for a point. Points on the plane of a cut stay on it, so `along` is the same for all of them. */
type Warp = (along: number, y: number, z: number) => [along: number, y: number, z: number];

function warpOf(seed: number, scale: number): Warp {
  const draw = seededRandom(seed ^ 0x2545f49);
  const waves = [0.6, 1, 0.6, 0.3, 0.12].map((size, at) => ({
    often: at + 1,
    size: size * draw(),
    from: 2 * PI * draw(),
  }));
  const wave = (turn: number) => waves.reduce((sum, { often, size, from }) => sum + size * cos(often * turn + from), 0);
  const all = Array.from({ length: 48 }, (_, step) => wave((step * PI) / 24));
  const [low, high] = [min(...all), max(...all)];
  const [twist, taper, tips] = [1.4 * draw() - 0.7, 0.3 * draw() - 0.15, 0.72 + 0.33 * draw()];
  const [least, most] = [LEAST, MOST].map((limits) => limits.map((limit) => limit / scale));

  return (along, y, z) => {
    const share = along / HALF_SIZE[0];
    const [up, out] = [y + along * LEAN.y, z + along * LEAN.z];
    const turn = atan2(up / HALF_SIZE[1], out / HALF_SIZE[2]);
    const full = (wave(turn + twist * share) - low) / (high - low);
    const upright = sin(turn) ** 2;
    const wide = lerp(lerp(least[1], least[0], upright), lerp(most[1], most[0], upright), full) * (1 + taper * share);
    const beyond = max(0, Math.abs(along) - CUTS.right) * Math.sign(along) * (tips - 1);
    const moved = along + beyond;
    return [moved, up * wide - moved * LEAN.y, out * wide - moved * LEAN.z];
  };
}

/** Gives a stone an outline and colours of its own. Its cuts stay where they are, and its faces fit the new skin. */
export function reshape(stone: Node, seed: number, scale: number): void {
  const warp = warpOf(seed, scale);
  const bend = ({ x, y, z }: Vec3): Vec3 => {
    const [along, newY, newZ] = warp(x - z * TAN, y, z);
    return new Vec3(along + newZ * TAN, newY, newZ);
  };
  const fromWorld = stone.worldMatrix.inverse()!;
  for (const node of stone.walk()) {
    const mesh = node.getComponent(Mesh);
    const shape = mesh?.shape;
    if (!mesh || !shape) continue;
    const toStone = fromWorld.times(node.worldMatrix);
    const back = toStone.inverse()!;
    const isSkin = node.name === WHOLE || PIECES.includes(node.name);
    mesh.shape = shapes.later(() =>
      bent(isSkin ? stained(shape, seed % 9973) : shape, (point) =>
        back.transformPoint(bend(toStone.transformPoint(point))),
      ),
    );
  }
  const { size, center } = stone.getChildByName(WHOLE)!.getComponent(Mesh)!.shape!.bounds;
  Object.assign(stone.getComponent(BoxCollider)!, { size, center });
}

const STEP = 0.001;
const [UP, AHEAD] = [new Vec3(0, 1, 0), new Vec3(0, 0, 1)];

/** Moves all corners, and turns their normals accordingly, so that seams between shapes stay invisible. */
function bent(shape: Shape, bend: (point: Vec3) => Vec3): Shape {
  const positions: Vec3[] = [];
  const turned = shape.with("normal", 3, ({ position, normal }) => {
    const side = Math.abs(normal.y) < 0.7 ? normal.cross(UP) : normal.cross(AHEAD);
    const moved = bend(position);
    positions.push(moved);
    const [right, up] = [side, normal.cross(side)].map((way) => bend(position.plus(way.times(STEP))).minus(moved));
    return right.cross(up).normalized();
  });
  return turned.with("position", 3, ({ index }) => positions[index]);
}
