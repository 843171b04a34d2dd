import { PREFAB } from "#engine/layout";
import { guidePage } from "../../scripts/ui/guide/guide-page.layout";

export default [PREFAB.at({ "page/GuidePage": guidePage })];
