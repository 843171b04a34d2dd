import { PREFAB } from "#engine/layout";
import { mountainPage } from "../../scripts/ui/mountain/mountain-page.layout";

export default [PREFAB.at({ "page/MountainPage": mountainPage })];
