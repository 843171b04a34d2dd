/*
 * Registers the slum page's layout as a prefab under its page path.
 */
import { PREFAB } from "#engine/layout";
import { slumPage } from "../../scripts/ui/slum/slum-page.layout";

export default [PREFAB.at({ "page/SlumPage": slumPage })];
