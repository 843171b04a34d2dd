/*
 * Draws the icons for the "quarry" group in the same kind of table as the pub icons: item numbers
 * lead to functions that return one drawing or nested lists of pieces, back to front. Several
 * stones are built on one pebble outline, which is filled, shrunk or striped in different ways,
 * and a small helper makes the single spikes of the crystal cluster. The remaining entries layer
 * their own paths with ready-made icons, and where a thing is tilted it is first drawn straight
 * and then turned as a whole.
 */
import { box, fill, oval } from "#art/kit";
import { hung } from "../../art/items/charms";
import { drops } from "../../art/items/containers";
import { glyph } from "../../art/items/glyphs";
import { stem } from "../../art/items/plants";
import { at, draw, flow, form, glint, INK, icon, line } from "../../art/kit";
import { quad, rock, wood } from "../../art/materials";
import { itemIcons } from "./items";

/**
 * Shared by 50005, 50007 and the three stones of 50015, so moving one point reshapes all of them.
 * The points lie around 0,0, which lets smaller copies shrink towards the middle.
 */
const pebble = flow("-42,8 -34,-20 -4,-32 28,-24 42,2 30,26 -8,32 -34,26", true, 0.2);
/**
 * Colours both patches of moss on 51006, so the top and bottom always match.
 */
const MOSS = "#7fb356";
/**
 * The foot lies on the local 0,0, so x and y place the foot and the spike leans from there. The
 * shoulders sit 12 below the tip: a height of 46 gives shoulders at -34 and a tip at -46. Heights
 * must stay well above 12 or the sides vanish.
 */
const crystal = (x: number, y: number, height: number, turn: number) =>
  at(
    x,
    y,
    [
      draw(form(`M-9,0V${-height + 12}L0,${-height}L9,${-height + 12}V0Z`, "#bfeaf8", { w: 4, by: [-3, -3] })),
      line(`M-2,${-height + 4}V-2`, "#ffffff", 2.6),
    ],
    turn,
  );
/**
 * The outline is 6 wide because scaling thins it with the shape: at 0.62 it comes out at about
 * 3.7, near the 4.4 of unscaled stones.
 */
const banded = (x: number, y: number, scale: number, turn: number, colours: readonly string[]) => {
  // The first colour fills the stone and the others become its stripes from top to bottom. A
  // single colour gives a plain stone, and an empty list would leave the body without a colour.
  const [body, ...bands] = colours;
  // Each stripe lies 13 below the last, so the left ends fall at -14, -1 and 12. A fourth would
  // start at 25, close to the lower edge of the pebble.
  const rings = bands.map((colour, i) => line(`M-46,${-14 + i * 13}Q0,${-26 + i * 13} 46,${-10 + i * 13}`, colour, 6));
  return at(x, y, draw(form(pebble, body, { w: 6, inside: rings })), turn, scale);
};

/** Items that can be found in the heap of stones. */
export const quarryIcons = itemIcons("quarry", {
  50005: () => [
    draw(form(pebble, "#b9e0a8", { w: 4.4, inside: line("M-30,10Q0,-4 34,12", "#e6f8dc", 6) })),
    glint(16, -12, 0.9),
    glint(-16, 4, 0.5),
  ],
  // The patches take turns between 5 and 7 in half-width, from the remainder of their index, so
  // they don't look stamped.
  50006: () => [
    icon("bell", 0, 0, 90, { tint: "#9a8050" }),
    [
      [-14, 6],
      [10, -12],
      [18, 14],
      [-6, 20],
    ].map(([x, y], i) => fill(oval(x, y, 5 + (i % 2) * 2, 4), "#58a58c")),
  ],
  // The copies must run from large to small, since each covers the middle of the one before and
  // leaves a ring. Scale and colour are matched by index, so both lists need the same length.
  50007: () => [
    draw(form(pebble, "#b5403a", { w: 4.4 })),
    [0.8, 0.62, 0.46, 0.3].map((scale, i) =>
      at(0, 0, fill(pebble, ["#fff0e4", "#e0705a", "#fff6ee", "#c94f44"][i]), 0, scale),
    ),
  ],
  // The spots come after both shapes because the last two, at 30,28 and -30,26, lie on the pale
  // ground and not on the stone.
  50008: () => [
    draw(form(flow("-46,18 -30,8 10,12 40,6 47,24 30,38 -10,36 -38,38"), "#fff0d0", { w: 4.4 })),
    draw(form("M-34,12L-30,-14L-8,-24L24,-20L36,-2L32,14Q0,24 -34,12Z", "#b9b3c4", { w: 4.4 })),
    [
      [-18, -14],
      [-4, -18],
      [10, -14],
      [-10, -8],
      [20, -10],
      [30, 28],
      [-30, 26],
    ].map(([x, y]) => fill(oval(x, y, 4, 3), "#ffffff")),
  ],
  50009: () => [
    draw(form(oval(0, 0, 43), "#9aa0ac", { w: 4.4 }), form(oval(0, 0, 33), "#b5bac4", { w: 3, by: [-3, -3] })),
    line(
      "M-22,6C-22,-8 -6,-8 -6,2C-6,8 -14,8 -14,3M22,6C22,-8 6,-8 6,2C6,8 14,8 14,3M-12,-12Q0,-26 12,-12M-16,18H16",
      "#646b7a",
      4.4,
    ),
  ],
  // The ring and body use the same paths as weight in the pub icons, written out again here, so a
  // change to one does not reach the other.
  50010: () => [
    line(oval(0, -32, 11), INK, 15),
    line(oval(0, -32, 11), "#5d6274", 7),
    draw(
      form("M-12,-22H12C14,4 32,10 34,42H-34C-32,10 -14,4 -12,-22Z", "#5d6274", {
        w: 4.4,
        inside: line("M-28,28H28", "#3f4456", 4),
      }),
    ),
  ],
  // The tallest crystal is third so that it stands in front of the two leaning ones. The rock
  // comes after all four to hide their feet, which lie between 30 and 34.
  50011: () => [
    crystal(-20, 30, 46, -28),
    crystal(20, 30, 50, 24),
    crystal(-8, 32, 66, -8),
    crystal(8, 34, 54, 8),
    draw(form("M-38,28L-20,20L0,26L22,18L38,28L30,44H-30Z", "#a99fb8", { w: 4.2, by: [-3, -4] })),
    glint(-10, -24, 0.6),
  ],
  // The chain is a dashed gold stroke over a solid ink one, so ink shows in the gaps of 6 and
  // separates the links. The strokes are joined by hand because rod takes no dash option.
  50012: () => [
    line("M-4,-30Q-34,-46 -44,-20T-38,16", INK, 9) +
      line("M-4,-30Q-34,-46 -44,-20T-38,16", "#f3c24a", 4, { strokeDasharray: "5 6" }),
    draw(
      form(box(-2, -38, 14, 12, 4), "#e3b04a", { w: 3.6, by: [-2, -2] }),
      form(oval(5, 8, 36), "#f3c24a", { w: 4.4, by: [-4, -5] }),
    ),
    fill(oval(5, 8, 26), "#fffaf0", { stroke: INK, strokeWidth: 3 }),
    line("M5,8V-8M5,8L16,14", INK, 4),
    line("M-18,0L0,4L-4,14L10,20L8,32M0,4L14,-6", "#8fa0b8", 2.6),
  ],
  50013: () =>
    draw(
      form("M-36,30L-40,-8L-20,-38L16,-42L38,-16L36,28L10,42Z", "#cfc6c4", {
        w: 4.4,
        inside: [
          fill(flow("-30,-20 -8,-34 6,-18 -4,2 -26,6"), "#d1203a"),
          fill(flow("4,4 24,-8 34,8 22,26 6,22"), "#b5142e"),
          line("M-34,22L0,10L-6,40", "#d1203a", 6),
        ],
      }),
    ),
  // The flower is centred on the front face: the box starts at -46,-16 and measures 82 by 54, so
  // its middle is -5,11. If the box changes, this point has to move with it.
  50014: () => [
    draw(
      form("M-46,-16L-34,-30H46L36,-16Z", "#aab3bd", { w: 4.2, by: [-2, -2] }),
      form("M36,-16L46,-30V22L36,38Z", "#77808f", { w: 4.2, by: [-2, -2] }),
      form(box(-46, -16, 82, 54), "#929ba8", { w: 4.4 }),
    ),
    at(-5, 11, [
      [0, 60, 120, 180, 240, 300].map((turn) =>
        at(0, 0, fill(oval(0, -12, 6, 9), "#bcc4cd", { stroke: "#5f6878", strokeWidth: 3 }), turn),
      ),
      fill(oval(0, 0, 5), "#5f6878"),
    ]),
  ],
  // The stones overlap, and the lowest is drawn last so that it lies in front.
  50015: () => [
    banded(-18, -16, 0.62, -10, ["#f5d9b0", "#e0705a", "#fff6ee", "#c98a4b"]),
    banded(20, -4, 0.58, 14, ["#9fc8b5", "#4f9a8a", "#fff6ee", "#2f7a70"]),
    banded(-4, 24, 0.66, 4, ["#e6b5c0", "#b5506a", "#fff0e4", "#8f3a5a"]),
  ],
  50016: () => [
    draw(form("M-42,-24L-10,-42L36,-34L46,4L30,38L-18,42L-46,16Z", "#c9bfae", { w: 4.4 })),
    icon("spiral-shell", 0, 0, 60, { tint: "#9a9284", ring: 2 }),
  ],
  51004: () => [
    hung(-24),
    draw(
      form("M0,-24C10,-6 30,4 30,20C30,36 16,44 0,44C-16,44 -30,36 -30,20C-30,4 -10,-6 0,-24Z", "#3fc5c0", {
        w: 4.4,
        inside: line("M-26,10L-8,16L-14,32M10,6L20,22L8,30", "#2a7f86", 2.8),
      }),
    ),
    glint(-8, 4, 0.6),
  ],
  51005: () => [
    icon("ledger", 0, -4, 84, { tint: "#7f9ab5" }),
    fill(flow("0,0 16,-6 22,8 10,18 -2,12"), "#5a7590", { opacity: 0.55 }),
    drops([-22, 40], [6, 42], [28, 36]),
  ],
  // The moss reaches x 30 and y 50, beyond the post's outline, and counts on form to trim it. Only
  // its wavy edges need careful drawing.
  51006: () => [
    draw(
      form("M-20,44L-22,-30Q0,-50 22,-30L20,44Z", "#aaa5ae", {
        w: 4.4,
        inside: [
          fill("M-30,-50H30V-24Q18,-14 8,-26Q-4,-12 -14,-24Q-22,-16 -30,-24Z", MOSS),
          fill("M-30,50V34Q-10,24 4,36Q16,28 30,38V50Z", MOSS),
        ],
      }),
    ),
    glyph("界", 0, 6, 26, "#4a3a48"),
  ],
  51007: () => [
    draw(
      form("M-34,-34H14L8,24Q-10,32 -28,24Z", "#9a5a3a", {
        w: 4.4,
        inside: line("M-34,-22H20M-30,14H10", "#6a3a28", 4),
      }),
      form(oval(-10, -34, 24, 8), "#5a3020", { w: 4, by: [-1, -2], rim: 0.15 }),
    ),
    icon("game-die", 22, 20, 50),
  ],
  // The order is handle, stone, then lashing: the stone hides the handle's upper end and the
  // crossed cord lies over both. All three share the turn of 24.
  51008: () => [
    at(
      0,
      0,
      [
        stem("M0,46V-12", "#b9773f", 9),
        draw(
          form("M-34,-38L30,-42L38,-12L28,2L-32,4L-40,-16Z", "#aaa5b5", {
            w: 4.4,
            inside: line("M-20,-24l12,6M10,-30l-6,12", "#7f7a90", 3),
          }),
        ),
        line("M-9,2L9,-8M-9,-8L9,2", "#e0c08a", 4),
      ],
      24,
    ),
  ],
  // The stripes are 12 apart, starting at -10, 2, 14 and 26, and run to x 12 although the barrel
  // ends at 9, so they reach both edges.
  51009: () =>
    at(
      0,
      0,
      [
        draw(
          form("M-5,-20H5L7,-40L0,-48L-7,-40Z", "#dfe6f2", { w: 4, by: [-2, -2] }),
          form(box(-9, -20, 18, 64, 8), "#3f6fc0", {
            w: 4.4,
            by: [-3, -3],
            inside: line("M-12,-10L12,-2M-12,2L12,10M-12,14L12,22M-12,26L12,34", "#26468a", 4),
          }),
        ),
      ],
      38,
    ),
  51010: () => [
    wood(quad(-46, 8, 46, 8, 42, 34, -42, 34), 1, "#c98a4b", { seed: 3, lying: true, w: 4.4 }),
    draw(
      form("M-38,-14L-28,-26H38L30,-14Z", "#b9c2cc", { w: 4.2, by: [-2, -2] }),
      form(box(-38, -14, 68, 24, 2), "#8f9aa8", { w: 4.4, by: [-3, -4] }),
      form("M30,-14L38,-26V-4L30,10Z", "#6f7a8a", { w: 4.2, by: [-1, -2] }),
    ),
    drops([-10, -30], [12, -34]),
  ],
  // The string hangs to y 15 at its middle, and the largest bead sits there at 16, drawn later to
  // hide it. The inner glow grows with the bead, 8.5 by 6.8 for size 17, but its offset of 5,6 is
  // fixed.
  51022: () => [
    line("M-46,-10Q0,40 46,-10", INK, 9),
    line("M-46,-10Q0,40 46,-10", "#b5303a", 4),
    [
      [-27, 4, 17],
      [27, 4, 17],
      [0, 16, 21],
    ].map(([x, y, size]) => [
      draw(
        form(oval(x, y, size), "#f5a91f", {
          w: 4.2,
          by: [-3, -4],
          inside: fill(oval(x + 5, y + 6, size * 0.5, size * 0.4), "#ffd98a", { opacity: 0.8 }),
        }),
      ),
      fill(oval(x - 6, y - 7, 5, 3), "#ffffff", { opacity: 0.8 }),
    ]),
  ],
  51023: () => [
    stem("M2,46Q8,20 -4,-4", "#8d9ab5", 6),
    icon("warning", -6, -14, 68, { turn: -12 }),
    rock(28, 38, 30, 24, { seed: 4 }),
    rock(-28, 38, 26, 18, { seed: 7 }),
  ],
  51024: () => [icon("ticket", 0, 0, 92, { tint: "#e0c080", turn: -8 }), line("M30,-30L18,-14L28,-6L16,10", INK, 4)],
  51025: () => icon("key", 0, 0, 74, { tint: "#5d6274" }),
  51026: () => [
    line("M0,-46V-30", INK, 12),
    draw(
      form("M-12,-34H12Q16,-14 46,12Q0,26 -46,12Q-16,-14 -12,-34Z", "#3f8a6a", {
        w: 4.4,
        inside: [line("M16,-6l8,8l-4,8", "#265a48", 4), line("M-46,8Q0,22 46,8", "#e6f0e8", 4)],
      }),
      form("M-14,18Q0,22 14,18Q14,40 0,42Q-14,40 -14,18Z", "#fff3a8", { w: 4, by: [-2, -3] }),
    ),
  ],
  51027: () => [
    draw(form("M-30,34C-46,0 -30,-40 4,-40C36,-38 42,-4 26,14L34,30L14,26L6,42L-8,30Z", "#bdb6c2", { w: 4.4 })),
    line("M-14,16C-26,-8 -10,-26 6,-24C22,-20 20,0 8,2C-2,2 -2,-10 6,-10", "#7f7890", 5),
  ],
  // The ring has radius 22 around y 20, so its top touches -2. The plate from -2 to 8 is drawn
  // last to cover that part, which makes the ring seem to hang from the head.
  51028: () => [
    draw(
      form(flow("-32,-30 -40,-44 -18,-40 0,-46 18,-40 40,-44 32,-30 36,-4 18,10 0,14 -18,10 -36,-4"), "#c9923f", {
        w: 4.4,
      }),
    ),
    [-14, 14].map((x) => [
      fill(oval(x, -20, 7), "#fff3c0", { stroke: INK, strokeWidth: 3 }),
      fill(oval(x, -19, 3), INK),
    ]),
    line("M-8,-8Q0,-2 8,-8", INK, 4),
    line(oval(0, 20, 22), INK, 15),
    line(oval(0, 20, 22), "#e3b04a", 7),
    draw(form("M-18,-2H18L12,8H-12Z", "#a8742a", { w: 3.6, by: [-2, -2] })),
  ],
  51029: () => icon("fountain-pen", 0, 0, 90),
  51030: () => icon("notebook", 0, 0, 90),
});
