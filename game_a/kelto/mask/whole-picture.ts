// Operations that change the whole canvas at once: make a slit, open everything, clear.
import { type Point, Vec2 } from "#engine/math";
import { isKeltoRuntime } from "../edit-mode";
import { resetFillProgress } from "./fill-rate";
import { type HoleWalk, walkHoles } from "./hole-walk";
import type { KeltoMask } from "./kelto-mask";
import { KeltoMaskPaintStore } from "./paint-store";
import { blankPixels, stampCircleOnPixels } from "./pixels";
import { enterPaintRuntime } from "./runtime";
import { replacePaint } from "./snapshots";
import { endStroke } from "./strokes";

const MAX_LOGGED_HOLES = 60;

export function applyRandomCircularHoles(mask: KeltoMask, count: number, seed: number): void {
  if (count <= 0 || !isKeltoRuntime()) return;
  const entered = enterPaintRuntime(mask, false);
  const { cells, canvasSize } = mask.state;
  if (!entered || !cells?.totalValid) {
    mask.warn(`applyRandomCircularHoles: ${entered ? "无可用中心格" : "enterPaintRuntime 失败"}`);
    return;
  }
  const walk = walkHoles(cells, canvasSize, count, seed);
  const picture = blankPixels(canvasSize.width, canvasSize.height);
  for (const { x, y } of walk.holes) stampCircleOnPixels(picture, x, picture.height - 1 - y, walk.radius);
  replacePaint(mask, picture);
  logWalk(mask, `seed=${seed} count=${count}`, walk);
}

function logWalk(mask: KeltoMask, asked: string, { holes, radius, step, truncatedAt, edgeRetries }: HoleWalk): void {
  const tag = `[KeltoMask:${mask.node.name}]`;
  const place = ({ x, y }: Point) => `(${x.toFixed(0)},${y.toFixed(0)})`;
  const [start, end] = [holes[0], holes.at(-1)!];
  const facts = [
    `stamped=${holes.length} r=${radius.toFixed(1)} step=${step.toFixed(1)}`,
    `canvas=${mask.canvasPixelWidth}x${mask.canvasPixelHeight}`,
    `start=${place(start)} end=${place(end)} linearDist=${Vec2.from(start).distanceTo(end).toFixed(1)}`,
    `truncatedAt=${truncatedAt} edgeRetries=${edgeRetries}`,
  ];
  console.log(`${tag} applyRandomCircularHoles ${asked} ${facts.join(" ")}`);
  if (holes.length <= MAX_LOGGED_HOLES)
    console.log(`${tag} crack path:`, holes.map((hole, index) => `${index}:${place(hole)}`).join(" "));
}

/** Does nothing for a stone that has already been painted in this layout. */
export function ensureRandomHoles(mask: KeltoMask, count: number, seed: number): void {
  const { layoutKey } = mask.state;
  if (layoutKey && !KeltoMaskPaintStore.get(mask.getPaintStateId(), layoutKey))
    applyRandomCircularHoles(mask, count, seed);
}

export function clear(mask: KeltoMask): void {
  const { state } = mask;
  state.canvas?.clear();
  endStroke(mask);
  KeltoMaskPaintStore.clearEntry(mask.getPaintStateId(), state.layoutKey);
  state.valueDirty = true;
  resetFillProgress(mask);
}
