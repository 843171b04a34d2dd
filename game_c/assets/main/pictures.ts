import type { Pictures } from "#art/recipe";
import { interfacePictures } from "./art/pictures";
import { WORK_PICTURES } from "./carving/recipes";
import { SURFACES } from "./surfaces/recipes";

export default { ...WORK_PICTURES, ...SURFACES, ...interfacePictures } satisfies Pictures;
