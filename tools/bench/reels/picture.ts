// The picture that both sides draw: six windows with strips of symbols that run down while the machine spins, then
// restart. In design pixels from the top left; positions refer to middles.

export const WIDTH = 750;
export const HEIGHT = 1334;
export const BACKGROUND = "#fdeccb";
/** The engine may take this many times as long. */
export const LIMIT = 1;
export const IS_HEAVY = true;

/** The atlas has this many square cells in a row, one for each kind of symbol. */
export const CELLS = 3;
export const CELL = 72;

/** Number of symbols on each strip, 1,056 in total. */
export const STRIPS = [51, 101, 151, 201, 251, 301];
export const STEP = 84;
export const WINDOW = { width: 82, height: 96 };
/** The longest strip takes this many frames. The others stop earlier. */
const FRAMES = 180;

export function paintSheet(): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement("canvas"), { width: CELLS * CELL, height: CELL });
  const pen = canvas.getContext("2d")!;
  for (const [cell, colour] of ["#ffd54a", "#d96ac0", "#e0383a"].entries()) {
    pen.fillStyle = colour;
    pen.beginPath();
    pen.ellipse((cell + 0.5) * CELL, CELL / 2, 20 + cell * 6, 32 - cell * 3, 0, 0, 2 * Math.PI);
    pen.fill();
  }
  return canvas;
}

export const windowX = (strip: number) => 109 + strip * 106;
export const WINDOW_Y = 667;

/** The kind of a symbol, by its position on the strip. The last symbol is in the window at the start. */
export const kindOf = (strip: number, symbol: number) => (strip * 7 + symbol * symbol) % CELLS;
export const symbolY = (strip: number, symbol: number) => (symbol + 1 - STRIPS[strip]) * STEP;

/** Distance that a strip has moved, with smooth start and stop. */
export function run(strip: number, frame: number): number {
  const frames = (FRAMES * (strip + 1)) / STRIPS.length;
  const share = Math.min(1, (frame % (FRAMES + 20)) / frames);
  return (STRIPS[strip] - 1) * STEP * (0.5 - Math.cos(Math.PI * share) / 2);
}
