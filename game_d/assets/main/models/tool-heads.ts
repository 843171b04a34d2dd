import { clamp } from "#engine/math";
import type { Node } from "#engine/node";
import { mesh, mixTones, type Shape, shapes } from "#engine/space";
import { GRIND_HEADS, type HeadShape } from "../../../levels/grind-heads";
import { candy } from "./candy";
import { CREAM, GOLD, MINT, ORANGE, PINK, RED, SKY, VIOLET } from "./colors";
import { bothSides, fused, PLAIN, turned } from "./kit";

/** The colours of heads 1 to 8. */
export const HEAD_COLORS = [SKY, ORANGE, 0x7fd13b, MINT, 0xffb416, PINK, VIOLET, RED];

const [FLUTES, TWIST, GROOVE, SHOULDER] = [8, 1.1, 0.032, 0.022];
const [AROUND, ALONG] = [128, 16];
const POLISHED = candy({ roughness: 0.13 }, 0.18);

function smoothstep(from: number, to: number, value: number): number {
  const share = clamp((value - from) / (to - from), 0, 1);
  return share * share * (3 - 2 * share);
}

/** 1 on a ridge, 0 in a groove. */
const landAt = (column: number) => smoothstep(-0.8, -0.1, Math.cos((column / AROUND) * Math.PI * 2 * FLUTES));

/**
 * The top of the ridges is the cutting outline. The grid follows their helix, so that the borders between colours are
 * smooth.
 */
function drum({ reach, depth }: HeadShape, color: number): Shape {
  const point = (column: number, row: number) => {
    const x = -reach * Math.cos((clamp(row - 1, 0, ALONG) / ALONG) * Math.PI);
    const toEnd = Math.min(1, (reach - Math.abs(x)) / SHOULDER);
    const rounding = SHOULDER * (1 - Math.sqrt(1 - (1 - toEnd) ** 2));
    const groove = Math.min(GROOVE, depth(-x) * 0.2) * (1 - landAt(column));
    const radius = row === 0 || row === ALONG + 2 ? 0 : depth(-x) - groove - rounding;
    const angle = (column / AROUND) * Math.PI * 2 - x * TWIST;
    return [x, Math.cos(angle) * radius, Math.sin(angle) * radius];
  };
  return shapes
    .sheet(AROUND, ALONG + 2, point)
    .painted(({ index }) => mixTones(CREAM, color, smoothstep(0.35, 0.6, landAt(index % (AROUND + 1)))));
}

function endPlate({ reach, depth }: HeadShape, color: number, side: number): Shape[] {
  const radius = Math.max(0.058, depth(-side * reach) - 0.045);
  // biome-ignore format: a profile reads best in one line
  return [
    turned(CREAM, [[radius, -0.01], [radius * 0.96, 0.012], [radius * 0.8, 0.014]], PLAIN),
    turned(color, [[radius * 0.84, 0], [radius * 0.76, 0.022], [radius * 0.4, 0.03], [0, 0.03]], PLAIN),
    turned(GOLD, [[0.05, 0], [0.05, 0.042], [0, 0.042]], { sharp: true, around: 20 }),
  ].map((part) => part.placed({ at: [side * reach, 0, 0], turn: [0, 0, -side * 90] }));
}

const SHAPES = GRIND_HEADS.map((head, index) =>
  fused(() => [drum(head, HEAD_COLORS[index]), ...bothSides((side) => endPlate(head, HEAD_COLORS[index], side))]),
);

/** Numbers are 1 to 8, mounted normally. The head rotates about its x axis. */
export function toolHead(number: number): Node {
  return mesh(`head${number}`, SHAPES[number - 1], POLISHED);
}
