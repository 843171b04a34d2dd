import { vi } from "vitest";
import { KNOWN_CALLS } from "../game_a/hosts/known-calls";
import { type HostName, openHost } from "../game_a/hosts/open-host";
import { type HostScript, type ScriptedHost, scriptedHost } from "./scripted-host";

interface GameOnHost {
  host: ScriptedHost;
  /** The player presses a button that costs a video. */
  askForVideo(): unknown;
}

type Open = (script: HostScript) => Promise<GameOnHost>;

const gameA = (name: HostName): Open => {
  return async (script) => {
    const { object, adapter } = await openHost(name, script, { units: { rewardvideoId: ["unit", "unit"] } });
    return { host: object, askForVideo: () => adapter.ads.showRewardvideoAdAsync() };
  };
};

/** Opens a new page in which a host has defined its object. */
function openPage(global: string, script: HostScript): ScriptedHost {
  const host = scriptedHost(script);
  vi.resetModules();
  vi.stubGlobal(global, host);
  return host;
}

const gameB: Open = async (script) => {
  const host = openPage("tt", script);
  const { startGame } = await import("../../game_b/scripts/core/rules/test-game");
  const { watchAd } = await import("../../game_b/scripts/core/ads");
  const { connectHost } = await import("../../game_b/FrameWork/host-services");
  await startGame();
  connectHost();
  return { host, askForVideo: () => watchAd("复活", () => {}) };
};

const gameC = (name: string, global: string, more: HostScript = {}): Open => {
  return async (script) => {
    const host = openPage(global, { ...script, ...more });
    const { PlatformFactory } = await import("../../game_c/framework/platform/platform-factory");
    const { AdManager } = await import("../../game_c/game/ads/ad-manager");
    PlatformFactory.I.init(name, { [name]: { rewardedVideoAd: { enable: true, ids: ["unit"] } } });
    return { host, askForVideo: () => AdManager.I.showRewardedVideoAd({ success() {} }) };
  };
};

const gameD = (global: string, more: HostScript = {}): Open => {
  return async (script) => {
    const host = openPage(global, { ...script, ...more });
    const { GlobalData, VideoType } = await import("../../game_d/global");
    const { TtAdapter } = await import("../../game_d/hosts/douyin");
    GlobalData.loaddata();
    GlobalData.videotimes = Infinity;
    GlobalData.createVideoAds();
    TtAdapter.createRewardAd("unit");
    return { host, askForVideo: () => GlobalData.watchVideo(VideoType.store) };
  };
};

/** All games on all hosts that show videos. */
export const GAMES_ON_HOSTS: Record<string, Open> = {
  ...Object.fromEntries(Object.keys(KNOWN_CALLS).map((name) => [`game A, ${name}`, gameA(name as HostName)])),
  "game A, an old qg": (script) => gameA("oppo")({ ...script, isMute: true }),
  "game B, tt": gameB,
  "game C, wx": gameC("wx", "wx"),
  "game C, qq": gameC("qq", "qq"),
  "game C, qg": gameC("oppo", "qg"),
  "game C, an old qg": gameC("oppo", "qg", { isMute: true }),
  "game D, qg": gameD("qg"),
  "game D, an old qg": gameD("qg", { isMute: true }),
  "game D, tt": gameD("tt"),
};
