/*
 * Bundles the layouts of the property page and its item as prefabs.
 */
import { PREFAB } from "#engine/layout";
import { housePropertyItem, housePropertyPage } from "../../scripts/ui/houseProperty/house-property-page.layout";

export default [
  PREFAB.at({ "page/HousePropertyPage": housePropertyPage, "prefab/HousePropertyItem": housePropertyItem }),
];
