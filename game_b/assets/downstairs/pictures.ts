import { svg } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { street } from "./street";

export default {
  street: { draw: () => svg(750, 1624, street()), quality: 84, late: true },
} satisfies Pictures;
