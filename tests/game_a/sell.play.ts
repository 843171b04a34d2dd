import { expect, type Game, playThrough } from "#tests/play";
import type { SellJadeData } from "../../game_a/kelto/record";
import type { EditView } from "../../game_a/kelto/workshop";
import type { Kelto } from "../../game_a/ui/bindings";
import { answer, goTo, openShop, rawStone, record, saved, setHidden } from "./shop-steps";
import { endVideo, holdVideos } from "./videos";
import { middleOf } from "./workshop-steps";

declare const editview: EditView;

function carving(type: string, price: number, scale: number, seed: string, [x, y] = [0, 0]): SellJadeData {
  return {
    type,
    price,
    stone: rawStone(seed, { quality: 0.95, skinned: true, scale: 0.7 }),
    stoneWorld: { x: 375, y: 700, rot: 30, scale: 1.6 },
    jadeWorld: { x: 375 + x, y: 700 + y, rot: -20, scale },
    loc: { x: 0, y: 0, rot: 0, scale: 1 },
    sellPlaced: false,
  };
}

const CARVINGS = [
  carving("shouzhuo", 3460, 0.7, "jade246"),
  carving("pingan", 2870, 0.45, "jade232", [40, 30]),
  carving("guanyin", 1960, 0.46, "jade134", [-30, 0]),
  carving("ruyi", 2315, 0.55, "jade60"),
  carving("suidi", 640, 0.2, "jade246", [10, -20]),
  carving("hulu", 1240, 0.4, "jade9", [0, 50]),
];

const counter = async (game: Game) => (await game.find("m_sell/m_customer_count"))?.text;
const isAsked = (game: Game) => game.says("购买这块玉器");

/** The prices on the tags that aren't dimmed. */
const brightTags = (game: Game): Promise<string[]> =>
  game.page.evaluate(() => {
    const { m_sell } = editview.parent as Kelto.UI_Home;
    const tags = m_sell.m_slots.children.flatMap(({ children }) => children) as Kelto.UI_priceTag[];
    return tags.filter(({ alpha }) => alpha > 0.5).map(({ m_title }) => m_title.text);
  });

playThrough(
  "game_a",
  "sells carvings to those who wait, and calls one more",
  saved({ sell: CARVINGS }, { query: "gm=0" }),
  async (game) => {
    await openShop(game);
    await holdVideos(game);
    await goTo(game, "sell");
    await game.step(0.4);
    await game.shot("a customer asks");
    const { gold, sellCustomerQueue: queue } = await record(game);
    expect([queue.length, await counter(game)]).toEqual([3, "1/5"]);
    expect(await game.says(String(queue[0].bid))).toBe(true);
    expect(await brightTags(game)).toEqual([String(queue[0].jade.price)]);

    await answer(game, false);
    expect(await record(game)).toMatchObject({ gold, sell: { length: 6 } });
    expect(await counter(game)).toBe("2/5");

    // A tap counts even if the finger slips a little.
    const yes = await middleOf(game, "customer_info/m_yes");
    await game.drag([yes, { x: yes.x + 36, y: yes.y }], 0.1);
    await game.step(0.05);
    await game.shot("sold");
    await game.step(0.8);
    expect(await record(game)).toMatchObject({ gold: gold + queue[1].bid, sell: { length: 5 } });
    expect(await game.says(String(queue[1].jade.price))).toBe(false);

    await answer(game, false);
    expect([await isAsked(game), await counter(game)]).toEqual([false, "3/5"]);
    await game.shot("the stall");

    await game.tap("m_sell/m_customer");
    await game.step(0.5);
    await game.tap("WindowMoreCustomer/m_ok");
    await endVideo(game, false);
    expect(await counter(game)).toBe("3/5");
    await game.tap("WindowMoreCustomer/m_ok");
    await endVideo(game, true);
    await game.step(0.8);
    expect([await isAsked(game), await counter(game)]).toEqual([true, "4/6"]);

    // A customer who got no reply asks again after a restart, and isn't counted twice.
    await game.step(1);
    await game.reload(0);
    await openShop(game);
    await goTo(game, "sell");
    expect([await isAsked(game), await counter(game)]).toEqual([true, "4/6"]);
  },
);

playThrough("game_a", "the stall can be left while a customer asks", saved({ sell: CARVINGS }), async (game) => {
  await openShop(game);
  await goTo(game, "sell");
  await answer(game, true);
  expect(await isAsked(game)).toBe(true);
  await goTo(game, "buy");
  expect([await isAsked(game), (await game.find("m_buy/stoneSlot"))?.reachable]).toEqual([false, true]);
  await goTo(game, "sell");
  expect([await isAsked(game), (await record(game)).sell.length]).toEqual([true, 5]);

  // The carvings that are left can't be seen at night, so nobody asks for them until it is light. The night doesn't pass
  // while the phone is in the background.
  await goTo(game, "edit");
  await game.tap("m_edit/m_end");
  await setHidden(game, true);
  await game.step(3);
  await setHidden(game, false);
  await game.step(1);
  expect(await isAsked(game)).toBe(false);
  await game.step(2);
  expect(await isAsked(game)).toBe(true);
});

const NOBODY_COMES = { sellCustomerArrivedDay: 1, sellCustomerArrivedToday: 5 };

playThrough("game_a", "a double tap answers only one customer", saved({ sell: CARVINGS }), async (game) => {
  await openShop(game);
  await goTo(game, "sell");
  await game.step(0.5);
  await game.tap("customer_info/m_yes");
  await game.step(0.25);
  await game.tap("customer_info/m_yes");
  await game.step(0.5);
  expect([(await record(game)).sell.length, await isAsked(game)]).toEqual([5, true]);
  await answer(game, true);
  expect((await record(game)).sell).toHaveLength(4);
});

playThrough(
  "game_a",
  "a carving stays where it is dragged",
  saved({ sell: CARVINGS, ...NOBODY_COMES }),
  async (game) => {
    await openShop(game);
    await goTo(game, "sell");
    await game.step(1);
    await game.shot("six carvings");
    const tag = async () => (await game.texts()).find(({ text }) => text === "640")!;
    const [from, before] = [await middleOf(game, "m_sell/jadeSlot[5]"), await tag()];
    const to = { x: 80, y: 260 };
    await game.drag([from, to], 0.3, { lift: false });
    await game.shot("carried");
    await game.drag([to, to], 0.05, { press: false });
    await game.step(1);
    const dropped = await tag();
    expect(Math.hypot(dropped.x - before.x - (to.x - from.x), dropped.y - before.y - (to.y - from.y))).toBeLessThan(2);

    const isStillThere = async () => {
      await goTo(game, "sell");
      await game.step(1);
      // The record stores positions with two decimals.
      expect(Math.hypot((await tag()).x - dropped.x, (await tag()).y - dropped.y)).toBeLessThan(4);
    };
    await goTo(game, "buy");
    const { textures } = await game.counts();
    await isStillThere();
    await goTo(game, "buy");
    expect((await game.counts()).textures).toBe(textures);
    await game.reload(0);
    await openShop(game);
    await isStillThere();

    // If it is dragged below the tabs, it stops where it can still be touched.
    await game.drag([to, await middleOf(game, "Home/m_edit_btn")], 0.3);
    await game.step(0.5);
    const lowest = await middleOf(game, "m_sell/jadeSlot[5]");
    expect(lowest.y).toBeLessThan((await game.find("Home/m_edit_btn"))!.y - 20);
  },
);

const HEAP = Array.from({ length: 80 }, (_, at) => carving("pingan", 100 + at, 0.3, `jade${at >> 2}`, [at, 0]));

playThrough("game_a", "a heap of unsold carvings keeps the frame's budget", saved({ sell: HEAP }), async (game) => {
  await openShop(game);
  await goTo(game, "sell");
  await game.step(1);
  await game.shot("a heap");
});

playThrough(
  "game_a",
  "carvings whose pictures are missing appear when the connection is back, and only then customers ask for them",
  saved({ sell: CARVINGS }, { query: "gm=0", expectedErrors: [/Can't (load|get).*kelto/] }),
  async (game) => {
    await openShop(game);
    await game.page.route(/kelto\/res-/, (route) => route.abort());
    await goTo(game, "sell");
    await game.step(2);
    await game.shot("no carvings");
    expect([await game.says("3460"), await isAsked(game)]).toEqual([false, false]);
    await game.page.unrouteAll();
    await game.step(5);
    await game.shot("all carvings");
    expect([await game.says("3460"), await isAsked(game)]).toEqual([true, true]);
  },
);
