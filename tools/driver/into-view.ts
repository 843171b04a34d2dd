import { type Point, Rect } from "#engine/math";
import type { Node } from "#engine/node";
import type { FingerScroll } from "#engine/widgets";
import { find, nodeAt } from "./find";
import { pass } from "./time";

/** The position to tap an element, after scrolling its lists. */
export async function middleOf(path: string): Promise<Point> {
  const node = nodeAt(path);
  if (node && scrollTo(node)) await pass(1 / 60);
  const found = find(path);
  if (!found?.visible) throw new Error(`"${path}" ${found ? "is not visible" : "was not found"}`);
  return { x: found.x + found.width / 2, y: found.y + found.height / 2 };
}

/** Returns whether anything was scrolled. */
function scrollTo(node: Node): boolean {
  let hasMoved = false;
  for (let view = node.parent; view; view = view.parent) {
    const scroll = view.getComponent<FingerScroll>("FingerScroll");
    if (!scroll?.isRunning || scroll.end === 0) continue;
    const way = wayInto(view, node, scroll.runs);
    if (way === 0) continue;
    scroll.offset = Math.min(scroll.end, Math.max(0, scroll.offset + way));
    hasMoved = true;
  }
  return hasMoved;
}

/** How far the list must scroll to show the whole element; 0 if its middle is already visible. */
function wayInto(view: Node, node: Node, runs: FingerScroll["runs"]): number {
  const area = Rect.around(node.worldRect.corners.map((corner) => view.toLocal(corner)));
  const window = view.localRect;
  const [start, end, room] =
    runs === "down"
      ? [window.yMax - area.yMax, window.yMax - area.y, window.height]
      : [area.x - window.x, area.xMax - window.x, window.width];
  const middle = (start + end) / 2;
  if (middle >= 0 && middle <= room) return 0;
  return start < 0 ? start : Math.min(start, end - room);
}
