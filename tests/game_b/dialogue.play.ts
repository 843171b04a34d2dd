import { expect, type Game, playThrough } from "#tests/play";
import { startOn } from "./open-page";

const words = async (game: Game) => (await game.find("DialoguePage2/dialogLb"))?.text;
const record = async (game: Game) => JSON.parse((await game.storage()).pebko_localData);

/** Two taps: the line stands whole, the next one begins. */
async function next(game: Game, lines = 1): Promise<void> {
  for (let i = 0; i < lines * 2; i++) await game.tap("DialoguePage2");
}

playThrough("game_b", "a scene at home", async (game) => {
  await startOn(game, "scene-10002");
  await game.until("DialoguePage2");
  await game.step(1);
  await game.shot("mine");
  await next(game);
  await game.step(1.5);
  await game.shot("hers");
  await next(game, 8);
  await game.step(1);
  await game.shot("told");
  await game.until(async () => !(await game.find("DialoguePage2")));
  expect((await record(game)).coinData.goldNum).toBe(2060);
});

playThrough("game_b", "a scene that was broken off gives nothing twice", async (game) => {
  await startOn(game, "scene-10004");
  await game.until("DialoguePage2/blackLb");
  await game.step(1.5);
  await game.shot("narration");
  await game.until("DialoguePage2/dialogLb");
  await game.step(1);
  await next(game, 4);
  await game.reload();
  await game.until("DialoguePage2/blackLb");
  await game.until("DialoguePage2/dialogLb");
  await next(game, 3);
  await game.step(1);
  await game.shot("ring");
  expect(await words(game)).toContain("我妈的");
  expect((await record(game)).bagData).toContainEqual({ itemId: 9001, itemNum: 1 });
});
