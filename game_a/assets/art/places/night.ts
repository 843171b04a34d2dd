/*
 * Draws the night scene as separate SVG pictures: the sky, the moon and the lattice. Sky and
 * lattice share one size and one round opening, so they fit when laid over each other at the same
 * place. The moon has a smaller sheet of its own and can be placed independently.
 */
import { blur, box, clipped, fill, linear, oval, radial, ring, stroke, svg } from "#art/kit";

const SIZE = 640;
const HALF = SIZE / 2;
const RADIUS = 290;
const OPENING = oval(HALF, HALF, RADIUS);

/** The view through the round window at night: distant hills in mist. */
export function nightSky(): string {
  // The path must run from x = 0 to x = `SIZE`, since this closes it along the lower edge.
  const ridge = (path: string, paint: string) => fill(`${path}V${SIZE}H0z`, linear(paint, [0, 0, 0, 1]));
  return svg(
    SIZE,
    SIZE,
    fill(OPENING, radial("#4a5fae #232f6c@.55 #11163c", [0.5, 0.38, 0.62])),
    clipped(
      OPENING,
      ridge("M0 450Q70 350 130 410T250 430Q330 470 410 400T540 410T640 380", "#27336e #5566a8"),
      ridge("M0 480Q90 520 170 480T330 510Q440 450 520 490T640 470", "#121840 #2b3670"),
    ),
  );
}

/** A full moon with a halo. */
export function moon(): string {
  // Also clips the seas, whose blur would otherwise spread into the halo.
  const face = oval(160, 160, 78);
  const seas = [oval(138, 136, 26, 20), oval(186, 150, 18, 24), oval(150, 190, 22, 13), oval(114, 168, 10, 16)];
  return svg(
    320,
    320,
    fill(oval(160, 160, 160), radial("#fff3cf@.45@.55 #c9d2ff@.68@.16 #c9d2ff@1@0")),
    fill(face, radial("#fffdf0 #fff0c4@.7 #f5d592", [0.42, 0.38, 0.68])),
    clipped(face, fill(seas.join(""), "#d9b878", { opacity: 0.4, filter: blur(6) })),
  );
}

/** The window's lattice at night, with moonlight on its edges. */
export function nightLattice(): string {
  // Bars are centred on their position: 0.4 gives 320 + 116 = 436, so the box starts at 431.
  const bars = [-0.8, -0.4, 0.4, 0.8].flatMap((out) => [
    box(HALF + out * RADIUS - 5, 0, 10, SIZE),
    box(0, HALF + out * RADIUS - 5, SIZE, 10),
  ]);
  // The pale bars are shifted by 1.5 and then covered by the dark ones, which leaves just a thin
  // light edge at the upper left. The ring overlaps the opening by 2 to hide the seam.
  return svg(
    SIZE,
    SIZE,
    clipped(
      OPENING,
      bars.map((bar) => fill(bar, "#8f9fe0", { opacity: 0.5, transform: "translate(-1.5 -1.5)" })),
      bars.map((bar) => fill(bar, "#1a0f14")),
    ),
    fill(ring(HALF, HALF, RADIUS + 26, RADIUS - 2), linear("#3c2a38 #1d1016", [0, 0, 1, 1])),
    stroke(OPENING, "#c9a86a", 2.4, { opacity: 0.6 }),
  );
}
