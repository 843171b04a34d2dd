export { bakedBytes } from "./baked-bytes";
export { inBrowser } from "./in-browser";
export { withLate } from "./late";
export type { Drawing, FileRecipe, Files, Font, MadeFile, PictureRecipe, Pictures, Pixels, Recipe } from "./recipe";
