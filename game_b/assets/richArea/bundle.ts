/*
 * Registers the layout of the rich area's page under its prefab key.
 */
import { PREFAB } from "#engine/layout";
import { richAreaPage } from "../../scripts/ui/richArea/rich-area-page.layout";

export default [PREFAB.at({ "page/RichAreaPage": richAreaPage })];
