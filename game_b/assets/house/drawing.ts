/*
 * Holds the pieces that the room drawings share. A room first passes its wall layers to `walled`,
 * then puts `boards` or its own floor over the wall's lower edge, and finishes with `dusk`, whose
 * two gradients darken the top and the foot. `loose` wraps the drawing of a separate object as a
 * picture recipe.
 */
import { box, clipped, dice, fill, linear, type Markup } from "#art/kit";
import type { PictureRecipe } from "#art/recipe";
import { INK, line, lit, mix, shade } from "../art/kit";
import { SEEN } from "../art/scenery";
import { thing } from "../art/ui/drawing";
import { FLOOR, ROOM } from "./places";

/** A separate object in a room, centred at 0, 0. */
export const loose = (width: number, height: number, draw: () => Markup): PictureRecipe => ({
  ...thing(width, height, draw),
  density: 1.6,
  late: true,
});

/** The wall down to the floor, with transparent holes. */
export const walled = (holes: string, ...wall: Markup[]) =>
  clipped(box(0, SEEN.top, ROOM.w, FLOOR + 4 - SEEN.top) + holes, wall);

interface FloorOptions {
  seed?: number;
  /** Variation in brightness between the boards. */
  contrast?: number;
}

/** Floor boards in perspective. */
export function boards(colour: string, { seed = 3, contrast = 0.16 }: FloorOptions = {}): Markup {
  // Each plank takes three rolls in a fixed order: light or dark, how much, and where the joint
  // is. Another roll in between would change the planks after it.
  const roll = dice(seed);
  const { foot } = SEEN;
  const [near, far] = [190, 74];
  // The x of board edge `i` at height `y`. Boards are 74 wide at FLOOR and 190 at the foot of the
  // room, so edge 1 moves from 449 to 565 while edge 0 stays at 375.
  const across = (i: number, y: number) => 375 + i * (far + ((near - far) * (y - FLOOR)) / (ROOM.h - FLOOR));
  const plank = (_: unknown, at: number) => {
    // Twelve boards numbered -6 to 5 reach from -69 to 819 at the wall, which covers the room's
    // 750 even where they are narrowest.
    const i = at - 6;
    const tone = mix(colour, roll() > 0.5 ? "#ffe0a0" : "#7a3b4e", roll(0, contrast));
    const edge = `M${across(i, FLOOR)},${FLOOR}H${across(i + 1, FLOOR)}L${across(i + 1, foot)},${foot}H${across(i, foot)}Z`;
    const joint = roll(FLOOR + 60, ROOM.h - 200);
    const end = `M${across(i, joint)},${joint}H${across(i + 1, joint)}`;
    const nails = [0.2, 0.8].map((share) => {
      const x = across(i + share, joint + 14);
      return box(x - 3, joint + 12, 6, 4, 2);
    });
    // The grain stops 30 above the joint and resumes 50 below it, clear of the nails. Joints start
    // at FLOOR + 60, so the upper stroke keeps a length of at least 10.
    const grain = `M${across(i + 0.4, FLOOR + 20)},${FLOOR + 20}L${across(i + 0.36, joint - 30)},${joint - 30}M${across(i + 0.7, joint + 50)},${joint + 50}L${across(i + 0.74, foot)},${foot}`;
    return [
      fill(edge, tone),
      line(grain, shade(tone, 0.4), 3, { opacity: 0.35 }),
      line(end, shade(colour, 0.6), 4, { opacity: 0.6 }),
      fill(nails.join(""), shade(colour, 0.7), { opacity: 0.6 }),
      line(`M${across(i, FLOOR)},${FLOOR}L${across(i, foot)},${foot}`, shade(colour, 0.55), 4, { opacity: 0.55 }),
      line(`M${across(i, FLOOR) + 4},${FLOOR}L${across(i, foot) + 7},${foot}`, lit(colour, 0.5), 2.5, {
        opacity: 0.4,
      }),
    ];
  };
  return [
    Array.from({ length: 12 }, plank),
    fill(box(0, FLOOR, ROOM.w, 130), linear("#3a1746@0@.42 #3a1746@1@0")),
    line(`M0,${FLOOR}H${ROOM.w}`, INK, 6),
  ];
}

/** Darkens the edges of a room. */
export const dusk = (colour: string, strength: number) => [
  fill(box(0, SEEN.top, ROOM.w, 420 - SEEN.top), linear(`${colour}@0@${strength} ${colour}@1@0`)),
  fill(box(0, ROOM.h - 420, ROOM.w, SEEN.foot - ROOM.h + 420), linear(`${colour}@0@0 ${colour}@1@${strength}`)),
];
