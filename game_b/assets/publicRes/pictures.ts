import type { Pictures } from "#art/recipe";
import { hudPictures } from "./hud-pictures";
import { cropIcons } from "./icons/crops";
import { storyIcons } from "./icons/story";
import { uiPictures } from "./ui-pictures";

export default {
  ...uiPictures,
  ...hudPictures,
  ...storyIcons,
  ...cropIcons,
} satisfies Pictures;
