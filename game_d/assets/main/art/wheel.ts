import { around, fill, group, linear, oval, rimmed, scaled, shadow, stroke, svg } from "#art/kit";
import { coinAt } from "./marks";
import { drawing, GOLD_FACE } from "./palette";

/** Prize p is at 45 * p degrees anticlockwise from the top, so the eighth is at the top. */
const FIELDS = ["#FF8FB8", "#FFF6E8", "#8FD8FF", "#FFF6E8", "#A8EBC0", "#FFF6E8", "#C9B2FF", "#FFD23F"];
const degreesOf = (field: number) => -45 * (field + 1);

/** The lucky wheel without its amounts, which are separate texts at 0.375 of its size from the middle. */
export function wheel(size: number, { coins }: { coins: boolean }): string {
  const half = size / 2;
  const radius = half * 0.9;
  const rim = (degrees: number) => around(half, half, radius, degrees).join(" ");
  const fields = FIELDS.map((colour, i) => {
    const wedge = `M${half} ${half}L${rim(degreesOf(i) - 22.5)}A${radius} ${radius} 0 0 1 ${rim(degreesOf(i) + 22.5)}Z`;
    return fill(wedge, colour, { stroke: "#E8A92B", strokeWidth: size * 0.005 });
  });
  const bulbs = Array.from({ length: 16 }, (_, i) =>
    fill(oval(...around(half, half, half * 0.945, (i + 0.5) * 22.5), size * 0.014), i % 2 ? "#fff" : "#FFE98A"),
  );
  const prizes = FIELDS.map((_, i) =>
    group(
      { transform: `rotate(${degreesOf(i)} ${half} ${half})` },
      coinAt(half, size * 0.225, size * (0.085 + i * 0.006)),
    ),
  );
  return svg(
    size,
    size,
    fill(oval(half, half, half - 1), "#E8352B"),
    fill(oval(half, half, half * 0.985 - 1), "#FF5A4B"),
    fields,
    bulbs,
    stroke(oval(half, half, radius), "#B81A14", size * 0.012, { opacity: 0.35 }),
    coins && prizes,
  );
}

/** The hub of the wheel, with the pointer above it. */
export function hub(size: number): string {
  return drawing(
    size,
    size,
    scaled(
      size / 100,
      shadow(oval(50, 50, 44), "#8E1A12", { blur: 6, y: 8, opacity: 0.4 }),
      rimmed("M50 -18L74 24H26Z", "#fff", "#fff", 12),
      fill(oval(50, 50, 46), "#fff"),
      rimmed("M50 -12L69 22H31Z", "#FFB51E", "#FFB51E", 6),
      fill(oval(50, 50, 37), linear(GOLD_FACE)),
    ),
  );
}
