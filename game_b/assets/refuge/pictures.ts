/*
 * Lists the pictures of the refuge with their sizes.
 */
import type { Pictures } from "#art/recipe";
import { icon } from "../art/kit";
import { hanging, scene, standing, wide } from "../art/scenery";
import { campfire, cityLights, lamp, night, seat, vault } from "./scenery";

/**
 * The lights fit their picture closely: the outermost reach x = 550 + 26 and y = 762 + 26. Both
 * lamps have equal sizes and are interchangeable.
 */
export default {
  night: wide(750, 1100, 1, night),
  vault: scene(1, vault),
  "city-lights": wide(580, 790, 0.5, cityLights),
  lamp: hanging(190, 190, () => lamp(false)),
  "lamp-on": hanging(190, 190, () => lamp(true)),
  seat: standing(210, 90, seat),
  campfire: standing(230, 50, campfire),
  flame: standing(150, 140, () => icon("fire", 0, -66, 130)),
} satisfies Pictures;
