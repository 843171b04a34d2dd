/*
 * Gathers the two fishery pages and their animated figures into one list, each under the name by
 * which it is registered.
 */
import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { fisheryPage } from "../../scripts/ui/fishery/fishery-page.layout";
import { fishingPage } from "../../scripts/ui/fishery/fishing-page.layout";
import { anglerFigure } from "./angler";
import { flash } from "./flash";
import { hook } from "./hook";
import { deepLife, lakeLife } from "./life";
import { rod } from "./rod";

/**
 * The hook is registered as "skel/fish", so its key differs from its import.
 */
export default [
  PREFAB.at({ "page/FisheryPage": fisheryPage, "page/FishingPage": fishingPage }),
  SKELETON.at({
    "skel/angler": anglerFigure,
    "skel/rod": rod,
    "skel/fish": hook,
    "skel/flash": flash,
    "skel/deepLife": deepLife,
    "skel/lakeLife": lakeLife,
  }),
];
