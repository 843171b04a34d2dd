/** RGBA rows from top to bottom; alpha isn't premultiplied. */
export interface Pixels {
  width: number;
  height: number;
  data: Uint8Array | Uint8ClampedArray;
}

/** SVG text, or pixels. */
export type Drawing = string | Pixels;

export interface PictureRecipe {
  draw: () => Drawing | Promise<Drawing>;
  /** Pixels per design pixel, 1 by default. SVG is rasterised at this scale; pixels are used as they are. */
  density?: number;
  /**
   * Design pixels by which the drawing extends beyond the picture's box on each side, for example with a shadow: one
   * number for all sides, or x, y.
   */
  overhang?: number | readonly [x: number, y: number];
  /** Nine-slice borders, in design pixels from the box's edges: one number for all, or left, top, right, bottom. */
  slices?: number | [number, number, number, number];
  /** Leaves out transparent borders in the atlas. The picture's size stays the same. */
  trim?: boolean;
  /**
   * The name of its atlas; by default that of its folder. An atlas is downloaded as a whole when it is first needed.
   */
  atlas?: string;
  /** Not part of an atlas. Always true for pictures that repeat, have mipmaps, are exact, or larger than 1024 x 512. */
  alone?: boolean;
  /** The first screen doesn't wait for this picture. Don't set it if the picture's pixels are read. */
  late?: boolean;
  repeats?: boolean;
  mipmaps?: boolean;
  /** For data that isn't a colour: lossless, even where alpha is 0. */
  exact?: boolean;
  /**
   * For opaque data that may be slightly inexact, like normal maps. Uses JPEG, since lossy WebP halves the colour
   * resolution.
   */
  fullChroma?: boolean;
  /** WebP quality: 90 by default, 100 is lossless. An atlas uses the highest value of its pictures. */
  quality?: number;
  /** For pictures that take long to create: they are only made by `npm run bake`, and committed. */
  baked?: boolean;
}

export interface MadeFile {
  bytes: Uint8Array;
  /** Further properties of the file's entry in the catalog. */
  entry?: Record<string, unknown>;
}

/** Any asset except a picture: a sound or a mesh. Its catalog entry is `catalog[kind][path] = { file, ...entry }`. */
export interface FileRecipe {
  kind: string;
  extension: string;
  make: () => MadeFile | Promise<MadeFile>;
  /**
   * Recipes that share state refer to the same list here: they are made by one worker, in order, and always together.
   */
  series?: unknown[];
  baked?: boolean;
}

export type Recipe = PictureRecipe | FileRecipe;

/** The default export of a bundle's "pictures.ts". */
export type Pictures = Record<string, PictureRecipe>;

/** The default export of a bundle's "files.ts". */
export type Files = Record<string, FileRecipe>;

/** A font face in a game's "letters.ts". */
export interface Font {
  /** The name by which text styles refer to it. */
  family: string;
  /** The path of a complete font in the installed packages. */
  source: string;
  /** As in CSS. By default the face is used for all weights, without synthetic bold. */
  weight?: string;
  /** Contains only these characters, and not all that the game uses. */
  only?: string;
  /**
   * The first screen waits only for ASCII, these characters, and those in the code, except for files with `@late` in a
   * comment and the folder "data". All others are in a second file, which loads later. By default there is only one
   * file.
   */
  early?: string;
}
