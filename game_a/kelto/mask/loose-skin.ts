// Skin that has lost its hold between the scraped windows falls by itself.
import { Color, type Point } from "#engine/math";
import { shrinkCells } from "./cells";
import { defaultBrush } from "./default-brush";
import { buildValuationGrid, updateFillRate } from "./fill-rate";
import type { KeltoMask } from "./kelto-mask";
import { KELTO_MASK_EVENT_LOOSE } from "./mask-state";
import { saveSnapshot } from "./snapshots";

/** Pieces that are cut off from the rest fall up to this size, as a fraction of the stone. */
const LARGEST_ISLAND = 0.03;
/** Thin strips with fewer cells are only the corners of a thick piece. */
const LEAST_STRIP = 10;
/** Radius of the stamps, in cells. They also remove the ragged edge around a piece. */
const REACH = 3;

export function dropLooseSkin(mask: KeltoMask): void {
  const { state, node } = mask;
  const grid = buildValuationGrid(mask);
  if (!grid) return;
  const { n, maskW, maskH } = grid;
  const skin = grid.valid.map((isValid, cell) => Number(isValid && !grid.painted[cell]));
  const cells = findLoose(skin, n, LARGEST_ISLAND * grid.totalValid);
  if (cells.length === 0) return;
  const places = cells.map(
    (cell): Point => ({ x: ((cell % n) + 0.5) / n - 0.5, y: 0.5 - (Math.floor(cell / n) + 0.5) / n }),
  );
  const { width, height } = state.canvasSize;
  const size = { width: (2 * REACH * width) / n, height: (2 * REACH * height) / n };
  for (const { x, y } of places)
    state.canvas?.stamp(defaultBrush(), { x: x * width, y: y * height }, size, Color.WHITE);
  updateFillRate(mask, "脱落");
  state.valueDirty = true;
  saveSnapshot(mask);
  node.emit(
    KELTO_MASK_EVENT_LOOSE,
    places.map(({ x, y }) => ({ x: x * maskW, y: y * maskH })),
  );
}

/** The cells of islands and of thin strips. `skin` is a square of `n` cells a side, 1 where there is skin. */
export function findLoose(skin: Uint8Array, n: number, largestIsland: number): number[] {
  const islands = findPieces(skin, n).filter(({ length }) => length <= largestIsland);
  // A cell holds if some square block of skin contains it.
  const isFarFromBlocks = shrinkCells(
    shrinkCells(skin, n).map((isMiddle) => 1 - isMiddle),
    n,
  );
  const thin = skin.map((isSkin, cell) => isSkin & isFarFromBlocks[cell]);
  const strips = findPieces(thin, n).filter(({ length }) => length >= LEAST_STRIP);
  return [...new Set([...islands, ...strips].flat())];
}

/** The connected groups of cells that are 1. None may lie at the border of the square. */
function findPieces(cells: Uint8Array, n: number): number[][] {
  const left = cells.slice();
  const pieces: number[][] = [];
  for (let first = 0; first < left.length; first++) {
    if (!left[first]) continue;
    const piece = [first];
    left[first] = 0;
    // The array grows while it is iterated.
    for (const cell of piece) {
      for (const next of [cell - 1, cell + 1, cell - n, cell + n]) {
        if (!left[next]) continue;
        left[next] = 0;
        piece.push(next);
      }
    }
    pieces.push(piece);
  }
  return pieces;
}
