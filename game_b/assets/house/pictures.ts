import { svg } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at } from "../art/kit";
import { bed, shabbyRoom } from "../art/scenery";

export default {
  room: { draw: () => svg(750, 1624, [shabbyRoom(1624, 1000), at(470, 1070, bed(false))]), quality: 84 },
} satisfies Pictures;
