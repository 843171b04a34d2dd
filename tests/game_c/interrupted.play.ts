import { expect, type Game, playThrough } from "#tests/play";
import { FREE_COINS } from "../../game_c/game/dialogs/coin-dialog";
import { GoodsTable } from "../../game_c/game/tables/goods-table";
import { saved, start } from "./menu";
import { batch, carve, dragSaw, holdBigSaw, pick, polish, stateOf, use } from "./workshop";

const PRICE = 2000;

/** Simulates a host whose videos last until `watched` is called. */
const SHOW_VIDEOS = `Object.assign(Fw.platform, {
  isHosted: true,
  adStatus: (kind) => kind === "rewardedVideo",
  showRewardedVideoAd: ({ success }) => Object.assign(globalThis, { watched: success }),
})`;

/** Returns what the player has after a restart with this storage. */
async function restartWith(game: Game, storage: Record<string, string>) {
  await game.restartWith(storage);
  await start(game);
  const { coin, level, GoodsCache } = await game.storage();
  return { coin: Number(coin), level: Number(level), lv: JSON.parse(GoodsCache)[1]?.lv ?? 0 };
}

playThrough(
  "game_c",
  "a page that is closed in the middle of a play costs nothing, and nothing is paid twice",
  { storage: saved({ coin: 2 * PRICE, level: 8 }) },
  async (game) => {
    const moments: [name: string, storage: Record<string, string>, due: object][] = [];
    const remember = async (name: string, due: object) => moments.push([name, await game.storage(), due]);

    await start(game);
    await game.tap("BtnStart");
    const barren = (await batch(game)).findIndex(({ lv }) => lv === 0);
    await pick(game, barren);
    await use(game, "Panel2/BtnYes");
    await holdBigSaw(game);
    const whole = { coin: PRICE + 10, level: 8, lv: 0 };
    await remember("a barren stone is open", whole);
    await use(game, "Panel4/BtnSell");
    await start(game);
    await remember("in the menu", whole);

    await game.tap("BtnStart");
    await remember("just bought", whole);
    const stones = await batch(game);
    await remember("on the shelf", whole);
    await pick(
      game,
      stones.findIndex(({ lv }) => lv > 0),
    );
    await dragSaw(game);
    await remember("test cut", whole);
    await use(game, "Panel2/BtnYes");
    await holdBigSaw(game, 0.2, false);
    await remember("big saw", whole);
    await holdBigSaw(game);

    const { selectStoneLv: lv } = await stateOf(game);
    const reward = { coin: 10 + GoodsTable[1].lvConf[lv].price, level: 9, lv };
    await remember("jade is open", reward);
    await carve(game);
    await remember("polishing", reward);
    await polish(game);
    await game.until("Panel8/BtnGet2");
    await remember("before collecting", reward);
    await game.page.evaluate(SHOW_VIDEOS);
    await game.tap("Panel8/BtnGet2");
    await remember("during the video", reward);
    await game.page.evaluate("watched()");
    await remember("just after collecting", { ...reward, coin: 2 * reward.coin - 10 });

    const [, unfinished] = moments.find(([name]) => name === "polishing")!;
    await restartWith(game, unfinished);
    await remember("restarted before", reward);
    await game.tap("BtnSuper");
    await game.until("SuperDialog");
    await game.tap("SuperDialog/BtnGet");
    await remember("in the super mine", { ...reward, coin: reward.coin + FREE_COINS });

    const outcomes = new Map<string, object>();
    for (const [name, storage, due] of moments) {
      const key = JSON.stringify(storage);
      if (!outcomes.has(key)) outcomes.set(key, await restartWith(game, storage));
      expect(outcomes.get(key), name).toEqual(due);
    }
  },
);
