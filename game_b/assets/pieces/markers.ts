import { middle, type Place, picture, text } from "#engine/layout";
import { AMOUNT, widthOf } from "./letters";

/** Points at a building, with its tip at x, y. */
export const buildingHint = (name: string, place: Place) =>
  picture(name, "publicRes://hud/hint", { pivot: [0.5, 1], ...place });

/** Points down at a button, with its tip at x, y. */
export const buttonHint = (name: string, place: Place) =>
  picture(name, "publicRes://hud/arrow", { pivot: [0.5, 1], ...place });

/** Gold that a building has earned, on a plate whose tail points down at x, y. */
export function earnings(name: string, label: string, amount: string, x: number, y: number) {
  const w = Math.max(150, widthOf(amount, 29) + 84);
  return picture(name, "publicRes://hud/earnings", { x, y: y - 16, w, h: 60, pivot: [0.5, 1] }, [
    picture("coin", "publicRes://ui/coin", middle(34, 30, 50, 50)),
    text(label, amount, { ...AMOUNT, size: 29, fill: "#ffe27a" }, middle(w / 2 + 24, 31, w - 72, 48)),
  ]);
}
