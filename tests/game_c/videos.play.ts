import { expect, type Game, playThrough } from "#tests/play";
import { coins, saved, start, use } from "./menu";
import { batch, holdBigSaw, pick, stateOf, use as useInPlay } from "./workshop";

const WINDOW = { windowWidth: 390, windowHeight: 844 };
const oppo = { global: "qg", answers: { getSystemInfoSync: { ...WINDOW, platformVersionCode: 1060 } } };
const weChat = { global: "wx", answers: { getSystemInfoSync: WINDOW } };

const videosShown = async (game: Game) =>
  (await game.hostCalls()).filter(([operation]) => operation === "RewardedVideoAd.show").length;

playThrough(
  "game_c",
  "a video that loads too late is kept for the next offer",
  { storage: saved({ coin: 5000, level: 8 }), host: oppo },
  async (game) => {
    await start(game);
    await use(game, "BtnSuper");
    await game.tap("SuperDialog/BtnGet");
    await game.step(0.6);
    await game.shot("a video is loading");
    await use(game, "SuperDialog/close");
    expect((await game.find("SuperDialog"))?.visible).toBe(true);
    await game.step(15);
    await game.shot("no video came");
    await use(game, "SuperDialog/close");
    await game.tap("BtnStart");
    await batch(game);
    await pick(game, 0);
    await useInPlay(game, "Panel2/BtnYes");
    await holdBigSaw(game);
    const { gameStep } = await stateOf(game);
    await game.hostTells("RewardedVideoAd", "Load");
    await game.step(2);
    expect([(await stateOf(game)).gameStep, await videosShown(game)]).toEqual([gameStep, 0]);
    const button = (await game.find("Panel4/BtnSell"))?.visible ? "Panel4/BtnSell" : "Panel4/BtnNext";
    await useInPlay(game, button);
    if (button === "Panel4/BtnNext") await useInPlay(game, "Panel5/BtnSell");
    await start(game);
    await use(game, "BtnSuper");
    await use(game, "SuperDialog/BtnGet");
    expect(await videosShown(game)).toBe(1);
    await game.hostTells("RewardedVideoAd", "Close", { isEnded: true });
    await batch(game);
    expect((await stateOf(game)).lvd?.name).toBe("超级矿区");
  },
);

playThrough(
  "game_c",
  "where the host's videos are switched off, the free coins are free",
  { storage: saved({ coin: 20 }), host: weChat },
  async (game) => {
    await start(game);
    await use(game, "BtnStart");
    await use(game, "CoinDialog/BtnGet");
    expect(await coins(game)).toBe(1020);
  },
);
