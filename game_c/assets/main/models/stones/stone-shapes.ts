import { clamp, lerp, toRadians, Vec3 } from "#engine/math";
import { mixTones, type Shape, shapes, type Triple } from "#engine/space";
import { clouds, rise } from "../noise";
import { boulder } from "./boulder";
import { CUTS, HALF_SIZE, LEAN, SLANT } from "./cuts";

const { acos, cos, hypot, sin, tan, PI } = Math;

const AROUND = 88;
/** The vertex rows of the skin at which its four pieces meet, from left to right. */
const JOINTS = [0, 13, 22, 31, 44];

/** Colours of base, stains and scratches: black wax, yellow sand, red earth, grey crust, moss, white sand, brown clay. */
const SKINS = [
  ["#332d29", "#64452a", "#6d6a5c"],
  ["#6b5433", "#94744a", "#4a3a28"],
  ["#4a2c20", "#7a4a2c", "#2b211c"],
  ["#5d5b56", "#87847a", "#453d33"],
  ["#3b3c2a", "#6d6c45", "#26231c"],
  ["#85795f", "#b29d72", "#574733"],
  ["#4f3d33", "#7b5b43", "#8a806f"],
];

export interface StoneShapes {
  /** The whole skin, coarse enough for the shelf. */
  far: Shape;
  /** The pieces of the skin, from left to right. */
  pieces: Shape[];
  /** Flat, facing +z. */
  faces: Record<keyof typeof CUTS, Shape>;
  crack: Shape;
}

/**
 * The skin is a grid wrapped around the long axis: each point has an angle around the axis (`turn`) and one from it
 * (`tilt`).
 */
export function stoneShapes(seed: number): StoneShapes {
  const radius = boulder(seed);
  const turnOf = (column: number) => ((column % AROUND) * 2 * PI) / AROUND;
  const round = (turn: number, tilt: number): Triple => {
    const way: Triple = [cos(tilt), sin(tilt) * cos(turn), sin(tilt) * sin(turn)];
    const far = radius(...way);
    return [way[0] * far, way[1] * far, way[2] * far];
  };
  const point = (turn: number, tilt: number) => sized(round(turn, tilt));
  const tiltsAt = (x: number) =>
    Array.from({ length: AROUND + 1 }, (_, column) => {
      let tilt = acos(x / HALF_SIZE[0]);
      for (let pass = 0; pass < 6; pass++)
        tilt = acos(clamp(x / HALF_SIZE[0] / hypot(...round(turnOf(column), tilt)), -1, 1));
      return tilt;
    });

  const [left, big, right] = [CUTS.left, CUTS.big, CUTS.right].map(tiltsAt);
  const tiltOf = (column: number, row: number) => {
    const tilts = [PI, left[column], big[column], right[column], 0];
    const piece = Math.max(0, JOINTS.findIndex((joint) => row <= joint) - 1);
    return lerp(tilts[piece], tilts[piece + 1], (row - JOINTS[piece]) / (JOINTS[piece + 1] - JOINTS[piece]));
  };
  const skin = stained(
    shapes.sheet(
      AROUND,
      JOINTS[4],
      (column, row) => point(turnOf(column), tiltOf(column, row)),
      (column, row) => [(2 * column) / AROUND + seed * 0.37, (1.6 * tiltOf(column, row)) / PI],
    ),
    seed,
  );
  closeSeam(skin);

  const rim = (tilts: number[]) => tilts.map((tilt, column) => point(turnOf(column), tilt));
  return {
    far: thinned(skin),
    pieces: JOINTS.slice(1).map((last, piece) => rowsOf(skin, JOINTS[piece], last)),
    faces: {
      left: face(rim(left), -1, seed, -1),
      big: face(rim(big), 1, seed + 1, 0),
      right: face(rim(right), 1, seed + 2, 1),
    },
    crack: crack(seed, point),
  };
}

/**
 * Sheared twice: so that the cuts are slanted, and so that the stone's body is visible next to a face that looks at the
 * camera.
 */
function sized([x, y, z]: Triple): Triple {
  const along = x * HALF_SIZE[0];
  const depth = z * HALF_SIZE[2] - along * LEAN.z;
  return [along + depth * tan(toRadians(SLANT)), y * HALF_SIZE[1] - along * LEAN.y, depth];
}

/** Paints a skin, or a part of it, in the colours of this seed. */
export const stained = (skin: Shape, seed: number): Shape => skin.painted(({ position }) => stain(seed, position));

function stain(seed: number, position: Vec3): Triple {
  const [ground, stains, scuffs] = SKINS[seed % SKINS.length];
  const { x, y, z } = position.times(1 / HALF_SIZE[2]);
  const stained = mixTones(ground, stains, rise(0, 0.3, clouds(x * 1.8 + seed, y * 2.2, z * 2.2, 4)));
  return mixTones(stained, scuffs, 0.6 * rise(0.12, 0.4, clouds(x * 4, y * 5 + seed, z * 5, 3)));
}

/** Averages the normals of the first and last column, which are at the same place. */
function closeSeam(skin: Shape): void {
  const normals = skin.values("normal");
  for (let first = 0; first < normals.length; first += (AROUND + 1) * 3) {
    const ends = [first, first + AROUND * 3];
    const [one, other] = ends.map((at) => new Vec3(...normals.subarray(at, at + 3)));
    const { x, y, z } = one.plus(other).normalized();
    for (const at of ends) normals.set([x, y, z], at);
  }
}

/** Every second row and column of the skin, with the normals of the fine one. */
function thinned(skin: Shape): Shape {
  const [columns, rows] = [AROUND / 2, JOINTS[4] / 2];
  const valuesAt = (name: string, size: number, corner: number) =>
    skin.values(name).slice(corner * size, (corner + 1) * size);
  const cornerAt = (column: number, row: number) => 2 * (row * (AROUND + 1) + column);
  const corners = Array.from({ length: (columns + 1) * (rows + 1) }, (_, at) =>
    cornerAt(at % (columns + 1), Math.floor(at / (columns + 1))),
  );
  const all = (name: string, size: number) => corners.flatMap((corner) => [...valuesAt(name, size, corner)]);
  return shapes
    .sheet(columns, rows, (column, row) => [...valuesAt("position", 3, cornerAt(column, row))])
    .with("normal", 3, all("normal", 3))
    .with("color", 3, all("color", 3))
    .with("uv", 2, all("uv", 2));
}

function rowsOf(skin: Shape, first: number, last: number): Shape {
  const part = (name: string, size: number) =>
    skin.values(name).subarray(first * (AROUND + 1) * size, (last + 1) * (AROUND + 1) * size);
  return shapes.from({
    positions: part("position", 3),
    normals: part("normal", 3),
    colors: part("color", 3),
    uvs: part("uv", 2),
    indices: Array.from({ length: (last - first) * AROUND * 6 }, (_, at) => skin.indices[at]),
  });
}

/**
 * A triangle fan, with the edge of its texture on the rim. `side` tells whether it faces left or right. The attribute
 * `across` has the place in the plane, and how far along the stone the cut is, from -1 to 1.
 */
function face(rim: Triple[], side: -1 | 1, pictureTurn: number, along: number): Shape {
  const outline = rim.map(([, y, z]) => [(-side * z) / cos(toRadians(SLANT)), y, 0]);
  if (side < 0) outline.reverse();
  const middle = [0, 1, 2].map((axis) => outline.reduce((sum, corner) => sum + corner[axis], 0) / outline.length);
  const turns = outline.map(([x, y]) => Math.atan2(y - middle[1], x - middle[0]) + pictureTurn);
  return shapes.from({
    positions: [...middle, ...outline.flat()],
    uvs: [0.5, 0.5, ...turns.flatMap((turn) => [0.5 + cos(turn) / 2, 0.5 + sin(turn) / 2])],
    attributes: {
      across: [
        3,
        [0, 0, along, ...outline.flatMap(([x, y]) => [(x - middle[0]) / 0.055, (y - middle[1]) / 0.055, along])],
      ],
    },
    indices: outline.slice(1).flatMap((_, corner) => [0, corner + 1, corner + 2]),
  });
}

/** A thin forked crack down the front of the piece that is never sawn off. One of its edges catches the light. */
function crack(seed: number, point: (turn: number, tilt: number) => Triple): Shape {
  const wander = (turn: number) =>
    1.7 + 0.1 * (turn - 0.3) + 0.2 * clouds(turn * 3.1, seed, 5, 5) + 0.05 * clouds(turn * 14, seed, 7, 3);
  const main: Branch = { from: 0.3, to: 2.4, width: 0.018, tiltAt: wander };
  const forks = [0.85, 1.3, 1.75].map((from, index): Branch => {
    const aside = (index % 2 ? -1 : 1) * (0.5 + 0.25 * clouds(seed, index, 3, 2));
    const bend = (turn: number) => aside * (turn - from) + 0.07 * clouds(turn * 11, seed + index, 9, 3);
    return {
      from,
      to: from + 0.4 + 0.2 * clouds(seed, index, 8, 2),
      width: 0.011,
      tiltAt: (turn) => wander(from) + bend(turn) - bend(from),
    };
  });
  return shapes.fuse([main, ...forks].flatMap((branch) => [strip(branch, point, false), strip(branch, point, true)]));
}

interface Branch {
  /** In turns around the stone's long axis. */
  from: number;
  to: number;
  width: number;
  tiltAt(turn: number): number;
}

/** Either the gap of the crack, or the pale edge to its right. */
function strip({ from, to, width, tiltAt }: Branch, point: (turn: number, tilt: number) => Triple, isLip: boolean) {
  const steps = Math.ceil((to - from) * 28);
  const sheet = shapes.sheet(steps, 1, (step, edge) => {
    const share = step / steps;
    const turn = lerp(from, to, share);
    const open = width * Math.sqrt(sin(Math.min(1, share + 0.15) * PI)) * (0.75 + 0.5 * clouds(turn * 17, from, 9, 2));
    const [near, far] = isLip ? [-1.1, -0.45] : [-0.5, 0.5];
    return point(turn, tiltAt(turn) + lerp(near, far, edge) * open).map((part) => part * (isLip ? 1.013 : 1.016));
  });
  return sheet.painted(isLip ? "#c8ad86" : "#050302");
}
