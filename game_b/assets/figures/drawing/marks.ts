/*
 * Draws what has happened to a figure: marks on a face, and ropes or chains round a body. Marks
 * are layered from shared blushes, handprints and swellings at fixed places, while wraps stretch
 * with the body's width. Both come back as finished markup.
 */
import { disc, dot, draw, form, glowing, INK, line, mix, shade } from "./paint";

const blush = (x: number, y: number, across: number, opacity: number) =>
  disc(
    x,
    y,
    across,
    across * 0.8,
    glowing(["#e8324a", 0, opacity], ["#e8324a", 0.6, opacity * 0.7], ["#e8324a", 1, 0]),
  );

/** A red handprint on a cheek. */
const print = (x: number, side: number) =>
  line(
    [-18, -6, 6, 18]
      .map((at, i) => `M${x + side * -14},${30 + at * 0.7}L${x + side * (16 + (i % 3) * 4)},${22 + at}`)
      .join(""),
    "#d62f45",
    7,
    { opacity: 0.75 },
  );

const swelling = (x: number, y: number, size: number, skin: string) =>
  draw(
    form(
      `M${x - size},${y}a${size},${size * 0.9} 0 1 0 ${size * 2},0a${size},${size * 0.9} 0 1 0 ${-size * 2},0Z`,
      skin,
      {
        w: 4,
        by: [-5, -6],
      },
    ),
  );

/** Injuries after a fight, and other marks. The point between the eyes is at 0, 0. */
export const MARKS = {
  fever: () => blush(-56, 36, 44, 0.75) + blush(54, 36, 44, 0.75),
  slapped: () => blush(-58, 34, 40, 0.8) + print(-58, -1),
  swollen: (skin) =>
    [-1, 1].map((side) => swelling(side * 70, 42, 32, sore(skin)) + print(side * 66, side)).join("") +
    line("M-84,22l10,8M84,22l-10,8", INK, 3),
  bump: (skin) =>
    swelling(34, -92, 24, sore(skin)) + line("M14,-70l-10,8M54,-70l10,8", INK, 3) + blush(-56, 36, 30, 0.5),
  blackEye: (skin) =>
    disc(44, 4, 38, 34, glowing(["#5a2a6e", 0, 0.75], ["#5a2a6e", 0.7, 0.6], ["#5a2a6e", 1, 0])) +
    swelling(-34, -94, 28, sore(skin)) +
    line("M-74,30l24,24M-50,30l-24,24", "#fff3d6", 10) +
    dot(-62, 42, 3, "#c9a06a"),
} satisfies Record<string, (skin: string) => string>;
export type MarkName = keyof typeof MARKS;

/**
 * This may stand below MARKS because it is read only when a mark is drawn.
 */
const sore = (skin: string) => mix(skin, "#ef5a6c", 0.35);

const turns = (half: number, colour: string, width: number) =>
  [-26, 0, 26]
    .map((y) => {
      // Ends at y - 10 and a handle at y + 22 put the middle of the curve at y + 6, a sag of 16
      // whatever the width.
      const way = `M${-half},${y - 10}Q0,${y + 22} ${half},${y - 10}`;
      return (
        line(way, INK, width + 9) +
        line(way, colour, width) +
        line(way, shade(colour, 0.45), 3, { strokeDasharray: "4 9" })
      );
    })
    .join("");

const links = (half: number) =>
  [-18, 16]
    .map((y) =>
      Array.from({ length: 9 }, (_, i) => {
        // Nine links run from -half to half along a parabola. With half 80 they are 20 apart, and
        // sag is 0 at the ends, 13.5 at i = 2 and 18 in the middle. Only the spacing grows with
        // the body, not the links.
        const [x, sag] = [-half + (i * half) / 4, 18 * (1 - ((i - 4) / 4) ** 2)];
        const link = { stroke: INK, strokeWidth: 3 };
        // Odd links are narrow, as if seen edge on; even ones are broad and get a dark hole.
        return i % 2
          ? disc(x, y + sag, 7, 12, "#9aa6b8", link)
          : disc(x, y + sag, 15, 10, "#c9d3df", link) + disc(x, y + sag, 7, 4, "#5b4668");
      }).join(""),
    )
    .join("");

/** Ropes and chains around a caught animal or person, centred at 0, 0. `half` is half the width of the body. */
export const WRAPS = {
  rope: (half) => turns(half, "#d9a35c", 14),
  chain: links,
} satisfies Record<string, (half: number) => string>;
export type WrapName = keyof typeof WRAPS;
