import { expect, type Game, type PlayOptions, playThrough } from "#tests/play";
import type { Vq as Services } from "../../game_a/framework";
import { KNOWN_ERRORS } from "./known-errors";
import { answer, askAbout, openShop, rawStone, record, saved } from "./shop-steps";

declare const Vq: typeof Services;

const OFFER = [rawStone("a", { price: 1200 }), rawStone("gift", { price: 0 })];
const HOSTS: PlayOptions["host"][] = [{ global: "tt" }, { global: "wx" }];

const OFFLINE: PlayOptions = {
  host: { global: "wx", silent: ["login"] },
  expectedErrors: [...KNOWN_ERRORS, /ERR_FAILED|Can't (get|load)|Failed to fetch/],
};

playThrough("game_a", "starts after failed downloads, and though its host never logs in", OFFLINE, async (game) => {
  for (const file of ["**/adapter-*.js", "**/kelto/catalog*.json"]) {
    let failures = 0;
    await game.page.route(file, (route) => (++failures > 4 ? route.continue() : route.abort()));
  }
  await game.reload();
  await game.until("Home", 60);
});

const downloadedAdapters = (game: Game) =>
  game.page.evaluate(() => {
    const names = performance.getEntriesByType("resource").map(({ name }) => name);
    return [...new Set(names.filter((name) => name.includes("/adapter-")))];
  });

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
      // The first video never ends.
      await answer(game, true);
      await game.step(301);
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
      // Otherwise the player hears no music until he leaves the page again.
      expect(await game.page.evaluate(() => Vq.audio?.music.source.playing)).toBe(true);
      await game.shot("bought");
    },
  );
