import { expect, test, vi } from "vitest";
import { BUILDING_ID, COMMAND_TYPE, Core, Dao, GUIDE_STAGE, LAYER, MESSAGE_TYPE, UI_PATH } from "../../core";
import { openGame, pass } from "../../core/pages/test-pages";
import { addMerchantIndent } from "../../core/rules/orders/story-order";
import { createTaskData } from "../../core/rules/tasks/task-records";
import type { WishPage } from "./wish-page";
import { wishPage } from "./wish-page.layout";

async function open(taskId: number): Promise<WishPage> {
  await openGame([UI_PATH.WishPage, wishPage]);
  createTaskData(taskId);
  return (await Core.ui.openPage<WishPage>(LAYER.WINDOW_LAYER, UI_PATH.WishPage))!;
}

test("the tutorial points at the free wish first, and at the paid one after four", async () => {
  const page = await open(Dao.wishGuideTaskId);
  Core.guide.init(GUIDE_STAGE.wish);
  const fingers = vi.spyOn(Core.guide, "addFingerClick");
  await pass();
  const pointed = [fingers.mock.lastCall?.[1]];
  Core.data.addItem(70016);
  for (let taken = 1; taken <= 4; taken++) {
    fingers.mockClear();
    Core.guide.refreshGuideStep(GUIDE_STAGE.wish);
    pointed.push(fingers.mock.lastCall?.[1]);
  }
  const [free, paid] = ["openOneBtn", "openFiveBtn"].map((key) => page.rc.get(key));
  expect(pointed).toEqual([free, undefined, undefined, undefined, paid]);
  for (const itemId of [70017, 70018, 70019]) Core.data.addItem(itemId);
  page.refreshGuide();
  expect(Core.guide.isFinishGuide(GUIDE_STAGE.wish)).toBe(true);
});

test("the hunt has an arrow after a hint message, and another for an order there", async () => {
  const page = await open(Dao.wishGuideTaskId);
  await pass();
  const addUI = vi.spyOn(Core.ui, "addUI").mockImplementation(() => new Promise(() => {}));
  const tell = (buildingId: BUILDING_ID) => {
    addUI.mockClear();
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.refreshBuildingHint, { buildingId, buildingHintType: 1 });
    return addUI.mock.calls.filter(([node]) => node === page.rc.get("huntBtn")).length;
  };
  expect([tell(BUILDING_ID.shop), tell(BUILDING_ID.hunt)]).toEqual([0, 1]);
  const order = Core.config.get("Indent").find(({ BuildId }) => BuildId === BUILDING_ID.hunt)!;
  addMerchantIndent(order.IndentId);
  expect([tell(BUILDING_ID.shop), tell(BUILDING_ID.hunt)]).toEqual([1, 2]);
});
