import { type Shape, shapes, type Triple } from "#engine/space";
import { clouds } from "../models/noise";
import { carve, type Surface, slope } from "./carve";
import { openness, thickness } from "./depth";
import type { Design } from "./designs";
import { wrapped } from "./wrap";

const CELL = 0.017;

/**
 * The mesh of a carving, about two units high and centred vertically, with all vertex data that the jade material uses.
 */
export async function workShape({ solid: makeSolid, half, wrap, triangles, tone }: Design): Promise<Shape> {
  const solid = makeSolid();
  const normalAt = (point: Triple) => slope(solid, point, 0.014).way;
  const surface = await slimmed(carve(solid, half, CELL), normalAt, triangles);
  const { points, indices, places } = wrapped(surface, solid, wrap);
  const normals = points.map(normalAt);
  const stone = points.flatMap((point, index) => {
    const [x, y, z] = point;
    const cloud = clouds(x * 1.7 + 3, y * 1.7, z * 1.7, 4) + (tone?.(x, y, z) ?? 0);
    return [thickness(solid, point, normals[index]), openness(solid, point, normals[index]), cloud];
  });
  const shape = shapes.from({
    positions: points.flat(),
    normals: normals.flat(),
    uvs: places.flat(),
    attributes: { stone: [3, stone] },
    indices,
  });
  return shape.moved(0, -shape.bounds.center.y, 0);
}

/** Removes triangles where the surface is smooth, and sorts the others so that neighbours are close in memory. */
async function slimmed(surface: Surface, normalAt: (point: Triple) => Triple, triangles: number): Promise<Surface> {
  const { MeshoptEncoder: sorter, MeshoptSimplifier: simplifier } = await import("meshoptimizer");
  await Promise.all([sorter.ready, simplifier.ready]);
  const [positions, normals] = [surface.points, surface.points.map(normalAt)].map(
    (all) => new Float32Array(all.flat()),
  );
  const all = new Uint32Array(surface.indices);
  const [kept] = simplifier.simplifyWithAttributes(
    all,
    positions,
    3,
    normals,
    3,
    [0.4, 0.4, 0.4],
    null,
    triangles * 3,
    1,
  );
  const [moves, count] = sorter.reorderMesh(kept, true, true);
  const points = new Array<Triple>(count);
  for (const [from, to] of moves.entries()) if (to < count) points[to] = surface.points[from];
  return { points, indices: [...kept] };
}
