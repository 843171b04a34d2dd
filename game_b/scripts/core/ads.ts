import { type LoadingSign, type VideoResult, videos } from "#engine/videos";
import { Core } from "./core";
import { DATA_NAME } from "./save/data-name";
import { KEY_BOOL, KEY_NUM, StorageMgr } from "./save/storage-mgr";
import { formatDate } from "./util/formats";

/** The functions of a mini-game host that the game uses. Browsers have none of them. */
export interface AdHost {
  /** Plays a video: see `VideoRequest`. */
  showRewardedVideo(reason: string, isWanted: () => boolean): unknown;
  /** Shows that a video is loading. */
  loadingSign?: LoadingSign;
  reportVideo(): void;
  share(onShared: () => void): void;
  /** Only on hosts that collect usage statistics. */
  analytics?: {
    start(accountId?: string): void;
    track(eventName: string, properties: Record<string, unknown>): void;
  };
}

/**
 * Offers a rewarded video. In a browser, and for testers, it counts as watched immediately. Exactly one of the two
 * functions is called. The player can't touch anything until then, so the page that asks is still open and unchanged.
 *
 * A host may show a video after the game has given it up. Pass `onFail` wherever the game has moved on by then, even if
 * there is nothing to do: such a video pays for the next request instead of calling `onSuccess`.
 */
export function watchAd(
  reason: string,
  onSuccess: () => unknown,
  onFail?: (result: Exclude<VideoResult, "watched">) => unknown,
): void {
  const succeed = () => {
    onSuccess();
    reportAnalytics("finishRewardedVideoAd", { title2: reason });
    Core.adHost?.reportVideo();
    console.log("--- 成功观看视频 ---");
  };
  const host = Core.data.get(DATA_NAME.gmData).bFreeWatchAd ? undefined : Core.adHost;
  videos.request({
    play: host && ((isWanted) => host.showRewardedVideo(reason, isWanted)),
    sign: host?.loadingSign,
    onEnd: (result) => (result === "watched" ? succeed() : onFail?.(result)),
    payLate: onFail ? undefined : succeed,
  });
}

/** Resolves when the host has shared the game. */
export async function share(): Promise<void> {
  await new Promise<void>((onShared) => (Core.adHost ? Core.adHost.share(onShared) : onShared()));
  console.log("[succ -> share]");
}

export function initTE(accountId?: string): void {
  Core.adHost?.analytics?.start(accountId);
  reportAnalytics("loadpage");
}

export function reportAnalytics(eventName: string, properties: Record<string, unknown> = {}): void {
  const analytics = Core.adHost?.analytics;
  if (!analytics) return;
  properties.isNewUser = StorageMgr.readNum(KEY_NUM.registerDate) === formatDate();
  properties.isZtUser = StorageMgr.readBool(KEY_BOOL.bZtUser);
  analytics.track(eventName, properties);
}
