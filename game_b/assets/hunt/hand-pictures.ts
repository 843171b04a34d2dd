/*
 * Draws the fist, a torn scrap, and the parts of a rope and a chain. A cord is a function that
 * turns any outline into markup, so both cords share the same four shapes. Their matching names
 * and sizes let the hand's skin swap one for the other in place.
 */
import { oval, svg } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, draw, form, INK, line } from "../art/kit";

const SKIN = "#ffcfa5";
const CREASE = "#c97a5c";

type Cord = (outline: string) => string;

/**
 * Butt ends keep the dashes 4 long. Round ends at this width would make them 16 long in a period
 * of 15, and the twist would close up.
 */
const rope: Cord = (outline) =>
  line(outline, INK, 22) +
  line(outline, "#e8b56c", 12) +
  line(outline, "#b9773f", 12, { strokeDasharray: "4 11", strokeLinecap: "butt" });

/** A chain: every second link is seen from its side. */
const chain: Cord = (outline) => {
  // Round ends add the line's width to each dash of 9. In a period of 30, the outline grows to 36
  // and joins up, the metal to 27 and leaves gaps of 3, and the hole to 14. The three lines must
  // share this pattern to stay aligned.
  const links = { strokeDasharray: "9 21", strokeLinecap: "round" } as const;
  return [
    line(outline, INK, 13),
    line(outline, "#8a97ad", 6),
    line(outline, INK, 27, links),
    line(outline, "#c9d6e6", 18, links),
    line(outline, INK, 5, links),
  ].join("");
};

/** The player's own fist, centred at 0, 0. The sleeve extends beyond the lower edge of the screen. */
function fist(): string {
  const sleeve = form("M-64,650C-62,170 -50,60 -41,26H45C57,70 71,170 76,650Z", "#4d8aa0", {
    inside: line("M-57,52Q0,66 61,52", "#2f5f7a", 5),
  });
  const cuff = form("M-51,17H55V50Q0,62 -51,50Z", "#356b86");
  const creases = "M-24,-66C-20,-44 -20,-38 -24,-26M0,-70C4,-46 4,-40 0,-28M24,-66C28,-44 28,-38 24,-28";
  const fingers = form("M-44,30C-64,-8 -58,-58 -30,-66C0,-76 40,-70 50,-44C60,-14 54,14 44,32Z", SKIN, {
    inside: line(creases, CREASE, 5),
  });
  const thumb = form("M-56,-6C-60,-34 -24,-40 8,-32C20,-26 16,-8 2,-8C-16,-8 -24,6 -40,10Z", "#ffd9b4");
  return draw(sleeve, cuff, fingers, thumb);
}

/** A piece of a torn rope, with loose fibres at its ends. */
function scrap(): string {
  const fibres = "M-26,2L-44,-10M-26,2L-46,4M-26,2L-40,16M26,-2L44,-14M26,-2L47,-2M26,-2L42,12";
  return line(fibres, INK, 10) + rope("M-26,2Q0,-12 26,-2") + line(fibres, "#e8b56c", 4);
}

const cords = { rope, chain };
/**
 * Yields eight pictures, from "hand/rope" to "hand/chain-tail". The hand builds these names from
 * the cord and a suffix, so both must change together.
 */
const made = Object.entries(cords).flatMap(([name, cord]) => [
  [`hand/${name}`, () => svg(30, 512, cord("M15,0V512"))],
  [`hand/${name}-noose`, () => svg(150, 100, cord(oval(75, 50, 52, 30)))],
  [`hand/${name}-loop`, () => svg(330, 200, cord(oval(165, 100, 145, 80)))],
  [`hand/${name}-tail`, () => svg(150, 360, at(20, 10, cord("M0,0C46,10 76,50 70,110C66,180 26,220 6,340")))],
]);

export const handPictures: Pictures = {
  "hand/fist": { draw: () => svg(160, 740, at(76, 82, fist())), density: 2 },
  scrap: { draw: () => svg(112, 56, at(56, 28, scrap())), density: 1 },
  ...Object.fromEntries(made.map(([path, draw]) => [path, { draw, density: 2 }])),
};
