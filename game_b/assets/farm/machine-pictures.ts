import { blur, box, clipped, fill, group, linear, oval } from "#art/kit";
import { draw, form, INK, icon, line, lit, shade } from "../art/kit";
import { piece, thing } from "../art/ui/drawing";

/** The size of a window. Its hole is 8 smaller on each side. */
const [WIDE, HIGH] = [98, 112];
const OUTSIDE = box(0, 0, WIDE, HIGH, 20);
const HOLE = box(8, 8, WIDE - 16, HIGH - 16, 13);

/** The colours of the frames: first the neutral one, then one for each quality. */
const FRAMES = ["#d8a468", "#8ed15a", "#5db9ea", "#b57af0", "#ffb52e"];

const frame = (colour: string, index: number) =>
  piece(WIDE, HIGH, () => [
    clipped(
      `M-20,-20H${WIDE + 20}V${HIGH + 20}H-20Z${HOLE}`,
      index > 0 ? fill(box(-7, -7, WIDE + 14, HIGH + 14, 27), lit(colour, 0.3), { opacity: 0.6 }) : "",
      draw(form(OUTSIDE, colour, { by: [-3, -5] })),
      line(`M22,5H${WIDE - 22}`, "#ffffff", 3, { opacity: 0.8 }),
    ),
    // The shading of the rotating drum inside.
    fill(HOLE, linear(`${shade(colour, 0.5)}@0@.75 #ffffff@.26@0 #ffffff@.74@0 ${shade(colour, 0.5)}@1@.75`)),
    line(HOLE, INK, 4),
  ]);

/** The symbol for a kind of crops: three different crops of this kind. */
const symbol = (left: string, right: string, front: string) => ({
  ...thing(78, 78, () => [
    icon(left, -17, -14, 45, { ring: 2.6 }),
    icon(right, 17, -13, 45, { ring: 2.6 }),
    icon(front, 0, 13, 49, { ring: 2.8 }),
  ]),
  density: 1.5,
});

/** A blurred strip for rotating drums. It contains the same symbols twice, so that it can be repeated. */
const rush = () => {
  const smear = (x: number, y: number, colour: string, high: number) =>
    [0, 96, 192].map((more) => fill(oval(x, y + more - 48, 15, high), colour, { opacity: 0.8 }));
  return [
    fill(box(0, 0, 82, 192), "#fffaea"),
    group(
      { filter: blur(5) },
      smear(24, 20, "#ffd54a", 34),
      smear(56, 38, "#f0525f", 36),
      smear(36, 66, "#ff9ec4", 30),
      smear(62, 84, "#8ed15a", 26),
      smear(16, 78, "#6cbf55", 24),
    ),
  ];
};

export const machinePictures = {
  ...Object.fromEntries(FRAMES.map((colour, index) => [`frame/${index}`, frame(colour, index)])),
  "symbol/0": symbol("ear-of-corn", "eggplant", "carrot"),
  "symbol/1": symbol("tulip", "hibiscus", "sunflower"),
  "symbol/2": symbol("grapes", "strawberry", "red-apple"),
  drum: piece(82, 96, () => fill(box(0, 0, 82, 96), "#fffdf2")),
  rush: { ...piece(82, 192, () => clipped(box(0, 0, 82, 192), rush())), density: 1 },
};
