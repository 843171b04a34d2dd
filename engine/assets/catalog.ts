/** One image file: an atlas, or a single large or tiled picture. */
export interface SheetEntry {
  file: string;
  width: number;
  height: number;
  repeats?: boolean;
  mipmaps?: boolean;
}

export interface PictureEntry {
  sheet: string;
  /** Pixels of the sheet, from its top left: x, y, width, height. */
  rect: [number, number, number, number];
  /** Sheet pixels to one design pixel. */
  density: number;
  /** Where clear borders were cut off, in sheet pixels: the offset of `rect`, then the whole width and height. */
  trim?: [number, number, number, number];
  /** Borders that don't stretch, in design pixels: left, top, right, bottom. */
  slices?: [number, number, number, number];
}

export interface SoundEntry {
  file: string;
  seconds: number;
  /** Seconds of the file between which a loop turns. */
  loop?: { start: number; end: number };
}

/** What the build has made for one bundle: its "catalog.json", by kind and path. Other kinds may stand beside these. */
export interface Catalog {
  sheet?: Record<string, SheetEntry>;
  picture?: Record<string, PictureEntry>;
  sound?: Record<string, SoundEntry>;
  [kind: string]: Record<string, unknown> | undefined;
}
