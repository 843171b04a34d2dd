import type { Point } from "#engine/math";
import { clock } from "#engine/time";
import { pass } from "./time";

const TICK = 1 / 60;

export interface DragOptions {
  /** False goes on with the finger that an earlier drag left down. */
  press?: boolean;
  /** False leaves the finger down. */
  lift?: boolean;
}

/** A finger stays with the element that it came down on. */
let touched: Element = document.documentElement;

/** Moves along the points at an even speed, with one event for each tick. */
export async function drag(points: Point[], seconds = 0.5, options: DragOptions = {}): Promise<void> {
  const { press = true, lift = true } = options;
  const ticks = Math.max(1, Math.round(seconds / TICK));
  const at = (tick: number, run: () => void) => clock.after(tick * TICK * 1000, run);
  if (press) send("pointerdown", points[0]);
  for (let tick = 1; points.length > 1 && tick <= ticks; tick++)
    at(tick, () => send("pointermove", along(points, tick / ticks)));
  if (lift) at(ticks + 1, () => send("pointerup", points.at(-1)!));
  await pass((lift ? ticks + 1 : ticks) * TICK);
}

export function tap(point: Point): Promise<void> {
  return drag([point], 2 * TICK);
}

function send(type: string, { x, y }: Point): void {
  if (type === "pointerdown") touched = document.elementFromPoint(x, y) ?? document.documentElement;
  const finger = { pointerId: 1, pointerType: "touch", isPrimary: true, clientX: x, clientY: y };
  const buttons = { button: type === "pointermove" ? -1 : 0, buttons: type === "pointerup" ? 0 : 1 };
  touched.dispatchEvent(new PointerEvent(type, { bubbles: true, cancelable: true, ...finger, ...buttons }));
}

function along(points: Point[], share: number): Point {
  const lengths = points.slice(1).map(({ x, y }, index) => Math.hypot(x - points[index].x, y - points[index].y));
  let left = share * lengths.reduce((sum, length) => sum + length);
  for (const [index, length] of lengths.entries()) {
    const [from, to, part] = [points[index], points[index + 1], left / length];
    if (part < 1) return { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part };
    left -= length;
  }
  return points.at(-1)!;
}
