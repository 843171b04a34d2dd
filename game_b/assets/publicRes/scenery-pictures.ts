import { blur, group, type Markup, svg } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";
import { awning, quad, rock, tin, wood } from "../art/materials";
import { cloud, distance, meadow, nearLeaves, wide } from "../art/scenery";
import { piece } from "../art/ui/drawing";

const late = (recipe: PictureRecipe): PictureRecipe => ({ ...recipe, density: 1.5, late: true });

/** As high as the tallest phone. A shorter one shows its middle. */
const backdrop = (draw: () => Markup): PictureRecipe => ({
  draw: () => svg(750, 1624, draw()),
  late: true,
  quality: 84,
});

/** What several places are built of. */
export const sceneryPictures = {
  "scenery/day": backdrop(() => [distance(780), meadow(780, 1624)]),
  /** Before the eye, along the foot of a page. */
  "scenery/leaves": wide(750, 190, 0.5, () => group({ filter: blur(4) }, nearLeaves(150))),
  "scenery/cloud": late({ draw: () => svg(256, 130, cloud(130, 96, 1)) }),
  "scenery/boards": late(piece(230, 150, () => wood(quad(0, 4, 230, 0, 236, 150, -4, 153), 5, "#d99a58", { seed: 3 }))),
  "scenery/tin": late(piece(230, 150, () => tin(quad(0, 4, 230, 0, 236, 150, -4, 153), 8, "#7fb3bd", 4))),
  "scenery/awning": late(piece(240, 124, () => awning(0, 0, 240, 90))),
  "scenery/rock": late(piece(170, 140, () => rock(85, 140, 170, 140, { seed: 8 }))),
} satisfies Pictures;
