import { fill, type Markup, oval, overhung } from "#art/kit";
import type { PictureRecipe } from "#art/recipe";
import { at, draw, flow, form, INK, line, lit, shade } from "../kit";

/** A long round shape with an outline. */
export const stem = (outline: string, colour = "#5fae55", width = 6) =>
  line(outline, INK, width + 8) + line(outline, colour, width);

/** A pointed leaf that grows from x, y. At 0 degrees it points up. */
export const leaf = (x: number, y: number, length: number, turn: number, colour = "#5fb356", width = 0.42) => {
  const half = length * width;
  const edge = `M0,0C${-half},${-length * 0.3} ${-half * 0.8},${-length * 0.75} 0,${-length}C${half * 0.8},${-length * 0.75} ${half},${-length * 0.3} 0,0Z`;
  const rib = line(`M0,-3V${-length * 0.76}`, shade(colour, 0.3), 2.6);
  return at(x, y, draw(form(edge, colour, { w: 3.8, by: [-2, -3], inside: rib })), turn);
};

/** A round fruit with a highlight. */
export const fruit = (x: number, y: number, across: number, colour: string, inside?: Markup, down = across) => [
  draw(form(oval(x, y, across, down), colour, { w: 4.2, by: [-across * 0.16, -down * 0.18], inside })),
  fill(oval(x - across * 0.4, y - down * 0.45, across * 0.2, down * 0.13), "#ffffff", { opacity: 0.75 }),
];

/** A flower centred at x, y, with one or two rings of petals. */
export function blossom(
  x: number,
  y: number,
  size: number,
  petals: number,
  colour: string,
  middle = "#ffd54a",
  slim = 0.3,
) {
  const ring = (reach: number, tone: string, turn: number) =>
    Array.from({ length: petals }, (_, i) =>
      at(
        x,
        y,
        draw(
          form(
            `M0,0C${-size * slim},${-reach * 0.4} ${-size * slim},${-reach} 0,${-reach}C${size * slim},${-reach} ${size * slim},${-reach * 0.4} 0,0Z`,
            tone,
            { w: 3, by: [-1.6, -2.4] },
          ),
        ),
        (i * 360) / petals + turn,
      ),
    );
  return [
    ring(size, colour, 0),
    ring(size * 0.62, lit(colour, 0.35), 180 / petals),
    fill(oval(x, y, size * 0.2), middle, { stroke: INK, strokeWidth: 2.4 }),
  ];
}

/** A ribbed pumpkin, about 88 wide. */
export const pumpkin = (colour: string, top?: string) => {
  const lobe = (x: number, across: number) => form(oval(x, 10, across, 31), colour, { w: 4.2, by: [-4, -5] });
  const lobes = [lobe(-26, 19), lobe(26, 19), lobe(-13, 18), lobe(13, 18), lobe(0, 15)];
  return [
    stem("M0,-20Q-2,-34 10,-40", "#7a9a3f", 8),
    draw(...lobes),
    top &&
      draw(
        form(flow("-36,-6 -20,-22 0,-25 20,-22 36,-6 24,-10 14,-2 0,-10 -14,-2 -24,-10"), top, { w: 4, by: [-3, -3] }),
      ),
  ];
};

export const gourd = (colour: string) =>
  draw(
    form("M-9,-30C-24,-26 -24,-6 -14,-2C-40,6 -38,44 0,44C38,44 40,6 14,-2C24,-6 24,-26 9,-30Z", colour, {
      w: 4.4,
      by: [-5, -5],
    }),
  );

export const radish = (colour: string, inside?: Markup, fat = 1) => [
  leaf(-4, -18, 30, -26, "#6cbf55"),
  leaf(4, -18, 30, 26, "#6cbf55"),
  leaf(0, -18, 32, 0, "#8ed15a"),
  draw(
    form(`M0,44C-14,34 ${-36 * fat},10 ${-27 * fat},-12Q0,-28 ${27 * fat},-12C${36 * fat},10 14,34 0,44Z`, colour, {
      w: 4.4,
      by: [-5, -5],
      inside,
    }),
  ),
];

/** Six of a plant as they grow in a plot of the farm. Those at the back are closer together. */
export const plotOf = (plant: Markup, size = 0.84) =>
  [
    [-1, -58, 54],
    [0, -64, 54],
    [1, -58, 54],
    [-1, 12, 62],
    [0, 6, 62],
    [1, 12, 62],
  ].map(([column, y, spread]) => at(column * spread, y, plant, 0, size));

/** The picture of a planted plot, 210 by 190. The middle of the plot is slightly below that of the picture. */
export const plotPicture = (draw: () => Markup): PictureRecipe => ({
  draw: () => overhung(0, 210, 190, `<g transform="translate(105 118)">`, draw(), "</g>"),
  density: 1.3,
  trim: true,
  quality: 80,
});
