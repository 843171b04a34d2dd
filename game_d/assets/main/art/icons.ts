import {
  around,
  box,
  emoji,
  fill,
  filter,
  group,
  linear,
  moved,
  oval,
  polygon,
  rimmed,
  ring,
  stroke,
  svg,
} from "#art/kit";
import { drawing } from "./palette";

// White with one strong colour, in an area of 80 x 80, for use on blue badges.
const WHITE = linear("#fff #DDEBFB");
const GOLD = linear("#FFE98A #FFB51E");

export function gear(): string {
  const teeth = Array.from({ length: 8 }, (_, i) => [
    around(40, 40, 25, 45 * i - 14),
    around(40, 40, 34, 45 * i - 7),
    around(40, 40, 34, 45 * i + 7),
    around(40, 40, 25, 45 * i + 14),
  ]);
  const wheel = polygon(teeth.flat());
  return svg(
    80,
    80,
    moved(0, 3, rimmed(wheel, "#1253BD", "#1253BD", 6)),
    rimmed(wheel, WHITE, WHITE, 6),
    fill(oval(40, 40, 10), "#1F74F5"),
    fill(ring(40, 40, 15, 9), GOLD),
  );
}

const phone = (x: number, width: number) => [
  fill(box(x, 7, width, 72, 11), "#1253BD"),
  fill(box(x, 3, width, 72, 11), WHITE),
  fill(box(x + 5, 10, width - 10, 52, 6), GOLD),
  stroke(`M${x + width / 2 - 4} 68h8`, "#7FBBFF", 3.5),
];

export const shortcut = () => svg(80, 80, phone(16, 48), stroke("M40 25V47M29 36H51", "#1F74F5", 8));

export const vibration = () =>
  svg(80, 80, phone(20, 40), stroke("M12 22L4 31L12 40L4 49L12 58M68 22L76 31L68 40L76 49L68 58", "#fff", 5));

export function speaker(): string {
  const horn = "M8 31H22L41 14V66L22 49H8Z";
  return svg(
    80,
    80,
    moved(0, 4, rimmed(horn, "#1253BD", "#1253BD", 8)),
    rimmed(horn, WHITE, WHITE, 8),
    stroke("M54 29Q62 40 54 51M64 18Q81 40 64 62", "#FFD23F", 7),
  );
}

/** With a white outline and a shadow, to be visible on wood and on yellow targets. */
export function hand(size: number): string {
  const sticker = filter(
    `<feGaussianBlur in="SourceAlpha" stdDeviation="3.5"/>
    <feColorMatrix values="0 0 0 0 1  0 0 0 0 1  0 0 0 0 1  0 0 0 22 -1"/>
    <feDropShadow dx="0" dy="5" stdDeviation="4" flood-color="#1B5DB4" flood-opacity=".55"/>
    <feComposite in="SourceGraphic"/>`,
    'x="-25%" y="-25%" width="150%" height="150%"',
  );
  return drawing(size, size, group({ filter: sticker }, emoji("backhand-index-pointing-up", size)));
}
