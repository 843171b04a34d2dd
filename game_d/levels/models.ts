type Row = [number, number, number[], number, number, number, number, number, number];

/** The blank and the steps from which one of the twenty tools is made. */
export interface Model {
  readonly WoodHeight: number;
  readonly WoodLength: number;
  /** The number of the head for each step. Negative: mounted the other way round. */
  readonly LevelRecipe: readonly number[];
  /** The step before which the blank is turned over; 0 if it isn't. */
  readonly FlipStep: number;
  /** Number of blades: placed side by side if positive, mirrored if negative. */
  readonly BladeCopies: number;
  /** 1: the mirrored blade is beside the first, at x = `BladeOffset`. Otherwise it is `BladeOffset` below. */
  readonly BladeMirror: number;
  readonly BladeOffset: number;
  /** Position of the upright blank when the handle is attached. */
  readonly BladePosX: number;
  readonly BladePosY: number;
}

const ROWS: Row[] = [
  [0.48, 2, [4, 4, -5], 0, 1, 0, 0, 0.32, 1.6],
  [0.36, 2, [1, -5, 1, 7, 7], 4, 1, 0, 0, 0.4, 1.52],
  [0.48, 2, [8, 4, 3, 4], 2, 3, 0, 0, 0.26, 1.36],
  [0.66, 1, [4, 2, 5, -5], 1, -2, 1, 0.15, -0.15, 1.95],
  [0.75, 1, [4, 4, 4, 6], 2, 1, 0, 0, 0.11, 1.7],
  [0.56, 2, [4, 8, 4, 3], 2, 1, 0, 0, 0.15, 1.6],
  [0.38, 2, [4, 8, 3], 0, 1, 0, 0, 0.43, 1.52],
  [0.35, 2, [8, 3, 8, 4, 4], 1, -2, 1, -0.1, 0.1, 1.7],
  [0.74, 1, [-1, 3, 4, 8], 2, 1, 0, 0, 0.25, 1.9],
  [0.67, 1, [4, 6, 4, 4], 1, 1, 0, 0, 0.16, 1.48],
  [0.46, 2, [-5, 4, 5, -5, 5], 3, 1, 0, 0, 0.32, 1.65],
  [0.65, 2, [-5, 5, 4, 4], 3, -2, 1, -0.47, 0.47, 1.9],
  [0.23, 1, [-5, 4, 5, -5, 5], 3, -2, -1, 1.4, 0.47, 1.9],
  [0.88, 1, [-5, -5, 6, 6], 3, 1, 0, 0, 0.2, 2.2],
  [0.66, 1, [4, 7, 7, 6, 4, 6], 4, 1, 0, 0, 0.15, 1.6],
  [0.42, 2, [8, 3, 6], 0, 1, 0, 0, 0.4, 1.4],
  [0.59, 2, [3, 8, 3, 8], 2, 1, 0, 0, 0.2, 1.55],
  [0.41, 2, [3, 6, 8, 4, 2], 4, 1, 0, 0, 0.39, 1.6],
  [0.37, 1, [2, -3, 3, -3], 2, -2, 1, -0.11, 0.09, 2],
  [0.63, 1, [-5, 4, 2, -5, 4], 3, 1, 0, 0, 0.22, 1.65],
];

/** By model index, which is the saved model number minus 1. */
export const MODELS: readonly Model[] = ROWS.map(
  ([WoodHeight, WoodLength, LevelRecipe, FlipStep, BladeCopies, BladeMirror, BladeOffset, BladePosX, BladePosY]) => ({
    WoodHeight,
    WoodLength,
    LevelRecipe,
    FlipStep,
    BladeCopies,
    BladeMirror,
    BladeOffset,
    BladePosX,
    BladePosY,
  }),
);

/** The gold in the chests of a level, in the order in which they are opened. */
export const BoxGold: readonly number[] = [1000, 1500, 2000];
