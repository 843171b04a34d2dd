import { expect, type Game, type PlayOptions, playThrough } from "#tests/play";
import { answer, askAbout, openShop, RECORD_KEY, rawStone, saved as savedA } from "../game_a/shop-steps";
import { openPage } from "../game_b/open-page";
import * as c from "../game_c/menu";
import * as d from "../game_d/screens";

interface Case {
  options: PlayOptions;
  start(game: Game): Promise<unknown>;
  /** Opens what `touch` needs, in the older tab. */
  prepare?(game: Game): Promise<unknown>;
  /** What the player does in the newer tab. */
  win(game: Game): Promise<unknown>;
  /** What makes the older tab store its record. Without it, time does. */
  touch?(game: Game): Promise<unknown>;
  /** What the newer tab must have stored. */
  won(storage: Record<string, string>): unknown;
  expected: unknown;
}

const CASES: Record<string, Case> = {
  game_a: {
    options: savedA({ gold: 5000, buy: [rawStone("a", { price: 1200 }), rawStone("b", { price: 1500 })] }),
    start: openShop,
    prepare: (game) => askAbout(game, 1500),
    async win(game) {
      await askAbout(game, 1200);
      await answer(game, true);
    },
    touch: (game) => answer(game, true),
    won(storage) {
      const { gold, stock } = JSON.parse(storage[RECORD_KEY]);
      return [gold, stock.length];
    },
    expected: [3800, 1],
  },
  game_b: {
    options: { storage: { pebko_localData: JSON.stringify({ plotIdArr: [1, 2, 3, 4], coinData: { goldNum: 2000 } }) } },
    start: (game) => game.until(() => game.find("HousePage")),
    async win(game) {
      await openPage(game, "set/page/SetPage");
      await game.tap("SetPage/PortraitItem[2]");
      await game.step(0.5);
    },
    won: ({ pebko_localData }) => JSON.parse(pebko_localData).portraitIdArr,
    expected: [1, 3],
  },
  game_c: {
    options: { storage: c.saved({ coin: 1000, works: [1] }) },
    start: c.start,
    async win(game) {
      await c.use(game, "BtnCoin");
      await c.use(game, "CoinDialog/BtnGet");
    },
    won: ({ coin }) => Number(coin) >= 2000,
    expected: true,
  },
  game_d: {
    options: { storage: d.saved({ mygoldnum: 5000, level: 8 }) },
    start: d.start,
    prepare: (game) => d.use(game, "_menu/set"),
    async win(game) {
      await d.use(game, "_menu/store");
      await d.use(game, "_store/jiesuo");
    },
    touch: (game) => game.tap("setview/vibrate"),
    won({ GameData }) {
      const { mygoldnum, skindata } = JSON.parse(GameData);
      return [mygoldnum, skindata[0].filter(Boolean).length];
    },
    expected: [0, 2],
  },
};

for (const [name, { options, start, prepare, win, touch, won, expected }] of Object.entries(CASES))
  playThrough(name, `${name}: an older tab doesn't overwrite what was won in a newer one`, options, async (game) => {
    await start(game);
    await prepare?.(game);
    const newer = await game.openTab();
    await start(newer);
    await win(newer);
    expect(won(await newer.storage())).toEqual(expected);
    await newer.page.close();
    await touch?.(game);
    await game.step(4);
    expect(won(await game.storage())).toEqual(expected);
    await game.reload();
    await start(game);
    expect(won(await game.storage())).toEqual(expected);
  });
