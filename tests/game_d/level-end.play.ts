import { expect, type Game, playThrough, shows } from "#tests/play";
import { grindLevel, moveBlank, swipe } from "./grind";
import { gold, leaveMenu, missions, owning, record, saved, start, TODAY, use } from "./screens";

/** A level that is so difficult that a broken blank loses. */
const LATE_LEVEL = { level: 700, lastlevel: 1 };

async function winLevel(game: Game, pause?: (moment: string) => Promise<unknown>): Promise<number> {
  await grindLevel(game, (await record(game)).lastlevel);
  await game.until("main/tip");
  await pause?.("swipe hint");
  await swipe(game, 0);
  await game.until("_finish");
  await pause?.("the bar runs");
  await game.until("_finish/win");
  return Number((await game.find("win/goldnum"))?.text);
}

async function loseLevel(game: Game): Promise<void> {
  await game.step(0.5 * 4);
  await moveBlank(game, [
    { x: 0, y: 1.5 },
    { x: 0, y: 0.1 },
  ]);
  await game.until("_finish/fail");
}

/** Waits for the bonus, which covers the result after a second or a touch. */
async function awaitBonus(game: Game, slot: string, touches = false): Promise<void> {
  expect(await shows(game, `${slot}/bg`), slot).toBe(false);
  if (touches) await game.tap({ x: 195, y: 600 });
  await game.step(touches ? 0.4 : 1.6);
  expect(await shows(game, `${slot}/bg`), slot).toBe(true);
  expect(await shows(game, "_finish/back"), "buttons below the bonus").toBe(false);
}

async function levelShown(game: Game): Promise<number> {
  return Number((await game.find("main/level/num"))?.text);
}

playThrough("game_d", "two wins, their bonuses and their ways on", async (game) => {
  await start(game);
  await leaveMenu(game);
  const first = await winLevel(game, (moment) => game.step(0.4).then(() => game.shot(moment)));
  expect(await record(game)).toMatchObject({ level: 2, lastlevel: 2, mygoldnum: first });
  expect((await game.find("mygold/bg/num"))?.text).toBe("0");
  await awaitBonus(game, "_zhuanpan");
  await use(game, "_zhuanpan/close");
  await game.shot("won");
  const times = Number((await game.find("moreget/num"))?.text);
  await use(game, "win/moreget");
  expect([await gold(game), await levelShown(game), await shows(game, "_shiyong")]).toEqual([first * times, 2, false]);

  const second = await winLevel(game);
  await awaitBonus(game, "_spskin", true);
  await use(game, "_spskin/close");
  await use(game, "_luckbox/get");
  await game.shot("luck box");
  await use(game, "_luckbox/click");
  const luck = Number((await game.find("_onemore/num"))?.text?.slice(1));
  expect([500, 1000, 1500]).toContain(luck);
  await use(game, "_onemore/skip");
  await use(game, "win/next");
  await game.step(0.3);
  await game.shot("trial skin");
  await use(game, "_shiyong/vedio");
  expect([await gold(game), await levelShown(game)]).toEqual([first * times + luck + second, 3]);
  expect(await missions(game)).toMatchObject({ box: [5, 1, 0], vedio: [6, 3, 0] });
  expect((await record(game)).skindata).toEqual(owning(0));
});

const NEARLY_THE_DUCK = {
  ...LATE_LEVEL,
  mygoldnum: 499,
  skindata: owning(0, 9, 11),
  spskins: [3, 2, 3, 0, 0, 0, 0, 0, 0],
};

playThrough(
  "game_d",
  "failures: skipped, played again, left for home",
  { storage: saved(NEARLY_THE_DUCK) },
  async (game) => {
    await start(game);
    await leaveMenu(game);
    await loseLevel(game);
    await awaitBonus(game, "_zhuanpan");
    await use(game, "_zhuanpan/close");
    await game.shot("failed");
    await use(game, "fail/skip");
    expect([await levelShown(game), await gold(game), (await missions(game)).skip]).toEqual([701, 499, [2, 1, 0]]);

    await loseLevel(game);
    await awaitBonus(game, "_spskin");
    await game.shot("special skin");
    await use(game, "_spskin/vedio");
    expect(await record(game)).toMatchObject({ usingskin: 10, skindata: owning(0, 9, 10, 11) });
    await use(game, "_getview/click");
    await use(game, "fail/skip");
    await game.shot("skip for gold");
    expect(await record(game)).toMatchObject({ level: 701, mygoldnum: 499 });
    const { lastlevel } = await record(game);
    await use(game, "fail/retry");
    await use(game, "_shiyong/close");
    expect(await record(game)).toMatchObject({ level: 701, lastlevel });

    await loseLevel(game);
    await awaitBonus(game, "_zhuanpan");
    await use(game, "_zhuanpan/close");
    await use(game, "fail/back");
    await use(game, "_sign/close");
    expect([await shows(game, "_menu/store"), await shows(game, "_finish")]).toEqual([true, false]);
  },
);

async function expectNoFilm(game: Game): Promise<void> {
  expect(await game.tree()).not.toMatch(/^\s*(film|vedio\w*|moreget|more|add) \[/m);
}

playThrough(
  "game_d",
  "without videos",
  { query: "videotimes=0", storage: saved({ ...LATE_LEVEL, mygoldnum: 500 }) },
  async (game) => {
    await start(game);
    await use(game, "_menu/zhuanpan");
    await use(game, "_zhuanpan/free");
    await game.until("_onemore/skip");
    await game.step(0.6);
    await expectNoFilm(game);
    await game.shot("reward without videos");
    await use(game, "_onemore/skip");
    await game.shot("menu without videos");
    expect(await shows(game, "_menu/zhuanpan")).toBe(false);
    await use(game, "_menu/sign");
    await use(game, "_sign/get");
    await use(game, "_onemore/skip");
    await use(game, "_sign/close");
    await use(game, "_menu/mission");
    await use(game, "_mission/item0/get");
    await expectNoFilm(game);
    await use(game, "_mission/close");
    await use(game, "_menu/store");
    await expectNoFilm(game);
    await game.shot("store without videos");
    await use(game, "_store/back");

    const before = await gold(game);
    await leaveMenu(game);
    await loseLevel(game);
    await game.step(2);
    await use(game, "fail/skip");
    expect([await gold(game), await levelShown(game)]).toEqual([before - 500, 701]);
  },
);

playThrough(
  "game_d",
  "the last video takes every film mark with it",
  { query: "videotimes=1", storage: saved({ lastsignday: TODAY }) },
  async (game) => {
    await start(game);
    await use(game, "_menu/store");
    await use(game, "_store/vedio");
    await expectNoFilm(game);
    await use(game, "_store/back");
    await leaveMenu(game);
    const won = await winLevel(game);
    await game.step(2);
    await game.shot("won without videos");
    await expectNoFilm(game);
    await use(game, "win/back");
    expect([await gold(game), await shows(game, "_menu/store"), await shows(game, "_sign")]).toEqual([
      300 + won,
      true,
      false,
    ]);
  },
);

playThrough(
  "game_d",
  "nobody can leave the result while a video loads, which then pays once",
  { host: { global: "qg" }, storage: saved(LATE_LEVEL) },
  async (game) => {
    await start(game);
    await leaveMenu(game);
    const won = await winLevel(game);
    await awaitBonus(game, "_zhuanpan", true);
    await use(game, "_zhuanpan/close");
    const times = Number((await game.find("moreget/num"))?.text);
    await use(game, "win/moreget");
    await use(game, "win/next");
    expect([await gold(game), await shows(game, "_finish/win")]).toEqual([won, true]);
    for (const _ of [1, 2]) await game.hostTells("RewardedVideoAd", "Close", { isEnded: true });
    await game.step(0.3);
    expect([await gold(game), await levelShown(game)]).toEqual([won * times, LATE_LEVEL.level + 1]);
  },
);

const OLD_CLIENT = { global: "tt", lacks: ["RewardedVideoAd.onClose", "GameRecorderManager.stop"] };

playThrough(
  "game_d",
  "a level starts and ends although the host's videos and recorder fail",
  { host: OLD_CLIENT, storage: saved(LATE_LEVEL), expectedErrors: ["is not a function"] },
  async (game) => {
    await start(game);
    await leaveMenu(game);
    await loseLevel(game);
  },
);
