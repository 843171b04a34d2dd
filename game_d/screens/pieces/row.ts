import { box, type Child, type Element, middle, part, picture } from "#engine/layout";
import { Row } from "#engine/stage";

export function row(x: number, y: number, children: Child[], gap = 18): Element {
  return box("row", { x, y, parts: [part(Row, { gap })] }, children);
}

/** On all that costs a video. */
export const film = (width = 72, x = 0, y = 0) => picture("film", "ui/film.png", middle(x, y, width, width * 0.75));

/** On all that pays or costs gold. */
export const coin = (width = 56, x = 0, y = 0) => picture("coin", "ui/coin.png", middle(x, y, width, width));
