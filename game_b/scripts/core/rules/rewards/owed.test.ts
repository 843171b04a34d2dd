import { beforeEach, expect, test, vi } from "vitest";
import { loop } from "#engine/time";
import { Core } from "../../core";
import { DATA_NAME } from "../../save/data-name";
import { createTaskData } from "../tasks/task-records";
import { callLog, startGame } from "../test-game";
import { payOwedRewards, payReward } from "./owed";

const [STONE, PEN] = [120001, 51029];

beforeEach(() => startGame());

test("a reward is paid once, with the dialog's factor", async () => {
  const reward = Core.data.owe([
    { itemId: STONE, itemNum: 1, itemPrice: 5000 },
    { itemId: PEN, itemNum: 3 },
  ]);
  const closeCb = vi.fn();
  expect([payReward(reward, 2, closeCb), payReward(reward, 1, closeCb)]).toEqual([true, false]);
  expect(closeCb).toHaveBeenCalledTimes(1);
  expect(Core.data.get(DATA_NAME.bagData)).toEqual([
    { itemId: STONE, itemNum: 1, itemUUID: 1, itemPrice: 5000 },
    { itemId: STONE, itemNum: 1, itemUUID: 2, itemPrice: 5000 },
    { itemId: PEN, itemNum: 6 },
  ]);
  await loop.step(0.3);
  expect(callLog).toEqual(["tutorial jade ends", "获得黑乌砂皮x2", "获得旧钢笔x6"]);
});

test("unpaid rewards are paid at the start, and receiving seeds continues the farm's tutorial", () => {
  createTaskData(10056);
  const guide = Core.data.get(DATA_NAME.farmGuideData);
  guide.step = 2;
  for (const itemId of [PEN, STONE]) Core.data.owe([{ itemId, itemNum: 1 }]);
  payOwedRewards();
  expect(Core.data.owedRewards).toEqual([]);
  expect([PEN, STONE].map((id) => Core.data.getItem(id).itemNum)).toEqual([1, 1]);
  expect(guide).toEqual({ bFinish: false, step: 3 });
});
