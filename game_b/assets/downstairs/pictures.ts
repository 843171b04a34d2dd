import type { Pictures } from "#art/recipe";
import { distance, scene } from "../art/scenery";
import { street } from "./street";

export default {
  distance: scene(1, () => distance(840)),
  street: scene(1, street),
} satisfies Pictures;
