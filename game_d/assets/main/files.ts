/*
 * Exports the host pictures as a new object, checked against `Files`.
 */
import type { Files } from "#art/recipe";
import { hostPictures } from "./art/host-pictures";

export default { ...hostPictures } satisfies Files;
