import { expect, type Game, playThrough } from "#tests/play";
import { openPage } from "./open-page";

const PAGE = "stall/page/StallPage";
const record = async (game: Game) => JSON.parse((await game.storage()).pebko_localData);

playThrough("game_b", "the ring is set out, a customer buys it, and the task is done", async (game) => {
  await openPage(game, PAGE, { save: "ring" });
  await game.step(0.6);
  await game.shot("taught to set out");
  await game.tap("StallPage/StallItem_1");
  await game.until("BagPage2/BagItem");
  await game.step(1);
  await game.tap("BagPage2/BagItem");
  await game.until("BagDetailPage/sureBtn");
  await game.step(1);
  await game.tap("BagDetailPage/sureBtn");
  await game.until(async () => !(await game.find("BagPage2")));
  await game.step(0.5);
  await game.shot("set out");
  await game.until("StallPage/StallRole/dialogNd");
  await game.step(1);
  await game.shot("somebody wants it");
  await game.tap("StallPage/StallRole/dialogNd");
  await game.step(0.4);
  await game.shot("sold");
  await game.until("TaskFinishUI");
  await game.step(0.3);
  const [task, message] = [(await game.find("TaskFinishUI/taskBar"))!, (await game.find("DialogToast"))!];
  expect(message.y).toBeGreaterThan(task.y + task.height);
  const { coinData, taskDataArr } = await record(game);
  expect(coinData.goldNum).toBe(10_000);
  expect(taskDataArr.find(({ taskId }: { taskId: number }) => taskId === 10005).bFinished).toBe(true);
});

playThrough("game_b", "prices are raised, and all that is on display is sold at once", async (game) => {
  await openPage(game, PAGE, { save: "middle" });
  for (const [slot, item] of [3, 8, 20].entries()) {
    await game.tap(`StallPage/StallItem_${slot + 1}`);
    await game.until("BagPage2/BagItem");
    await game.step(0.8);
    await game.tap(`BagPage2/BagItem[${item}]`);
    await game.until("BagDetailPage/sureBtn");
    await game.step(0.5);
    await game.tap("BagDetailPage/sureBtn");
    await game.until(async () => !(await game.find("BagPage2")));
  }
  await game.tap("StallPage/StallItem_4");
  await game.tap("StallPage/raisePriceBtn");
  await game.step(8);
  await game.shot("customers");
  // A tap on customers counts as one on their bubbles.
  const { goldNum } = (await record(game)).coinData;
  const bubble = (await game.find("StallPage/StallRole/dialogNd"))!;
  const body = { x: bubble.x + bubble.width / 2, y: bubble.y + bubble.height * 1.6 };
  await game.drag([body, body], 0.1);
  expect((await record(game)).coinData.goldNum).toBeGreaterThan(goldNum);
  await game.step(0.25);
  await game.shot("sold one");
  const before = await record(game);
  await game.tap("StallPage/sellAllBtn");
  await game.step(0.5);
  await game.shot("all sold");
  const after = await record(game);
  const count = ({ bagData }: { bagData: { itemNum: number }[] }) =>
    bagData.reduce((sum, { itemNum }) => sum + itemNum, 0);
  expect(count(before) - count(after)).toBe(8);
  expect(after.coinData.goldNum).toBeGreaterThan(before.coinData.goldNum);
  expect(after.stallPosDataArr[3]).toEqual({ id: 4, bUnlock: true });
});
