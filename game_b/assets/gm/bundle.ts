import { PREFAB } from "#engine/layout";
import { gmPage } from "../../scripts/ui/gm/gm-page.layout";

export default [PREFAB.at({ "page/GmPage": gmPage })];
