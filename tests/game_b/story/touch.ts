import type { Point } from "#engine/math";
import { driver } from "./game";

/** The slice of time that the caller has given is over, in the middle of whatever goes on. */
export class TimeIsUp extends Error {}

/** The longest step between two looks at the screen. */
const GLANCE = 0.5;
/** From one tap to the next. */
const PACE = 0.25;

let end = Number.POSITIVE_INFINITY;

/** Seconds of the game's calendar. */
export const now = (): number => driver.wallTime() / 1000;

export function playFor(seconds: number): void {
  end = now() + seconds;
}

export async function wait(seconds: number): Promise<void> {
  for (let left = seconds; left > 0; left -= GLANCE) {
    await driver.step(Math.min(left, GLANCE));
    if (now() >= end) throw new TimeIsUp();
  }
}

/** Whether it is shown, and a finger would reach it. */
export function sees(path: string): boolean {
  const found = driver.find(path);
  return found?.visible === true && found.reachable && found.enabled;
}

/** Tells whether there was something to tap. */
export async function tap(path: string): Promise<boolean> {
  if (!sees(path)) return false;
  await driver.tap(path);
  await wait(PACE);
  return true;
}

/** The same for an entry of a list, which scrolls to it. */
export async function tapEntry(path: string): Promise<boolean> {
  if (!driver.find(path)) return false;
  try {
    await driver.tap(path);
  } catch {
    return false;
  }
  await wait(PACE);
  return true;
}

export async function tapAt(point: Point): Promise<void> {
  await driver.tap(point);
  await wait(PACE);
}

export async function drag(points: Point[], seconds: number): Promise<void> {
  await driver.drag(points, seconds);
  await wait(PACE);
}

/** The finger of a scene tells whom to tap. */
export async function followFinger(page: string): Promise<void> {
  const finger = driver.find(`${page}/fingerNd`);
  if (finger?.visible) await tapAt({ x: finger.x + 0.23 * finger.width, y: finger.y + 0.08 * finger.height });
  await wait(0.3);
}

export const centreOf = (path: string): Point | null => {
  const found = driver.find(path);
  return found && { x: found.x + found.width / 2, y: found.y + found.height / 2 };
};

export const MIDDLE = { x: 195, y: 500 };
