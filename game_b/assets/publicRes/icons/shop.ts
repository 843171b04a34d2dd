/*
 * Provides the pictures of another set of numbered items, again as functions that itemIcons
 * receives in one table. Simple entries pass a named icon through, while the others build up
 * layers from the back to the front. Handles, wires and ropes are stroked twice along the same
 * path, first wide in ink and then narrower in colour, and the difference in width becomes the
 * outline. The two strokes must therefore keep identical paths.
 */
import { box, fill, oval } from "#art/kit";
import { flower, jar, snowflake } from "../../art/items/containers";
import { at, draw, flow, form, INK, icon, line } from "../../art/kit";
import { quad, wood } from "../../art/materials";
import { itemIcons } from "./items";

/**
 * The x and y shift the drawing's own origin, which is not its middle: the toe reaches 30 to the
 * right, but the shaft only 17 to the left. So boot(14, 8) covers about x -3 to 44 and y -32 to
 * 36. Entry 40009 draws that one second, which puts it in front of the boot at -18,-4.
 */
const boot = (x: number, y: number) =>
  at(
    x,
    y,
    draw(
      form("M-14,-36H12V2C22,6 30,10 30,20V28H-14Z", "#ffd02e", {
        w: 4.4,
        by: [-4, -4],
        inside: line("M-14,22H32", "#d98a1f", 5),
      }),
      form(box(-17, -40, 32, 11, 4), "#ffdf6a", { w: 4, by: [-2, -3] }),
    ),
  );

/** Items that the general store always sells. */
export const shopIcons = itemIcons("shop", {
  40001: () => icon("teddy-bear", 0, 0, 92),
  40002: () => jar("#fbfbff", "#6cbf55", snowflake(0, 16, 15)),
  40003: () => icon("pill", 0, 0, 88),
  40004: () => icon("soap", 0, 0, 92),
  40005: () => icon("magnifying-glass-tilted-left", 0, 0, 90),
  // The handle is drawn before the mug, so its open ends at x 24 and 22 vanish behind the body,
  // whose right edge is at 26. Widths of 17 and 8 leave 4.5 units of ink on each side.
  40006: () => [
    line("M24,-14C44,-18 44,22 22,18", INK, 17),
    line("M24,-14C44,-18 44,22 22,18", "#f7f8fc", 8),
    draw(
      form("M-40,-32H26V28Q26,38 16,38H-30Q-40,38 -40,28Z", "#fbfbff", {
        w: 4.4,
        inside: fill("M-20,38l8,-14l12,4l4,14Z", "#5a6a8a"),
      }),
    ),
    draw(form(box(-43, -38, 72, 12, 5), "#2f6fc0", { w: 4, by: [-2, -3] })),
  ],
  40007: () =>
    draw(
      form(box(-9, -46, 18, 12, 3), "#c98a4b", { w: 4, by: [-2, -2] }),
      form("M-16,-34H16L26,-18V34Q26,44 16,44H-16Q-26,44 -26,34V-18Z", "#e8413c", {
        w: 4.4,
        by: [-5, -4],
        inside: [flower(0, 8, 16, "#ffd9e0"), line("M-30,34H30M-30,-16H30", "#c9d3e0", 6)],
      }),
    ),
  40008: () => icon("flashlight", 0, 0, 90),
  40009: () => [boot(-18, -4), boot(14, 8)],
  40010: () => [
    line("M-44,-30H44", INK, 14),
    line("M-44,-30H44", "#c98a4b", 6),
    draw(
      form("M-28,-34H28V34H-28Z", "#fff6ee", { w: 4.4, inside: line("M-30,-8H30M-30,2H30M-30,22H30", "#35a3d3", 6) }),
    ),
    line("M-24,36v8M-12,36v8M0,36v8M12,36v8M24,36v8", INK, 3),
  ],
  // Two ovals joined into one path string make a single form with two outlines, so both eyes share
  // one colour and one set of options. The left pupil sits 2 units left of its eye's centre, as
  // does the right one, and that sets the direction of the gaze.
  40011: () => [
    line("M30,-14V-26", INK, 7),
    draw(
      form(`${oval(23, -34, 8, 7)}${oval(37, -34, 8, 7)}`, "#c9d3e0", { w: 3.6, by: [-2, -2] }),
      form("M-40,30C-46,-2 -20,-22 4,-18C34,-16 46,8 42,30Z", "#6cbf55", {
        w: 4.4,
        inside: line("M-40,14Q0,26 44,12", "#ffd54a", 5),
      }),
      form(`${oval(-26, -18, 10)}${oval(-4, -24, 10)}`, "#8ed15a", { w: 4, by: [-2, -3] }),
    ),
    fill(oval(-28, -18, 4), INK),
    fill(oval(-6, -24, 4), INK),
    line("M-36,4Q-24,12 -10,4", INK, 4),
    draw(form("M-44,28H-14V38H-44ZM16,28H46V38H16Z", "#4f9a45", { w: 4, by: [-2, -2] })),
  ],
  40012: () => [
    draw(
      form("M-6,-30H6V-10Q18,-4 18,8V36Q18,44 10,44H-10Q-18,44 -18,36V8Q-18,-4 -6,-10Z", "#7fd49a", {
        w: 4.4,
        by: [-4, -3],
        inside: [fill(box(-20, 12, 40, 20), "#fff6d8"), flower(0, 22, 9, "#e8574a")],
      }),
      form(box(-9, -46, 18, 18, 4), "#ffd54a", { w: 4, by: [-2, -3] }),
    ),
  ],
  // The orange fill is a plain rectangle from x -30 to 30, wider than the bottle's 20 on each
  // side. It relies on form to keep inside content within the outline; its own top edge sets the
  // liquid level at y -4.
  40013: () => [
    line("M6,-22L20,-46L30,-44", INK, 9),
    line("M6,-22L20,-46L30,-44", "#ff8fa6", 4),
    draw(
      form("M-9,-32H9V-14C20,-4 20,2 20,10V34Q20,43 12,43H-12Q-20,43 -20,34V10C-20,2 -20,-4 -9,-14Z", "#dff3f8", {
        w: 4.4,
        by: [-3, -3],
        inside: [fill("M-30,-4H30V50H-30Z", "#ff9a2e"), line("M-11,4V34", "#ffe0a8", 4)],
      }),
    ),
    fill(oval(4, 12, 3), "#ffe0a8"),
    fill(oval(9, 24, 3), "#ffe0a8"),
  ],
  40014: () => icon("sunglasses", 0, 0, 92),
  40015: () => {
    // Angles are measured from straight up, so sine gives x and cosine is subtracted to give y.
    // For -60 degrees the result is M0,20L-52.0,-15.0, and for 0 it is M0,20L0.0,-50.0. These ends
    // lie beyond the leaf's outline, so the ribs reach its edge. Each string starts with its own
    // M, which is why they can be joined without a separator.
    const ribs = [-60, -40, -20, 0, 20, 40, 60].map((degrees) => {
      const angle = (degrees * Math.PI) / 180;
      return `M0,20L${(Math.sin(angle) * 60).toFixed(1)},${(20 - Math.cos(angle) * 70).toFixed(1)}`;
    });
    const leaf = flow("0,24 -34,16 -44,-10 -30,-38 0,-46 30,-38 44,-10 34,16");
    return draw(
      form(box(-5, 14, 10, 32, 4), "#a8714c", { w: 4, by: [-2, 0] }),
      form(leaf, "#d9c06a", { w: 4.4, inside: line(ribs.join(""), "#a88a3a", 3.4) }),
    );
  },
  40016: () => icon("basket", 0, 0, 92),
  40017: () => {
    // The third stroke adds the twist marks: 2 units of dark, then a gap of 12. Butt caps matter
    // here, because round caps on a 9 wide stroke would add 4.5 at both ends and turn each mark
    // into an 11 unit blob.
    const coil = (y: number) =>
      line(oval(0, y, 32, 13), INK, 17) +
      line(oval(0, y, 32, 13), "#dbb272", 9) +
      line(oval(0, y, 32, 13), "#a87c42", 9, { strokeDasharray: "2 12", strokeLinecap: "butt" });
    // The coils go from the bottom up in steps of 12, less than their 17 unit outline, so each
    // overlaps the one below and the pile has no gaps. The loose end comes last and hangs over all
    // of them.
    return [
      coil(22),
      coil(10),
      coil(-2),
      coil(-14),
      line("M30,-12Q46,6 38,38", INK, 16),
      line("M30,-12Q46,6 38,38", "#dbb272", 8),
    ];
  },
  40018: () =>
    draw(
      form("M-48,-2H-34V14H-44ZM48,-2H34V14H44Z", "#8a4f38", { w: 4, by: [-2, -2] }),
      form("M-38,-8H38C38,22 26,38 0,38C-26,38 -38,22 -38,-8Z", "#a8613f", {
        w: 4.4,
        inside: line("M-36,6H36", "#7a4230", 4),
      }),
      form("M-42,-8C-38,-30 38,-30 42,-8Z", "#c47a50", { w: 4.4, by: [-4, -5] }),
      form(oval(0, -31, 9, 7), "#8a4f38", { w: 4, by: [-2, -2] }),
    ),
  40019: () => icon("kite", 0, 0, 92),
  40020: () => [
    draw(
      form(oval(0, 20, 44, 22), "#5f9fc4", { w: 4.4, by: [-3, -6] }),
      form(oval(0, 14, 36, 14), "#33506e", { w: 3, sh: 0 }),
    ),
    icon("thread", -8, -8, 58),
    line("M20,16L40,-38", INK, 8),
    line("M20,16L40,-38", "#eef3fa", 3.4),
  ],
  40021: () => icon("alarm-clock", 0, 0, 92),
  // Each ripple consists of two 17 unit halves, from x -17 to 17, and t turns the second half the
  // other way up. The rows are 12 apart and stay within the metal sheet, which ends at x 22 and y
  // 32.
  40022: () => [
    wood(quad(-33, -46, -21, -46, -21, 46, -33, 46), 1, "#c98a4b", { seed: 2, w: 4.4 }),
    wood(quad(21, -46, 33, -46, 33, 46, 21, 46), 1, "#c98a4b", { seed: 4, w: 4.4 }),
    wood(quad(-24, -40, 24, -40, 24, -24, -24, -24), 1, "#e0a860", { seed: 5, lying: true, w: 4.4 }),
    draw(form(box(-22, -24, 44, 56), "#c9d3e0", { w: 4 })),
    line("M-17,-14q8,-6 17,0t17,0M-17,-2q8,-6 17,0t17,0M-17,10q8,-6 17,0t17,0M-17,22q8,-6 17,0t17,0", "#7f8dab", 5),
  ],
  40023: () => icon("radio", 0, 0, 92),
});
