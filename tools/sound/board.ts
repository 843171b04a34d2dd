import { RATE, type Sound } from "#art/sound";
import { drawSpectrum, picture, savePicture } from "./picture";

const WIDTH = 1600;
const CELL_HEIGHT = 130;
const GAP = 8;
const ROW = CELL_HEIGHT + 22 + GAP;

/** Draws the spectra of all clips in rows. Their width depends on the duration. */
export async function drawBoard(clips: { name: string; sound: Sound }[], path: string): Promise<void> {
  const next = { x: GAP, y: GAP };
  const cells = clips.map(({ name, sound }) => {
    const seconds = sound.length / RATE;
    const width = Math.min(WIDTH - 2 * GAP, Math.max(name.length * 9 + 50, Math.round(seconds * 130)));
    if (next.x + width > WIDTH - GAP) Object.assign(next, { x: GAP, y: next.y + ROW });
    const cell = { ...next, width, sound, text: `${name} ${seconds.toFixed(1)} s` };
    next.x += width + GAP;
    return cell;
  });
  const board = picture(WIDTH, next.y + ROW);
  for (const { x, y, width, sound, text } of cells) {
    drawSpectrum(board, x, y, width, CELL_HEIGHT, sound, RATE);
    board.labels.push({ x, y: y + CELL_HEIGHT + 3, size: 15, text });
  }
  await savePicture(board, path);
}
