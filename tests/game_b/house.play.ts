import { expect, type Game, playThrough } from "#tests/play";
import { openPage, startOn } from "./open-page";

const PAGE = "house/page/HousePage";

const record = async (game: Game) => JSON.parse((await game.storage()).pebko_localData);

/** Positions of the boards and of what they repair, on a screen of 390 x 844. */
const BOARDS = { x: 246, y: 588 };
const TARGETS = { window: { x: 170, y: 290 }, bed: { x: 150, y: 500 }, floor: { x: 92, y: 578 } };
const mend = (game: Game, target: keyof typeof TARGETS) => game.drag([BOARDS, TARGETS[target]], 0.2);

playThrough("game_b", "three boards mend the home, however hasty the hand", async (game) => {
  await openPage(game, PAGE, { save: "boards" });
  await game.shot("boards");
  for (let taps = 0; taps < 4; taps++) await game.tap(BOARDS);
  await game.drag([BOARDS, TARGETS.floor], 0.2);
  await game.step(0.1);
  await game.drag([BOARDS, { x: 210, y: 470 }], 0.42, { lift: false });
  await game.shot("dragged");
  await game.drag([{ x: 210, y: 470 }, TARGETS.window], 0.2, { press: false });
  await game.step(0.28);
  await game.shot("nailed");
  await mend(game, "bed");
  await mend(game, "floor");
  await game.step(1.9);
  await game.shot("overlapping");
  expect((await record(game)).gameIdArr).not.toContain(2);
  await game.step(1);
  await game.shot("mended");
  const { gameIdArr, bagData } = await record(game);
  expect(gameIdArr).toContain(2);
  expect(bagData).toContainEqual({ itemId: 9003, itemNum: 0 });
});

playThrough("game_b", "better homes are bought and moved into", async (game) => {
  const home = async () => {
    const { coinData, currHousePropertyId, housePropertyIdArr } = await record(game);
    return [coinData.goldNum, currHousePropertyId, housePropertyIdArr];
  };
  const choose = async (row: number) => {
    await game.tap("MenuItem/housePropertyBtn");
    await game.step(0.6);
    await game.shot(`estates, ${row}`);
    await game.tap(`HousePropertyPage/HousePropertyItem[${row - 1}]/sureBtn`);
    await game.step(1);
    await game.shot(`home ${row}`);
  };
  await openPage(game, PAGE, { save: "estates" });
  await choose(2);
  expect(await home()).toEqual([0, 2, [1, 2]]);
  await openPage(game, PAGE, { save: "end" });
  await choose(3);
  await choose(1);
  expect(await home()).toEqual([37_040_000, 1, [1, 3]]);
});

playThrough("game_b", "the home tells how far one has come", { query: "?0" }, async (game) => {
  await game.until("GamePlanPage");
  await game.step(1);
  await game.shot("first entry");
  for (const save of ["start", "10004", "end"] as const) {
    await startOn(game, save);
    await game.step(2);
    await game.shot(save);
  }
  await game.tap("MenuItem/goOutBtn");
  await game.until("SlumPage/MenuItem/houseBtn");
  await game.step(0.5);
  await game.tap("MenuItem/houseBtn");
  await game.until("HousePage/MenuItem");
  expect((await game.find("HousePage/catSkel"))?.visible).toBe(true);
});
