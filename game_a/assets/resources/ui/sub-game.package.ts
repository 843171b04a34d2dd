/*
 * Registers the sub-game screens, followed by the rows and buttons they are built from, each under
 * a fixed id.
 */
import { uiPackage } from "#engine/ui";
import * as layouts from "./sub-games";

export default uiPackage("SubGame", "qb0u8aqe", {
  sv7cl: layouts.subGames,
  sv7cq: layouts.subLevels,
  sv7cy: layouts.coolDownTip,
  sv7c0: layouts.setting,
  cfsx11: layouts.end,

  sv7cs: layouts.levelRow,
  sv7ca: layouts.volumeRow,
  sv7cz: layouts.adButton,
  sv7cv: layouts.unlockButton,
  sv7co: layouts.levelButton,
});
