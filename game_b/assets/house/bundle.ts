import { PREFAB } from "#engine/layout";
import { housePage } from "../../scripts/ui/house/house-page.layout";

export default [PREFAB.at({ "page/HousePage": housePage })];
