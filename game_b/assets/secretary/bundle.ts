/*
 * Registers the secretary page's layout as a prefab under its page path.
 */
import { PREFAB } from "#engine/layout";
import { secretaryPage } from "../../scripts/ui/secretary/secretary-page.layout";

export default [PREFAB.at({ "page/SecretaryPage": secretaryPage })];
