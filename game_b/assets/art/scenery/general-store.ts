/*
 * Draws a village shop built from boards, metal sheets and cloth. `generalStore` puts down the
 * walls first, then the window and the doorway, and lastly the roof, the awning and the patches,
 * which overlap them. The helpers use the shop's own coordinates, so moving a wall means moving
 * the window, curtain and roof as well.
 */
import { box, clipped, fill, linear, oval, radial } from "#art/kit";
import { at, cast, draw, form, INK, icon, line } from "../kit";
import { awning, patch, quad, tin, wood } from "../materials";

/**
 * `x` is the left side of a jar 22 wide, whose foot is on the shelf in the window. The rounded
 * shoulders add 5 to `height`: 17 gives a body 22 high, with the lid from 19 to 27 above the foot.
 */
const jar = (x: number, colour: string, height = 17) =>
  at(x, -122, [
    draw(form(`M0,0v${-height}q0,-5 5,-5h12q5,0 5,5v${height}Z`, colour, { w: 3, by: [-4, 0] })),
    fill(box(-1, -10 - height, 24, 8, 3), "#f3d9a4", { stroke: INK, strokeWidth: 3 }),
  ]);

/** The lit shop window with its goods. */
function showcase(): string[] {
  // The outline serves as clip, background and frame. The jars are clipped to it, while the icons
  // come after the frame and may overlap it.
  const hole = "M-150,-178H40V-66H-150Z";
  return [
    clipped(
      hole,
      fill(hole, linear("#5b2f4a #a8563f #f0a04a")),
      fill(oval(-56, -160, 86), radial("#ffe79a@0@.95 #ffb347@1@0")),
      fill(box(-150, -124, 190, 7), "#6b3a34"),
      jar(-140, "#e8574a"),
      jar(-112, "#6cbf55", 12),
      jar(-84, "#f2b53c", 19),
      jar(-24, "#5aa7d8", 13),
      jar(4, "#d978b0", 18),
    ),
    line(hole, INK, 6),
    icon("teapot", -46, -137, 38),
    icon("bread", -122, -84, 46),
    icon("red-apple", -78, -84, 36),
    icon("red-apple", -54, -82, 36),
    icon("honey-pot", -12, -88, 46),
    wood(quad(-164, -68, 54, -70, 60, -50, -170, -46), 1, "#e0a860", { seed: 8, lying: true }),
  ];
}

function beadCurtain(): string {
  const colours = ["#f2b53c", "#e8574a", "#6cbf55"];
  // Seven strings, 9 apart, run from x 76 to 130 and so stay within the doorway. Their lower ends
  // repeat at y -20, -34 and -48.
  const beads = Array.from({ length: 7 }, (_, i) =>
    line(`M${76 + i * 9},-176V-${20 + (i % 3) * 14}`, colours[i % 3], 5, { strokeDasharray: "1 8" }),
  );
  return draw(form("M70,-176L132,-180L136,0L72,2Z", "#5b2f4a", { by: [6, 8], inside: beads }));
}

/** Three metal sheets, two of them held by bricks. */
const roof = () => [
  cast("M-184,-250L152,-262L154,-214L-182,-202Z", 0.34),
  tin(quad(168, -340, 196, -352, 256, -224, 214, -222), 3, "#8a6f9a", 2),
  tin(quad(-170, -328, -52, -342, -40, -234, -214, -222), 8, "#7fb3bd", 3),
  tin(quad(60, -352, 182, -346, 226, -228, 70, -236), 7, "#7fb3bd", 5),
  tin(quad(-66, -350, 74, -356, 88, -224, -60, -222), 8, "#d9825a", 7),
  icon("brick", 96, -300, 40, { turn: 10 }),
  icon("brick", -140, -290, 36, { turn: -14 }),
];

/** The shop, about 450 wide and 360 high, standing on 0, 0. */
export function generalStore() {
  // The purple shade over this wall repeats these four corners as a path, so both have to change
  // together.
  const side = quad(150, -262, 214, -236, 220, -18, 158, 0);
  // The uneven upper edge of the old paint. It clips a second set of boards that has the wall's
  // number of boards and seed, so that the paint seems to lie on the wall itself.
  const paint = "M-184,-60L-150,-66L-120,-58L-70,-68L-30,-60L20,-70L60,-58L100,-66L158,-60V6H-184Z";
  return [
    cast("M-190,6H220L330,-16L360,8Q200,44 -170,26Z"),
    wood(side, 4, "#9a5f4c", { seed: 9 }),
    fill("M150,-262L214,-236L220,-18L158,0Z", "#4b2a6b", { opacity: 0.3 }),
    wood(quad(-176, -250, 150, -262, 158, 0, -184, 4), 9, "#d99a58", { seed: 3 }),
    at(0, 0, clipped(paint, wood(quad(-180, -90, 156, -90, 158, 0, -184, 4), 9, "#58aca4", { seed: 3 }))),
    line("M-184,4L158,0", INK, 5),
    showcase(),
    beadCurtain(),
    line("M56,2H150", "#8a5a48", 12),
    line("M56,-3H150", "#d99a58", 5),
    roof(),
    line("M-168,-206Q-186,-100 -196,2", INK, 13),
    line("M-168,-206Q-186,-100 -196,2", "#c98a4b", 6),
    cast("M-160,-178H50V-150Q-50,-130 -160,-148Z", 0.35),
    awning(-196, -222, 262, 48, { stripes: 8, sag: 8 }),
    patch(-96, -198, 32, 26, 9, "#f2b53c"),
    patch(20, -190, 26, 24, -12, "#58aca4"),
  ];
}
