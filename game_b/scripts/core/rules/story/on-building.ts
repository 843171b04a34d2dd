import { Core } from "../../core";
import { BUILDING_ID } from "../../enums";
import { UI_PATH } from "../../ui-path";

/** The player is in a district only while no window covers its page. */
const DISTRICTS: Partial<Record<BUILDING_ID, string>> = {
  [BUILDING_ID.house]: UI_PATH.HousePage,
  [BUILDING_ID.slum]: UI_PATH.SlumPage,
  [BUILDING_ID.richArea]: UI_PATH.RichAreaPage,
  [BUILDING_ID.refuge]: UI_PATH.RefugePage,
};

const BUILDINGS: Partial<Record<BUILDING_ID, string>> = {
  [BUILDING_ID.wish]: UI_PATH.WishPage,
  [BUILDING_ID.quarry]: UI_PATH.QuarryPage,
  [BUILDING_ID.downstairs]: UI_PATH.DownstairsPage,
  [BUILDING_ID.shop]: UI_PATH.ShopPage,
  [BUILDING_ID.pub]: UI_PATH.PubPage,
};

/** Whether the player is where the dialogues of this building take place. */
export function isOnBuilding(buildingId: BUILDING_ID): boolean {
  const district = DISTRICTS[buildingId];
  if (district) return Core.ui.isExistPage(district) && !Core.ui.isExistWindowPage();
  const page = BUILDINGS[buildingId];
  return page !== undefined && Core.ui.isExistPage(page);
}
