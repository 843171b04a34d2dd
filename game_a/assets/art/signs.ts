import { around, blur, box, fill, group, linear, oval, polygon, radial, rimmed, scaled, stroke, svg } from "#art/kit";
import { drawing } from "./materials";

/** Signs as lines in a box of 36 by 36. */
export const SIGNS = {
  cross: "M9 9L27 27M27 9L9 27",
  back: "M22 7L11 18L22 29",
  tick: "M8 19L15 26L28 10",
  turn: "M28 13A12 12 0 1 0 30 20M29 5V13.5H20.5",
  stretch: "M8 8L28 28M8 17V8H17M28 19V28H19",
  plus: "M18 7V29M7 18H29",
  ranks: "M5 30V20H13V30M13 30V8H23V30M23 30V15H31V30H5",
  question: "M11 13A7 7 0 1 1 21 19Q18 21 18 24M18 30V30.1",
};

/** A golden sign for a round button. */
export function sign(lines: string, size: number): string {
  return drawing(size, size, scaled(size / 36, stroke(lines, "#ffdf94", 4.4)));
}

/** The mark on all buttons that start a video. */
export function videoMark(): string {
  return drawing(
    52,
    40,
    stroke(box(2, 2, 48, 36, 10), "#5a140b", 2, { fill: linear("#fff8e0 #f5cf83") }),
    rimmed("M20 11L37 20L20 29z", "#b3261a", "#b3261a", 3),
  );
}

/** The mark of a rising or falling price. It is flat and translucent, so that many of them don't hide the stone. */
export function priceMark(rises: boolean): string {
  const chevron = rises ? "M30 17L52 35V44L30 29L8 44V35z" : "M30 43L52 25V16L30 31L8 16V25z";
  const [colour, dark] = rises ? [linear("#f4fff0 #6ff5a4"), "#03401f"] : [linear("#ff4a2a #ffb08a"), "#4a0802"];
  return drawing(
    60,
    60,
    stroke(chevron, dark, 7, { opacity: 0.7, filter: blur(1.6) }),
    stroke(chevron, dark, 3, { opacity: 0.6 }),
    fill(chevron, colour),
  );
}

/** The glow behind a changing price. The game tints it. */
export function priceGlow(size: number): string {
  const half = size / 2;
  return svg(size, size, fill(oval(half, half, half), radial("#fff@0@.9 #fff@.35@.55 #fff@.7@.14 #fff@1@0")));
}

/** The ring that shows the round brush. The middle of its line is at the edge of its box. */
export function brushRing(size: number): string {
  const half = size / 2;
  const rim = oval(half, half, half);
  return drawing(
    size,
    size,
    fill(rim, "#fff", { opacity: 0.1 }),
    stroke(rim, "#2a1004", 9, { opacity: 0.45, transform: "translate(0 1.5)" }),
    stroke(rim, linear("#fffbe6 #ffd98a", [0, 0, 1, 1]), 5),
    fill(oval(half, half, 3.6), "#fff8dc"),
  );
}

/** A soft light behind special things. */
export function glow(size: number): string {
  const half = size / 2;
  return svg(size, size, fill(oval(half, half, half), radial("#fff2b8@0@.75 #ffc95a@.45@.3 #ff9a30@1@0")));
}

export function sparkle(size: number): string {
  const star = "M0 -10Q1 -1 10 0Q1 1 0 10Q-1 1 -10 0Q-1 -1 0 -10z";
  return svg(size, size, group({ transform: `scale(${size / 20}) translate(10 10)` }, fill(star, "#fffbe0")));
}

/** A dark cover with a soft round opening. It is displayed eight times as large. */
export function spotlight(size: number): string {
  return svg(
    size,
    size,
    fill(box(0, 0, size, size), radial("#000@0@0 #000@.062@0 #000@.08@.14 #000@.1@.4 #000@.125@.53 #000@.15@.55")),
  );
}

/** Light rays around a treasure. */
export function rays(size: number): string {
  const half = size / 2;
  const beams = Array.from({ length: 14 }, (_, at) => {
    const [degrees, spread] = [(at * 360) / 14, at % 2 ? 3.5 : 6.5];
    return polygon([
      [half, half],
      around(half, half, half, degrees - spread),
      around(half, half, half, degrees + spread),
    ]);
  });
  return svg(
    size,
    size,
    fill(beams.join(""), radial("#fff2b8@0@.9 #ffc95a@.45@.4 #ff9a30@.96@0"), { filter: blur(1.5) }),
  );
}
