import { expect, type Game, playThrough } from "#tests/play";
import type { Core as GameCore } from "../../game_b/scripts/core";
import type { Driver } from "../../tools/driver";

declare const Core: typeof GameCore;
declare const driver: Driver;

const after = (plotIdArr: number[]) => ({ storage: { pebko_localData: JSON.stringify({ plotIdArr }) } });
const record = async (game: Game) => JSON.parse((await game.storage()).pebko_localData);
const passed = async (game: Game) => (await record(game)).plotIdArr;
const isSeen = async (game: Game, path: string) => Boolean((await game.find(`PlotPage/${path}`))?.visible);

async function reveal(game: Game, ...ids: number[]): Promise<void> {
  for (const id of ids) {
    await game.tap(`PlotPage/roleIconItem_${id}`);
    await game.step(0.3);
  }
  await game.step(0.8);
}

/** Taps until the finger points at another character, and takes a picture of each line. */
async function turn(game: Game, role: number, name: string): Promise<void> {
  await game.tap(`PlotPage/role_${role}/scopeNd`);
  for (let i = 1; i < 60 && !(await isSeen(game, "fingerNd")); i++) {
    await game.step(0.8);
    if (i % 4 === 1) await game.shot(`${name} ${i}`);
  }
}

async function dine(game: Game): Promise<void> {
  await game.until("PlotPage/roleIconLayer");
  await game.step(1);
  await game.shot("shadows");
  await reveal(game, 1, 3, 2);
  await game.shot("family");
  await turn(game, 2, "aunt");
  await turn(game, 3, "uncle");
  await turn(game, 4, "soup");
  await turn(game, 1, "father");
  expect(await isSeen(game, "roleIconItem_5")).toBe(true);
  await game.step(1);
  await reveal(game, 5, 6);
  await turn(game, 5, "cousin");
  await turn(game, 6, "young uncle");
  await game.tap("PlotPage/role_1/scopeNd");
}

/** Taps until the game is won. */
async function grab(game: Game): Promise<void> {
  await game.until("PlotPage/plot4Nd");
  await game.step(1);
  await game.shot("stick");
  for (let i = 0; !(await isSeen(game, "black2")); i++) {
    await game.tap("PlotPage/grabStickBtn");
    await game.step(0.1);
    if (i === 30 || i === 60) await game.shot(`quarrel ${i}`);
  }
  await game.step(0.8);
  await game.shot("won");
}

playThrough("game_b", "the opening leads a new player to his home", async (game) => {
  await game.until("PlotPage/plot1Nd");
  await game.step(1);
  await game.shot("rain");
  await game.step(6);
  await game.shot("river road");
  await game.until("PlotPage/plot2dialog");
  await game.step(1.9);
  await game.shot("crash");
  await game.until("PlotPage/plot2bg1");
  await game.step(0.3);
  await game.shot("news");
  await game.step(5);
  const headline = (await game.find("PlotPage/plot2Word"))!;
  expect(headline.x + headline.width).toBeLessThan(390);
  await game.shot("gate");
  await dine(game);
  await grab(game);
  await game.until("PlotPage/plot3Nd");
  await game.step(4);
  await game.shot("farewell");
  await game.until("PlotPage/black2Lb");
  expect(await passed(game)).toEqual([1, 2, 3]);
  await game.step(3.5);
  await game.shot("narration");
  await game.until(() => game.find("HousePage"));
  expect(await record(game)).toMatchObject({ plotIdArr: [1, 2, 3, 4], calendarData: { date: 1, hour: 8 } });
});

playThrough("game_b", "whoever is in a hurry skips to the dinner, and comes back to it", async (game) => {
  await game.until("PlotPage/speedNd");
  await game.step(0.5);
  await game.tap("PlotPage/speedNd");
  await game.step(0.6);
  await game.shot("skid");
  const voices = async () =>
    (await game.page.evaluate(() => driver.sounds().playing)).filter((name) => /\d$/.test(name));
  expect(await voices()).toEqual(["audio/5"]);
  await game.tap("PlotPage/skipNd");
  await game.tap("PlotPage/skipNd");
  await game.until("PlotPage/plot2dialog");
  await game.tap("PlotPage/skipNd");
  await game.until("PlotPage/plot2bg2");
  await game.tap("PlotPage/skipNd");
  await game.tap("PlotPage/skipNd");
  await game.until("PlotPage/roleIconLayer");
  await game.step(12);
  expect(await isSeen(game, "roleIconItem_1")).toBe(true);
  expect(await passed(game)).toEqual([1, 2]);
  await game.reload();
  await game.until("PlotPage/roleIconLayer");
});

const lost = { ...after([1, 2]), blocked: ["/waitress-"], expectedErrors: [/waitress/] };

playThrough("game_b", "without voices, and without one of its people, the story goes on", lost, async (game) => {
  await game.until("PlotPage/roleIconLayer");
  await game.page.evaluate(() => {
    Core.audio2.loadAudioClip = () => Promise.reject(new Error());
  });
  await reveal(game, 1, 2, 3);
  for (const role of [2, 3, 4, 1]) {
    await game.until("PlotPage/fingerNd");
    for (let i = 0; i < 3; i++) await game.tap(`PlotPage/role_${role}/scopeNd`);
  }
  await game.until("PlotPage/roleIconItem_5");
});

const cut = { ...after([1, 2, 3]), blocked: [/house.*webp/], expectedErrors: [/Can't load/] };

playThrough("game_b", "a connection that breaks during the opening only delays the home", cut, async (game) => {
  await grab(game);
  await game.until("PlotPage/black2Lb", 40);
  await game.until(() => game.says("加载失败，请检查网络"));
  await game.shot("offline");
  expect(await game.find("HousePage")).toBeNull();
  await game.page.unrouteAll();
  await game.until(() => game.find("HousePage/MenuItem"));
  await game.shot("home");
});
