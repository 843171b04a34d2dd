import { box, type Child, type ElementOptions, middle, picture, text } from "#engine/layout";
import { AMOUNT, sized, TALK } from "./letters";

/** The red "!" on items that a task or an order needs, centred at x, y. */
export const wanted = (name: string, x: number, y: number, options: ElementOptions = {}) =>
  picture(name, "publicRes://ui/wanted", { ...middle(x, y), ...options });

export interface CellOptions extends ElementOptions {
  /** Width and height of the cell, 116 by default. With the name below, it is 42 higher. */
  size?: number;
  icon?: string | null;
  title?: string;
  count?: string;
  isWanted?: boolean;
}

/** A cell for an item with its number and name. Scripts fill "itemSp", "nameLb" and "numLb", and show "taskMarkNd". */
export function itemCell(name: string, options: CellOptions = {}, extras: readonly Child[] = []) {
  const { size = 116, icon = null, title = "", count = "", isWanted = false } = options;
  const [middleX, nameSize] = [size / 2, Math.round(size * 0.1 + 13)];
  return box(name, { ...options, w: size, h: size + 42 }, [
    picture("cell", "publicRes://ui/cell", { w: size, h: size }),
    picture("itemSp", icon, middle(middleX, size * 0.47, size * 0.8, size * 0.8)),
    text("numLb", count, sized(AMOUNT, Math.round(size * 0.235)), { x: size - 6, y: size + 2, pivot: [1, 1] }),
    text("nameLb", title, sized(TALK, nameSize), middle(middleX, size + 24, size + 14, 36)),
    wanted("taskMarkNd", size - 8, 8, { hidden: !isWanted }),
    extras,
  ]);
}
