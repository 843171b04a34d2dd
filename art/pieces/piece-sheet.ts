import { Resvg } from "@resvg/resvg-js";
import { rasterise } from "../kit";
import { blank, inkedArea, paste } from "../pictures/pixels";
import { encode } from "../pictures/webp";
import { layOut } from "./lay-out";

/** A part of a figure. Its joint is at 0, 0. */
export interface Piece {
  /** SVG text. */
  art: string;
  /** The resolution relative to the other parts. */
  detail?: number;
}

/**
 * x, y, width and height on the sheet in pixels; then the position of its corner relative to the joint, and pixels per
 * unit.
 */
export type PieceFrame = [
  x: number,
  y: number,
  width: number,
  height: number,
  left: number,
  top: number,
  scale: number,
];

export interface PieceSheet {
  webp: Uint8Array;
  frames: Record<string, PieceFrame>;
}

/** Precision with which the bounds of a drawing are determined. */
const LOOK = 0.5;
/** Loading system fonts would take longer than everything else. */
const NO_FONTS = { font: { loadSystemFonts: false } };
/** The maximum distance by which filters extend a drawing. */
const OUTLINE = 12;
/** Space between parts, so that they don't bleed into each other in the smaller mipmap levels. */
const GAP = 4;

/** Puts all parts on one square sheet, at the largest scale at which they fit. */
export async function pieceSheet(pieces: Record<string, Piece>, side: number): Promise<PieceSheet> {
  const items = Object.entries(pieces).map(([name, { art, detail = 1 }]) => ({
    name,
    art,
    detail,
    ...boxOf(name, art),
  }));
  const sizesAt = (scale: number) =>
    items.map(({ width, height, detail }) => ({
      width: Math.ceil(width * scale * detail) + GAP,
      height: Math.ceil(height * scale * detail) + GAP,
    }));
  let [scale, spots] = [side / 256, null as ReturnType<typeof layOut>];
  while (!spots) {
    scale *= 0.98;
    spots = layOut(sizesAt(scale), side);
  }

  const frames: PieceSheet["frames"] = {};
  const sheet = blank(side, side);
  for (const [i, { name, art, detail, left, top, width, height }] of items.entries()) {
    const [fine, { x, y }] = [scale * detail, spots[i]];
    const [across, down] = [Math.ceil(width * fine), Math.ceil(height * fine)];
    // Each part is drawn on its own canvas, since every mask is as large as the canvas.
    const view = { left, top, width: across / fine, height: down / fine };
    paste(sheet, rasterise(drawing(art, view, across, down)), x, y, 0);
    frames[name] = [x, y, across, down, +left.toFixed(1), +top.toFixed(1), +fine.toFixed(4)];
  }
  return { webp: await encode(sheet, { quality: 88 }), frames };
}

interface View {
  left: number;
  top: number;
  width: number;
  height: number;
}

const drawing = (art: string, { left, top, width, height }: View, across = width, down = height) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${across}" height="${down}" viewBox="${left} ${top} ${width} ${height}">${art}</svg>`;

/** The renderer's own bounds are too large if something is clipped, and too small if a filter adds an outline. */
function boxOf(name: string, art: string): View {
  const rough = new Resvg(`<svg xmlns="http://www.w3.org/2000/svg">${art}</svg>`, NO_FONTS).getBBox();
  if (!rough) throw new Error(`Piece "${name}" is empty`);
  const [left, top] = [rough.x - OUTLINE, rough.y - OUTLINE];
  const [width, height] = [rough.width + 2 * OUTLINE, rough.height + 2 * OUTLINE];
  const [x, y, across, down] = inkedArea(rasterise(drawing(art, { left, top, width, height }), LOOK));
  return { left: left + x / LOOK, top: top + y / LOOK, width: across / LOOK, height: down / LOOK };
}
