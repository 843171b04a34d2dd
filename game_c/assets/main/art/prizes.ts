import { around, blur, clipped, fill, linear, oval, polygon, radial, relief, shadow, stroke } from "#art/kit";
import { BRASS, drawing, SOOT } from "./materials";

const MIDDLE = 140;
const at = (radius: number, degrees: number) => around(MIDDLE, MIDDLE, radius, degrees);
const disc = (radius: number) => oval(MIDDLE, MIDDLE, radius);
const wedge = (from: number, to: number) => polygon([[MIDDLE, MIDDLE], at(170, from), at(170, to)]);

/** A new saw blade, lit evenly so that it can rotate. `bladeGleam` is drawn over it. */
export function blade(): string {
  const segments = Array.from({ length: 20 }, (_, i) => i * 18);
  const tooth = (angle: number) =>
    polygon([at(116, angle + 2), at(135, angle + 2), at(136, angle + 9), at(135, angle + 16), at(116, angle + 16)]);
  const slot = (angle: number) => polygon([at(122, angle), at(100, angle)]) + oval(...at(99, angle), 1.5);
  return drawing(
    280,
    280,
    shadow(disc(132), "#000", { blur: 8, opacity: 0.8 }),
    segments.map((angle) => stroke(tooth(angle), SOOT, 2, { fill: radial("#e9bd74 #a87434", [0.5, 0.5, 0.8]) })),
    stroke(disc(120), "#2b2622", 2, { fill: radial("#57524c@.2 #8d867c@.55 #6b655d@.85 #4a453f") }),
    Array.from({ length: 24 }, (_, i) =>
      stroke(disc(44 + i * 3.1), i % 2 ? "#fff" : "#000", 1, { opacity: 0.06 + 0.04 * ((i * 7) % 3) }),
    ),
    stroke(segments.map(slot).join(""), "#17110d", 3.5),
  );
}

/** The static part of the rotating blade: reflections and the hub. */
export function bladeGleam(): string {
  return drawing(
    280,
    280,
    clipped(
      disc(119),
      fill(wedge(-58, -32) + wedge(122, 148), "#fff3dc", { opacity: 0.75, filter: blur(6) }),
      fill(wedge(20, 70) + wedge(200, 250), "#000", { opacity: 0.4, filter: blur(9) }),
    ),
    shadow(disc(40), "#000", { blur: 4, x: 2, y: 5, opacity: 0.7 }),
    stroke(disc(40), SOOT, 2, { fill: BRASS }),
    stroke(disc(29), SOOT, 2, { fill: linear("#7a4c20 #e9bd74") }),
    stroke(polygon([0, 60, 120, 180, 240, 300].map((angle) => at(17, angle))), SOOT, 2, { fill: BRASS }),
    fill(disc(6), SOOT),
  );
}

/** Gold with jade, for the super mine. */
export function jewelledCrown(): string {
  const gold = linear("#ffeeb0 #f3bb55@.4 #b9701f");
  const body = "M30 92Q70 160 96 132Q128 110 140 52Q152 110 184 132Q210 160 250 92L226 214Q140 196 54 214z";
  const behind = "M70 170L78 74Q104 118 140 130Q176 118 202 74L210 170z";
  const band = "M50 204Q140 184 230 204Q238 222 228 240Q140 222 52 240Q42 222 50 204z";
  const jewel = (x: number, y: number, rx: number, ry = rx) => [
    stroke(oval(x, y, rx + 2, ry + 2), SOOT, 1.5, { fill: BRASS }),
    fill(oval(x, y, rx - 1, ry - 1), radial("#7df5c0 #12945c@.45 #013f2c", [0.6, 0.72, 0.75])),
    fill(oval(x - rx * 0.3, y - ry * 0.42, rx * 0.26, ry * 0.18), "#fff", { opacity: 0.85 }),
  ];
  return drawing(
    280,
    280,
    shadow(body + band, "#000", { blur: 7, y: 9, opacity: 0.7 }),
    stroke(behind, "#4a2208", 3, { fill: linear("#c68f45 #5a2f12") }),
    [78, 202].map((x) => stroke(oval(x, 70, 8), "#4a2208", 2, { fill: BRASS })),
    fill(oval(140, 232, 86, 14), "#3b1c08"),
    stroke(body, "#4a2208", 5),
    relief(body, gold, { bevel: 3, height: 4 }),
    stroke("M58 150Q82 172 106 150Q128 134 140 104Q152 134 174 150Q198 172 222 150", "#8f5010", 2.5, { opacity: 0.7 }),
    stroke(band, "#4a2208", 5),
    relief(band, gold, { bevel: 2.5, height: 4 }),
    [jewel(140, 160, 18, 23), jewel(140, 44, 14), jewel(28, 86, 11), jewel(252, 86, 11)],
    [jewel(140, 213, 8), jewel(100, 215, 6), jewel(180, 215, 6), jewel(68, 220, 5), jewel(212, 220, 5)],
  );
}
