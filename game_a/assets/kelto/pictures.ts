import type { Pictures } from "#art/recipe";
import { catPictures } from "./cat/pictures";
import { handPictures } from "./hand-pictures";
import { jadePictures } from "./jade-pictures";
import { shopPictures } from "./shop-pictures";
import { stonePictures } from "./stone/pictures";

export default {
  ...catPictures,
  ...handPictures,
  ...jadePictures,
  ...shopPictures,
  ...stonePictures,
} satisfies Pictures;
