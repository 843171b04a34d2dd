/*
 * Maps the path of each piece of the cat to a recipe that draws it. The prefab of the cat joins
 * the pieces under the same names, so a renamed key also has to change there. Nothing is drawn on
 * import, since each recipe holds a function that makes its piece on demand.
 */
import { overhung } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";
import { catShadow, collar, tail, trunk } from "../../art/cat/body";
import { GINGER } from "../../art/cat/coat";
import { eyeball, lid, pupil } from "../../art/cat/eyes";
import { brow, ear, face, jaw, smile } from "../../art/cat/head";
import { arm, paw, pointingPaw, restingArm } from "../../art/cat/limbs";
import { type CatPart, drawPart, PIXELS_TO_A_UNIT } from "../../art/cat/part";
import { cap, loupe, pendant } from "../../art/cat/props";

/** The radii of the eye without and with the magnifying glass. */
const [SMALL, BIG] = [78, 94];
/** The fur behind the magnifying glass. It is brighter than elsewhere, since a closed eye would look like a hole. */
const UNDER_GLASS = "#84543e";

/**
 * Also spread directly into the pendant's recipe, whose drawing doesn't go through `drawPart`.
 */
const JOINTED = { density: PIXELS_TO_A_UNIT, trim: true, quality: 86, baked: true };
/**
 * `make` is called inside `draw`, so the piece is only built when its picture is drawn.
 */
const part = (make: () => CatPart): PictureRecipe => ({ ...JOINTED, draw: () => drawPart(make()) });

/**
 * Both lids of an eye take the radius of its eyeball, 78 on the left and 94 on the right, so a
 * changed radius reaches all three pictures.
 */
export const catPictures: Pictures = {
  "cat/shadow": { draw: () => overhung(1100, 0, 0, catShadow()), density: 0.1, trim: true, quality: 86 },
  "cat/tail": part(() => tail()),
  "cat/trunk": part(() => trunk()),
  "cat/collar": part(() => collar()),
  "cat/pendant": { ...JOINTED, draw: () => pendant() },
  "cat/arm": part(() => arm()),
  "cat/paw": part(() => paw()),
  "cat/restingArm": part(() => restingArm()),
  "cat/earL": part(() => ear("left")),
  "cat/earR": part(() => ear("right")),
  "cat/eyeL": part(() => eyeball(SMALL)),
  "cat/eyeR": part(() => eyeball(BIG)),
  "cat/pupilL": part(() => pupil(50)),
  "cat/pupilR": part(() => pupil(62)),
  "cat/lidL": part(() => lid(SMALL, GINGER, "upper")),
  "cat/lidR": part(() => lid(BIG, UNDER_GLASS, "upper")),
  "cat/lowL": part(() => lid(SMALL, GINGER, "lower")),
  "cat/lowR": part(() => lid(BIG, UNDER_GLASS, "lower")),
  "cat/face": part(() => face()),
  "cat/jaw": part(() => jaw()),
  "cat/smile": part(() => smile()),
  "cat/browL": part(() => brow(1)),
  "cat/browR": part(() => brow(1.16)),
  "cat/loupe": part(() => loupe()),
  "cat/cap": part(() => cap()),

  "shop/paw": { draw: () => pointingPaw(), density: 200 / 108, baked: true },
};
