export type { Cells, ValuationGrid } from "./cells";
export { KeltoMask } from "./kelto-mask";
export {
  KELTO_MASK_EVENT_FILL_COMPLETE,
  KELTO_MASK_EVENT_LOOSE,
  KELTO_MASK_EVENT_PAINT,
  KELTO_MASK_EVENT_STROKE_END,
} from "./mask-state";
export { KeltoMaskPaintStore } from "./paint-store";
export { alphaAt, type Pixels } from "./pixels";
export { readTex2DPixels, readTex2DPixelsResampled } from "./read-pixels";
export { KeltoTool, KeltoToolType } from "./tool";
export { KeltoInput } from "./tool-input";
