import { type PictureRecipe, withLate } from "#art/recipe";
import { interfacePictures } from "./art/pictures";
import { screenPictures } from "./art/screen-pictures";
import { PORTRAITS } from "./models/portraits";

/** Loads later: everything that the loading screen and the menu don't show. */
const LATE =
  /^(?!load\/(?!logo)|texturl\/main\/(coins|pineapple)|ui\/(badge-blue|bar|coin|dot|film|hand|icon-|key-(mint|white)|readout|sign-|twinkle))/;

/** The frame and the buttons of the first window that opens. Their own atlas arrives much sooner than all others. */
const FIRST_WINDOW = /^ui\/(panel|ribbon|button-(gold|white)(-down)?)\.png$/;

const pictures = { ...interfacePictures, ...screenPictures, ...PORTRAITS };
const atlased = Object.entries<PictureRecipe>(pictures).map(([path, recipe]) => [
  path,
  FIRST_WINDOW.test(path) ? { ...recipe, atlas: "ui/window" } : recipe,
]);

export default withLate(LATE, Object.fromEntries(atlased));
