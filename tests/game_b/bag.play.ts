import { expect, playThrough } from "#tests/play";
import { openPage } from "./open-page";

const swipe = (from: number, to: number) => [from, to].map((y) => ({ x: 140, y }));

playThrough("game_b", "the bag shows all that is held, and a drag picks nothing", async (game) => {
  await openPage(game, "bag/page/BagPage", { save: "end" });
  await game.step(0.5);
  await game.shot("bag");
  await game.tap("BagPage/BagItem[2]");
  await game.step(0.5);
  await game.shot("detail");
  expect((await game.find("BagDetailPage/sureBtn"))?.visible).toBe(false);
  await game.tap("BagDetailPage/closeBtn");
  await game.step(0.5);

  await game.drag(swipe(640, 300), 0.15);
  await game.step(0.2);
  await game.drag(swipe(640, 620), 0.1);
  await game.step(1.5);
  await game.shot("scrolled");
  expect(await game.find("BagDetailPage")).toBeNull();
  await game.tap("BagPage/typeBtn4");
  await game.step(0.5);
  await game.shot("others");
});

const USES = ["上货", "种植", "切割", "雕刻", "拍卖"];

playThrough("game_b", "the bag serves each of its five uses", async (game) => {
  for (const [index, action] of USES.entries()) {
    const data = { bagType: index + 1, stallPosId: 1, farmPosId: 1, autionStallId: 1 };
    await openPage(game, "bag/page/BagPage2", { save: "end", data });
    await game.step(0.3);
    await game.shot(`${index + 1}`);
    await game.tap("BagPage2/BagItem");
    await game.until(() => game.says(action));
    await game.step(0.4);
    if (index === 2) await game.shot("stone");
    await game.tap("BagDetailPage/sureBtn");
    await game.until(async () => !(await game.find("BagPage2")));
  }
});
