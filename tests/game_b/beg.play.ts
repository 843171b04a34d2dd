import { expect, type Game, playThrough } from "#tests/play";
import { openPage } from "./open-page";

const GIVE = "BegPage/giveAlmsBtn";

async function stored(game: Game) {
  const { coinData, taskDataArr } = JSON.parse((await game.storage()).pebko_localData);
  const done = taskDataArr.filter(({ bFinished }: { bFinished: boolean }) => bFinished);
  return { gold: coinData.goldNum, lastDone: done.at(-1).taskId };
}

playThrough("game_b", "alms are paid once, and the story goes on", async (game) => {
  await openPage(game, "beg/page/BegPage", { save: "alms" });
  await game.step(0.5);
  await game.shot("beggar");
  await game.tap(GIVE);
  await game.tap(GIVE);
  await game.step(0.35);
  await game.shot("coins fall");
  await game.step(0.9);
  await game.shot("thanks");
  await game.until(async () => (await game.find(GIVE))?.enabled);
  expect(await stored(game)).toEqual({ gold: 17_000, lastDone: 10022 });
  await game.tap("BegPage/throwEggBtn");
  await game.step(0.25);
  await game.shot("egg");
  await game.step(0.25);
  await game.shot("splash");
});

playThrough("game_b", "the story's two beggars quarrel; a reload doesn't cost their alms again", async (game) => {
  const give = async () => {
    await openPage(game, "beg/page/BegPage");
    await game.tap(GIVE);
    await game.until("BegPage/plotLayer_2");
  };
  await openPage(game, "beg/page/BegPage", { save: "twoBeggars" });
  await game.tap("BegPage/BegRoleItem");
  await game.step(0.3);
  await game.shot("two beggars");
  await give();
  await game.reload();
  await give();
  await game.step(0.52);
  await game.shot("kick");
  await game.step(1.2);
  await game.shot("down");
  await game.until(GIVE);
  await game.shot("afterwards");
  expect(await stored(game)).toEqual({ gold: 15_000, lastDone: 10055 });
});
