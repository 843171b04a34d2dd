/*
 * Registers the sidebar page's layout as a prefab under its page path.
 */
import { PREFAB } from "#engine/layout";
import { sidebarPage } from "../../scripts/ui/sidebar/sidebar-page.layout";

export default [PREFAB.at({ "page/SidebarPage": sidebarPage })];
