import { expect, type Game, playThrough } from "#tests/play";
import { openPage, startOn } from "./open-page";

const record = async (game: Game) => JSON.parse((await game.storage()).pebko_localData);

/** Taps until a line starts with this text. */
async function readTo(game: Game, words: string): Promise<void> {
  await game.until(async () => {
    const line = await game.find("DialoguePage2/dialogLb");
    if (line?.visible && line.text?.startsWith(words)) return true;
    await game.tap("DialoguePage2");
    return false;
  });
}

playThrough("game_b", "a scene at home", async (game) => {
  const isInBed = async () => (await game.find("HousePage/bedSkel"))?.visible ?? false;
  await startOn(game, "scene-10002");
  await game.until("DialoguePage2");
  await game.step(1);
  await game.shot("mine");
  await readTo(game, "灯照");
  await game.step(1);
  await game.shot("hers");
  expect(await isInBed()).toBe(false);
  await readTo(game, "别浪费");
  await game.tap("DialoguePage2");
  await game.tap("DialoguePage2");
  await game.step(3);
  await game.shot("told");
  await game.until(async () => !(await game.find("DialoguePage2")));
  expect((await record(game)).coinData.goldNum).toBe(2060);
  expect(await isInBed()).toBe(true);
});

playThrough("game_b", "a scene that was broken off gives nothing twice", async (game) => {
  await startOn(game, "scene-10004");
  for (let round = 0; round < 2; round++) {
    await game.until("DialoguePage2");
    await readTo(game, "我妈的");
    expect((await record(game)).bagData).toContainEqual({ itemId: 9001, itemNum: 1 });
    if (round === 0) await game.reload();
  }
  await game.step(1);
  await game.shot("ring");
});

playThrough("game_b", "the street before the home is left with its scene, or at once without one", async (game) => {
  const isBack = async () => !(await game.find("DownstairsPage"));
  await openPage(game, "downstairs/page/DownstairsPage", { save: "scene-10076" });
  await game.until("DialoguePage2");
  await readTo(game, "我是讲道理");
  await game.step(1);
  await game.shot("uncle");
  while (await game.find("DialoguePage2")) await game.tap("DialoguePage2");
  await game.until(isBack);
  await openPage(game, "downstairs/page/DownstairsPage", { save: "middle" });
  await game.shot("street");
  await game.until(isBack);
});
