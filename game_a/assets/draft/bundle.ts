import { DATA } from "#engine/assets";
import { picture } from "#engine/layout";
import { UI_PACKAGE, uiPackage } from "#engine/ui";

/** For scenes that use the components of game_a/components. The shop doesn't ship it. */
export default [
  DATA.at({ "/res/mat/white_sprite": { white: true } }),
  UI_PACKAGE.at({
    "ui/Draft": uiPackage("Draft", "dr4ft001", {
      dr1: picture("gourd", "kelto://res/加工/hulu_ui"),
      dr2: picture("dragon", "kelto://res/加工/long_ui"),
    }),
  }),
];
