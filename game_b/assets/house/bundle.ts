import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { housePage } from "../../scripts/ui/house/house-page.layout";
import { houseSkeletons } from "../figures/story/games";

export default [SKELETON.at(houseSkeletons), PREFAB.at({ "page/HousePage": housePage })];
