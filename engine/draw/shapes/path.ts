import { buildLine, earcut } from "pixi.js";
import type { Mesh } from "../sprite/sprite-mesh";

/** Points as x, y, x, y … with y down. */
export interface Path {
  points: number[];
  closed: boolean;
}

/** Clockwise from the top left corner. */
export function roundedBox(x: number, y: number, width: number, height: number, radius: number): Path {
  const r = Math.max(0, Math.min(radius, width / 2, height / 2));
  const steps = Math.ceil(2.3 * Math.sqrt(2 * r));
  const [left, top, right, bottom] = [x + r, y + r, x + width - r, y + height - r];
  const middles = [left, top, right, top, right, bottom, left, bottom];
  const points: number[] = [];
  for (let corner = 0; corner < 4; corner++)
    for (let step = 0; step <= steps; step++) {
      const angle = ((corner + 2 + step / (steps || 1)) * Math.PI) / 2;
      const [px, py] = [middles[corner * 2] + r * Math.cos(angle), middles[corner * 2 + 1] + r * Math.sin(angle)];
      // If a point is repeated where two arcs meet, the stroke has no direction there.
      const isRepeated = Math.hypot(px - points.at(-2)!, py - points.at(-1)!) < 1e-6;
      if (!isRepeated) points.push(px, py);
    }
  return { points, closed: true };
}

export function filled({ points }: Path): Mesh {
  return meshOf([...points], earcut(points));
}

export function stroked({ points, closed }: Path, width: number): Mesh {
  const [positions, indices]: number[][] = [[], []];
  const style = { width, alignment: 0.5, join: "round", cap: "round", miterLimit: 10 } as const;
  if (points.length >= 4) buildLine(points, style, false, closed, positions, indices);
  return meshOf(positions, indices);
}

const meshOf = (positions: number[], indices: number[]): Mesh => ({ positions, indices, uvs: positions.map(() => 0) });
