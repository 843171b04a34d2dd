import { beforeEach, expect, it, vi } from "vitest";
import { ScrollView } from "#engine/widgets";
import { Core, DATA_NAME, GameUtil, LAYER, UI_PATH } from "../../core";
import { openGame, pass } from "../../core/pages/test-pages";
import { callLog } from "../../core/rules/test-game";
import { getItemPage } from "./get-item-page.layout";

const [TOMATO, CORN, STONE] = [80003, 80010, 120001];

const items = (...ids: number[]) => ids.map((itemId) => ({ itemId, itemNum: 1 }));
const inBag = (itemId: number) => Core.data.getItem(itemId).itemNum;
const dialog = () => Core.ui.getLayer(LAYER.DIALOG_LAYER)!.getChildByName("GetItemPage");

async function tap(button: string): Promise<void> {
  dialog()!.getChildByPath(`mainLayer/panel/${button}`)!.emit("click");
  await pass(1);
}

beforeEach(() => openGame([UI_PATH.GetItemPage, getItemPage]));

it("doubles a harvest, and shows each crop once", async () => {
  GameUtil.showReward(Core.data.owe(items(TOMATO, CORN, TOMATO)), { bMergeShow: true });
  await pass(1);
  await tap("$getDoubleAwardBtn");
  expect([inBag(TOMATO), inBag(CORN), dialog()]).toEqual([4, 2, null]);
  expect(callLog).toEqual(expect.arrayContaining(["获得番茄x4", "获得金玉米x2"]));
});

it("pays once if it is closed from outside, and then shows the next reward", async () => {
  const [closeCb, goneCb] = [vi.fn(), vi.fn()];
  GameUtil.showReward(Core.data.owe([{ itemId: STONE, itemNum: 1, itemPrice: 5000 }]), { closeCb, goneCb });
  GameUtil.showReward(Core.data.owe(items(TOMATO)));
  await pass(1);
  Core.ui.closePage(UI_PATH.GetItemPage);
  await tap("$getAwardBtn");
  expect(Core.data.get(DATA_NAME.bagData)).toContainEqual({ itemId: STONE, itemNum: 1, itemUUID: 1, itemPrice: 5000 });
  expect([inBag(STONE), inBag(TOMATO), closeCb.mock.calls.length, goneCb.mock.calls.length]).toEqual([1, 0, 1, 1]);
  await tap("$getAwardBtn");
  expect([inBag(TOMATO), Core.data.owedRewards]).toEqual([1, []]);
});

it.each([
  [5, "none", 0],
  [6, "down", 125],
])("%d items: the list runs %s", async (count, runs, y) => {
  GameUtil.showReward(Core.data.owe(items(...Array(count).fill(CORN))));
  await pass(1);
  const view = dialog()!.getComponentInChildren(ScrollView)!;
  expect([view.runs, view.content!.y]).toEqual([runs, y]);
});
