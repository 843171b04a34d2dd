import { limitAd } from "#engine/page";
import { pick } from "#engine/time";
import type { VideoResult } from "../scripts/core/ads";
import { Core } from "../scripts/core/core";
import { AppPlatform } from "./app-platform";
import { SETTINGS } from "./settings";

interface VideoAd {
  show(): Promise<unknown>;
  load(): Promise<unknown>;
  onClose(listener: (result?: { isEnded?: boolean }) => void): void;
  onError(listener: () => void): void;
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

  /** Ends the requested video. Undefined while there is none. */
  static #endVideo?: (result: VideoResult) => void;
  static readonly #known = new WeakSet<VideoAd>();

  /** Shows one video at a time. */
  static async showRewardedVideoAd_vabri(reason: string, onEnd: (result: VideoResult) => void): Promise<void> {
    const tt = api();
    if (!tt) return onEnd("watched");
    if (TTAPI.#endVideo) return onEnd("failed");
    let cancelLimit = () => {};
    // Hosts may report the end of a video several times, but a promise settles only once.
    const ending = new Promise<VideoResult>((end, fail) => {
      TTAPI.#endVideo = end;
      cancelLimit = limitAd(() => fail({ errMsg: "no answer" }));
      TTAPI.#showVideo(tt, reason).catch(fail);
    });
    const result = await ending.catch(TTAPI.#reportFailure);
    TTAPI.#endVideo = undefined;
    cancelLimit();
    tt.hideLoading();
    Core.audio.resumeMusic();
    onEnd(result);
  }

  static share_vabri(onSuccess: () => void): void {
    api()?.shareAppMessage({ success: onSuccess });
  }

  static reportAnalytics(event: string, properties: object = {}): void {
    api()?.reportAnalytics?.(event, properties);
  }

  static async #showVideo(tt: ByteDance, reason: string): Promise<void> {
    TTAPI.reportAnalytics("videoPlay", { title: reason });
    tt.showLoading({ title: "请求中" });
    if (!tt.createRewardedVideoAd) {
      tt.showModal({ title: "提示", content: OLD_CLIENT });
      TTAPI.#endVideo?.("failed");
      return;
    }
    const ad = tt.createRewardedVideoAd({ adUnitId: pick(TTAPI.adUnitIds) });
    TTAPI.#listenTo(ad);
    await show(ad);
    tt.hideLoading();
    if (TTAPI.#endVideo) Core.audio.pauseMusic();
  }

  static #reportFailure(error?: HostError | null): VideoResult {
    const { step = 1, errCode: code, errMsg: msg } = error ?? {};
    console.log(`激励视频 广告加载失败<${step}>:code:${code} ,msg:${msg}`);
    TTAPI.reportAnalytics("videoFail", { msg, code });
    Core.dialog.openToast("观看视频失败");
    return "failed";
  }

  /** The host may return an ad that it created before, which already has listeners. */
  static #listenTo(ad: VideoAd): void {
    if (TTAPI.#known.has(ad)) return;
    TTAPI.#known.add(ad);
    ad.onError(() => api()?.hideLoading());
    ad.onClose((result) => {
      const watched = !result || result.isEnded === true;
      console.log(watched ? "激励视频 已完整观看" : "激励视频 未完整观看");
      TTAPI.reportAnalytics(watched ? "videoFinished" : "videoUnFinished");
      TTAPI.#endVideo?.(watched ? "watched" : "closed");
    });
  }
}

function api(): ByteDance | undefined {
  return AppPlatform.is_TT_GAME_vabri() ? AppPlatform.object<ByteDance>() : undefined;
}

/** If the ad can't be shown, it is loaded and shown once more. */
async function show(ad: VideoAd): Promise<void> {
  try {
    await ad.show();
  } catch {
    await ad.load();
    await ad.show().catch((error: HostError) => {
      throw { ...error, step: 2 };
    });
  }
}
