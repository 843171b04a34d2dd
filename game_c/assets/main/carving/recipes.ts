// Build-time recipes for the carvings: a mesh of each, and pictures in each grade. Bake "d3/shapes" first, which is
// faster.
import { bakedBytes, type FileRecipe, type Files, inBrowser, type PictureRecipe, type Pictures } from "#art/recipe";
import { shapeToBytes } from "#engine/space";
import { GRADE_LEVELS } from "../models/grades";
import { shapePath, WORK_NAMES } from "../models/paths";
import { DESIGNS, type Design } from "./designs";
import { workShape } from "./work-shape";

const BOOTH = new URL("./booth.ts", import.meta.url);
const [SIZE, DENSITY] = [220, 1.8];

const carved = (design: Design): FileRecipe => ({
  kind: "shape",
  extension: "bin",
  baked: true,
  make: async () => ({ bytes: shapeToBytes(await workShape(design)) }),
});

const photographed = (path: string, shape: FileRecipe, level: number): PictureRecipe => ({
  async draw() {
    const bytes = await bakedBytes(`${import.meta.dirname}/..`, path, shape);
    return inBrowser(BOOTH, Buffer.from(bytes).toString("base64"), level, SIZE, DENSITY)();
  },
  density: DENSITY,
  alone: true,
  baked: true,
});

export const WORK_SHAPES: Files = Object.fromEntries(
  WORK_NAMES.map((name) => [shapePath(name), carved(DESIGNS[name])]),
);

export const WORK_PICTURES: Pictures = Object.fromEntries(
  WORK_NAMES.flatMap((name) =>
    GRADE_LEVELS.map((level) => [
      `resources/showimg/${name}_${level}.png`,
      photographed(shapePath(name), WORK_SHAPES[shapePath(name)], level),
    ]),
  ),
);
