import { guard } from "#engine/events";
import { pick } from "#engine/time";
import { type LoadingSign, videos } from "#engine/videos";
import { AppPlatform } from "./app-platform";
import { SETTINGS } from "./settings";

interface VideoAd {
  show(): Promise<unknown>;
  load(): Promise<unknown>;
  onClose(listener: (result?: { isEnded?: boolean }) => void): void;
}

interface ByteDance {
  showLoading(request: { title: string }): void;
  hideLoading(): void;
  showModal(request: { title: string; content: string }): void;
  createRewardedVideoAd?(request: { adUnitId: string }): VideoAd;
  shareAppMessage(request: { success(): void }): void;
  reportAnalytics?(event: string, properties: object): void;
}

interface HostError {
  errCode?: number;
  errMsg?: string;
  /** 2 if the ad was loaded and still couldn't be shown. */
  step?: number;
}

const OLD_CLIENT = "当前客户端版本过低，无法使用该功能，请升级客户端或关闭后重启更新。";

/** API of the ByteDance host. On other hosts videos count as watched immediately. */
export class TTAPI {
  static readonly adUnitIds = [SETTINGS.ttVideoAdId];

  static readonly loadingSign: LoadingSign = {
    show: () => api()?.showLoading({ title: "请求中" }),
    hide: () => api()?.hideLoading(),
  };

  static readonly #known = new WeakSet<VideoAd>();

  /** Resolves when the host shows the video. */
  static async showRewardedVideoAd_vabri(reason: string, isWanted: () => boolean): Promise<void> {
    const tt = api();
    if (!tt) {
      videos.end("watched");
      return;
    }
    TTAPI.reportAnalytics("videoPlay", { title: reason });
    if (!tt.createRewardedVideoAd) throw new Error("This client has no videos");
    const ad = tt.createRewardedVideoAd({ adUnitId: pick(TTAPI.adUnitIds) });
    TTAPI.#listenTo(ad);
    try {
      await show(ad, isWanted);
    } catch (error) {
      const { step = 1, errCode: code, errMsg: msg } = (error ?? {}) as HostError;
      console.log(`激励视频 广告加载失败<${step}>:code:${code} ,msg:${msg}`);
      TTAPI.reportAnalytics("videoFail", { msg, code });
      throw error;
    }
  }

  /** Tells players with an old client why there are no videos. Returns false if there are. */
  static tellOldClient(): boolean {
    const tt = api();
    if (!tt || tt.createRewardedVideoAd) return false;
    tt.showModal({ title: "提示", content: OLD_CLIENT });
    return true;
  }

  static share_vabri(onSuccess: () => void): void {
    api()?.shareAppMessage({ success: onSuccess });
  }

  static reportAnalytics(event: string, properties: object = {}): void {
    guard(() => api()?.reportAnalytics?.(event, properties));
  }

  /** The host may return an ad that it created before, which already has listeners. */
  static #listenTo(ad: VideoAd): void {
    if (TTAPI.#known.has(ad)) return;
    TTAPI.#known.add(ad);
    ad.onClose((result) => {
      const watched = !result || result.isEnded === true;
      console.log(watched ? "激励视频 已完整观看" : "激励视频 未完整观看");
      TTAPI.reportAnalytics(watched ? "videoFinished" : "videoUnFinished");
      videos.end(watched ? "watched" : "closed");
    });
  }
}

function api(): ByteDance | undefined {
  return AppPlatform.is_TT_GAME_vabri() ? AppPlatform.object<ByteDance>() : undefined;
}

/** If the ad can't be shown, it is loaded and shown once more. */
async function show(ad: VideoAd, isWanted: () => boolean): Promise<void> {
  try {
    await ad.show();
  } catch {
    await ad.load();
    if (!isWanted()) throw { errMsg: "too late" };
    await ad.show().catch((error: HostError) => {
      throw { ...error, step: 2 };
    });
  }
}
