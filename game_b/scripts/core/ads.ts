import { Core } from "./core";
import { DATA_NAME } from "./save/data-name";
import { KEY_BOOL, KEY_NUM, StorageMgr } from "./save/storage-mgr";
import { formatDate } from "./util/formats";

/** How the request for a video ended: watched to its end, closed early, or not shown at all. */
export type VideoResult = "watched" | "closed" | "failed";

/** The functions of a mini-game host that the game uses. Browsers have none of them. */
export interface AdHost {
  /** Calls `onEnd` exactly once, possibly after minutes. While a video is requested, further requests fail at once. */
  showRewardedVideo(reason: string, onEnd: (result: VideoResult) => void): void;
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
 * functions is called, once. It can be minutes later, when the page that asked is long closed.
 */
export function watchAd(
  reason: string,
  onSuccess: () => unknown,
  onFail?: (result: "closed" | "failed") => unknown,
): void {
  const succeed = () => {
    onSuccess();
    reportAnalytics("finishRewardedVideoAd", { title2: reason });
    Core.adHost?.reportVideo();
    console.log("--- 成功观看视频 ---");
  };
  if (!Core.adHost || Core.data.get(DATA_NAME.gmData).bFreeWatchAd) succeed();
  else Core.adHost.showRewardedVideo(reason, (result) => (result === "watched" ? succeed() : onFail?.(result)));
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
