import { expect, type Game, playThrough } from "#tests/play";
import { grindLevel, moveBlank, swipe } from "./grind";
import { owning, record, saved, start, TODAY, use } from "./screens";

/** So difficult that a broken blank loses. The next level opens chests. */
const LEVEL = 701;
const [NEXT, LAST] = [LEVEL + 1, LEVEL + 2];
/** The only skin that isn't owned, and can be tried. */
const TRIAL = 8;
const PLAYER = {
  level: LEVEL,
  lastlevel: 1,
  lastsignday: TODAY,
  skindata: owning(0, 1, 2, 3, 4, 5, 6, 7, 9, 10, 11),
};

/** Returns what the player has after a restart with this storage. */
async function restartWith(game: Game, storage: Record<string, string>): Promise<number[]> {
  await game.restartWith(storage);
  await start(game);
  const { level, mygoldnum, shiyongskin } = await record(game);
  expect((await game.find("main/level/num"))?.text).toBe(`${level}`);
  return [level, mygoldnum, shiyongskin];
}

playThrough(
  "game_d",
  "whenever the page is closed, a won level stays won, and everything is paid once",
  { storage: saved(PLAYER) },
  async (game) => {
    const seen: Record<string, number> = {};
    const note = async (prize: string, path: string) => {
      await game.until(path);
      seen[prize] = Number(/\d+/.exec((await game.find(path))!.text!)![0]);
    };
    const touch = () => game.tap({ x: 195, y: 422 }).then(() => game.step(0.6));

    const tryOut = async () => {
      await touch();
      await use(game, "_shiyong/vedio");
    };
    const lose = async () => {
      await moveBlank(game, [
        { x: 0, y: 1.5 },
        { x: 0, y: 0.1 },
      ]);
      await game.step(0.2);
    };
    const spin = async () => {
      await game.step(1.6);
      await use(game, "_zhuanpan/free");
    };
    const double = async () => {
      await note("wheel", "_onemore/num");
      await game.step(0.6);
      await use(game, "_onemore/vedio");
    };
    const openLuckyChest = async () => {
      await game.step(1.6);
      await use(game, "_luckbox/click");
      await note("luck", "_onemore/num");
    };
    const multiply = async () => {
      await use(game, "_onemore/skip");
      await note("times", "moreget/num");
      await use(game, "win/moreget");
    };
    const refuse = async () => {
      await game.until("unlockbox");
      await use(game, "unlockbox/skip");
    };
    const goOn = async () => {
      await game.step(1.6);
      await use(game, "_zhuanpan/close");
      await use(game, "win/next");
    };

    const doubled = () => 2 * seen.wheel;
    const won = () => doubled() + seen.win;
    const lucky = () => won() + seen.luck;
    const multiplied = () => doubled() + seen.luck + seen.win * seen.times;
    const withKey = () => multiplied() + seen.key + 1000;
    const withSecond = () => withKey() + 1500;

    /** Each moment, how the player gets there, and what is there after a restart: the level, the gold, the trial skin. */
    const moments: [name: string, play: () => Promise<unknown>, due: () => number[]][] = [
      ["a trial skin is paid for", tryOut, () => [LEVEL, 0, TRIAL]],
      ["the blank is broken", lose, () => [LEVEL, 0, TRIAL]],
      ["the failure is shown", () => game.until("_finish/fail"), () => [LEVEL, 0, TRIAL]],
      ["the wheel turns", spin, () => [LEVEL, seen.wheel, TRIAL]],
      ["its prize is doubled", double, () => [LEVEL, doubled(), TRIAL]],
      ["the level starts again", () => use(game, "fail/retry"), () => [LEVEL, doubled(), TRIAL]],
      ["the blade is carved", () => grindLevel(game, 1), () => [NEXT, won(), TRIAL]],
      ["the target waits", () => game.until("main/tip"), () => [NEXT, won(), TRIAL]],
      ["the target is cut", () => swipe(game, 0), () => [NEXT, won(), -1]],
      ["the tool is celebrated", () => game.step(3), () => [NEXT, won(), -1]],
      ["the bar runs", () => game.until("_finish"), () => [NEXT, won(), -1]],
      ["the win is shown", () => note("win", "win/goldnum"), () => [NEXT, won(), -1]],
      ["the lucky chest is open", openLuckyChest, () => [NEXT, lucky(), -1]],
      ["the win is multiplied", multiply, () => [NEXT, multiplied(), -1]],
      ["the key is carved", () => grindLevel(game, 10), () => [LAST, withKey(), -1]],
      ["another chest is offered", () => game.until("unlockbox"), () => [LAST, withKey(), -1]],
      ["it is paid for", () => game.tap("unlockbox/vedio"), () => [LAST, withSecond(), -1]],
      ["the last one is refused", refuse, () => [LAST, withSecond(), -1]],
      ["the key's win is shown", () => note("key", "win/goldnum"), () => [LAST, withSecond(), -1]],
      ["the next level starts", goOn, () => [LAST, withSecond(), -1]],
    ];

    await start(game);
    const stores: Record<string, string>[] = [];
    for (const [, play] of moments) {
      await play();
      stores.push(await game.storage());
    }
    const outcomes = new Map<string, number[]>();
    for (const [index, [name, , due]] of moments.entries()) {
      const key = JSON.stringify(stores[index]);
      if (!outcomes.has(key)) outcomes.set(key, await restartWith(game, stores[index]));
      expect(outcomes.get(key), name).toEqual(due());
    }
  },
);
