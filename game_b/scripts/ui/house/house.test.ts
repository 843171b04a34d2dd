import { beforeEach, expect, it } from "vitest";
import { fastForward, fastForwardToScene } from "../../../trial/fast-forward";
import { Core, DATA_NAME, Dao, GameUtil, LAYER, UI_PATH } from "../../core";
import { openGame, pageFor, pass } from "../../core/pages/test-pages";
import { housePage } from "./house-page.layout";

const WINDOWS = [UI_PATH.GamePlanPage, UI_PATH.DownstairsPage].map((path) => pageFor(path));

beforeEach(() => openGame([UI_PATH.HousePage, housePage], ...WINDOWS));

async function enter(): Promise<void> {
  await Core.ui.openPage(LAYER.MAIN_LAYER, UI_PATH.HousePage);
  await pass(1);
}

const widget = (name: string) => Core.ui.getLayer(LAYER.MAIN_LAYER)!.getChildByPath(`HousePage/${name}`)!;

it("opens the roadmap only at the first entry, and never in test mode", async () => {
  const seen: boolean[] = [];
  for (const bTest of [true, false, false]) {
    Dao.bTest = bTest;
    await enter();
    seen.push(Core.ui.isExistPage(UI_PATH.GamePlanPage));
    Core.ui.closePage(UI_PATH.GamePlanPage);
    Core.ui.closePage(UI_PATH.HousePage);
    await pass(1);
  }
  expect(seen).toEqual([false, true, false]);
});

it("goes downstairs if the story continues there", async () => {
  Core.data.set(DATA_NAME.bFirstEnterGame, { value: false });
  fastForwardToScene(10076);
  await enter();
  const button = widget("asks/$goDownstairsBtn");
  expect(button.active).toBe(true);
  button.emit("click");
  expect(button.active).toBe(false);
  await pass(2);
  expect(Core.ui.isExistPage(UI_PATH.DownstairsPage)).toBe(true);
  expect(GameUtil.isFinishDialogue(10076)).toBe(false);
  // The dialogue couldn't be loaded.
  Core.ui.closePage(UI_PATH.DownstairsPage);
  await pass(1);
  expect(button.active).toBe(true);
});

it("shows what the heroine gets as soon as she has it", async () => {
  const TO_FURNISH = 11014;
  Core.data.set(DATA_NAME.bFirstEnterGame, { value: false });
  Core.data.set(DATA_NAME.currHousePropertyId, { value: 2 });
  fastForward(TO_FURNISH);
  await enter();
  const gift = () => widget("room/$thingsLayer/things_2/$giftsLayer/gift_11014").isLive;
  const before = gift();
  for (const [itemId] of Core.config.getTaskConfig(TO_FURNISH)!.Requirement!) Core.data.addItem(itemId);
  widget("asks/$submitTaskBtn").emit("click");
  expect([before, gift()]).toEqual([false, true]);
});
