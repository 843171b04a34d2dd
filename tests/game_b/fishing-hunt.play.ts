import { expect, type Game, playThrough } from "#tests/play";
import type { ComponentBase, Core as Managers } from "../../game_b/scripts/core";
import { held, take } from "./belongings";
import { openPage } from "./open-page";

declare const Core: typeof Managers;

const TICK = 1 / 60;
const [GRASS_CARP, SILVER_CARP] = [90014, 90015];

/** Degrees between the pointer and the middle of the last target. The targets are 90 degrees apart. */
const pointer = (game: Game) =>
  game.page.evaluate(() => {
    const page = Core.ui.getLayer("DIALOG_LAYER")!.getChildByName("FishingPage")!;
    return [...page.walk()].find(({ name }) => name === "$boatAnchorNd")!.angle % 90;
  });

async function waitForPointer(game: Game, from: number, to: number): Promise<void> {
  for (let angle = await pointer(game); angle < from || angle > to; angle = await pointer(game)) await game.step(TICK);
}

const isGone = (game: Game, page: string) => async () => !(await game.find(page));

/**
 * Waits until the pointer is on a green target of at least 60 degrees, and taps 0.2 s (± 0.05 s) later, as a person
 * would.
 */
async function reelIn(game: Game): Promise<void> {
  for (const delay of [0.15, 0.25, 0.2]) {
    await waitForPointer(game, 60, 66);
    await game.step(delay);
    await game.tap("FishingPage/sureBtn");
    await game.step(0.1);
    await game.shot("reels in");
  }
}

playThrough("game_b", "fishing: a catch, an escape, and five fish by themselves", async (game) => {
  await openPage(game, "fishery/page/FisheryPage", { save: "10037" });
  await game.shot("fishery");
  const before = await held(game);
  await game.tap("FisheryPage/openOneBtn");
  await game.until("FishingPage");
  await reelIn(game);
  await game.step(0.5);
  await game.shot("landed");
  await take(game);
  await game.until(isGone(game, "FishingPage"));
  const caught = await held(game);
  expect(caught).toEqual({ gold: before.gold, things: [GRASS_CARP] });

  await game.tap("FisheryPage/openOneBtn");
  await game.until("FishingPage");
  await game.step(20);
  for (const miss of [1, 2]) {
    await waitForPointer(game, 36, 40);
    await game.tap("FishingPage/sureBtn");
    await game.step(0.2);
    await game.shot(`miss ${miss}`);
  }
  await game.until(isGone(game, "FishingPage"));
  expect(await held(game)).toEqual(caught);

  await game.tap("FisheryPage/openFiveBtn");
  await game.until("FishingPage");
  expect((await game.find("FishingPage/sureBtn"))?.visible).toBe(false);
  await game.step(1);
  await game.shot("by itself");
  await game.until("GetItemPage");
  await game.shot("five");
  await take(game);
  const { things } = await held(game);
  expect([things.length, things.includes(SILVER_CARP)]).toEqual([6, true]);

  // If the page is closed in the middle, the player still gets the items of the video.
  await game.tap("FisheryPage/openFiveBtn");
  await game.until("FishingPage");
  await game.reload();
  expect((await held(game)).things).toHaveLength(11);
});

/** The runners on a road, the one nearest to the middle first. */
const runnersOn = (game: Game, road: number) =>
  game.page.evaluate((road) => {
    const page = Core.ui.getLayer("WINDOW_LAYER")!.getChildByName("HuntPage")!;
    const { children } = [...page.walk()].find(({ name }) => name === `huntLayer_${road}`)!;
    const runners = children.map((node) => ({
      x: node.x,
      isPerson: node.getComponent<ComponentBase<{ bPeople: boolean }>>("HuntItem")!.data.bPeople,
    }));
    return runners.sort((one, other) => Math.abs(one.x) - Math.abs(other.x));
  }, road);

const FIELD = { x: 195, y: 600 };

/** Holds the button for as long as this road needs. */
async function throwTo(game: Game, road: number): Promise<void> {
  await game.drag([FIELD], [0.03, 0.11, 0.2][road - 1]);
  await game.step(0.3);
  await game.shot(`flies to road ${road}`);
  await game.step(0.6);
  await game.shot(`caught on road ${road}`);
}

async function pullIn(game: Game): Promise<void> {
  for (let tap = 0; tap < 22; tap++) await game.tap(FIELD);
  await game.step(0.5);
  await game.shot("pulled in");
}

playThrough("game_b", "hunt: a catch on each road, and somebody who wants his peace", async (game) => {
  await openPage(game, "hunt/page/HuntPage", { save: "10044" });
  await game.step(1);
  await game.shot("hunt");
  const before = await held(game);
  for (const road of [1, 2, 3]) {
    await game.tap("HuntPage/openOneBtn");
    await throwTo(game, road);
    expect((await runnersOn(game, road))[0].x).toBeCloseTo(0, 0);
    await pullIn(game);
    await take(game);
    await game.until("HuntPage/openOneBtn");
    await game.step(1);
    expect((await held(game)).things).toHaveLength(before.things.length + road);
  }

  await openPage(game, "hunt/page/HuntPage", { save: "middle" });
  const rich = await held(game);
  await game.tap("HuntPage/openOneBtn");
  // People run on two of the three roads.
  const road = (await runnersOn(game, 1)).some(({ isPerson }) => isPerson) ? 1 : 2;
  const isPersonNear = async () => {
    const [{ x, isPerson }] = await runnersOn(game, road);
    return isPerson && x > 50;
  };
  while (!(await isPersonNear())) await game.step(TICK);
  await throwTo(game, road);
  expect(await game.says(/喂/)).toBe(true);
  await pullIn(game);
  await game.until("HuntPage/openOneBtn");
  await game.shot("anew");
  expect(await held(game)).toEqual(rich);

  // If the page is closed in the middle, the player gets nothing.
  await game.tap("HuntPage/openFiveBtn");
  await throwTo(game, 1);
  await game.tap("HuntPage/backBtn");
  await game.until(isGone(game, "HuntPage"));
  expect(await held(game)).toEqual(rich);
});

const host = { global: "tt" };

playThrough("game_b", "fishing and hunt: videos", { host }, async (game) => {
  const watch = async (button: string, isEnded: boolean) => {
    await game.tap(button);
    await game.step(0.3);
    await game.hostTells("RewardedVideoAd", "Close", { isEnded });
    await game.step(0.5);
  };
  const isSeen = async (path: string) => (await game.find(path))?.visible ?? false;

  await openPage(game, "fishery/page/FisheryPage", { save: "middle" });
  for (const isEnded of [false, true]) {
    await watch("FisheryPage/openFiveBtn", isEnded);
    expect(await isSeen("FishingPage")).toBe(isEnded);
  }
  await openPage(game, "hunt/page/HuntPage", { save: "middle" });
  const before = await held(game);
  for (const isEnded of [false, true]) {
    await watch("HuntPage/useIronChainBtn", isEnded);
    expect(await isSeen("HuntPage/useIronChainBtn")).toBe(!isEnded);
  }
  await game.shot("chain");
  for (const isEnded of [false, true]) {
    await watch("HuntPage/openFiveBtn", isEnded);
    expect(await isSeen("HuntPage/btnLayer")).toBe(!isEnded);
  }
  await throwTo(game, 1);
  expect(await game.says(/喂/)).toBe(false);
  await pullIn(game);
  // If the page is closed before the catch is shown, the player still gets it.
  await game.tap("HuntPage/backBtn");
  await game.until(isGone(game, "HuntPage"));
  expect((await held(game)).things).toHaveLength(before.things.length + 5);
});
