import { oval } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { draw, form, line } from "../art/kit";
import { thing } from "../art/ui/drawing";

/** Painted to pass for a raw stone; the green runs. */
const melon = () =>
  draw(
    form(oval(0, 0, 74, 58), "#5fae6a", {
      inside: [
        line("M-70,0Q-40,-60 0,-62M-30,60Q-50,0 -10,-62M20,62Q30,0 14,-62M58,50Q74,0 40,-56", "#2f7a52", 13),
        line("M-40,10V44M-12,20V60M26,14V52", "#a8e0a0", 9),
      ],
    }),
    form("M-4,-56Q-10,-78 8,-84L14,-80Q4,-72 8,-56Z", "#8a6a3a", { w: 4 }),
  );

export default { "scene/melon": thing(170, 170, melon) } satisfies Pictures;
