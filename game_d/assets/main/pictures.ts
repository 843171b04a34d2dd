import type { Pictures } from "#art/recipe";
import { interfacePictures } from "./art/pictures";

export default { ...interfacePictures } satisfies Pictures;
