import { beforeEach, expect, it } from "vitest";
import { COIN_TYPE, Core, DATA_NAME, LAYER, UI_PATH } from "../../core";
import { openGame, pass } from "../../core/pages/test-pages";
import { callLog } from "../../core/rules/test-game";
import { housePropertyItem, housePropertyPage } from "./house-property-page.layout";

const ITEM = "houseProperty/prefab/HousePropertyItem";

beforeEach(() => openGame([UI_PATH.HousePropertyPage, housePropertyPage], [ITEM, housePropertyItem]));

/** Taps these rows without a pause. Returns the remaining gold, the owned homes and the one in use. */
async function tap(gold: number, ...rows: number[]) {
  Core.coin.set(COIN_TYPE.gold, gold);
  const page = await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.HousePropertyPage);
  await pass(1);
  const buttons = page!.node
    .getComponentsInChildren("HousePropertyItem")
    .map(({ node }) => node.getChildByName("$sureBtn")!);
  for (const row of rows) buttons[row - 1].emit("click");
  await pass(1);
  const { housePropertyIdArr, currHousePropertyId } = DATA_NAME;
  return [Core.coin.get(COIN_TYPE.gold), Core.data.get(housePropertyIdArr), Core.data.get(currHousePropertyId)];
}

it("sells a home only for its whole price", async () => {
  expect(await tap(179_999, 2)).toEqual([179_999, [1], 1]);
  expect(callLog).toContain("金钱不足，通过地摊或商人可赚取");
  expect(Core.ui.isExistPage(UI_PATH.HousePropertyPage)).toBe(true);
});

it("sells nothing more while the list closes", async () => {
  expect(await tap(2_000_000, 2, 3)).toEqual([1_820_000, [1, 2], 2]);
});
