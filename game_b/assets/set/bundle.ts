/*
 * Registers the settings page, the hint and replay dialogs and the portrait item as prefabs under
 * their paths.
 */
import { PREFAB } from "#engine/layout";
import { hintPage, replayPage } from "../../scripts/ui/set/dialogs.layout";
import { portraitItem, setPage } from "../../scripts/ui/set/set-page.layout";

export default [
  PREFAB.at({
    "page/SetPage": setPage,
    "page/HintPage": hintPage,
    "page/ReplayPage": replayPage,
    "prefab/PortraitItem": portraitItem,
  }),
];
