/*
 * Draws square item backgrounds, a plain one and one coloured by quality. Nearly all measures are
 * shares of `size`, while outlines and shadows keep a fixed width, so small tiles look bolder.
 */
import { box, clipped, fill, linear, radial } from "#art/kit";
import { at, draw, form, glow, INK, line, lit, mix, soft } from "../kit";

/** The background of an item, `size` wide. */
export function cell(size: number): string[] {
  const edge = box(0, 0, size, size, size * 0.18);
  const middle = size / 2;
  return [
    soft(edge, 5, 4, 0.3),
    draw(form(edge, linear("#fffdf2 #ffe7b8 #f2c078"), { w: 4.5, sh: 0 })),
    glow(middle, middle - 2, size * 0.48, "#ffffff"),
  ];
}

/** Light, middle and dark colours of the qualities 0 to 3. */
export const QUALITIES = [
  ["#eef3d9", "#a9c78a", "#5d8a5a"],
  ["#d3f1ff", "#5db9ea", "#2c6fb5"],
  ["#f0dcff", "#b57af0", "#7037b5"],
  ["#fff3b8", "#ffb52e", "#c9641a"],
];

/** The background of an item whose quality is shown by the colour. */
export function qualityTile(size: number, quality: number): string[] {
  // `quality` must be a whole number from 0 to 3; for others there is no entry, and the
  // destructuring throws.
  const [light, middle, deep] = QUALITIES[quality];
  const edge = box(0, 0, size, size, size * 0.2);
  // The face leaves more of the edge visible below than above: at size 100 it spans 7 to 93 across
  // and 7 to 89 down.
  const face = box(size * 0.07, size * 0.07, size * 0.86, size * 0.82, size * 0.15);
  const ray = fill(`M-4,0L${-size * 0.1},${-size}H${size * 0.1}L4,0Z`, "#ffffff", { opacity: 0.3 });
  // Eight rays 45 degrees apart, from 12 to 327. Each is as long as the tile, so they need the
  // clipping to the face below.
  const rays = Array.from({ length: 8 }, (_, i) => at(size / 2, size * 0.47, ray, i * 45 + 12));
  const star = `M0,-8L2.5,-2.5L8,0L2.5,2.5L0,8L-2.5,2.5L-8,0L-2.5,-2.5Z`;
  // Quality 1 adds the star, while 2 and 3 add both star and rays. The empty strings keep the list
  // free of `false`.
  return [
    soft(edge, 5, 4, 0.3),
    fill(edge, linear(`${lit(middle, 0.4)} ${middle} ${deep}`)),
    line(edge, INK, 4.5),
    fill(face, radial(`${light} ${mix(light, middle, 0.35)}@.6 ${mix(middle, deep, 0.15)}`, [0.5, 0.42, 0.72])),
    quality > 1 ? clipped(face, rays) : "",
    line(`M${size * 0.2},${size * 0.1}H${size * 0.62}`, "#ffffff", size * 0.045, { opacity: 0.85 }),
    quality > 0 ? at(size * 0.86, size * 0.2, fill(star, "#ffffff")) : "",
  ];
}
