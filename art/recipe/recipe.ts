/** Rows from the top, four bytes to a pixel, alpha not premultiplied. */
export interface Pixels {
  width: number;
  height: number;
  data: Uint8Array | Uint8ClampedArray;
}

/** SVG text, or pixels. */
export type Drawing = string | Pixels;

export interface PictureRecipe {
  draw: () => Drawing | Promise<Drawing>;
  /** Pixels to one design pixel, 1 by default. SVG is drawn that much larger; pixels are taken as they come. */
  density?: number;
  /** Design pixels at each side of the drawing that hang over the picture's box, as a shadow does: one for all, or x, y. */
  overhang?: number | readonly [x: number, y: number];
  /** Borders that don't stretch, in design pixels from the box's edges: one for all, or left, top, right, bottom. */
  slices?: number | [number, number, number, number];
  /** Leaves clear borders out of the sheet; the picture keeps its size. */
  trim?: boolean;
  /** The sheet that it shares: by default that of its folder. A sheet is downloaded whole, when first needed. */
  atlas?: string;
  /** A sheet of its own. So has whatever repeats, has mipmaps, is exact, or is larger than 1024 x 512. */
  alone?: boolean;
  /** Not on the first screen, which then doesn't wait for its pixels. Not for a picture whose pixels are read. */
  late?: boolean;
  repeats?: boolean;
  mipmaps?: boolean;
  /** Data, not colours: every byte is kept, also under alpha 0. */
  exact?: boolean;
  /** Opaque data that may be a little off, like slopes: a JPEG, since lossy WebP halves the colour channels. */
  fullChroma?: boolean;
  /** Of WebP: 90 by default, 100 loses nothing. An atlas takes the highest among its pictures. */
  quality?: number;
  /** Costly: drawn by `npm run bake` alone, and committed. */
  baked?: boolean;
}

export interface MadeFile {
  bytes: Uint8Array;
  /** What stands beside `file` in its entry of the catalog. */
  entry?: Record<string, unknown>;
}

/** Anything but a picture: a sound, a mesh. It becomes `catalog[kind][path] = { file, ...entry }`. */
export interface FileRecipe {
  kind: string;
  extension: string;
  make: () => MadeFile | Promise<MadeFile>;
  /** Recipes that share a state name one list here: they are made by one worker, in their order, and again together. */
  series?: unknown[];
  baked?: boolean;
}

export type Recipe = PictureRecipe | FileRecipe;

/** What a bundle's "pictures.ts" exports. */
export type Pictures = Record<string, PictureRecipe>;

/** What a bundle's "files.ts" exports. */
export type Files = Record<string, FileRecipe>;

/** One face in a game's "letters.ts". */
export interface Font {
  /** The name by which text styles ask for it. */
  family: string;
  /** A whole font among the packages. */
  source: string;
  /** As in CSS. By default it serves every weight as it is, and is never thickened by the browser. */
  weight?: string;
  /** These characters in place of all that the game writes. */
  only?: string;
  /**
   * The first screen waits only for ASCII, for these, and for what the code writes outside of the game's "data" folder
   * and of files with `@late` in a comment; all others come after it, in a file of their own. By default all come at once.
   */
  early?: string;
}
