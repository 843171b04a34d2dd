import { expect, type Game, playThrough } from "#tests/play";
import type { Core as GameCore } from "../../game_b/scripts/core";
import type { Driver } from "../../tools/driver";
import { openPage } from "./open-page";

declare const Core: typeof GameCore;
declare const driver: Driver;

const isGone = (game: Game, page: string) => async () => !(await game.find(page));
const isSeen = async (game: Game, path: string) => Boolean((await game.find(path))?.visible);

async function isDone(game: Game, task: number): Promise<boolean> {
  const { taskDataArr } = JSON.parse((await game.storage()).pebko_localData);
  return taskDataArr.find(({ taskId }: { taskId: number }) => taskId === task).bFinished;
}

/** Waits for the dialogue window, and taps until it closes. */
async function listen(game: Game): Promise<void> {
  await game.until("PlotDialoguePage/dialogNd");
  while (await game.find("PlotDialoguePage")) await game.tap("PlotDialoguePage");
}

/** Takes pictures at these seconds. */
async function watch(game: Game, name: string, ...moments: number[]): Promise<void> {
  let now = 0;
  for (const moment of moments) {
    await game.step(moment - now);
    now = moment;
    await game.shot(`${name} ${moment}`);
  }
}

/** Taps as fast as the button allows, until the game is won. */
async function slap(game: Game): Promise<void> {
  for (let i = 0; !(await isSeen(game, "SlapPage/blackNd")); i++) {
    await game.tap("SlapPage/attackBtn");
    await game.step(0.2);
    if ([1, 9, 20].includes(i)) await game.shot(`slap ${i}`);
  }
  await game.until(isGone(game, "SlapPage"));
}

playThrough("game_b", "the jade market opens, and an old account is settled", async (game) => {
  await openPage(game, "richArea/page/RichAreaPage", { save: "10089" });
  await game.tap("RichAreaPage/jade");
  await listen(game);
  await watch(game, "guests", 1, 5.5, 8);
  await listen(game);
  await watch(game, "cousins", 0.5, 5, 9, 13);
  await listen(game);
  await watch(game, "landlord", 3, 7);
  await listen(game);
  await watch(game, "witness", 1.5, 4.5, 8, 14);
  await game.until("SlapPage/attackBtn");
  await game.step(1);
  await slap(game);
  await game.step(0.3);
  const heard = await game.page.evaluate(() => driver.sounds().playing);
  expect(heard).toContain("audio/plot/c3_20");
  await watch(game, "strike", 3, 8, 11, 11.4, 11.8, 12.5, 14, 20);
  await listen(game);
  await game.until(isGone(game, "JadePlotPage"));
  expect(await isDone(game, 10089)).toBe(true);
  await game.until("RichAreaPage/MenuItem");
});

/** The characters who must be tapped, in order. */
const TURNS = [3, 2, 1, 3, 2, 3, 2, 1, 3, 3, 4];

playThrough("game_b", "under the stage of the auction house lies the truth", async (game) => {
  await openPage(game, "richArea/page/RichAreaPage", { save: "10177" });
  await game.tap("RichAreaPage/auction");
  await game.until("AuctionPlotPage/roleIconLayer");
  await game.step(1);
  await game.shot("shadows");
  for (const id of [2, 1, 3]) {
    await game.tap(`AuctionPlotPage/roleIconItem_${id}`);
    await game.step(0.3);
  }
  for (const [i, role] of TURNS.entries()) {
    await game.until("AuctionPlotPage/fingerNd", 40);
    await game.shot(`turn ${i + 1}`);
    await game.tap(`AuctionPlotPage/roleSkel_${role}/scopeNd`);
    await watch(game, `turn ${i + 1}`, 1.8);
    if (i === 5) await watch(game, "gun", 9, 14);
    if (i === 7) await watch(game, "flight", 4, 7, 13, 15, 17.5);
  }
  await game.until(isGone(game, "AuctionPlotPage"));
  expect(await isDone(game, 10177)).toBe(true);
  await game.until("RichAreaPage/MenuItem");
});

const lost = { blocked: ["/banker-", "/actor-"], expectedErrors: [/banker/, /actor/] };

playThrough("game_b", "without voices, and without two of their people, both scenes go on", lost, async (game) => {
  await openPage(game, "gm/page/GmPage", { save: "middle" });
  await game.page.evaluate(() => {
    Core.audio2.loadAudioClip = () => Promise.reject(new Error());
  });
  await game.tap("GmPage/jadePlotBtn");
  for (let i = 0; i < 4; i++) await listen(game);
  await game.until("SlapPage/attackBtn");
  await slap(game);
  await listen(game);
  await game.until(isGone(game, "JadePlotPage"));

  await game.tap("GmPage/auctionPlotBtn");
  await game.until("AuctionPlotPage/roleIconLayer");
  await game.step(0.5);
  for (const id of [1, 2, 3]) {
    await game.tap(`AuctionPlotPage/roleIconItem_${id}`);
    await game.step(0.3);
  }
  for (const role of TURNS) {
    await game.until("AuctionPlotPage/fingerNd", 40);
    for (let i = 0; i < 3; i++) await game.tap(`AuctionPlotPage/roleSkel_${role}/scopeNd`);
  }
  await game.until(isGone(game, "AuctionPlotPage"));
});
