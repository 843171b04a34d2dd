import type { Point } from "#engine/math";
import { chance } from "./chance";
import { driver, habits } from "./game";
import { topPage } from "./screen";
import { playVideos } from "./videos";

/** Thrown when the given time is over, whatever the player is doing. */
export class TimeIsUp extends Error {}

/** Maximum number of seconds between two checks of the screen. */
const GLANCE = 0.5;
/** Seconds between two taps. */
const PACE = 0.25;

/** They delete the save, or lead to pages on which a player can. */
const FORBIDDEN = ["MenuItem/setBtn", "ReplayPage/cancelBtn"];
/** Distance in pixels at which a button still gets the touch. */
const MARGIN = 4;
const REMEMBERED = 25;

let end = Number.POSITIVE_INFINITY;
/** Descriptions of the last touches, the newest last. */
export const touches: string[] = [];

/** The game's time in seconds. */
export const now = (): number => driver.wallTime() / 1000;

export function playFor(seconds: number): void {
  end = now() + seconds;
}

export async function wait(seconds: number): Promise<void> {
  for (let left = seconds; left > 0; left -= GLANCE) {
    await driver.step(Math.min(left, GLANCE));
    playVideos(now());
    if (now() >= end) throw new TimeIsUp();
  }
}

/** Whether the element is visible and can be touched. */
export function sees(path: string): boolean {
  const found = driver.find(path);
  return found?.visible === true && found.reachable && found.enabled;
}

/** Whether a careless touch at this point can't delete the save. */
export function mayTouch({ x, y }: Point): boolean {
  return !FORBIDDEN.some((path) => {
    const found = driver.find(path);
    if (!found?.visible) return false;
    const [across, down] = [x - found.x, y - found.y];
    return across > -MARGIN && across < found.width + MARGIN && down > -MARGIN && down < found.height + MARGIN;
  });
}

/** Returns whether there was something to tap. A careless player sometimes taps twice. */
export async function tap(path: string): Promise<boolean> {
  if (!sees(path)) return false;
  const place = chance(habits.strays) && centreOf(path);
  if (place) return tapTwice(place);
  note(`tap ${path}`);
  await driver.tap(path);
  await wait(PACE);
  return true;
}

/** The same for an item of a list, which is scrolled if necessary. */
export async function tapEntry(path: string): Promise<boolean> {
  if (!driver.find(path)) return false;
  note(`tap ${path}`);
  try {
    await driver.tap(path);
  } catch {
    return false;
  }
  await wait(PACE);
  return true;
}

export async function tapAt(point: Point, pause = PACE): Promise<void> {
  note(`tap ${at(point)}`);
  await driver.tap(point);
  await wait(pause);
}

export async function tapTwice(point: Point): Promise<true> {
  note(`double tap ${at(point)}`);
  await driver.tap(point);
  if (mayTouch(point)) await driver.tap(point);
  await wait(PACE);
  return true;
}

export async function drag(points: Point[], seconds: number): Promise<void> {
  note(`drag ${points.map(at).join(" to ")} in ${seconds.toFixed(2)} s`);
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

const at = ({ x, y }: Point) => `${Math.round(x)},${Math.round(y)}`;

function note(touch: string): void {
  const time = new Date(driver.wallTime()).toISOString().slice(11, 21);
  touches.push(`${time} ${topPage()?.name ?? "start"}: ${touch}`);
  if (touches.length > REMEMBERED) touches.shift();
}
