import type { Pictures } from "#art/recipe";
import { shopPictures } from "./shop-pictures";
import { stonePictures } from "./stone/pictures";

export default { ...shopPictures, ...stonePictures } satisfies Pictures;
