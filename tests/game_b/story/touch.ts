import type { Point } from "#engine/math";
import { driver } from "./game";

/** Thrown when the given time is over, whatever the player is doing. */
export class TimeIsUp extends Error {}

/** Maximum number of seconds between two checks of the screen. */
const GLANCE = 0.5;
/** Seconds between two taps. */
const PACE = 0.25;

let end = Number.POSITIVE_INFINITY;

/** The game's time in seconds. */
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

/** Whether the element is visible and can be touched. */
export function sees(path: string): boolean {
  const found = driver.find(path);
  return found?.visible === true && found.reachable && found.enabled;
}

/** Returns whether there was something to tap. */
export async function tap(path: string): Promise<boolean> {
  if (!sees(path)) return false;
  await driver.tap(path);
  await wait(PACE);
  return true;
}

/** The same for an item of a list, which is scrolled if necessary. */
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

/** Taps where the scene's finger points. */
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
