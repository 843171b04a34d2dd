import type { Shape } from "#engine/space";
import { RubbedShare } from "../../../../game/play/models/rubbed-share";

const SIDES = 16;
const CELLS = 24;

/** The fraction of a carving's texture that a polisher can reach, if it touches the nearest surface from every side. */
export function coverageOf(shape: Shape): number {
  const [places, rubbed] = [shape.values("uv"), new RubbedShare(1)];
  const sides = Array.from({ length: SIDES }, (_, side) => foremost(shape, (side * 2 * Math.PI) / SIDES));
  for (const corner of new Set(sides.flat())) rubbed.add(places[corner * 2], places[corner * 2 + 1]);
  return rubbed.progress;
}

/** The vertices nearest to the camera in each cell of a grid, for a carving rotated by `turn` radians. */
export function foremost(shape: Shape, turn: number): number[] {
  const [positions, cell] = [shape.values("position"), shape.bounds.size.y / CELLS];
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  const nearest = new Map<number, { corner: number; depth: number }>();
  for (let corner = 0; corner < shape.cornerCount; corner++) {
    const [x, y, z] = [positions[corner * 3], positions[corner * 3 + 1], positions[corner * 3 + 2]];
    const key = Math.floor((x * cos + z * sin) / cell) * 1000 + Math.floor(y / cell);
    const depth = z * cos - x * sin;
    if (depth > (nearest.get(key)?.depth ?? -Infinity)) nearest.set(key, { corner, depth });
  }
  return [...nearest.values()].map(({ corner }) => corner);
}
