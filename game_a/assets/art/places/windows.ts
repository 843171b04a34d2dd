import { blur, box, clipped, fill, linear, oval, polygon, radial, relief, ring, type Spot, stroke } from "#art/kit";
import { lerp } from "#engine/math";
import { shade } from "../materials";

const BAYS = 5;
export const MOON_RIM = 26;

function bars(outline: string, colour: string): string {
  return shade(outline, 3.2, [5, 7], 0.35) + relief(outline, colour, { bevel: 1.6, height: 3, shine: 0.3 });
}

/** A paper window with a lattice. On short screens only its lowest row of panes is visible. */
export function latticeWindow(x: number, y: number, width: number, height: number): string {
  const bay = width / BAYS;
  const upright = (at: number, from: number, to: number, thick = 6) =>
    box(at - thick / 2, y + height * from, thick, height * (to - from));
  const bays = Array.from({ length: BAYS }, (_, i) => x + i * bay).flatMap((left) => [
    upright(left, 0, 1, 11),
    upright(left + bay / 3, 0, 1),
    upright(left + (2 * bay) / 3, 0, 1),
    ...[0.24, 0.5, 0.76].map((down) => box(left, y + height * down - 3, bay, 6)),
  ]);
  const sky = radial("#fffbe8 #ffe9b4@.45 #f0b866", [0.5, 0.3, 0.75]);
  return fill(box(x, y, width, height), sky) + bars(bays.join("") + upright(x + width, 0, 1, 11), "#4a2412");
}

/** A round paper window at dusk. */
export function moonWindow(x: number, y: number, radius: number): string[] {
  const opening = oval(x, y, radius);
  const rim = ring(x, y, radius + MOON_RIM, radius);
  const grid = [-0.8, -0.4, 0.4, 0.8].map(
    (out) =>
      box(x + out * radius - 4, y - radius, 8, 2 * radius) + box(x - radius, y + out * radius - 4, 2 * radius, 8),
  );
  return [
    fill(opening, radial("#f0b060 #c9772f@.55 #7d3c16", [0.42, 0.36, 0.68])),
    clipped(opening, bars(grid.join(""), "#5a2c14")),
    shade(rim, 8, [4, 10], 0.6),
    relief(rim, "#7a431f", { bevel: 5, height: 6, shine: 0.35 }),
    stroke(oval(x, y, radius + 2), "#e8b765", 2.4, { opacity: 0.6 }),
  ];
}

/**
 * The light that window panes throw on a table: rows as fractions of the height. The front is shifted by `slant` and
 * wider by
 * `growth`.
 */
const PANES = {
  wide: { columns: 5, rows: [0.2, 0.3, 0.46], slant: 85, growth: 1.6 },
  near: { columns: 3, rows: [0.25, 0.3, 0.39], slant: 135, growth: 1.3 },
};

/** Light of a window on a table. It is orange, since wood and leather would otherwise turn grey. */
export function daylight(x: number, y: number, width: number, height: number, fall: keyof typeof PANES): string {
  const { columns, rows, slant, growth } = PANES[fall];
  const spot = (column: number, depth: number): Spot => [
    x + ((column * width) / columns) * lerp(1, growth, depth) + depth * slant,
    y + height * depth,
  ];
  const panes = rows.flatMap((deep, row) => {
    const back = rows.slice(0, row).reduce((sum, before) => sum + before + 0.03, 0);
    return Array.from({ length: columns }, (_, i) =>
      polygon([spot(i + 0.05, back), spot(i + 0.95, back), spot(i + 0.95, back + deep), spot(i + 0.05, back + deep)]),
    );
  });
  const light = linear("#ffdca0@0@.9 #ffc070@.5@.5 #ffa040@1@0");
  return (
    fill(panes.join(""), light, { filter: blur(3.5), blend: "soft-light" }) +
    fill(panes.join(""), light, { filter: blur(3.5), blend: "screen", opacity: 0.14 })
  );
}
