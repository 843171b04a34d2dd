// Converts touch points to brush stamps on the canvas.
import { Color, type Point, Vec2 } from "#engine/math";
import { BRUSH_DEDUP_EPS_PX, BRUSH_MAX_PER_FRAME } from "../tuning";
import { defaultBrush } from "./default-brush";
import { requestFillSample, updateFillRate } from "./fill-rate";
import type { KeltoMask } from "./kelto-mask";
import { KELTO_MASK_EVENT_PAINT, KELTO_MASK_EVENT_STROKE_END } from "./mask-state";
import { verifyAndRepairPaintLink } from "./paint-link";
import { saveSnapshot } from "./snapshots";

/** Points farther from the middle than this many half widths are ignored. */
const REACH = 1.2;
/** Distance between two stamps, as a fraction of the radius. */
const SPACING = 0.4;
const MIN_ALPHA = 20;

/** Ignores points too far outside. The next point inside is then connected with the last one that was painted. */
export function paintAtLocal(mask: KeltoMask, point: Point): void {
  if (!verifyAndRepairPaintLink(mask)) return;
  const { state, maskContentWidth: width, maskContentHeight: height } = mask;
  if (Math.abs(point.x) > (REACH * width) / 2 || Math.abs(point.y) > (REACH * height) / 2) return;

  const [across, up] = [state.canvasSize.width / width, state.canvasSize.height / height];
  const onCanvas = ({ x, y }: Point) => new Vec2(x * across, y * up);
  const before = state.lastPaintLocal;
  const [from, to] = [onCanvas(before ?? point), onCanvas(point)];
  const radius = mask.brushSize * across;
  const steps = Math.ceil(from.distanceTo(to) / Math.max(1, SPACING * radius));
  for (let step = 1; step < steps; step++) stamp(mask, from.lerp(to, step / steps), radius);
  stamp(mask, to, radius);

  state.lastPaintLocal = point;
  state.valueDirty = true;
  requestFillSample(mask);
  mask.node.emit(KELTO_MASK_EVENT_PAINT, point, before);
}

export function endStroke({ state }: KeltoMask): void {
  state.lastPaintLocal = state.lastStamp = null;
}

export function finishStroke(mask: KeltoMask): void {
  const { state, node } = mask;
  endStroke(mask);
  if (!state.paintRuntimeActive) return;
  updateFillRate(mask, "抬笔");
  state.valueDirty = true;
  saveSnapshot(mask);
  node.emit(KELTO_MASK_EVENT_STROKE_END, mask);
}

/** Stamps beyond the limit per frame are dropped: a very fast finger leaves gaps, but the frame rate stays up. */
function stamp({ state, brushSF, brushHardness }: KeltoMask, at: Vec2, radius: number): void {
  const last = state.lastStamp;
  const repeats = last && at.distanceTo(last) < BRUSH_DEDUP_EPS_PX && Math.abs(radius - last.radius) < 0.5;
  if (repeats || state.stampsThisFrame >= BRUSH_MAX_PER_FRAME) return;
  state.stampsThisFrame++;
  state.lastStamp = { x: at.x, y: at.y, radius };
  const color = Color.WHITE.withAlpha(Math.max(MIN_ALPHA, 255 * brushHardness));
  state.canvas?.stamp(brushSF ?? defaultBrush(), at, { width: 2 * radius, height: 2 * radius }, color);
}
