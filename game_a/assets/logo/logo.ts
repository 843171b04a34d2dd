/*
 * Draws the logo as SVG: a lacquered board, the letters' shadow, the golden letters and a jade
 * disc in place of a letter. The letters come in their own large units and are scaled to the
 * board, while the disc is drawn in board units.
 */
import { clipped, fill, filter, group, linear, moved, oval, radial, relief, rimmed, ring, stroke } from "#art/kit";
import { drawing, shade } from "../art/materials";
import { nameBoard } from "../art/panels";
import { LETTERS, MIDDLE_OF_O, WIDTH } from "./letters-of-name";

const BOARD = { width: 580, height: 186 };
const SCALE = 0.116;
const [LEFT, BASELINE] = [(BOARD.width - WIDTH * SCALE) / 2, 126];

/** The name in gold on red lacquer, with a disc of jade as its "o". */
export function logo(): string {
  const letters = Object.values(LETTERS).join(" ");
  // Translation comes before scaling, so down counts in board units. The rim of 104 is scaled too,
  // to about 12.
  const atLine = (down: number) => ({ transform: `translate(${LEFT} ${BASELINE + down}) scale(${SCALE})` });
  return drawing(
    BOARD.width,
    BOARD.height,
    nameBoard(BOARD.width, BOARD.height),
    group(atLine(4), rimmed(letters, "#2c0703", "#2c0703", 104, { opacity: 0.6 })),
    group(atLine(0), rimmed(letters, linear("#fff3c4 #ffdf94@.5 #e9ab4e"), "#4a0f08", 104)),
    moved(LEFT + MIDDLE_OF_O * SCALE, BASELINE - 31, jadeDisc(33)),
  );
}

/**
 * The two highlights at the end are fixed arcs of radius 24, made for a disc of 33. They don't
 * grow with radius.
 */
function jadeDisc(radius: number): string[] {
  const disc = ring(0, 0, radius, radius * 0.24);
  // The matrix fixes the colour and takes the opacity from the noise: 2.6 * red - 1.15, so noise
  // below about 0.44 stays clear.
  const clouds = filter(
    `<feTurbulence type="fractalNoise" baseFrequency=".06" numOctaves="3" seed="12"/>
    <feColorMatrix values="0 0 0 0 .8 0 0 0 0 .95 0 0 0 0 .82 2.6 0 0 0 -1.15"/>`,
  );
  return [
    shade(disc, 2.5, [1, 4], 0.8),
    stroke(disc, "#4a0f08", 8),
    relief(disc, radial("#04301f #17a257@.5 #0f8446@.75 #075030"), { bevel: 4, height: 5, shine: 0.7, sharpness: 30 }),
    clipped(disc, fill(oval(0, 0, radius), "#fff", { filter: clouds, opacity: 0.7 })),
    stroke("M21 12A24 24 0 0 1 6 23", "#9be3ae", 4, { opacity: 0.55 }),
    stroke("M-22 -9A24 24 0 0 1 -9 -22", "#fff", 3.6, { opacity: 0.85 }),
  ];
}
