import { AssetKind, type SheetEntry } from "../../assets";
import { SHEET } from "../../draw";
import type { AnimalData } from "./animal-rig";
import type { PersonData } from "./person-rig";

/**
 * Where a piece lies: x, y, width and height on the sheet, in pixels; then x and y of its upper left corner, told from
 * its joint, and pixels to a unit.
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

/** What a recipe tells of a drawn figure, beside its sheet. A piece of a skin is named "piece@skin"; null leaves it out. */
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

/** The drawn pieces of a figure on a sheet of their own. Any number of skeletons may share them. */
export const FIGURE_ART = new AssetKind<FigureArt, FigureEntry>("figure", {
  async make(entry, origin) {
    const texture = await SHEET.maker.make(entry, origin);
    return texture && { texture, rig: entry.rig, skins: entry.skins, frames: entry.frames };
  },
  wake: ({ texture }) => SHEET.maker.wake?.(texture) ?? null,
  release: ({ texture }) => SHEET.maker.release?.(texture),
});
