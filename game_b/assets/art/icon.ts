import { emoji, filter, group } from "#art/kit";
import { INK } from "./colours";
import { at } from "./form";

export interface IconOptions {
  /** The width of the ink outline, without which an emoji doesn't sit with our own drawings. */
  ring?: number;
  turn?: number;
  /** Mirrored. */
  flip?: boolean;
}

const ROOMY = 'x="-20%" y="-20%" width="140%" height="140%"';

/** Its shape in ink, grown by `by` at each side. `feMorphology` would leave square corners. */
function grown(by: number) {
  const copies = Array.from({ length: 24 }, (_, i) => {
    const [angle, reach] = [(i / 24) * 2 * Math.PI, i % 3 ? by : by / 2];
    const [x, y] = [Math.cos(angle) * reach, Math.sin(angle) * reach];
    return `<feOffset in="SourceAlpha" dx="${x.toFixed(2)}" dy="${y.toFixed(2)}" result="c${i}"/>`;
  });
  const merged = copies.map((_, i) => `<feMergeNode in="c${i}"/>`).join("");
  const inked = `<feFlood flood-color="${INK}"/><feComposite in2="all" operator="in"/>`;
  return filter(`${copies.join("")}<feMerge result="all">${merged}</feMerge>${inked}`, ROOMY);
}

/** An outline of ink round any drawing. A filter within a filter is lost, so the outline is drawn from a plain copy. */
export function ringed(body: string, ring: number): string {
  const plain = body.replace(/ filter="[^"]*"/g, "");
  return group({ filter: grown(ring) }, plain) + body;
}

/** An emoji by its name, `size` wide, with its middle at x, y. */
export function icon(name: string, x: number, y: number, size: number, options: IconOptions = {}): string {
  const { ring = 1 + size * 0.028, turn = 0, flip = false } = options;
  const body = at(0, 0, emoji(name, size, -size / 2, -size / 2), turn, flip ? -1 : 1, 1);
  return at(x, y, ring ? ringed(body, ring) : body);
}
