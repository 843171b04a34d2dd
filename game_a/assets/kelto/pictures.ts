import type { Pictures } from "#art/recipe";
import { handPictures } from "./hand-pictures";
import { jadePictures } from "./jade-pictures";
import { shopPictures } from "./shop-pictures";
import { stonePictures } from "./stone/pictures";

export default { ...handPictures, ...jadePictures, ...shopPictures, ...stonePictures } satisfies Pictures;
