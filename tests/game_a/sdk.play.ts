import { expect, type Game, playThrough } from "#tests/play";
import type { Driver } from "#tools/driver";
import type { Vq as Services } from "../../game_a/framework";
import type { VqCommon as Sdk } from "../../game_a/sdk";
import { KNOWN_ERRORS } from "./known-errors";
import { GameServer } from "./servers/game-server";
import { saved, setHidden } from "./shop-steps";
import { endVideo, holdVideos } from "./videos";

declare const driver: Driver;
declare const Vq: typeof Services;
declare const VqCommon: typeof Sdk;

const started = (game: Game) => game.until(() => game.page.evaluate(() => Vq.logic.updatable), 5);
const isMusicOn = (game: Game) =>
  game.page.evaluate(() => driver.sounds().playing.some((name) => name.includes("BGM")));
const watchVideo = (game: Game) => game.page.evaluate(() => Vq.platform.ads.showRewardvideoAdAsync());

playThrough(
  "game_a",
  "knows its player again, who gets videos at once",
  { expectedErrors: KNOWN_ERRORS },
  async (game) => {
    const player = () => game.page.evaluate(() => Vq.sdk.openId);
    await started(game);
    const first = await player();
    expect(first).toMatch(/^[0-9a-f]{32}$/);
    expect(await watchVideo(game)).toBe(true);
    await game.reload();
    await started(game);
    expect([await player(), (await game.storage())["@openId"]]).toEqual([first, first]);
    expect(await game.page.evaluate(() => VqCommon.NetManager)).toBeUndefined();
    // The helpers are loaded after the first screen.
    await game.until(() => game.page.evaluate(() => "Snippet" in globalThis && "GameUtils" in globalThis), 5);
  },
);

playThrough(
  "game_a",
  "a video may be refused, and holds the game also when the page was away",
  saved({}, { query: "gm=0" }),
  async (game) => {
    await started(game);
    await holdVideos(game);
    const timeLeft = () => game.page.evaluate(() => Vq.game.adTimer);
    for (const isWatched of [false, true]) {
      await game.until(() => isMusicOn(game), 5);
      const isEarned = watchVideo(game);
      await game.step(0);
      const before = await timeLeft();
      for (const isHidden of [true, false]) {
        await setHidden(game, isHidden);
        await game.step(0.5);
        expect([await timeLeft(), await isMusicOn(game)]).toEqual([before, false]);
      }
      await endVideo(game, isWatched);
      expect(await isEarned).toBe(isWatched);
    }
    await game.until("m_intro/m_start", 5);
    await game.page.evaluate(() => Vq.platform.exitGame());
    await game.tap("m_intro/m_start");
    await game.step(1);
    expect((await game.find("m_intro/m_start"))?.visible).toBe(true);
  },
);

playThrough(
  "game_a",
  "talks to a game server, and finds it again",
  { expectedErrors: ["socket ", "WebSocket", "xhr error", "获取token失败", "/backend/login"] },
  async (game) => {
    const server = await new GameServer().start();
    const status = () => game.page.evaluate(() => VqCommon.ENetStatus[VqCommon.login.net!.connection.status]);
    const read = () =>
      game.page.evaluate(async () => {
        const reply = await VqCommon.login.rpc!.queryData({ query_data: [{ type: 1, unique_id: "key" }] });
        return reply.query_datas[0].data;
      });
    try {
      await started(game);
      server.saves.set("key", "翡翠");
      expect(
        await game.page.evaluate((address) => VqCommon.login.createServer(true, address, ""), server.address),
      ).toBe(true);
      expect(await read()).toBe("翡翠");
      await server.kill();
      await expect.poll(status).toBe("ReConnecting");
      await game.step(0.1);
      await server.start();
      await game.step(10);
      expect([await status(), await read()]).toEqual(["Connected", "翡翠"]);
    } finally {
      await server.kill();
    }
  },
);
