import type { Pictures } from "#art/recipe";
import { interfacePictures } from "./art/pictures";
import { screenPictures } from "./art/screen-pictures";
import { PORTRAITS } from "./models/portraits";

export default { ...interfacePictures, ...screenPictures, ...PORTRAITS } satisfies Pictures;
