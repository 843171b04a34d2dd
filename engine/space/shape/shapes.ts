import {
  BoxGeometry,
  type BufferGeometry,
  CatmullRomCurve3,
  CircleGeometry,
  CylinderGeometry,
  ExtrudeGeometry,
  Shape as FlatFigure,
  LatheGeometry,
  Path,
  PlaneGeometry,
  SphereGeometry,
  TorusGeometry,
  TubeGeometry,
  Vector2,
  Vector3,
} from "three";
import type { Pair, Triple } from "../triple";
import { type Attributes, fuse, geometryOf } from "./geometry";
import { Shape } from "./shape";

interface Arrays {
  positions: ArrayLike<number>;
  /** By default, every three corners are a triangle. */
  indices?: ArrayLike<number>;
  /** By default, they are calculated from the triangles. */
  normals?: ArrayLike<number>;
  uvs?: ArrayLike<number>;
  /** In linear colour space, with three values per corner. */
  colors?: ArrayLike<number>;
  attributes?: Attributes;
}

type OnGrid<Value> = (column: number, row: number) => Value;

const flat = (points: readonly Pair[]) => points.map(([x, y]) => new Vector2(x, y));
const curveThrough = (path: readonly Triple[]) => new CatmullRomCurve3(path.map((point) => new Vector3(...point)));

/** Inverts v, because 0 is the top row of a picture. */
function upright(geometry: BufferGeometry): Shape {
  const { uv } = geometry.attributes;
  for (let corner = 0; corner < uv.count; corner++) uv.setY(corner, 1 - uv.getY(corner));
  return new Shape(geometry);
}

/** Creates shapes. Their middle is at the origin. Flat shapes face the direction +z. */
export const shapes = {
  box: (width = 1, height = width, depth = width) => upright(new BoxGeometry(width, height, depth)),

  ball: (radius = 0.5, around = 26) => upright(new SphereGeometry(radius, around, Math.ceil(around * 0.6))),

  /** Its axis is y. `top` is the upper radius. With `open`, it has no ends. */
  cylinder: (radius: number, height: number, { top = radius, around = 24, open = false } = {}) =>
    upright(new CylinderGeometry(top, radius, height, around, 1, open)),

  /** Its axis is z. */
  ring: (radius: number, thickness: number, { around = 32, across = 12 } = {}) =>
    new Shape(new TorusGeometry(radius, thickness, across, around)),

  plane: (width = 1, height = width, columns = 1, rows = 1) => upright(new PlaneGeometry(width, height, columns, rows)),

  disc: (radius = 0.5, around = 48) => upright(new CircleGeometry(radius, around)),

  /**
   * Rotates a profile around y. It consists of pairs [radius, height], starting at the bottom. With `smooth`, it is a
   * curve with this many steps per point.
   */
  lathe(profile: readonly Pair[], { around = 40, smooth = 0 } = {}): Shape {
    const curve = curveThrough(profile.map(([radius, y]) => [radius, y, 0]));
    const points = smooth ? curve.getPoints(profile.length * smooth) : curve.points;
    return new Shape(new LatheGeometry(flat(points.map(({ x, y }) => [Math.max(0, x), y])), around));
  },

  /** `depth` is the whole thickness. The bevel extends beyond the outline. */
  extrude(outline: readonly Pair[], depth: number, { bevel = 0, bevelSteps = 4, holes = [] as Pair[][] } = {}): Shape {
    const figure = new FlatFigure(flat(outline));
    figure.holes.push(...holes.map((hole) => new Path(flat(hole))));
    const core = Math.max(depth / 100, depth - 2 * bevel);
    const edge = { bevelEnabled: bevel > 0, bevelSize: bevel, bevelThickness: bevel, bevelSegments: bevelSteps };
    return new Shape(new ExtrudeGeometry(figure, { depth: core, ...edge }).translate(0, 0, -core / 2));
  },

  /** A smooth curve through the points. The ends are open. */
  tube: (path: readonly Triple[], radius: number, { along = path.length * 6, around = 12 } = {}) =>
    new Shape(new TubeGeometry(curveThrough(path), along, radius, around)),

  /**
   * A curved surface that consists of a grid. From its front, the columns continue to the right and the rows upwards.
   */
  sheet(columns: number, rows: number, point: OnGrid<readonly number[]>, uv?: OnGrid<readonly number[]>): Shape {
    const [positions, uvs, indices]: number[][] = [[], [], []];
    for (let row = 0; row <= rows; row++)
      for (let column = 0; column <= columns; column++) {
        positions.push(...point(column, row));
        uvs.push(...(uv?.(column, row) ?? [column / columns, row / rows]));
        const [here, above] = [row * (columns + 1) + column, (row + 1) * (columns + 1) + column];
        if (column < columns && row < rows) indices.push(here, here + 1, above, here + 1, above + 1, above);
      }
    return shapes.from({ positions, uvs, indices });
  },

  from({ positions, indices, normals, uvs, colors, attributes }: Arrays): Shape {
    const all: Attributes = { position: [3, positions], ...attributes };
    if (normals) all.normal = [3, normals];
    if (uvs) all.uv = [2, uvs];
    if (colors) all.color = [3, colors];
    return new Shape(geometryOf(all, indices));
  },

  /** Combines shapes, so that they are drawn with one call. */
  fuse: (parts: readonly Shape[]) => new Shape(fuse(parts.map((part) => part.geometry))),

  /** The function is called when the shape is used for the first time. */
  later: (make: () => Shape) => new Shape(make),
};
