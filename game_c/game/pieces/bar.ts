import { type Child, type Element, picture } from "#engine/layout";

const HEIGHT = 48;

/** A progress bar centred at (x, y). Set the width of its child "bar". */
export const groove = (x: number, y: number, w: number, more?: Child): Element =>
  picture("groove", "ui/groove.png", { x: x - w / 2, y: y - HEIGHT / 2, w, h: HEIGHT }, [
    picture("bar", "ui/filling.png", { w: 0, h: HEIGHT }),
    more,
  ]);
