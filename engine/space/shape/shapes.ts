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
  /** Without them, each three corners are a triangle. */
  indices?: ArrayLike<number>;
  /** Without them, they are found from the triangles. */
  normals?: ArrayLike<number>;
  uvs?: ArrayLike<number>;
  /** Linear light, three numbers a corner. */
  colors?: ArrayLike<number>;
  attributes?: Attributes;
}

type OnGrid<Value> = (column: number, row: number) => Value;

const flat = (points: readonly Pair[]) => points.map(([x, y]) => new Vector2(x, y));
const curveThrough = (path: readonly Triple[]) => new CatmullRomCurve3(path.map((point) => new Vector3(...point)));

/** v = 0 is a picture's top row, so it belongs at the top. */
function upright(geometry: BufferGeometry): Shape {
  const { uv } = geometry.attributes;
  for (let corner = 0; corner < uv.count; corner++) uv.setY(corner, 1 - uv.getY(corner));
  return new Shape(geometry);
}

/** Where shapes come from. Solids are centred; flat ones look towards +z. */
export const shapes = {
  box: (width = 1, height = width, depth = width) => upright(new BoxGeometry(width, height, depth)),

  ball: (radius = 0.5, around = 26) => upright(new SphereGeometry(radius, around, Math.ceil(around * 0.6))),

  /** Along y. `top` is the upper radius; `open` leaves the ends out. */
  cylinder: (radius: number, height: number, { top = radius, around = 24, open = false } = {}) =>
    upright(new CylinderGeometry(top, radius, height, around, 1, open)),

  /** Around z. */
  ring: (radius: number, thickness: number, { around = 32, across = 12 } = {}) =>
    new Shape(new TorusGeometry(radius, thickness, across, around)),

  plane: (width = 1, height = width, columns = 1, rows = 1) => upright(new PlaneGeometry(width, height, columns, rows)),

  disc: (radius = 0.5, around = 48) => upright(new CircleGeometry(radius, around)),

  /** Turned about y. The profile is [radius, height] from the foot up; `smooth` steps round each stretch of it. */
  lathe(profile: readonly Pair[], { around = 40, smooth = 0 } = {}): Shape {
    const curve = curveThrough(profile.map(([radius, y]) => [radius, y, 0]));
    const points = smooth ? curve.getPoints(profile.length * smooth) : curve.points;
    return new Shape(new LatheGeometry(flat(points.map(({ x, y }) => [Math.max(0, x), y])), around));
  },

  /** `depth` thick in all, centred in z. The bevel grows outwards from the outline. */
  extrude(outline: readonly Pair[], depth: number, { bevel = 0, bevelSteps = 4, holes = [] as Pair[][] } = {}): Shape {
    const figure = new FlatFigure(flat(outline));
    figure.holes.push(...holes.map((hole) => new Path(flat(hole))));
    const core = Math.max(depth / 100, depth - 2 * bevel);
    const edge = { bevelEnabled: bevel > 0, bevelSize: bevel, bevelThickness: bevel, bevelSegments: bevelSteps };
    return new Shape(new ExtrudeGeometry(figure, { depth: core, ...edge }).translate(0, 0, -core / 2));
  },

  /** Runs smoothly through the points; its ends are open. */
  tube: (path: readonly Triple[], radius: number, { along = path.length * 6, around = 12 } = {}) =>
    new Shape(new TubeGeometry(curveThrough(path), along, radius, around)),

  /** A grid bent into a surface. Its front is where columns run right and rows run up. */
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

  /** Many as one, which is one draw. */
  fuse: (parts: readonly Shape[]) => new Shape(fuse(parts.map((part) => part.geometry))),

  /** Made when it is first drawn or asked, so a store of models costs nothing until one is used. */
  later: (make: () => Shape) => new Shape(make),
};
