import { expect, playThrough } from "#tests/play";
import { openPage } from "./open-page";

playThrough("game_b", "a street is panned from anywhere, also from a building", async (game) => {
  const streetX = async () => (await game.find("SlumPage/street"))!.x;
  await openPage(game, "slum/page/SlumPage", { save: "start" });
  await game.shot("start");

  const before = await streetX();
  const shop = (await game.find("SlumPage/shop"))!;
  const from = { x: shop.x + shop.width / 2, y: shop.y + shop.height / 2 };
  await game.drag([from, { x: from.x + 90, y: from.y }], 0.2);
  expect(await streetX()).toBeGreaterThan(before + 80);
  await game.drag([from, { x: from.x + 380, y: from.y }], 0.2);
  await game.drag([from, { x: from.x + 380, y: from.y }], 0.2);
  expect(await streetX()).toBeCloseTo(0, 0); // its edge stops at that of the screen
  await game.step(0.5);
  expect(await game.find("ShopPage")).toBeNull();
  await game.shot("left end");

  await game.tap("SlumPage/quarry");
  await game.until(() => game.says("暂未开放"));
});

playThrough("game_b", "three boards lie on the mountain for the first task", async (game) => {
  await openPage(game, "slum/page/SlumPage", { save: "start" });
  const { x, y, width, height } = (await game.find("SlumPage/mountain"))!;
  const middle = { x: x + width / 2, y: y + height / 2 };
  // A tap counts even if the finger moves a little.
  await game.drag([middle, { x: middle.x + 20, y: middle.y }, middle], 0.2);
  await game.until("MountainPage");
  await game.step(0.5);
  await game.shot("boards");
  for (const board of [1, 2, 3, 4]) {
    // After the third board, the spotlight shows the way back.
    if (board < 4) await game.tap(`MountainPage/board_${board}`);
    await game.step(0.4);
  }
  const { bagData, taskDataArr } = JSON.parse((await game.storage()).pebko_localData);
  expect(bagData).toContainEqual({ itemId: 9003, itemNum: 3 });
  expect(taskDataArr.at(-1).taskId).toBe(10002);
  await game.tap("MountainPage/backBtn");
  await game.until(async () => !(await game.find("MountainPage")));
});

playThrough("game_b", "a building is bought, and earns", async (game) => {
  await openPage(game, "slum/page/SlumPage", { save: "contract" });
  await game.step(1);
  await game.shot("for sale");
  await game.tap("SlumPage/farm");
  await game.until("ContractPage");

  await openPage(game, "richArea/page/RichAreaPage", { save: "middle" });
  await game.step(0.5);
  await game.shot("rich district, closed");
  await openPage(game, "richArea/page/RichAreaPage", { save: "end" });
  await game.until("RichAreaPage/auction/BuildEarningItem");
  await game.step(2);
  await game.shot("rich district, earning");
});

playThrough("game_b", "in the refuge the goods are handed in", async (game) => {
  await openPage(game, "slum/page/SlumPage", { save: "10133" });
  await game.tap("SlumPage/stall");
  await game.until(() => game.says("请先完成避难所任务"));
  await game.shot("rain");
  await game.tap("SlumPage/refugeBtn");
  await game.until("RefugePage");
  await game.step(1);
  const { taskDataArr } = JSON.parse((await game.storage()).pebko_localData);
  expect(taskDataArr.find(({ taskId }: { taskId: number }) => taskId === 10133).bFinished).toBe(true);

  await openPage(game, "refuge/page/RefugePage", { save: "10135" });
  await game.shot("refuge");
  await game.tap("RefugePage/submitTaskBtn");
  await game.step(0.2);
  expect((await game.find("RefugePage/submitTaskBtn"))?.visible ?? false).toBe(false);

  // Returning is a separate task, which is finished on arrival.
  await openPage(game, "slum/page/SlumPage", { save: "10136" });
  expect(JSON.parse((await game.storage()).pebko_localData).lastTaskId).toBe(10136);
});

playThrough("game_b", "the mark over a building opens it, as the building does", async (game) => {
  const [slum, rich] = ["slum/page/SlumPage", "richArea/page/RichAreaPage"];
  for (const [district, task, opened] of [
    [slum, "10056", "FarmPage"],
    [slum, "10043", "FisheryPage"],
    [slum, "10044", "WishPage"],
    [rich, "10119", "JadeSculpturePage"],
  ] as const) {
    await openPage(game, district, { save: task });
    await game.until("BuildHintItem/icon_1");
    await game.step(1);
    const { x, y, width, height } = (await game.find("BuildHintItem/icon_1"))!;
    const head = { x: x + width / 2, y: y + height * 0.3 };
    await game.drag([head, head], 0.1);
    await game.until(opened);
  }
  // This mark stands above its button.
  await openPage(game, "wish/page/WishPage", { save: "10044" });
  await game.tap("WishPage/huntBtn/BuildHintItem");
  await game.until("HuntPage");
});
