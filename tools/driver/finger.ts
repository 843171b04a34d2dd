import type { Point } from "#engine/math";
import { clock } from "#engine/time";
import { pass } from "./time";

const TICK = 1 / 60;

export interface DragOptions {
  /** False continues with the finger that an earlier drag has left down. */
  press?: boolean;
  /** False leaves the finger down. */
  lift?: boolean;
}

/** Events of a touch are always sent to the element on which it started. */
const touched = new Map<number, Element>();

/** Moves along the points at a constant speed, with one event per tick. */
export function drag(points: Point[], seconds = 0.5, options?: DragOptions): Promise<void> {
  return pass(plan(points, seconds, options) * TICK);
}

export function tap(point: Point): Promise<void> {
  return drag([point], 2 * TICK);
}

/** Two fingers next to each other, whose distance changes. */
export function pinch({ x, y }: Point, from: number, to: number, seconds = 0.5): Promise<void> {
  const way = (side: number) => [from, to].map((distance) => ({ x: x + (side * distance) / 2, y }));
  const [ticks] = [-1, 1].map((side, at) => plan(way(side), seconds, {}, at + 1));
  return pass(ticks * TICK);
}

/** Schedules the events of one finger. Returns the number of ticks that they take. */
function plan(points: Point[], seconds: number, { press = true, lift = true }: DragOptions = {}, finger = 1): number {
  const ticks = Math.max(1, Math.round(seconds / TICK));
  const at = (tick: number, run: () => void) => clock.after(tick * TICK * 1000, run);
  if (press) send("pointerdown", points[0], finger);
  for (let tick = 1; points.length > 1 && tick <= ticks; tick++)
    at(tick, () => send("pointermove", along(points, tick / ticks), finger));
  if (lift) at(ticks + 1, () => send("pointerup", points.at(-1)!, finger));
  return lift ? ticks + 1 : ticks;
}

/** Replaces the text in the HTML field that a tap has opened, then leaves the field. */
export async function write(text: string): Promise<void> {
  const field = document.activeElement;
  if (!(field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement))
    throw new Error("No field is open to write into");
  field.value = field.maxLength < 0 ? text : text.slice(0, field.maxLength);
  field.dispatchEvent(new Event("input", { bubbles: true }));
  await pass(TICK);
  field.blur();
  await pass(TICK);
}

function send(type: string, { x, y }: Point, finger: number): void {
  const target = (type !== "pointerdown" && touched.get(finger)) || document.elementFromPoint(x, y);
  touched.set(finger, target ?? document.documentElement);
  const pointer = { pointerId: finger, pointerType: "touch", isPrimary: finger === 1, clientX: x, clientY: y };
  const buttons = { button: type === "pointermove" ? -1 : 0, buttons: type === "pointerup" ? 0 : 1 };
  touched
    .get(finger)!
    .dispatchEvent(new PointerEvent(type, { bubbles: true, cancelable: true, ...pointer, ...buttons }));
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
