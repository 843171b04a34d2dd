import type { Game } from "#tests/play";
import type { Driver } from "#tools/driver";
import type { VqCommon as Sdk } from "../../game_a/sdk";

declare const VqCommon: typeof Sdk;
declare const driver: Driver;

/** Acts as a host: rewarded videos now play until `endVideo` is called. Needs the query "gm=0". */
export function holdVideos(game: Game): Promise<void> {
  return game.page.evaluate(() => {
    VqCommon.platform.platform.ads.playVideo = async () => {};
  });
}

/** Throws if no video is playing. */
export async function endVideo(game: Game, isWatched: boolean): Promise<void> {
  await game.page.evaluate((isWatched) => {
    if (!driver.videos.isBusy) throw new Error("No video is playing");
    driver.videos.end(isWatched ? "watched" : "closed");
  }, isWatched);
  await game.step(0);
}
