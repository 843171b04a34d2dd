import type { Pictures } from "#art/recipe";
import { interfacePictures } from "./art/pictures";
import { WORK_PICTURES } from "./carving/recipes";

export default { ...WORK_PICTURES, ...interfacePictures } satisfies Pictures;
