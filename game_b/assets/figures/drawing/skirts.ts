/*
 * Draws skirts, coat-tails and aprons from the measures of a body, so that one design fits
 * different builds. The waist is near y -92, the hips are near 0 and y grows downwards, with hems
 * set as a fraction of the leg length. The helpers `bell`, `fold` and `sash` share those measures,
 * and the wide shapes pass the same `low` and `far` to the outline and its folds so that the two
 * agree.
 */
import { blossom, patch } from "./clothes";
import { type Drawn, form, line, lit, shade } from "./paint";

export type SkirtName = "flare" | "slim" | "gown" | "robe" | "coat" | "rags" | "apron";

/** Skirts and coat-tails. `w` and `h` are half the widths of waist and hips. */
export const skirt = (name: SkirtName, w: number, h: number, legs: number, c: string, trim: string): Drawn[] => {
  // It spans y -102 to -78 at the sides, across the bell's upper edge at -92. The folds start at
  // -60, just below it.
  const sash = (colour: string) =>
    form(`M${-w - 3},-102Q0,-90 ${w + 3},-102L${w + 4},-78Q0,-64 ${-w - 4},-78Z`, colour, { w: 4, by: [-2, -4] });
  // Each fold keeps its fraction `k` of the width from top to hem, so the lines spread with the
  // cloth. With w 50 and far 100, the fold at 0.5 runs from x 25 to x 50.
  const fold = (low: number, far: number) =>
    line(
      [-0.62, -0.24, 0.16, 0.5, 0.8]
        .map((k) => `M${w * k},-60Q${(w + far) * 0.55 * k},${low * 0.4} ${far * k},${low - 10}`)
        .join(""),
      shade(c, 0.35),
      4,
    );
  // `low` is the hem's height at the sides and `far` half its width. The hem sags by 15 in the
  // middle, so a low of 80 gives 95 there.
  const bell = (low: number, far: number) =>
    `M${-w},-92C${-h - 4},-60 ${-far + 8},${low * 0.4} ${-far},${low}Q0,${low + 30} ${far},${low}C${far - 8},${low * 0.4} ${h + 4},-60 ${w},-92Z`;
  switch (name) {
    case "flare":
      return [form(bell(legs * 0.4, h + 46), c, { inside: fold(legs * 0.4, h + 46) }), sash(trim)];
    case "slim":
      return [
        form(
          `M${-w},-92C${-h - 8},-40 ${-h - 6},60 ${-h + 8},${legs * 0.62}Q0,${legs * 0.62 + 14} ${h - 8},${legs * 0.62}C${h + 6},60 ${h + 8},-40 ${w},-92Z`,
          c,
          { inside: line(`M${h * 0.45},20V${legs * 0.7}`, trim, 5) + blossom(-h * 0.4, legs * 0.36, lit(c, 0.6), 10) },
        ),
      ];
    case "gown": {
      const low = legs * 0.9,
        far = h + 92;
      return [
        form(bell(low, far), c, {
          inside: fold(low, far) + line(`M${-far},${low - 26}Q0,${low + 4} ${far},${low - 26}`, trim, 9),
        }),
        sash(trim),
      ];
    }
    case "robe": {
      const low = legs * 0.8,
        far = h + 34;
      return [
        form(bell(low, far), c, { inside: fold(low, far) + line(`M16,-90L26,${low + 30}`, trim, 13) }),
        sash(trim),
      ];
    }
    // The trim is a broad band along the hem here, and the sash takes a darker tone of the coat
    // instead of the trim colour.
    case "coat": {
      const low = legs * 0.62,
        far = h + 36;
      return [
        form(bell(low, far), c, {
          inside:
            line(`M0,-90V${low + 40}`, shade(c, 0.5), 5) +
            line(`M${-far},${low - 4}Q0,${low + 26} ${far},${low - 4}`, trim, 26),
        }),
        sash(shade(c, 0.5)),
      ];
    }
    // `hem` is used twice: closed for the fill, and open as `edge`. The straight top therefore
    // gets no outline where the apron meets the trunk.
    case "apron": {
      const low = legs * 0.3,
        side = h + 3,
        hem = `C${-side - 4},${low * 0.5} ${-side},${low + 4} ${-side * 0.62},${low + 8}Q0,${low + 16} ${side * 0.62},${low + 8}C${side},${low + 4} ${side + 4},${low * 0.5} ${side},-8`;
      return [
        form(`M${-side},-8${hem}Z`, c, {
          rim: 0,
          edge: `M${-side},-8${hem}`,
          inside: line(`M${-side},${low - 14}Q0,${low + 6} ${side},${low - 14}`, lit(c, 0.6), 6),
        }),
      ];
    }
    case "rags": {
      // `x` turns a fraction into a place along the hem, so the tatters widen with the hips. A hip
      // of 58 makes far 80, and x(-0.5) is -40.
      const low = legs * 0.34,
        far = h + 22,
        x = (k: number) => far * k;
      return [
        form(
          `M${-w},-40L${x(-1)},${low}L${x(-0.72)},${low - 16}L${x(-0.5)},${low + 20}L${x(-0.2)},${low - 10}L${x(0.1)},${low + 26}L${x(0.36)},${low - 8}L${x(0.66)},${low + 16}L${x(1)},${low - 12}L${w},-40Z`,
          c,
          { inside: patch(-far * 0.45, low * 0.4, 36, 34, 10, trim) },
        ),
        form(`M${-h - 8},-44Q0,-30 ${h + 8},-44L${h + 10},-28Q0,-12 ${-h - 10},-28Z`, "#c9a06a", {
          w: 4,
          by: [-2, -3],
        }),
      ];
    }
  }
};
