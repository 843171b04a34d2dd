import { ease, stopTweens, tween } from "#engine/time";
import type { UiObject } from "#engine/ui";

/** Duration of the move between table and workbench. It ends before the carvings measure the stone's position. */
export const BENCH_GLIDE_SECONDS = 0.22;
/** Scale at full zoom: the visible stone, without the transparent margin of its box, is as wide as the page. */
export const WORK_SLOT_SCALE = 1.16;

/**
 * Calls `move`, which may change a stone's parent, position and scale, and animates the change. The pivot is its
 * middle.
 */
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

/** Moves the stone to its final position at once; the caller sets its scale. */
export function endGlide(stone: UiObject): void {
  stopTweens(stone);
  Object.assign(stone, { shiftX: 0, shiftY: 0, alpha: 1 });
}

/**
 * Calls `follow` in every tick of a move that lasts `BENCH_GLIDE_SECONDS`, and once more in the tick after its end, since
 * `follow` may come before the move in a tick.
 */
export function duringGlide(page: UiObject, follow: () => unknown): void {
  let left = 1.2 * BENCH_GLIDE_SECONDS;
  void page.updater((dt) => {
    const hasEnded = left <= 0;
    left -= dt;
    follow();
    return hasEnded;
  });
}
