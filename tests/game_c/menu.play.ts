import { expect, playThrough, shows } from "#tests/play";
import { coins, saved, start, textOf, use } from "./menu";
import { fromMiddle } from "./workshop";

playThrough("game_c", "a first visit is guided to the card, and to a stone", async (game) => {
  await game.step(0.2);
  await game.shot("load");
  await start(game);
  await game.step(0.3);
  await game.shot("guide to the card");
  expect(await textOf(game, "CoinShow/Txt")).toBe("1000");
  expect(await game.says("点击购买原石")).toBe(true);
  await use(game, "BtnCoin");
  expect(await shows(game, "CoinDialog")).toBe(false);

  await game.tap("goodsItem1");
  await game.until("Panel1");
  await game.step(0.3);
  expect(await game.says("-500")).toBe(true);
  await game.step(0.9);
  await game.shot("guide to a stone");
  expect([await game.says("点击选择原石"), await coins(game)]).toEqual([true, 500]);

  await game.reload();
  await start(game);
  await game.shot("second visit");
  expect([await shows(game, "guide"), await textOf(game, "CoinShow/Txt")]).toEqual([false, "1000"]);
});

playThrough("game_c", "too few coins lead to free ones", { storage: saved({ coin: 400 }) }, async (game) => {
  await start(game);
  await game.tap("goodsItem2");
  await game.step(0.2);
  await game.shot("locked");
  expect(await game.says("暂未达到解锁条件")).toBe(true);
  await game.step(1);

  await use(game, "BtnStart");
  await game.shot("too few");
  expect([await game.says("金币不足"), await coins(game)]).toEqual([true, 400]);
  await use(game, "close");
  expect(await shows(game, "CoinDialog")).toBe(false);

  await use(game, "CoinShow");
  await game.shot("free coins");
  await game.tap("BtnGet");
  await game.step(0.15);
  await game.shot("burst");
  await game.shot("landing");
  await game.step(0.6);
  expect([await textOf(game, "CoinShow/Txt"), await coins(game)]).toEqual(["1400", 1400]);
  expect(await shows(game, "flyingCoins/coin")).toBe(false);
});

const FULL_CABINET = saved({ level: 9, works: [1, 2, 3, 4, 5, 5, 5, 5, 5] });

playThrough("game_c", "a double tap buys and selects nothing below it", { storage: FULL_CABINET }, async (game) => {
  await start(game);
  await use(game, "CoinShow");
  const { x, y, width, height } = (await game.find("BtnGet"))!;
  const button = { x: x + width / 2, y: y + height / 2 };
  await game.tap(button);
  await game.step(0.1);
  await game.tap(button);
  await game.step(1);
  expect([await shows(game, "CoinDialog"), await shows(game, "BtnStart")]).toEqual([false, true]);

  const cardAndStone = fromMiddle(game, 0, 0);
  await game.tap(cardAndStone);
  await game.step(0.2);
  await game.tap(cardAndStone);
  await game.step(0.5);
  expect([await shows(game, "Panel1"), await shows(game, "Panel2")]).toEqual([true, false]);
  await game.tap(cardAndStone);
  await game.step(0.5);
  expect(await shows(game, "Panel2")).toBe(true);
});

const COLLECTOR = saved({ coin: 3460, level: 6, works: [5, 4, 3, 4, 3] });

playThrough("game_c", "saved works pay over time", { storage: COLLECTOR }, async (game) => {
  await start(game);
  await game.shot("cabinet");
  expect([await textOf(game, "StarShow/Txt"), await shows(game, "goodsItem6/add")]).toEqual(["19", true]);
  await game.until(async () => (await coins(game)) > 3460);
  await game.shot("paying");
  await game.step(1);
  expect(await textOf(game, "CoinShow/Txt")).toBe("3620");

  await game.reload(3600);
  await start(game);
  expect([await textOf(game, "CoinShow/Txt"), await textOf(game, "StarShow/Txt")]).toEqual(["3620", "19"]);
  await game.resize("1200x800");
  await game.step(0.1);
  await game.shot("wide");
});

const DAMAGED = { ...saved(), coin: "lots", level: "-3", GoodsCache: "null" };

playThrough("game_c", "damaged saves", { storage: DAMAGED, expectedErrors: [/is damaged/] }, async (game) => {
  await start(game);
  expect(await textOf(game, "CoinShow/Txt")).toBe("1000");
  await game.tap("BtnStart");
  await game.until("Panel1");
  expect(await coins(game)).toBe(500);
  expect(game.errors.map((line) => /"(\w+)"/.exec(line)?.[1])).toEqual(["coin", "level", "GoodsCache"]);
});

playThrough("game_c", "a full store", { store: "full", expectedErrors: [/can't write/] }, async (game) => {
  await start(game);
  await game.tap("goodsItem1");
  await game.until("Panel1");
  await game.step(1);
  expect(game.errors).toHaveLength(1);
});

/** A host that can't load its packages until it is told to. */
const OFFLINE_HOST = `globalThis.wx = {
  isOnline: false,
  getSystemInfoSync: () => ({ windowWidth: 390, windowHeight: 844, statusBarHeight: 47 }),
  showToast() {},
  loadSubpackage: ({ success, fail }) => void (wx.isOnline ? success : fail)(),
}`;

playThrough("game_c", "a sub-package that fails is tried again", { storage: saved() }, async (game) => {
  await game.page.addInitScript(OFFLINE_HOST);
  await game.reload();
  await game.until("BtnRetry");
  await game.shot("failure");
  await game.page.evaluate("wx.isOnline = true");
  await game.tap("BtnRetry");
  await start(game);
});
