// Build-time recipes for the textures of the models.
import type { PictureRecipe, Pictures } from "#art/recipe";
import { board } from "../art/cabinet";
import { GRADE_LEVELS, gradeOf } from "../models/grades";
import { texturePath } from "../models/paths";
import { crustSlopes, crustSpeckle } from "./crust";
import { chalk, jadeFace, polishedJade, rockFace, trace, waterSlopes } from "./faces";

const POLISH_SIZE = 256;

const colors = (draw: PictureRecipe["draw"], quality = 86): PictureRecipe => ({ draw, quality, alone: true });
const normals = (draw: PictureRecipe["draw"]): PictureRecipe => ({ ...colors(draw, 78), fullChroma: true });

const grades = GRADE_LEVELS.flatMap((level) => {
  const { body, patch } = gradeOf(level);
  return [
    [texturePath(`B/Lv${level}.jpg`), colors(() => jadeFace(level), 92)],
    [`B/Lv${level}.jpg`, colors(() => polishedJade(POLISH_SIZE, body, patch))],
  ];
});

const rocks = [1, 2, 3].map((kind) => [texturePath(`rock${kind}.jpg`), colors(() => rockFace(kind), 80)]);

export const SURFACES: Pictures = {
  ...Object.fromEntries([...grades, ...rocks]),
  "B/jiemian.jpg": colors(() => chalk(POLISH_SIZE)),
  [texturePath("crust.jpg")]: colors(() => crustSpeckle(), 70),
  [texturePath("crust-slopes.jpg")]: normals(() => crustSlopes()),
  [texturePath("water-slopes.jpg")]: normals(() => waterSlopes()),
  [texturePath("trace.jpg")]: colors(() => trace()),
  [texturePath("rosewood.jpg")]: colors(() => board(512, 256)),
};
