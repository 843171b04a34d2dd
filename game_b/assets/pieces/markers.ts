import { middle, type Place, picture, text } from "#engine/layout";
import { button } from "#engine/widgets";
import { AMOUNT } from "./letters";

/** Points at a building. Its tip is at x, y. */
export const buildingHint = (name: string, place: Place) =>
  picture(name, "publicRes://hud/hint", { pivot: [0.5, 1], ...place });

/** Points down at a button. Its tip is at x, y. */
export const buttonHint = (name: string, place: Place) =>
  picture(name, "publicRes://hud/arrow", { pivot: [0.5, 1], ...place });

/** A button with the gold that a building has earned. Its position is the tip of the tail. */
export const earnings = (name: string, label: string, amount: string, { x = 0, y = 0, from }: Place = {}) =>
  button(name, { x, y: y + (from === "anchor" ? 16 : -16), from, w: 184, h: 60, pivot: [0.5, 1] }, [
    picture("plate", "publicRes://hud/earnings", { w: 184, h: 60 }),
    picture("coin", "publicRes://ui/coin", middle(34, 30, 50, 50)),
    text(label, amount, { ...AMOUNT, size: 29, fill: "#ffe27a" }, middle(116, 31, 112, 48)),
  ]);
