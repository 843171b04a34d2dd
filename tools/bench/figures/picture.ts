// The picture that both sides draw: 30 people and animals of game B, who run along six roads to the right and restart
// at the left. Their meshes change in every frame.

export const WIDTH = 750;
export const HEIGHT = 1334;
export const BACKGROUND = "#8fc957";
/** The engine may take this many times as long. */
export const LIMIT = 1.2;
/** The game whose assets are served to both sides. */
export const GAME = "game_b";

const CAST = ["hero", "housewife", "porter", "oldMan", "student", "walker", "goat", "pig", "deer", "goose"];

export interface Runner {
  /** In the bundle "figures". */
  name: string;
  /** Position of the feet, in design pixels from the top left. */
  x: number;
  y: number;
}

export const RUNNERS: readonly Runner[] = Array.from({ length: 30 }, (_, i) => ({
  name: CAST[i % CAST.length],
  x: 75 + (i % 5) * 150,
  y: 250 + Math.floor(i / 5) * 200,
}));
export const SCALE = 0.5;

export const runTo = (x: number, frame: number) => (x + frame * 4) % WIDTH;
