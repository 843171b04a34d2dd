/*
 * Turns an animal's recipe into named pieces of art, plus the positions and proportions that its
 * rig needs. The trunk, neck and legs are computed here from the recipe's measurements, while the
 * head, mouths, tail, feet, ears and wings come from the functions of the animal's kind. Pieces
 * that join others are left without an outline at the joint, so no line crosses the connection.
 */
import type { Piece } from "#art/pieces";
import type { AnimalBuild } from "#engine/figures";
import type { Coat, Kind } from "./animal-kind";
import { BEASTS } from "./beasts";
import { BIRDS } from "./birds";
import { SIGNS } from "./limbs";
import { WRAPS } from "./marks";
import { at, disc, dot, draw, fading, fill, flow, form, INK, line, shade } from "./paint";
import type { AnimalRecipe, FigureDrawing } from "./recipe";
import { shadow } from "./shadow";

/**
 * Beasts and birds share one set of keys, so their names must differ: a bird with the key of a
 * beast would replace it.
 */
const KINDS = { ...BEASTS, ...BIRDS };
export type KindName = keyof typeof KINDS;

/**
 * Each look is centred on 0, 0, because the place and size of the eyes travel separately in the
 * rig. The keys become piece names, such as "eye.glad".
 */
const EYES = {
  open: () => disc(0, 0, 10, 12.5, INK) + dot(-3, -5, 4, "#fff") + dot(4, 5, 2, "#fff", { opacity: 0.7 }),
  wide: () => dot(0, 0, 16, "#fff", { stroke: INK, strokeWidth: 4.5 }) + dot(2, 1, 6, INK),
  shut: () => line("M-11,-1Q0,9 12,-1", INK, 5),
  glad: () => line("M-11,4Q0,-10 12,4", INK, 5),
};

export function drawAnimal(recipe: AnimalRecipe): FigureDrawing {
  const { role, body: build, colour } = recipe;
  // The wider type `Kind` is needed to ask for optional members such as `legs` and `mane`, which
  // the exact types of some kinds lack.
  const kind: Kind = KINDS[recipe.kind];
  // The default has to stand before the spread, so that a recipe's own `third` replaces it.
  const coat: Coat = { third: "#e8574a", ...recipe };
  const isBird = role === "bird";
  // A bird's legs have to match the colour of its feet. The rooster has no `legs` function and
  // gets the same yellow that its claws use.
  const legColour = isBird ? (kind.legs?.(coat) ?? "#f3b63f") : colour;
  // Half widths at the top and the bottom of the leg. The deer, with `thick` 0.82, gets 24.6 and
  // 9.84; the rooster, with 1.3, gets 9.1 and 7.8.
  const [thigh, ankle] = isBird ? [7 * build.thick, 6 * build.thick] : [30 * build.thick, 12 * build.thick];
  const whole = form(bodyOutline(build, isBird), colour, { inside: kind.marks?.(coat, build.length, build.girth) });
  // The body is outlined along +x and turned by 90 here, so that its length runs along y like the
  // neck and the legs. Legs are 14 shorter than the recipe says, because the sole of a foot lies
  // 14 below the ankle.
  const pieces: Record<string, Piece> = {
    shadow: shadow(),
    body: { art: at(0, 0, draw(whole), 90) },
    neck: { art: neck(build, isBird, colour, kind.mane?.(coat) ?? "") },
    head: { art: draw(kind.head(coat)) },
    tail: { art: draw(kind.tail(coat)) },
    foot: { art: draw(kind.foot(coat)) },
    leg: { art: leg(build.legs - 14, thigh, ankle, legColour) },
    farLeg: { art: leg(build.legs - 14, thigh, ankle, shade(legColour, 0.24)) },
    "mouth.rest": { art: kind.rest(coat) },
    "mouth.open": { art: kind.open(coat) },
  };
  // Birds have no ear piece and beasts no wing piece, so whatever uses the pieces can't count on
  // either.
  if (kind.ear) pieces.ear = { art: draw(kind.ear(coat)) };
  if (kind.wing) pieces.wing = { art: draw(kind.wing(coat)) };
  // For the goat this lies at 92 * 0.4 = 36.8 along the neck, and the size passed is 31.8 + 10 =
  // 41.8.
  if (recipe.wrap) pieces.wrap = { art: at(0, build.neck * 0.4, WRAPS[recipe.wrap](neckWidth(build, isBird) + 10)) };
  for (const [name, eye] of Object.entries(EYES)) pieces[`eye.${name}`] = { art: eye() };
  // Signs get no prefix, so a sign with the name of an earlier piece would replace that piece.
  for (const [name, sign] of Object.entries(SIGNS)) pieces[name] = { art: draw(sign()) };
  return { pieces, rig: { role, build, ears: kind.ears, eyes: kind.eyes } };
}

/**
 * The hip is at 0, 0 and negative y is the back. The corners go round from the rump over the back
 * to the chest and return along the belly. With length 150 and girth 56, the cat's reach from x
 * -34.72 to 178.
 */
function bodyOutline({ length: l, girth: g }: AnimalBuild, isBird: boolean): string {
  const corners = isBird
    ? [
        [-g * 0.7, -g * 0.3],
        [-g * 0.2, -g * 0.74],
        [l * 0.5, -g * 0.8],
        [l + g * 0.3, -g * 0.7],
        [l + g * 0.66, -g * 0.1],
        [l + g * 0.3, g * 0.66],
        [l * 0.5, g],
        [-g * 0.1, g * 0.62],
      ]
    : [
        [-g * 0.62, -g * 0.2],
        [-g * 0.3, -g * 0.78],
        [l * 0.3, -g * 0.86],
        [l * 0.8, -g * 0.88],
        [l + g * 0.4, -g * 0.5],
        [l + g * 0.5, g * 0.2],
        [l + g * 0.1, g * 0.72],
        [l * 0.5, g * 0.92],
        [-g * 0.1, g * 0.8],
        [-g * 0.56, g * 0.4],
      ];
  return flow(corners);
}

/**
 * Half the width at the head's end. The limit by head size keeps a stout animal's neck from
 * getting wider than its head: the pig has min(98 * 0.58, 30 * 1.3) = 39, while the cat stays
 * below its limit with 32.48.
 */
const neckWidth = ({ girth, head }: AnimalBuild, isBird: boolean) =>
  Math.min(girth * (isBird ? 0.46 : 0.58), (isBird ? 20 : 30) * head);

/** It has no outline at its ends, since it is connected to the chest and the head. */
function neck(build: AnimalBuild, isBird: boolean, colour: string, mane: string): string {
  const long = build.neck;
  const wide = build.girth * (isBird ? 0.46 : 0.58);
  const thin = neckWidth(build, isBird);
  const dark = shade(colour, 0.4);
  const shadow = fading([dark, 0, 0], [dark, 0.3, 0], [dark, 0.8, 0.5]);
  // The shape runs 14 past the neck's length, so that it still overlaps the head when the joint
  // turns.
  const outline = [
    `M${-wide},-4C${-wide * 0.8},${long * 0.4} ${-thin},${long * 0.6} ${-thin},${long + 14}`,
    `H${thin}C${thin},${long * 0.6} ${wide * 0.8},${long * 0.4} ${wide},-4Q0,${-wide} ${-wide},-4Z`,
  ];
  // Two open strokes along the sides only. They begin at a fifth of the length, which keeps the
  // line off the chest.
  const edge = [
    `M${-wide * 0.92},${long * 0.2}C${-wide * 0.74},${long * 0.46} ${-thin},${long * 0.62} ${-thin},${long + 14}`,
    `M${thin},${long + 14}C${thin},${long * 0.6} ${wide * 0.74},${long * 0.46} ${wide * 0.92},${long * 0.2}`,
  ];
  // The mane comes first, so that the shading on the throat's side also darkens it.
  const inside = mane + fill(`M${-wide},0H${-thin * 0.4}V${long + 20}H${-wide}Z`, shadow);
  return draw(form(outline.join(""), colour, { sh: 0, inside, edge: edge.join("") }));
}

/** It has no outline at its top, since it is connected to the body. */
function leg(long: number, thigh: number, ankle: number, colour: string): string {
  const dark = shade(colour, 0.4);
  const shadow = fading([dark, 0, 0], [dark, 0.25, 0], [dark, 0.6, 0.6]);
  const outline = [
    `M${-thigh},${-thigh * 0.4}C${-thigh},${-thigh * 1.3} ${thigh},${-thigh * 1.3} ${thigh},${-thigh * 0.4}`,
    `C${thigh + 2},${long * 0.34} ${ankle},${long * 0.5} ${ankle},${long}L${-ankle},${long}`,
    `C${-ankle},${long * 0.5} ${-thigh - 4},${long * 0.34} ${-thigh},${-thigh * 0.4}Z`,
  ];
  // Both strokes start below the rounded top, or a line would show where the leg meets the body.
  const edge = [
    `M${thigh},${thigh * 0.9}C${thigh * 0.9},${long * 0.36} ${ankle},${long * 0.5} ${ankle},${long}`,
    `M${-thigh - 0.5},${thigh * 0.7}C${-thigh - 2},${long * 0.34} ${-ankle},${long * 0.5} ${-ankle},${long}`,
  ];
  const inside = fill(`M${ankle * 0.3},0H80V${long + 20}H${ankle * 0.3}Z`, shadow);
  return draw(form(outline.join(""), colour, { sh: 0, inside, edge: edge.join("") }));
}
