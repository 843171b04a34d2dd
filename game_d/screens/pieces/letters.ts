import type { TextStyle } from "#engine/draw";
import { type Element, type ElementOptions, middle, text } from "#engine/layout";

export const INK = "#23508f";

const ROUND = { font: "Fredoka, ZCOOL KuaiLe", weight: 700 };

/** Each outline has a dark shade of the background's colour. */
const LOOKS = {
  plain: { fill: INK },
  ink: { fill: INK, outline: { color: "#ffffff", width: 0.22 } },
  readout: { outline: { color: "#1a4e99", width: 0.1 } },
  count: { fill: "#ffd84a", outline: { color: "#1a4e99", width: 0.1 } },
  deep: { outline: { color: "#174a94", width: 0.2, drop: 0.06 } },
  red: { outline: { color: "#a81812", width: 0.2, drop: 0.06 } },
  gold: { outline: { color: "#b45a05", width: 0.18, drop: 0.06 } },
  mint: { outline: { color: "#0b7a56", width: 0.18, drop: 0.06 } },
  off: { fill: "#71859f" },
} satisfies Record<string, Partial<TextStyle>>;

export type Look = keyof typeof LOOKS;

export const lettering = (look: Look, size: number): TextStyle => ({ ...ROUND, ...LOOKS[look], size });

/** A text that is positioned by its middle. In a row, the position can be omitted. */
export function words(name: string, said: string, look: Look, size: number, place: ElementOptions = {}): Element {
  return text(name, said, lettering(look, size), { ...middle(0, 0), ...place });
}
