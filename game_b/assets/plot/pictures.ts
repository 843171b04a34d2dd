/*
 * Merges the plot's four picture tables into one; if two used the same key, the later would win.
 */
import type { Pictures } from "#art/recipe";
import { cluePictures } from "./clue-pictures";
import { dinnerPictures } from "./dinner-pictures";
import { newsPictures } from "./news-pictures";
import { rainPictures } from "./rain-pictures";

export default { ...rainPictures, ...newsPictures, ...dinnerPictures, ...cluePictures } satisfies Pictures;
