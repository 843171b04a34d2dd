import { expect, type Game, type PlayOptions, playThrough, shows } from "#tests/play";
import { modelOfLevel } from "../../game_d/levels";
import { grindLevel, moveBlank, onSwipe, swipe } from "./grind";
import { gold, leaveMenu, saved, start } from "./screens";

const atLevel = (level: number, usingskin = 0): PlayOptions => ({
  storage: saved({ level, lastlevel: modelOfLevel(level), usingskin }),
});

async function begin(game: Game): Promise<void> {
  await start(game);
  await game.step(0.5);
  await leaveMenu(game);
}

async function scoreShown(game: Game, half: "win" | "fail"): Promise<number> {
  await game.until(`_finish/${half}`);
  return Number(/(\d+)%/.exec((await game.find(`_finish/${half}/score`))?.text ?? "")?.[1]);
}

async function slash(game: Game, degrees: number): Promise<void> {
  await game.until("main/tip");
  await swipe(game, degrees);
  await game.step(0.85);
  await game.shot(`cut at ${degrees}`);
}

playThrough("game_d", "level 1, from the block to the score", async (game) => {
  await begin(game);
  await game.shot("block");
  expect(await shows(game, "draghint")).toBe(true);
  await grindLevel(game, 1, { midway: (step) => game.shot(`step ${step + 1}`) });
  expect(await shows(game, "draghint")).toBe(false);
  await game.step(0.25);
  await game.shot("the blade appears");
  await game.step(0.6);
  await game.shot("handle");
  await game.step(0.7);
  await game.shot("beside its model");
  await game.until("main/tip");
  await game.step(0.8);
  await game.shot("target");
  await slash(game, 0);
  await game.step(2.5);
  await game.shot("cheers");
  expect(await scoreShown(game, "win")).toBeGreaterThanOrEqual(99);
});

for (const [degrees, skin] of [
  [90, 6],
  [45, 2],
  [135, 1],
])
  playThrough("game_d", `a swipe at ${degrees} degrees`, atLevel(1, skin), async (game) => {
    await begin(game);
    await grindLevel(game, 1);
    await game.until("main/tip");
    await game.drag([onSwipe(game, degrees, -1), onSwipe(game, degrees, 0)], 0.2, { lift: false });
    const { x, y, width, height } = (await game.find("waveline"))!;
    const middle = onSwipe(game, degrees, -0.5);
    expect(Math.hypot(x + width / 2 - middle.x, y + height / 2 - middle.y)).toBeLessThan(5);
    expect(await shows(game, "main/tip")).toBe(false);
    await game.shot("line");
    await swipe(game, degrees, { press: false });
    await game.step(0.85);
    await game.shot(`cut at ${degrees}`);
    expect(await scoreShown(game, "win")).toBeGreaterThanOrEqual(99);
  });

playThrough("game_d", "level 5 is turned over, and gets a second blade", atLevel(5, 3), async (game) => {
  await begin(game);
  await grindLevel(game, 4, {
    midway: (step) => game.shot(`step ${step + 1}`),
    afterStep: async (step) => step === 0 && game.step(0.15).then(() => game.shot("turning over")),
  });
  await game.step(1.8);
  await game.shot("two blades");
  await game.until("main/tip");
  await game.shot("target");
  await slash(game, -45);
  expect(await scoreShown(game, "win")).toBeGreaterThanOrEqual(95);
});

playThrough("game_d", "wood that is left glows, and a cut through breaks the blank", atLevel(7), async (game) => {
  await begin(game);
  await moveBlank(game, [
    { x: 0, y: 1.5 },
    { x: 0, y: 0.78 },
    { x: 0, y: 1.2 },
  ]);
  await game.step(0.25);
  await game.shot("wood is left");
  await moveBlank(game, [
    { x: 0, y: 1.2 },
    { x: 0.1, y: 0.6 },
    { x: 0.1, y: 0.305 },
  ]);
  await game.shot("cut through");
  await game.step(0.25);
  await game.shot("the piece falls");
  await game.step(1.2);
  await game.shot("what is left");
  expect(await scoreShown(game, "fail")).toBeLessThan(60);
});

playThrough("game_d", "level 3 opens three chests", atLevel(3), async (game) => {
  await begin(game);
  await grindLevel(game, 5, { midway: async (step) => step === 3 && game.shot("teeth") });
  await game.step(4.85);
  await game.shot("at the lock");
  await game.step(0.1);
  await game.shot("turning");
  await game.step(0.5);
  await game.shot("first chest");
  for (const chest of ["second", "third"]) {
    await game.until("unlockbox");
    await game.step(0.5);
    await game.shot(`${chest} offered`);
    await game.tap("unlockbox/vedio");
    await game.step(2.35);
    await game.shot(`${chest} chest`);
  }
  expect(await scoreShown(game, "win")).toBeGreaterThanOrEqual(95);
  expect(await gold(game)).toBe(4500 + Number((await game.find("win/goldnum"))?.text));
});
