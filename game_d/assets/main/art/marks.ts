/*
 * Draws the small symbols of the interface as markup: coins, a film symbol, dots, line signs and a
 * calendar page. Finished symbols go through `drawing`, which adds the common margin, while
 * `coinAt` returns bare shapes so that heaps and the wheel can place coins inside their own
 * pictures. Shapes are listed from back to front, so reordering them hides details.
 */
import { box, fill, linear, oval, polygon, rimmed, scaled, starSpots, stroke } from "#art/kit";
import { drawing, GOLD_FACE } from "./palette";

export function coin(size: number): string {
  return drawing(size, size, coinAt(size / 2, size / 2, size));
}

/**
 * `x` and `y` are the middle of the coin. Its dark edge is the same disc moved down by 5% of
 * `size`, so a coin of 72 reaches 3.6 below its square, into the margin.
 */
export function coinAt(x: number, y: number, size: number): string[] {
  const half = size / 2;
  // Drawn twice: first moved down in dark orange, then in place in bright gold, which makes the
  // star look raised.
  const star = (drop: number) => polygon(starSpots(x, y + drop, half * 0.42, half * 0.235));
  const bright = linear("#FFFBE0 #FFD955");
  const gleam = `M${x - half * 0.66} ${y - half * 0.2}A${half * 0.8} ${half * 0.8} 0 0 1 ${x - half * 0.05} ${y - half * 0.78}`;
  return [
    fill(oval(x, y + size * 0.05, half), "#B85F05"),
    fill(oval(x, y, half), linear(GOLD_FACE)),
    fill(oval(x, y, half * 0.76), linear("#F59A12 #FFD54D")),
    fill(oval(x, y + size * 0.02, half * 0.7), "#FFB81E"),
    rimmed(star(size * 0.035), "#D97706", "#D97706", size * 0.07),
    rimmed(star(0), bright, bright, size * 0.07),
    stroke(gleam, "#fff", size * 0.055, { opacity: 0.9 }),
  ];
}

/** A film symbol, shown on everything that plays a rewarded video. */
export function film(): string {
  const [width, height] = [72, 54];
  // Four holes of 9 at steps of 15 run from 9 to 63, which leaves 9 free on both sides of the 72.
  const holes = [9, 24, 39, 54].map((x) => box(x, 6, 9, 6, 2) + box(x, height - 12, 9, 6, 2));
  return drawing(
    width,
    height,
    fill(box(-2, 3, width + 4, height + 4, 15), "#12407F", { opacity: 0.35 }),
    fill(box(-4, -4, width + 8, height + 8, 16), "#fff"),
    fill(box(0, 0, width, height, 12), linear("#8A6BFF #5A35E0")),
    fill(holes.join(""), "#fff"),
    rimmed("M30 19L45 27L30 35Z", "#fff", "#fff", 5),
  );
}

/** A notification dot. It never contains a number. */
export function redDot(size: number): string {
  // The white ring is 4 wide, so `size` must be above 8. At 36 the red disc has a radius of 14.
  const half = size / 2;
  return drawing(
    size,
    size,
    fill(oval(half, half + 2, half), "#9C1A12", { opacity: 0.45 }),
    fill(oval(half, half, half), "#fff"),
    fill(oval(half, half, half - 4), linear("#FF7B6B #F0291F")),
  );
}

export function pagePoint(isNow: boolean): string {
  // Both states use the same 22 x 22 area and middle, so a row of points stays aligned when the
  // page changes.
  return drawing(22, 22, fill(oval(11, 11, isNow ? 11 : 8), isNow ? "#3B8FFF" : "#BFD3EA"));
}

/** Outlines in an area of 100 x 100. */
export const SIGNS = {
  cross: "M24 24L76 76M76 24L24 76",
  back: "M62 18L30 50L62 82",
  next: "M38 18L70 50L38 82",
  tick: "M20 54L42 76L82 28",
  plus: "M50 16V84M16 50H84",
  share: "M22 78Q24 42 66 38M48 14L74 38L50 62",
  again: "M80 66A34 34 0 1 1 78 34M84 12V38H58",
  mystery: "M30 34Q32 12 52 12Q74 14 72 34Q70 46 54 52Q50 56 50 66M50 89v1",
};

/** White, to be tinted where it is used. */
export function sign(lines: string, size: number): string {
  // The stroke is scaled together with the outline: 18 becomes 10.8 at a size of 60.
  return drawing(size, size, scaled(size / 100, stroke(lines, "#fff", 18)));
}

/** A calendar page with a tick on today's date. */
export function calendar(size: number): string {
  return drawing(
    size,
    size,
    scaled(
      size / 100,
      fill(box(8, 18, 84, 76, 16), "#C9D8EE"),
      fill(box(8, 14, 84, 76, 16), "#fff"),
      fill("M8 40V30Q8 14 24 14H76Q92 14 92 30V40Z", "#FF5A4B"),
      fill(box(26, 4, 10, 22, 5) + box(64, 4, 10, 22, 5), "#FFE3DC"),
      stroke("M32 64L46 77L70 52", "#14BD80", 11),
    ),
  );
}
