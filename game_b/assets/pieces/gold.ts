import { type ElementOptions, middle, picture, text } from "#engine/layout";
import { autoLayout } from "#engine/widgets";
import { AMOUNT, sized, TALK } from "./letters";

const coin = (size: number, x = size / 2, y = size / 2) =>
  picture("coin", "publicRes://ui/coin", middle(x, y, size, size));

export interface PriceOptions extends ElementOptions {
  /** Text colour, for dark backgrounds. */
  fill?: string;
}

/** A coin with a text. Both stay centred at x, y when the text changes. The text may contain colour tags. */
export const price = (name: string, words: string, x: number, y: number, size = 28, options: PriceOptions = {}) =>
  autoLayout("", { ...options, ...middle(x, y, 0, size * 1.4), runs: "row", gap: size * 0.3, align: "center" }, [
    coin(size * 1.35),
    text(name, words, { ...sized(TALK, size), ...(options.fill && { fill: options.fill }) }, { rich: true }),
  ]);

/** The player's balance, 54 high. */
export function purse(name: string, amount: string, options: ElementOptions = {}) {
  const { w = 196 } = options;
  return picture("purse", "publicRes://ui/chip-gold", { ...options, w, h: 54 }, [
    coin(52, 30, 26),
    text(name, amount, sized(AMOUNT, 31), middle(w / 2 + 22, 27, w - 70, 48)),
  ]);
}
