import { ease, stopTweens, tween } from "#engine/time";
import type { UiObject } from "#engine/ui";

/** Between the table and the bench. It is over before the carvings measure the stone. */
export const BENCH_GLIDE_SECONDS = 0.22;
/** At full zoom the stone itself, without the empty margin of its box, is as wide as the page. */
export const WORK_SLOT_SCALE = 1.16;

/** Lets `move` give a stone another parent, place and scale, and shows it on its way there. Its pivot is its middle. */
export function glide(stone: UiObject, move: () => void): void {
  const { node } = stone;
  const from = { place: node.worldPosition, scale: node.worldScale.x };
  endGlide(stone);
  move();
  const { parent, scaleX: scale } = stone;
  if (!parent) return;
  const way = parent.fromWorld(from.place).minus(parent.fromWorld(node.worldPosition));
  stone.setScale((scale * from.scale) / node.worldScale.x);
  Object.assign(stone, { shiftX: way.x, shiftY: way.y });
  const arrived = { shiftX: 0, shiftY: 0, scaleX: scale, scaleY: scale };
  tween(stone).to(BENCH_GLIDE_SECONDS, arrived, { easing: ease.cubicOut }).start();
}

/** It lies at its place at once; the caller sets its scale. */
export function endGlide(stone: UiObject): void {
  stopTweens(stone);
  Object.assign(stone, { shiftX: 0, shiftY: 0, alpha: 1 });
}

/** Calls in every tick of a glide that has just begun, and a little beyond its end. */
export function duringGlide(page: UiObject, follow: () => unknown): void {
  let left = 1.2 * BENCH_GLIDE_SECONDS;
  void page.updater((dt) => {
    follow();
    left -= dt;
    return left <= 0;
  });
}
