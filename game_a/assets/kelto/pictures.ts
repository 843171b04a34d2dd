import { withLate } from "#art/recipe";
import { catPictures } from "./cat/pictures";
import { handPictures } from "./hand-pictures";
import { jadePictures } from "./jade-pictures";
import { shopPictures } from "./shop-pictures";
import { stonePictures } from "./stone/pictures";

/** Pictures that aren't visible on the first screen of a new player. */
const LATE =
  /^(cat\/|res\/手\/|places\/(?!counter)|shop\/(tray|bubble|brush|lens|gavel|price-|hand|moon|spotlight)|stone\/(chip|dust|glint|beams))/;

export default withLate(LATE, {
  ...catPictures,
  ...handPictures,
  ...jadePictures,
  ...shopPictures,
  ...stonePictures,
});
