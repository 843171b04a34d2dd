import { type Look, Shape, Sprite, screen } from "#engine/draw";
import { Rect } from "#engine/math";
import { scenes } from "#engine/node";
import { isVisible } from "./find";

/** The upper and the lower edge of the canvas, unless a sprite or shape lies along the whole of it. */
export function uncoveredEdges(): ("top" | "bottom")[] {
  const looks: Look[] = [Sprite, Shape].flatMap((kind) => scenes.current.getComponentsInChildren<Look>(kind));
  const areas = looks.filter(({ enabled, node }) => enabled && isVisible(node)).map(paintedBy);
  const { left, right, top, bottom } = screen.canvas.getBoundingClientRect();
  const isCovered = (y: number) =>
    areas.some((area) => area.x <= left + 1 && area.xMax >= right - 1 && area.y <= y && area.yMax >= y);
  return [...(isCovered(top + 1) ? [] : ["top" as const]), ...(isCovered(bottom - 1) ? [] : ["bottom" as const])];
}

/** In pixels of the page. */
function paintedBy({ node, reach }: Look): Rect {
  const { left, bottom, right, top } = reach;
  const { corners } = new Rect(left, bottom, right - left, top - bottom);
  return Rect.around(corners.map((corner) => screen.toPage(node.toWorld(corner))));
}
