import { expect, type Game, type PlayOptions, playThrough } from "#tests/play";
import type { Vq as Services } from "../../game_a/framework";
import { answer, askAbout, openShop, rawStone, record, saved } from "./shop-steps";

declare const Vq: typeof Services;

const OFFER = [rawStone("a", { price: 1200 }), rawStone("gift", { price: 0 })];
const HOSTS: PlayOptions["host"][] = [{ global: "tt" }, { global: "wx" }];

const downloadedAdapters = (game: Game) =>
  game.page.evaluate(() =>
    performance
      .getEntriesByType("resource")
      .map(({ name }) => name)
      .filter((name) => name.includes("/adapter-")),
  );

for (const host of HOSTS)
  playThrough(
    "game_a",
    `${host?.global}: the free stone costs a video`,
    saved({ buy: OFFER }, { host }),
    async (game) => {
      await openShop(game);
      expect(await downloadedAdapters(game)).toHaveLength(1);
      // Ad unit ids must be filled in by the publisher.
      await game.page.evaluate(() => Object.assign(Vq.platform.ads.config, { rewardvideoId: ["unit"] }));
      await askAbout(game, "免费");
      for (const isEnded of [false, true]) {
        await answer(game, true);
        // The phone goes to the background and returns during the video.
        await game.hostTells("", "Hide");
        await game.hostTells("", "Show", {});
        await game.step(1);
        expect((await record(game)).stock).toEqual([]);
        await game.hostTells("RewardedVideoAd", "Close", { isEnded });
        await game.step(1);
      }
      expect((await record(game)).stock).toMatchObject([{ seed: "gift" }]);
      await game.shot("bought");
    },
  );
