/*
 * Draws three square icons, each a framed photograph of a furnished room. The shared helper takes
 * the room as a function and its furniture as finished markup in room coordinates. The furniture
 * is therefore drawn when the module loads, the room only when its picture is.
 */
import { box, clipped, fill, type Markup } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";
import { at, draw, form, INK, line } from "../art/kit";
import { thing } from "../art/ui/drawing";
import { mendedBed } from "../house/bed";
import { cosy, curtain, pendant, valance } from "../house/cosy";
import { chandelier, grand } from "../house/grand";
import { CURTAIN, OUTSIDE, WINDOW } from "../house/places";
import { mendedWindow, outside, shack } from "../house/shack";
import { lamp } from "../house/weather";

const SIZE = 176;
/** The part of a room that its photograph shows: the middle of the upper edge, and the scale. */
const [LEFT, TOP, SCALE] = [30, 400, 0.256];

/** A photograph of a room. */
const photo = (room: () => Markup, ...things: Markup[]): PictureRecipe => {
  const edge = box(-SIZE / 2, -SIZE / 2, SIZE, SIZE, 20);
  // Room point 30, 400 lands on the photograph's upper left corner at -88, -88. At a scale of
  // 0.256 the 176 units show 687.5 of the room, so x runs to 717.5 and y to 1087.5.
  const view = () =>
    at(-SIZE / 2 - LEFT * SCALE, -SIZE / 2 - TOP * SCALE, [at(0, OUTSIDE.y, outside()), room(), things], 0, SCALE);
  return {
    ...thing(SIZE, SIZE, () => [
      draw(form(edge, "#fff6de", { w: 5 })),
      clipped(edge, view(), fill("M-88,-88H20L-60,88H-88Z", "#ffffff", { opacity: 0.12 })),
      line(edge, INK, 4),
      line(box(-SIZE / 2 + 5, -SIZE / 2 + 5, SIZE - 10, SIZE - 10, 16), "#fff6de", 6),
    ]),
    density: 1.6,
  };
};

export default {
  "img/_icon/icon_1": photo(
    shack,
    at(WINDOW.x, WINDOW.y, mendedWindow()),
    at(318, 1046, mendedBed()),
    at(566, 200, lamp(true)),
  ),
  "img/_icon/icon_2": photo(
    cosy,
    at(WINDOW.x - CURTAIN.x, WINDOW.y + CURTAIN.y, curtain()),
    at(WINDOW.x + CURTAIN.x, WINDOW.y + CURTAIN.y, curtain()),
    at(WINDOW.x, WINDOW.y - 156, valance()),
    at(560, 180, pendant()),
  ),
  "img/_icon/icon_3": photo(grand, at(410, 200, chandelier())),
} satisfies Pictures;
