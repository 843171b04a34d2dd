import type { Frame } from "#engine/draw";
import type { Point, Size } from "#engine/math";
import type { Node } from "#engine/node";
import type { KeltoBrushCanvas } from "./brush-canvas";
import type { Cells } from "./cells";

/** On the mask's node, with the mask: a stroke has ended, and the fill rate is fresh. */
export const KELTO_MASK_EVENT_STROKE_END = "mask-stroke-end";
/** With the mask and `{ fillRate }`, when the rate first reaches the threshold. */
export const KELTO_MASK_EVENT_FILL_COMPLETE = "fill-complete";
/** With the mask-local point that was painted, and the one before it in this stroke or null. */
export const KELTO_MASK_EVENT_PAINT = "mask-paint";

/** All that changes in a mask while it lives; the modules beside this one work on it. */
export class MaskState {
  // What it is doing
  /** It has a canvas to paint on: while a stone is edited, or its slit is made. */
  paintRuntimeActive = false;
  inputEnabled = false;
  /** Somebody else hears the finger and calls `paintAtWorld`. */
  externalPaintInput = false;
  skinned = false;
  /** The node whose touches it hears itself. */
  listeningOn: Node | null = null;

  // What it paints on and shows
  lastShape: Frame | null = null;
  canvas: KeltoBrushCanvas | null = null;
  /** It outlasts the canvas; 0 until the first is made or asked for. */
  canvasSize: Size = { width: 0, height: 0 };
  /** Of the layout that the canvas was made for. */
  layoutKey = "";
  /** The saved picture of the windows. */
  viewFrame: Frame | null = null;

  // The stroke under way
  /** Mask-local. */
  lastPaintLocal: Point | null = null;
  /** In canvas pixels. */
  lastStamp: (Point & { radius: number }) | null = null;
  stampsThisFrame = 0;

  // How much is open
  cells: Cells | null = null;
  fillRate = 0;
  fillComplete = false;
  /** Milliseconds of the clock. */
  lastSampleTime = -Infinity;
  samplePending = false;
  /** The picture has changed since the valuer priced it. */
  valueDirty = false;
}
