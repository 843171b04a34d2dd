import {
  around,
  box,
  clipped,
  fill,
  group,
  linear,
  moved,
  oval,
  polygon,
  polyline,
  rimmed,
  stroke,
  svg,
} from "#art/kit";
import { blueShadow, GOLD_FACE } from "./palette";

// The origin is at the guard; the blade points left.
const BLADE = "M0 -62H-250C-310 -62 -360 -72 -398 -86C-384 10 -290 66 -160 66H0Z";
const EDGE = "M0 26H-160C-270 26 -360 -14 -398 -86C-384 10 -290 66 -160 66H0Z";
const GRIP = "M10 -46H170C226 -46 246 -14 246 22C246 66 196 76 172 48C150 56 120 40 100 46C70 54 50 42 10 44Z";
const GUARD = box(-14, -84, 44, 172, 22);
const GRAIN = [
  "M0 -40C-90 -50 -170 -28 -250 -40S-340 -46 -380 -62",
  "M0 -14C-70 -24 -100 -30 -140 -18S-250 -6 -330 -28",
  "M0 8C-60 4 -110 16 -170 8",
];
const blade = () => [
  fill(BLADE, "#B8651F", { transform: "translate(0 16)" }),
  fill(BLADE, linear("#F9CF96 #F0B36A")),
  clipped(
    BLADE,
    GRAIN.map((line) => stroke(line, "#D98E42", 4, { opacity: 0.6 })),
    stroke(oval(-92, -8, 20, 7), "#D98E42", 4, { opacity: 0.6 }),
    fill(EDGE, linear("#FFF8EA #FDE3BD")),
    stroke("M-20 -54H-250C-300 -54 -340 -60 -376 -70", "#fff", 6, { opacity: 0.7 }),
  ),
];

const hilt = () => [
  fill(GRIP, "#A81812", { transform: "translate(0 14)" }),
  fill(GRIP, linear("#FF8A78 #FF4A3D@.45 #E02820")),
  stroke("M50 -30H160Q190 -30 204 -18", "#fff", 9, { opacity: 0.65 }),
  [84, 164].map((x) => [fill(oval(x, 7, 13), "#A81812"), fill(oval(x, 4, 13), linear(GOLD_FACE))]),
  fill(GUARD, "#C46A06", { transform: "translate(0 12)" }),
  fill(GUARD, linear(GOLD_FACE)),
  stroke("M2 -64V-20", "#fff", 8, { opacity: 0.8 }),
];

/** A white border all around, as on a sticker. */
function backing(outline: string): string[] {
  const rim = rimmed(outline, "#fff", "#fff", 26);
  return [blueShadow(outline, 14, 46), rim, moved(0, 16, rim)];
}

/** A wood shaving with bark outside and pale wood inside. */
function curl(x: number, y: number, size: number, degrees: number): string[] {
  const spiral = polyline(Array.from({ length: 60 }, (_, i) => around(x, y, size * (1 - i / 72), degrees + i * 11)));
  return [
    stroke(spiral, "#fff", size * 0.62),
    stroke(spiral, "#CD7C31", size * 0.3, { transform: `translate(0 ${size * 0.07})` }),
    stroke(spiral, "#F9CF96", size * 0.2),
  ];
}

export const knife = () => [backing(BLADE), backing(GRIP), backing(GUARD), blade(), hilt()];

export function logo(): string {
  return svg(
    750,
    560,
    curl(150, 420, 44, 40),
    curl(560, 120, 54, 200),
    curl(440, 70, 30, 120),
    group({ transform: "translate(446 306) rotate(20)" }, knife()),
  );
}

/** Rolls along the front end of the loading bar. */
export function saw(size: number): string {
  const half = size / 2;
  const teeth = Array.from({ length: 10 }, (_, i) => [
    around(half, half, half * 0.66, 36 * i),
    around(half, half, half * 0.9, 36 * i + 30),
  ]).flat();
  return svg(
    size,
    size,
    rimmed(polygon(teeth), "#0F8BFF", "#fff", 9),
    fill(oval(half, half, half * 0.46), "#7FBBFF"),
    rimmed(oval(half, half, half * 0.24), "#FFB91F", "#fff", 6),
  );
}
