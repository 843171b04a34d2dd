import { type Definition, emoji, filter, group } from "#art/kit";
import { INK, lit, shade } from "./colours";
import { at } from "./form";

export interface IconOptions {
  /** Width of the outline. Without it, an emoji doesn't match the other drawings. */
  ring?: number;
  turn?: number;
  /** Mirrors it horizontally. */
  flip?: boolean;
  /** Replaces all colours by tones of this one. */
  tint?: string;
}

const ROOMY = 'x="-20%" y="-20%" width="140%" height="140%"';

/**
 * The silhouette in the outline's colour, enlarged by `by` on each side. `feMorphology` would create square corners.
 */
function grown(by: number): Definition {
  const copies = Array.from({ length: 24 }, (_, i) => {
    const [angle, reach] = [(i / 24) * 2 * Math.PI, i % 3 ? by : by / 2];
    const [x, y] = [Math.cos(angle) * reach, Math.sin(angle) * reach];
    return `<feOffset in="SourceAlpha" dx="${x.toFixed(2)}" dy="${y.toFixed(2)}" result="c${i}"/>`;
  });
  const merged = copies.map((_, i) => `<feMergeNode in="c${i}"/>`).join("");
  const inked = `<feFlood flood-color="${INK}"/><feComposite in2="all" operator="in"/>`;
  return filter(`${copies.join("")}<feMerge result="all">${merged}</feMerge>${inked}`, ROOMY);
}

/** Maps dark, middle and light colours to tones of the given colour. */
function tones(colour: string): Definition {
  const steps = [shade(colour, 0.62), shade(colour, 0.12), lit(colour, 0.75)];
  const channel = (name: string, start: number) => {
    const table = steps.map((step) => (Number.parseInt(step.slice(start, start + 2), 16) / 255).toFixed(3));
    return `<feFunc${name} type="table" tableValues="${table.join(" ")}"/>`;
  };
  const channels = channel("R", 1) + channel("G", 3) + channel("B", 5);
  return filter(
    `<feColorMatrix type="saturate" values="0"/><feComponentTransfer>${channels}</feComponentTransfer>`,
    ROOMY,
  );
}

/** Filters inside a filtered group are ignored, so this removes them explicitly. */
const plain = (body: string) => body.replace(/ filter="[^"]*"/g, "");

/** Adds an outline to any drawing. */
export const ringed = (body: string, ring: number) => group({ filter: grown(ring) }, plain(body)) + body;

/** An emoji by its name, `size` wide, centred at x, y. */
export function icon(name: string, x: number, y: number, size: number, options: IconOptions = {}): string {
  const { ring = 1 + size * 0.028, turn = 0, flip = false, tint } = options;
  const whole = at(0, 0, emoji(name, size, -size / 2, -size / 2), turn, flip ? -1 : 1, 1);
  const body = tint ? group({ filter: tones(tint) }, plain(whole)) : whole;
  return at(x, y, ring ? ringed(body, ring) : body);
}
