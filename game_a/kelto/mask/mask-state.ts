import type { Frame } from "#engine/draw";
import type { Point, Size } from "#engine/math";
import type { Node } from "#engine/node";
import type { KeltoBrushCanvas } from "./brush-canvas";
import type { Cells } from "./cells";

/** Emitted on the mask's node, with the mask, after a stroke has ended and the fill rate was updated. */
export const KELTO_MASK_EVENT_STROKE_END = "mask-stroke-end";
/** Emitted with the mask and `{ fillRate }` when the rate first reaches the threshold. */
export const KELTO_MASK_EVENT_FILL_COMPLETE = "fill-complete";
/** Emitted with the painted point in mask space, and the previous point of the stroke or null. */
export const KELTO_MASK_EVENT_PAINT = "mask-paint";

/** Emitted with points in mask space, evenly spread over the skin that has just fallen by itself. */
export const KELTO_MASK_EVENT_LOOSE = "mask-loose";

/** The mutable state of a mask, which the other modules of this folder work on. */
export class MaskState {
  // What it is doing
  /** Whether it has a canvas to paint on: while a stone is edited, or its initial slit is made. */
  paintRuntimeActive = false;
  inputEnabled = false;
  /** True if another component handles touches and calls `paintAtWorld`. */
  externalPaintInput = false;
  skinned = false;
  /** The node whose touch events it listens to. */
  listeningOn: Node | null = null;

  // What it paints on and shows
  lastShape: Frame | null = null;
  canvas: KeltoBrushCanvas | null = null;
  /** Kept when the canvas is destroyed; 0 until it is first needed. */
  canvasSize: Size = { width: 0, height: 0 };
  /** Identifies the layout that the canvas was made for. */
  layoutKey = "";
  /** The saved picture of the scraped windows. */
  viewFrame: Frame | null = null;

  // The current stroke
  /** Mask-local. */
  lastPaintLocal: Point | null = null;
  /** In canvas pixels. */
  lastStamp: (Point & { radius: number }) | null = null;
  stampsThisFrame = 0;

  // How much is open
  cells: Cells | null = null;
  fillRate = 0;
  fillComplete = false;
  /** In milliseconds of the clock. */
  lastSampleTime = -Infinity;
  samplePending = false;
  /** Whether the picture has changed since the last price calculation. */
  valueDirty = false;
}
