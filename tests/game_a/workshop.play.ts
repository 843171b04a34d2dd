import { expect, type Game, playThrough } from "#tests/play";
import type { Driver } from "#tools/driver";
import type { EditView } from "../../game_a/kelto/workshop";
import { answer, goTo, rawStone, record, saved } from "./shop-steps";
import { endVideo, holdVideos } from "./videos";
import {
  BENCH_STONE,
  bidOn,
  isAsked,
  middleOf,
  openShare,
  openWindow,
  openWorkshop,
  pickStone,
  pricesOf,
  scrapeOpen,
  slide,
  stateOf,
  storedWindows,
  strokesAcross,
  tableStone,
  waitForBuyer,
} from "./workshop-steps";

declare const driver: Driver;
declare const editview: EditView;

const GREEN = rawStone("jade 1822", { quality: 0.8, x: 70, y: 200 });
const GREY = rawStone("a", { x: 400, y: 290 });
const BARE = rawStone("b", { skinned: true, x: 90, y: 560 });
const SENT = rawStone("c", { skinned: true, sent: true, jades: [], x: 400, y: 660 });

const BRUSHES = [
  { brush: "widest", share: 1, size: "390x844", most: 16 },
  { brush: "finest", share: 0, size: "375x667", most: 42 },
];

const widthOf = async (game: Game, path: string) => (await game.find(path))!.width;
const marksOf = async (game: Game) => (await game.tree("m_edit")).match(/^ {2}(up|down) /gm)?.length ?? 0;

const options = saved({ stock: [GREEN, GREY, BARE, SENT] });

playThrough("game_a", "scrapes a stone and sells it to a buyer", options, async (game) => {
  await openWorkshop(game);
  await game.shot("table");
  await pickStone(game, 3);
  expect(await stateOf(game)).toBe("show");
  // Dragged towards the tabs, below which it couldn't be touched any more.
  await game.drag([await tableStone(game, 2), await middleOf(game, "Home/m_buy_btn")]);
  await game.step(0.3);
  expect((await tableStone(game, 2)).y).toBeLessThan((await game.find("m_end"))!.y - 40);
  expect((await record(game)).stock[2].y).toBeGreaterThan(BARE.y!);

  await pickStone(game, 0);
  expect((await game.find("Home/m_edit_btn"))?.visible).toBe(false);
  expect(await pricesOf(game)).toEqual({ paid: 1000, worth: 0, profit: -1000 });
  await game.shot("closed");
  const [stone, ring] = [await widthOf(game, BENCH_STONE), await widthOf(game, "m_pointer/m_size")];
  await slide(game, "size", 1);
  await slide(game, "zoom", 1);
  expect((await widthOf(game, BENCH_STONE)) / stone).toBeCloseTo(1 / 0.65, 1);
  expect((await widthOf(game, "m_pointer/m_size")) / ring).toBeCloseTo(3 / 0.65, 1);

  const strokes = await strokesAcross(game);
  for (const stroke of strokes.slice(1, 4)) await game.drag(stroke, 0.4);
  const before = await pricesOf(game);
  const [from, to] = strokes[4];
  const halfWay = { x: from.x + 0.7 * (to.x - from.x), y: from.y };
  await game.drag([from, halfWay], 0.8, { lift: false });
  const { paid, worth, profit } = await pricesOf(game);
  expect(worth).toBeGreaterThan(before.worth);
  expect(profit).toBe(worth - paid);
  expect(await marksOf(game)).toBeGreaterThan(2);
  await game.shot("scraping");
  await game.drag([halfWay, to], 0.2, { press: false });
  expect(await marksOf(game)).toBe(0);

  // The first buyer comes while the finger is down, which ends its stroke.
  await scrapeOpen(game, 0.4);
  await game.drag(strokes[2], 0.1, { lift: false });
  await waitForBuyer(game);
  await game.shot("buyer");
  const share = await openShare(game);
  await game.drag([strokes[10][0], await middleOf(game, "customer_info/m_yes")], 0.2, { press: false });
  // The next stroke doesn't accept the offer, even if it ends on the button.
  const yes = await middleOf(game, "customer_info/m_yes");
  await game.drag(
    [-30, 30].map((aside) => ({ x: yes.x + aside, y: yes.y })),
    0.1,
  );
  await answer(game, false);
  expect([await stateOf(game), await openShare(game)]).toEqual(["focus", share]);

  const offer = await waitForBuyer(game);
  await answer(game, true);
  const { gold, stock } = await record(game);
  expect([await stateOf(game), gold, stock.length]).toEqual(["show", 3333 + offer, 3]);
  await game.shot("sold");
});

for (const { brush, share, size, most } of BRUSHES)
  playThrough(
    "game_a",
    `opens a whole stone with the ${brush} brush, and ends the day`,
    { ...options, size },
    async (game) => {
      await openWorkshop(game);
      await pickStone(game, 0);
      await slide(game, "size", share);
      const { strokes, seconds, refused } = await scrapeOpen(game);
      console.log(
        `92 % with the ${brush} brush: ${strokes} strokes, ${seconds.toFixed(1)} s, ${refused} buyers refused`,
      );
      expect(strokes).toBeLessThan(most);
      await game.shot("peeling");
      // The stone's value stays until the player has finished his last strokes and has had time to read it.
      await game.step(1);
      await game.drag([await middleOf(game, BENCH_STONE)], 0.5);
      await game.step(1.6);
      expect((await pricesOf(game)).worth).toBeGreaterThan(0);
      await game.step(0.7);
      expect([await stateOf(game), (await pricesOf(game)).worth]).toEqual(["make", 0]);
      await game.tap("m_jade_list/jade_item[1]");
      await game.step(0.5);
      await game.shot("carving");

      // The form stays at its place on the stone when the list closes.
      const formAside = async () => (await middleOf(game, "m_preview")).y - (await middleOf(game, BENCH_STONE)).y;
      const aside = await formAside();
      await game.tap("m_jade_make");
      await game.step(0.5);
      expect((await game.find("m_edit/m_jade_list"))?.visible).toBe(false);
      expect(await formAside()).toBeCloseTo(aside, 0);
      await game.tap("m_work_done_2");
      await game.step(0.5);

      await game.tap("m_end");
      await game.step(1);
      const { day, stock } = await record(game);
      expect([day, stock.map(({ skinned }) => skinned)]).toEqual([2, [true, false, true]]);
      expect((await game.find("Home/m_sell"))?.visible).toBe(true);
    },
  );

const withVideos = saved({ stock: [GREEN] }, { query: "gm=0" });

playThrough("game_a", "sells at auction", withVideos, async (game) => {
  await openWorkshop(game);
  await holdVideos(game);
  await openWindow(game, 0, 0.5);
  await waitForBuyer(game);
  await game.tap("customer_info/m_yes");
  await endVideo(game, false);
  await answer(game, false);
  await game.shot("auction button");

  // No buyer comes during the video for the auction, however long it is.
  await game.tap("m_auction");
  await game.step(25);
  expect(await isAsked(game)).toBe(false);
  await endVideo(game, true);
  await game.step(0.6);
  await game.shot("auction");
  for (const side of [1, 2]) await game.tap(`m_info_${side}/m_no`);
  await game.step(0.6);
  await waitForBuyer(game);
  await answer(game, false);

  await game.tap("m_auction");
  await endVideo(game, true);
  await game.step(0.6);
  const bid = await bidOn(game, "m_info_2");
  await game.tap("m_info_2/m_yes");
  await game.step(1);
  const { gold, stock } = await record(game);
  expect([await stateOf(game), gold, stock]).toEqual(["show", 3333 + bid, []]);
  expect(await storedWindows(game)).toEqual([]);
});

const broke = saved({ gold: 10, day: 6, loan: [{ count: 1000, day: 10 }], stock: [GREY] });

playThrough("game_a", "can't pay the day", broke, async (game) => {
  await openWorkshop(game);
  await game.tap("m_end");
  await game.step(0.5);
  await game.shot("loss");
  await game.tap("WindowLose/closeButton");
  await game.step(0.5);
  expect(await record(game)).toMatchObject({ gold: 10, day: 6 });
  await game.tap("m_end");
  await game.step(0.5);
  await game.tap("WindowLose/m_ok");
  await game.step(1);
  expect(await record(game)).toMatchObject({ gold: 2010, day: 7, loan: [], stock: [{ seed: GREY.seed }] });
  await goTo(game, "edit");
  await pickStone(game);
  expect(await stateOf(game)).toBe("focus");
});

playThrough("game_a", "stays sound under hasty fingers", saved({ stock: [GREEN, GREY] }), async (game) => {
  await openWorkshop(game);
  const place = await tableStone(game, 0);
  await goTo(game, "buy");
  // If it is selected while it is still being put down, its shadow must show that it lies on the bench.
  await game.tap("Home/m_edit_btn");
  await game.step(0.35);
  await game.tap(place);
  await game.step(0.5);
  const lifts = await game.page.evaluate(() => {
    const parts = [...editview.activeSlot!.stoneNode.walk()].flatMap(({ components }) => components);
    return parts.flatMap((part) => ("lift" in part ? part.lift : []));
  });
  expect(lifts).toEqual([0]);
  for (let tap = 0; tap < 10; tap++) await game.tap("m_edit/m_pricing");
  await game.tap("m_work_done");
  await game.step(0.5);
  expect([await stateOf(game), (await record(game)).stock[0].skinned]).toEqual(["show", true]);

  // Leaves the page while a finger is still scraping.
  await pickStone(game, 1);
  await game.drag((await strokesAcross(game))[15], 0.3, { lift: false });
  const isScraping = () => game.page.evaluate(() => driver.sounds().playing.join().includes("kaichuang"));
  expect(await isScraping()).toBe(true);
  await game.page.evaluate(() => editview.enterShow());
  await game.step(0.5);
  expect([await isScraping(), (await storedWindows(game)).length]).toEqual([false, 1]);
  await game.drag([{ x: 9, y: 9 }], 0.02, { press: false });

  const end = await middleOf(game, "m_end");
  for (let tap = 0; tap < 3; tap++) await game.tap(end);
  await game.step(1);
  expect((await record(game)).day).toBe(2);
});

playThrough("game_a", "leaves nothing behind in 100 visits to the bench", saved({ stock: [GREEN] }), async (game) => {
  await openWorkshop(game);
  const visit = async () => {
    await game.tap("m_edit/m_show_slot/stoneSlot");
    await game.step(0.05);
    await game.tap(BENCH_STONE);
    await game.tap("m_work_done");
  };
  const settled = async () => {
    await game.step(3);
    return { ...(await game.counts()), windows: (await storedWindows(game)).length };
  };
  for (let visits = 0; visits < 3; visits++) await visit();
  const before = await settled();
  for (let visits = 0; visits < 100; visits++) await visit();
  expect(await settled()).toEqual(before);
  expect(before.windows).toBe(1);
});
