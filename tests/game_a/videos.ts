import type { Game } from "#tests/play";
import type { VqCommon as Sdk } from "../../game_a/sdk";

declare const VqCommon: typeof Sdk;
declare let closeVideo: ((isWatched: boolean) => void) | undefined;

/** Acts as a host: rewarded videos now play until `endVideo` is called. Needs the query "gm=0". */
export function holdVideos(game: Game): Promise<void> {
  return game.page.evaluate(() => {
    Object.assign(globalThis, { closeVideo: undefined });
    VqCommon.platform.platform.ads.showRewardVideoAd = (video) => {
      video.begin();
      return new Promise((close) => (closeVideo = close));
    };
  });
}

/** Throws if no video is playing. */
export async function endVideo(game: Game, isWatched: boolean): Promise<void> {
  await game.page.evaluate((isWatched) => {
    if (!closeVideo) throw new Error("No video is playing");
    closeVideo(isWatched);
    closeVideo = undefined;
  }, isWatched);
  await game.step(0);
}
