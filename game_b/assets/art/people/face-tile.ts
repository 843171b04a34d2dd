import { box, clipped, fill, linear, oval } from "#art/kit";
import type { PictureRecipe } from "#art/recipe";
import type { PersonRecipe } from "../../figures/drawing/recipe";
import { at, draw, form, INK, line } from "../kit";
import { thing } from "../ui/drawing";
import { headshot, type Look } from "./headshot";

const SIDE = 168;
const edge = box(-SIDE / 2, -SIDE / 2, SIDE, SIDE, 34);

/** A square portrait, large enough to recognise the person by the silhouette. */
export const face = (recipe: PersonRecipe, look: Look, sky: string): PictureRecipe => ({
  ...thing(SIDE, SIDE, () => [
    line(edge, INK, 18),
    clipped(edge, fill(edge, linear(`#ffffff ${sky}`)), at(-2, 6, headshot(recipe, look), 0, 0.52)),
    line(edge, "#fff6e4", 8),
  ]),
  atlas: "face",
  late: true,
});

/** The empty tile of a person who has left for the stage. */
export const faceGone: PictureRecipe = {
  ...thing(SIDE, SIDE, () => [
    draw(form(edge, "#7a5560", { by: [5, 6] })),
    fill(`${oval(0, -14, 34)}M-52,62Q-50,26 0,24Q50,26 52,62Z`, "#5f4054", { opacity: 0.6 }),
  ]),
  atlas: "face",
  late: true,
};
