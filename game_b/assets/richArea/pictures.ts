/*
 * Lists the pictures of the rich district by name and pairs the drawing functions with the scale
 * or canvas they need. Houses and props go through standing, hanging things through hanging, and
 * the layers of the street through scene and wide. The banner and the drop are small enough to be
 * drawn in place.
 */
import { blur, box, fill, group, linear, oval, radial } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, draw, form } from "../art/kit";
import { hanging, SEEN, scene, standing, wide } from "../art/scenery";
import {
  balloon,
  farAway,
  flowerBed,
  fountain,
  ground,
  limousine,
  railing,
  sky,
  streetLamp,
  TOP,
  topiary,
  WIDTH,
} from "./grounds";
import { auctionHouse, carvingHall, jadeMarket, pub, slicingHouse } from "./houses";

/**
 * A canvas has to hold the widest part: the auction house has steps 560 wide on a canvas of 600.
 * The drop has radius 11 around 12, 12, which leaves 1 unit free on a canvas of 24.
 */
export default {
  sky: scene(0.5, sky),
  far: wide(1160, 760, 1, farAway),
  ground: wide(WIDTH, SEEN.foot - TOP, 1, ground),

  jade: standing(480, 580, jadeMarket),
  auction: standing(600, 610, auctionHouse),
  sculpture: standing(430, 580, carvingHall),
  slicing: standing(430, 610, slicingHouse),
  pub: standing(390, 580, pub),

  flowers: standing(290, 110, flowerBed),
  lamp: standing(160, 330, streetLamp),
  fountain: standing(420, 250, fountain),
  topiary: standing(190, 270, topiary),
  limousine: standing(530, 150, limousine),
  railing: wide(750, 190, 0.75, () => group({ filter: blur(2.5) }, railing())),
  balloon: hanging(160, 210, balloon),
  banner: hanging(60, 150, () => [
    draw(form("M-22,4H22V120L0,140L-22,120Z", linear("#ef5a50 #a82a45"), { sh: 0, w: 4 })),
    fill(box(-15, 14, 30, 5), "#ffd75e"),
    fill(oval(0, 66, 14), "#ffd75e"),
  ]),
  drop: wide(24, 24, 2, () => at(12, 12, fill(oval(0, 0, 11), radial("#ffffff@0@1 #c9f2ff@.7@.9 #8fdcf5@1@0")))),
} satisfies Pictures;
