import { fill, linear } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, icon } from "../art/kit";
import { hanging, scene, standing, wide } from "../art/scenery";
import { campfire, lampLight, night, seat, vault } from "./scenery";

export default {
  night: wide(750, 1100, 1, night),
  vault: scene(1, vault),
  lamp: hanging(190, 190, lampLight),
  seat: standing(210, 90, seat),
  campfire: standing(230, 50, campfire),
  flame: standing(150, 140, () => icon("fire", 0, -66, 130)),
  rain: wide(8, 64, 1, () => at(0, 0, fill("M3,0H5L6,64H2Z", linear("#dfeaff@0@0 #dfeaff@1@.9")))),
} satisfies Pictures;
