import type { Markup } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, icon } from "../art/kit";
import { hanging, wide } from "../art/scenery";
import { finger } from "../art/ui/marks";
import { cosy, curtain, pendant, valance } from "./cosy";
import { loose } from "./drawing";
import { chandelier, grand } from "./grand";
import { OUTSIDE, ROOM } from "./places";
import * as shack from "./shack";

/** Round the foot of the bed. */
const bedded = (draw: () => Markup) => loose(680, 640, draw);

export default {
  bear: loose(170, 170, () => icon("teddy-bear", 0, 0, 150, { ring: 4.5, turn: 8 })),
  outside: wide(ROOM.w, OUTSIDE.h, 1, shack.outside),

  "shack/room": wide(ROOM.w, ROOM.h, 1.25, shack.shack),
  "shack/cold": wide(ROOM.w, ROOM.h, 0.2, shack.cold),
  "shack/window_1": loose(360, 350, shack.windowLight),
  "shack/window_2": loose(330, 320, shack.brokenWindow),
  "shack/window_3": loose(330, 320, shack.mendedWindow),
  "shack/bed_1": loose(680, 350, shack.bedLight),
  "shack/bed_2": bedded(shack.brokenBed),
  "shack/bed_3": bedded(shack.mendedBed),
  "shack/bed": bedded(shack.bedUnder),
  "shack/blanket": bedded(shack.blanket),
  "shack/rag": bedded(shack.rag),
  "shack/floor_1": loose(300, 130, shack.brokenFloor),
  "shack/floor_2": loose(320, 130, shack.mendedFloor),
  "shack/floor_3": loose(360, 230, shack.floorLight),
  "shack/board_1": loose(270, 70, shack.boardPicture(2)),
  "shack/board_2": loose(270, 70, shack.boardPicture(-3)),
  "shack/board_3": loose(270, 70, shack.boardPicture(5)),
  "shack/lamp": hanging(190, 290, () => shack.lamp(false)),
  "shack/lamp-on": hanging(190, 290, () => shack.lamp(true)),
  "shack/light": wide(740, 800, 0.25, () => at(370, 400, shack.lightCone())),
  "shack/bucket": loose(130, 130, shack.bucket),
  "shack/drop": loose(30, 40, shack.drop),
  "shack/splash": loose(70, 50, shack.splash),
  "shack/gust": loose(270, 200, shack.gust),

  "repair/hammer": loose(150, 400, shack.hammer),
  "repair/dust": loose(150, 100, shack.dust),
  "repair/hit": loose(120, 130, shack.hit),
  "repair/finger": loose(150, 160, () => at(-62, -66, finger())),

  "img/_bg/bg_2": wide(ROOM.w, ROOM.h, 1.25, cosy),
  "cosy/curtain": hanging(130, 350, curtain),
  "cosy/valance": loose(390, 110, () => at(-178, -40, valance())),
  "cosy/lamp": hanging(280, 360, pendant),

  "img/_bg/bg_3": wide(ROOM.w, ROOM.h, 1.25, grand),
  "grand/chandelier": hanging(420, 360, chandelier),
} satisfies Pictures;
