/** One image file: an atlas, or a single large or tiled picture. */
export interface SheetEntry {
  file: string;
  width: number;
  height: number;
  repeats?: boolean;
  mipmaps?: boolean;
  /** Data, not colours: its bytes go to the graphics card as they are, not multiplied by alpha. */
  exact?: boolean;
  /** The first screen doesn't wait for it. */
  late?: boolean;
}

export interface PictureEntry {
  sheet: string;
  /** Pixels of the sheet, from its top left: x, y, width, height. */
  rect: [number, number, number, number];
  /** Sheet pixels to one design pixel. */
  density: number;
  /**
   * In sheet pixels: the offset of `rect` in the picture's box, then the box's width and height. Where clear borders
   * were cut off `rect` lies inside the box; a shadow makes it hang over, and the offset is negative.
   */
  trim?: [number, number, number, number];
  /** Borders that don't stretch, in design pixels from the box's edges: left, top, right, bottom. */
  slices?: [number, number, number, number];
}

export interface SoundEntry {
  file: string;
  seconds: number;
  /** Someone speaks: music steps back meanwhile. */
  isSpeech?: boolean;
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
