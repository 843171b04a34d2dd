import type { Pictures } from "#art/recipe";
import { handPictures } from "./hand-pictures";

export default { ...handPictures } satisfies Pictures;
