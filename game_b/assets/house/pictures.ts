/*
 * Lists the pictures of the three homes with their sizes and the functions that draw them. Whole
 * rooms go through `scene`, things that swing from their upper edge through `hanging`, and most
 * separate objects through `loose`, which centres them at 0, 0. Drawings made in other coordinates
 * are moved by `at` first.
 */
import type { Markup } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, icon } from "../art/kit";
import { hanging, scene, wide } from "../art/scenery";
import { finger } from "../art/ui/marks";
import * as bed from "./bed";
import { cosy, curtain, pendant, sunlight, valance } from "./cosy";
import { loose } from "./drawing";
import * as gifts from "./gifts";
import { chandelier, door, grand } from "./grand";
import * as mending from "./mending";
import { OUTSIDE, ROOM } from "./places";
import * as shack from "./shack";
import * as weather from "./weather";

/** A picture that is aligned with the foot of the bed. */
const bedded = (draw: () => Markup) => loose(680, 640, draw);

export default {
  bear: loose(170, 170, () => icon("teddy-bear", 0, 0, 150, { ring: 4.5, turn: 8 })),
  outside: wide(ROOM.w, OUTSIDE.h, 1, shack.outside),

  "shack/room": scene(1.25, shack.shack),
  "shack/slit": loose(32, 148, shack.slit),
  "shack/cold": scene(0.2, weather.cold),
  "shack/window_1": loose(360, 350, mending.windowLight),
  "shack/window_2": loose(330, 320, shack.brokenWindow),
  "shack/window_3": loose(330, 320, shack.mendedWindow),
  "shack/bed_1": loose(680, 350, mending.bedLight),
  "shack/bed_2": bedded(bed.brokenBed),
  "shack/bed_3": bedded(bed.mendedBed),
  "shack/bed": bedded(bed.bedUnder),
  "shack/blanket": bedded(bed.blanket),
  "shack/rag": bedded(bed.rag),
  "shack/floor_1": loose(300, 130, shack.brokenFloor),
  "shack/floor_2": loose(320, 130, shack.mendedFloor),
  "shack/floor_3": loose(360, 230, mending.floorLight),
  "shack/mouse": loose(70, 70, shack.mouse),
  "shack/paper": loose(120, 150, shack.paper),
  "shack/board_1": loose(270, 70, mending.boardPicture(2)),
  "shack/board_2": loose(270, 70, mending.boardPicture(-3)),
  "shack/board_3": loose(270, 70, mending.boardPicture(5)),
  "shack/lamp": hanging(190, 290, () => weather.lamp(false)),
  "shack/lamp-on": hanging(190, 290, () => weather.lamp(true)),
  "shack/light": wide(740, 800, 0.25, () => at(370, 400, weather.lightCone())),
  "shack/bucket": loose(130, 130, weather.bucket),
  "shack/drop": loose(30, 40, weather.drop),
  "shack/splash": loose(70, 50, weather.splash),
  "shack/gust": loose(270, 200, weather.gust),

  "repair/hammer": loose(150, 400, mending.hammer),
  "repair/dust": loose(150, 100, mending.dust),
  "repair/hit": loose(120, 130, mending.hit),
  "repair/finger": loose(150, 160, () => at(-62, -66, finger())),

  "img/_bg/bg_2": scene(1.25, cosy),
  "cosy/curtain": hanging(130, 350, curtain),
  "cosy/sunlight": wide(330, 212, 1, sunlight),
  "cosy/valance": loose(440, 110, valance),
  "cosy/lamp": hanging(280, 540, () => at(0, 180, pendant())),

  "gifts/curtain": hanging(130, 350, gifts.flowerCurtain),
  "gifts/table": loose(320, 230, gifts.table),
  "gifts/vase": loose(90, 110, gifts.vase),

  "img/_bg/bg_3": scene(1.25, grand),
  "grand/door": loose(150, 400, () => at(-676, -660, door())),
  "grand/chandelier": hanging(420, 550, () => at(0, 190, chandelier())),
} satisfies Pictures;
