/*
 * Merges the picture tables of the interface, scenery, faces and icons into one flat object. The
 * tables share one set of keys, so a name must be unique across them.
 */
import type { Pictures } from "#art/recipe";
import { facePictures } from "./faces";
import { hudPictures } from "./hud-pictures";
import { antiqueIcons } from "./icons/antiques";
import { cropIcons } from "./icons/crops";
import { fisheryIcons } from "./icons/fishery";
import { jadeIcons } from "./icons/jade";
import { lostIcons } from "./icons/lost-things";
import { pubIcons } from "./icons/pub";
import { quarryIcons } from "./icons/quarry";
import { shopIcons } from "./icons/shop";
import { orderIcons } from "./icons/shop-orders";
import { stoneIcons } from "./icons/stones";
import { storyIcons } from "./icons/story";
import { wishIcons } from "./icons/wishes";
import { sceneryPictures } from "./scenery-pictures";
import { uiPictures } from "./ui-pictures";

/**
 * A key that occurs in two tables silently gets the picture of the later spread. The type check
 * doesn't report such a clash.
 */
export default {
  ...uiPictures,
  ...hudPictures,
  ...sceneryPictures,
  ...facePictures,
  ...storyIcons,
  ...cropIcons,
  ...antiqueIcons,
  ...shopIcons,
  ...quarryIcons,
  ...wishIcons,
  ...lostIcons,
  ...pubIcons,
  ...orderIcons,
  ...fisheryIcons,
  ...stoneIcons,
  ...jadeIcons,
} satisfies Pictures;
