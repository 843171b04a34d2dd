import { expect, playThrough } from "#tests/play";
import { answer, followPaw, NEW_PLAYER, openShop, record, started } from "./shop-steps";
import { pricesOf, scrapeOpen, slide } from "./workshop-steps";

playThrough("game_a", "a new player follows the paw", NEW_PLAYER, async (game) => {
  const look = async (tip: string) => {
    await game.until(() => game.says(tip), 3);
    await game.step(0.3);
    await game.shot(tip);
  };
  await started(game);
  await look("点击原石选购");
  await followPaw(game, "点击原石选购");
  await answer(game, true);
  await look("点击开石");

  // After a reload the tutorial continues at the same step.
  await game.reload();
  await openShop(game);
  await followPaw(game, "点击开石");
  await look("选择原石");
  await followPaw(game, "选择原石");
  await look("长按开始打磨");
  await slide(game, "size", 1);
  await scrapeOpen(game);
  expect(await game.says("长按开始打磨")).toBe(false);
  await look("选择器型");
  await followPaw(game, "选择器型");
  await game.shot("done");
  expect([(await record(game)).guide, await game.says("选择器型")]).toEqual([6, false]);

  // The first stone makes a profit with the first bracelet.
  await game.step(0.8);
  await game.shot("profit");
  expect((await pricesOf(game)).profit).toBeGreaterThan(0);
});
