import { box, type Child, type Element, middle, part, picture } from "#engine/layout";
import { Row } from "#engine/stage";

export function row(x: number, y: number, children: Child[], gap = 18): Element {
  return box("row", { x, y, parts: [part(Row, { gap })] }, children);
}

/** Marks everything that plays a rewarded video. */
export const film = (width = 72, x = 0, y = 0) => picture("film", "ui/film.png", middle(x, y, width, width * 0.75));

/** Marks everything that pays or costs gold. */
export const coin = (width = 56, x = 0, y = 0) => picture("coin", "ui/coin.png", middle(x, y, width, width));
