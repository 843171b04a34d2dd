import { withLate } from "#art/recipe";
import { interfacePictures } from "./art/pictures";
import { screenPictures } from "./art/screen-pictures";
import { PORTRAITS } from "./models/portraits";

/** Loads later: everything that the loading screen and the menu don't show. */
const LATE =
  /^(?!load\/|texturl\/main\/(coins|pineapple)|ui\/(badge-blue|bar|coin|dot|film|hand|icon-|key-(mint|white)|readout|sign-|twinkle))/;

export default withLate(LATE, { ...interfacePictures, ...screenPictures, ...PORTRAITS });
