import type { Pictures } from "#art/recipe";
import { dicePictures } from "./dice-pictures";

export default { ...dicePictures } satisfies Pictures;
