import { type Child, type Element, picture } from "#engine/layout";

const HEIGHT = 48;

/** A groove about (x, y), with the gold "bar", whose width is set. */
export const groove = (x: number, y: number, w: number, more?: Child): Element =>
  picture("groove", "ui/groove.png", { x: x - w / 2, y: y - HEIGHT / 2, w, h: HEIGHT }, [
    picture("bar", "ui/filling.png", { w: 0, h: HEIGHT }),
    more,
  ]);
