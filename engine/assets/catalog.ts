/** An image file: an atlas, or a single large or repeated picture. */
export interface SheetEntry {
  file: string;
  width: number;
  height: number;
  repeats?: boolean;
  mipmaps?: boolean;
  /** Whether it contains data instead of colours. Its bytes are uploaded unchanged, without premultiplying alpha. */
  exact?: boolean;
  /** Whether the first screen doesn't need it. */
  late?: boolean;
}

export interface PictureEntry {
  sheet: string;
  /** x, y, width and height in pixels, from the top left corner of the sheet. */
  rect: [number, number, number, number];
  /** Pixels of the sheet per design pixel. */
  density: number;
  /**
   * In pixels of the sheet: the position of `rect` in the original picture, then the size of that. If transparent
   * borders were removed, `rect` is smaller than the picture. If a shadow extends beyond the picture, the position is
   * negative.
   */
  trim?: [number, number, number, number];
  /** The widths of the borders that aren't stretched, in design pixels: left, top, right, bottom. */
  slices?: [number, number, number, number];
}

export interface SoundEntry {
  file: string;
  seconds: number;
  /** Whether it is speech. Music is quieter while it plays. */
  isSpeech?: boolean;
  /** The part of the file that is repeated, in seconds. */
  loop?: { start: number; end: number };
}

/** The generated assets of a bundle by kind and path, from its "catalog.json". Bundles can add other kinds. */
export interface Catalog {
  sheet?: Record<string, SheetEntry>;
  picture?: Record<string, PictureEntry>;
  sound?: Record<string, SoundEntry>;
  [kind: string]: Record<string, unknown> | undefined;
}
