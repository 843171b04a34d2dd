/*
 * Registers the layout of the refuge page under its prefab key.
 */
import { PREFAB } from "#engine/layout";
import { refugePage } from "../../scripts/ui/refuge/refuge-page.layout";

export default [PREFAB.at({ "page/RefugePage": refugePage })];
