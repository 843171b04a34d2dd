import { Vec2 } from "../../math";
import type { Box } from "../look";
import { cut, type Grid, gridMesh, type Mesh, stopAt } from "./sprite-mesh";

/**
 * The visible part is measured from the left, from the bottom, or counter-clockwise from the right, where 0.25 is the
 * top.
 */
export type Fill = "none" | "horizontal" | "vertical" | "radial";

/** Returns the part of a grid between `start` and `start + range`, which are relative to the size of the box. */
export function filledMesh(grid: Grid, box: Box, fill: Fill, start: number, range: number): Mesh | null {
  const [from, to] = range < 0 ? [start + range, start] : [start, start + range];
  const { x, y, width, height } = box;
  if (fill === "none") return gridMesh(grid);
  if (from === to) return null;
  if (fill === "radial") return sectorMesh(grid, new Vec2(x + width / 2, y + height / 2), from, to);
  if (to <= 0 || from >= 1) return null;
  // Parts of the picture outside the box are hidden together with the edge next to them.
  const [low, high] = [from > 0 ? from : -Infinity, to < 1 ? to : Infinity];
  if (fill === "horizontal")
    return gridMesh({ ...grid, columns: cut(grid.columns, x + low * width, x + high * width) });
  return gridMesh({ ...grid, rows: cut(grid.rows, y + (1 - high) * height, y + (1 - low) * height) });
}

const WEDGES = 3;
/** The maximum number of corners of a quad that was cut by two lines. */
const CORNERS = 6;

// There is always the same number of triangles, and some are empty. So the batch needn't be rebuilt while the range
// changes.
const SECTOR_INDICES = Array.from({ length: WEDGES * CORNERS }, (_, corner) => corner).flatMap((corner) =>
  corner % CORNERS < 2 ? [] : [corner - (corner % CORNERS), corner - 1, corner],
);

function sectorMesh({ columns, rows }: Grid, centre: Vec2, from: number, to: number): Mesh {
  const [left, right, top, bottom] = [columns[0].at, columns.at(-1)!.at, rows[0].at, rows.at(-1)!.at];
  const quad = [new Vec2(left, top), new Vec2(right, top), new Vec2(right, bottom), new Vec2(left, bottom)];
  const ray = (wedge: number) => new Vec2(1, 0).rotated(-2 * Math.PI * (from + ((to - from) * wedge) / WEDGES));
  const mesh: Mesh = { positions: [], uvs: [], indices: SECTOR_INDICES };
  for (let wedge = 0; wedge < WEDGES; wedge++) {
    const afterFirstRay = keepSide(quad, (point) => point.minus(centre).cross(ray(wedge)));
    const corners = keepSide(afterFirstRay, (point) => ray(wedge + 1).cross(point.minus(centre)));
    for (let index = 0; index < CORNERS; index++) {
      const { x, y } = corners[index] ?? corners.at(-1) ?? centre;
      mesh.positions.push(x, y);
      mesh.uvs.push(stopAt(columns, "at", x).uv, stopAt(rows, "at", y).uv);
    }
  }
  return mesh;
}

/** Returns the part of a convex polygon in which `side` is not negative. */
function keepSide(corners: Vec2[], side: (point: Vec2) => number): Vec2[] {
  return corners.flatMap((corner, index) => {
    const next = corners[(index + 1) % corners.length];
    const [here, there] = [side(corner), side(next)];
    const crossing = here * there < 0 ? [corner.lerp(next, here / (here - there))] : [];
    return here >= 0 ? [corner, ...crossing] : crossing;
  });
}
