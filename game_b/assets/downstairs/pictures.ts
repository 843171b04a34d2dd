import type { Pictures } from "#art/recipe";
import { scene } from "../art/scenery";
import { street } from "./street";

export default {
  street: scene(1, street),
} satisfies Pictures;
