import { expect, type Game, playThrough } from "#tests/play";
import type { Driver } from "#tools/driver";
import { answer, askAbout, goTo, openShop, rawStone, record, saved, started } from "./shop-steps";
import { endVideo, holdVideos } from "./videos";
import { middleOf, savedRecord } from "./workshop-steps";

declare const driver: Driver;

const OUTSIDE = { x: 12, y: 120 };
const OFFER = [rawStone("a", { price: 1200 }), rawStone("b", { price: 1500 }), rawStone("gift", { price: 0 })];

const shows = async (game: Game, path: string) => Boolean((await game.find(path))?.visible);
const header = async (game: Game) => [(await game.find("m_money"))?.text, (await game.find("m_rent"))?.text];

async function press(game: Game, target: Parameters<Game["tap"]>[0]): Promise<void> {
  await game.tap(target);
  await game.step(0.8);
}

async function isAlarmed(game: Game): Promise<boolean> {
  const { width } = (await game.find("m_rent"))!;
  await game.step(0.13);
  return (await game.find("m_rent"))!.width !== width;
}

playThrough("game_a", "opens from the title page, and keeps a stone where it was put", saved(), async (game) => {
  await started(game);
  await game.step(1);
  await game.shot("title");
  await openShop(game);
  await game.shot("counter");
  const from = await middleOf(game, "m_buy/stoneSlot[0]");
  await game.drag([from, { x: from.x, y: 2000 }], 0.3);
  await game.step(0.5);
  const { buy } = await record(game);
  const dragged = (await game.find(`m_buy/stoneSlot[${buy.length - 1}]`))!;
  expect(dragged.y + dragged.height / 2).toBeLessThan((await game.find("m_buy_btn"))!.y);

  for (const page of ["edit", "sell", "edit", "buy"]) await game.tap(`m_${page}_btn`);
  await game.step(1.5);
  expect(await game.find("m_buy/stoneSlot[0]")).toEqual(dragged);
  await game.reload();
  await openShop(game);
  expect((await game.find("m_buy/stoneSlot[0]"))?.y).toBeCloseTo(dragged.y, 0);
  expect((await record(game)).buy.map(({ seed, mask }) => [seed, mask])).toEqual(
    buy.map(({ seed, mask }) => [seed, mask]),
  );
});

playThrough("game_a", "a double tap doesn't reach what was below the question", saved({ buy: OFFER }), async (game) => {
  await openShop(game);
  await askAbout(game, 1200);
  const yes = await middleOf(game, "customer_info/m_yes");
  await answer(game, false);
  const tag = (await game.texts()).find(({ text }) => text === "1500")!;
  await game.drag([{ x: tag.x + tag.width / 2, y: tag.y }, yes], 0.3);
  await game.step(0.5);
  await askAbout(game, 1200);
  await game.tap(yes);
  await game.step(0.15);
  await game.tap(yes);
  await game.step(0.5);
  expect([(await record(game)).stock.length, await shows(game, "customer_info")]).toEqual([1, false]);
  await game.tap(yes);
  await game.step(0.5);
  expect(await game.says("1500")).toBe(true);
  expect(await shows(game, "customer_info")).toBe(true);
});

playThrough("game_a", "buys on credit", saved({ gold: 500, day: 4, buy: OFFER }, { query: "gm=0" }), async (game) => {
  await openShop(game);
  await holdVideos(game);
  expect([await header(game), await isAlarmed(game)]).toEqual([["500", "600"], true]);

  await askAbout(game, 1200);
  await game.shot("question");
  await answer(game, true);
  await game.shot("loan");
  await press(game, OUTSIDE);
  expect([await shows(game, "customer_info"), (await record(game)).stock]).toEqual([false, []]);

  await askAbout(game, 1200);
  await answer(game, true);
  await press(game, "WindowNoMoney/m_ok");
  await endVideo(game, false);
  await press(game, "WindowNoMoney/m_ok");
  // During the video, neither the button nor the background reacts.
  await press(game, "WindowNoMoney/m_ok");
  await press(game, OUTSIDE);
  await endVideo(game, true);
  await game.step(0.5);
  await game.shot("bought");
  await game.step(1);
  expect([await header(game), await isAlarmed(game)]).toEqual([["3300", "1600"], false]);
  expect(await savedRecord(game)).toMatchObject({ gold: 3300, stock: [{ seed: "a" }], loan: [{ count: 1000 }] });
});

playThrough("game_a", "gets the free stone for a video", saved({ buy: OFFER }, { query: "gm=0" }), async (game) => {
  await openShop(game);
  await holdVideos(game);
  await askAbout(game, "免费");
  await game.shot("free stone");
  await answer(game, true);
  await endVideo(game, false);
  expect([await shows(game, "customer_info"), (await record(game)).stock]).toEqual([true, []]);
  await answer(game, true);
  await answer(game, false);
  await endVideo(game, true);
  await game.step(1);
  expect(await record(game)).toMatchObject({
    gold: 3333,
    stock: [{ seed: "gift" }],
    buy: [{ seed: "a" }, { seed: "b" }],
  });
});

playThrough("game_a", "sets the volumes, reads the help, and goes back to the title", saved(), async (game) => {
  const sounds = () => game.page.evaluate(() => driver.sounds());
  const slide = async (slider: string, share: number) => {
    const [grip, { x, width }] = [await middleOf(game, `${slider}/grip`), (await game.find(slider))!];
    await game.drag([grip, { x: x + share * width, y: grip.y }], 0.2);
  };
  await openShop(game);
  await press(game, "m_help");
  await game.shot("help");
  await press(game, "WindowHelp/m_back");

  await press(game, "m_settings");
  expect((await sounds()).playing.join()).toContain("BGM");
  await slide("m_bgm", 0);
  await slide("m_sfx", 0.5);
  await press(game, "m_vibrate");
  await game.shot("settings");
  expect(await sounds()).toMatchObject({ music: 0, effects: expect.closeTo(0.5, 1) });
  expect((await sounds()).playing.join()).not.toContain("BGM");
  await press(game, OUTSIDE);
  expect(await shows(game, "m_buy")).toBe(true);

  await game.reload();
  await openShop(game);
  expect(await sounds()).toMatchObject({ music: 0, effects: expect.closeTo(0.5, 1) });
  expect(Object.values(await game.storage()).join()).toContain('"isVibrate":false');
  await press(game, "m_settings");
  await slide("m_bgm", 1);
  await game.step(0.3);
  expect((await sounds()).playing.join()).toContain("BGM");
  await press(game, "WindowSettings/m_back");
  expect(await shows(game, "m_intro/m_start")).toBe(true);
});

playThrough("game_a", "is offered a way on, and more customers", saved({ gold: 10, day: 5 }), async (game) => {
  await openShop(game);
  await goTo(game, "edit");
  await press(game, "m_end");
  await game.shot("loss");
  await press(game, "WindowLose/closeButton");
  expect((await record(game)).day).toBe(5);
  await press(game, "m_end");
  await press(game, "WindowLose/m_ok");
  await game.step(1);
  await press(game, "m_sell/m_customer");
  await game.shot("more customers");
  await press(game, "WindowMoreCustomer/m_ok");
  expect(await record(game)).toMatchObject({ day: 6, gold: 2010, sellCustomerCap: 6 });
});
