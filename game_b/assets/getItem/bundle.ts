import { PREFAB } from "#engine/layout";
import { getItemPage } from "../../scripts/ui/getItem/get-item-page.layout";

export default [PREFAB.at({ "page/GetItemPage": getItemPage })];
