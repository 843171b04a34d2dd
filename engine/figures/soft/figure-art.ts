import { AssetKind, type SheetEntry } from "../../assets";
import { SHEET } from "../../draw";
import type { AnimalData } from "./animal-rig";
import type { PersonData } from "./person-rig";

/**
 * The position and size of a piece on the sheet in pixels, the position of its upper left corner relative to its joint
 * in units, and the number of pixels per unit.
 */
export type Frame = readonly [
  x: number,
  y: number,
  width: number,
  height: number,
  left: number,
  top: number,
  scale: number,
];

export type RigData = PersonData | AnimalData;

/**
 * The data of a figure that is generated with its sheet. The pieces of a skin are named "piece@skin". If such a piece
 * is null, the skin has none.
 */
export interface FigureEntry extends SheetEntry {
  rig: RigData;
  skins: readonly string[];
  frames: Record<string, Frame | null>;
}

type Sheet = NonNullable<Awaited<ReturnType<typeof SHEET.maker.make>>>;

export interface FigureArt {
  texture: Sheet;
  rig: RigData;
  skins: readonly string[];
  frames: Record<string, Frame | null>;
}

/** The pieces of a figure on their own sheet. Several skeletons can share it. */
export const FIGURE_ART = new AssetKind<FigureArt, FigureEntry>("figure", {
  async make(entry, origin) {
    const texture = await SHEET.maker.make(entry, origin);
    return texture && { texture, rig: entry.rig, skins: entry.skins, frames: entry.frames };
  },
  wake: ({ texture }) => SHEET.maker.wake?.(texture) ?? null,
  isLost: ({ texture }) => SHEET.maker.isLost?.(texture) ?? false,
  release: ({ texture }) => SHEET.maker.release?.(texture),
});
