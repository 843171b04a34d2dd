import round from "@fontsource/fredoka/files/fredoka-latin-700-normal.woff2?url";
import { DATA } from "#engine/assets";
import { FONT } from "#engine/draw";
import { SKELETON } from "#engine/figures";
import { picture } from "#engine/layout";
import { UI_PACKAGE, uiPackage } from "#engine/ui";
import { pendant } from "./pendant";

/** Assets for scenes that use the components of `game_a/components`. They aren't part of the released shop. */
export default [
  FONT.at({ "fonts/round": { family: "Round", url: round } }),
  SKELETON.at({ "skel/pendant": pendant }),
  DATA.at({ "/res/mat/white_sprite": { white: true } }),
  UI_PACKAGE.at({
    "ui/Draft": uiPackage("Draft", "dr4ft001", {
      dr1: picture("gourd", "kelto://res/加工/hulu_ui"),
      dr2: picture("dragon", "kelto://res/加工/long_ui"),
    }),
  }),
];
