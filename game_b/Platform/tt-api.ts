import { pick } from "#engine/time";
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
}

const OLD_CLIENT = "当前客户端版本过低，无法使用该功能，请升级客户端或关闭后重启更新。";

/** API of the ByteDance host. On other hosts videos count as watched immediately. */
export class TTAPI {
  static readonly adUnitIds = [SETTINGS.ttVideoAdId];

  static #onClose?: (watched: boolean) => void;
  static readonly #known = new WeakSet<VideoAd>();

  static async showRewardedVideoAd_vabri(
    reason: string,
    onClose: (watched: boolean) => void,
    onFail?: () => void,
  ): Promise<void> {
    const tt = api();
    if (!tt) return onClose(true);
    TTAPI.reportAnalytics("videoPlay", { title: reason });
    tt.showLoading({ title: "请求中" });
    const ad = tt.createRewardedVideoAd?.({ adUnitId: pick(TTAPI.adUnitIds) });
    if (!ad) {
      tt.hideLoading();
      return tt.showModal({ title: "提示", content: OLD_CLIENT });
    }
    TTAPI.#onClose = onClose;
    TTAPI.#listenTo(ad);
    const error = await show(ad);
    tt.hideLoading();
    if (!error) return;
    const { step, errCode: code, errMsg: msg } = error;
    console.log(`激励视频 广告加载失败<${step}>:code:${code} ,msg:${msg}`);
    TTAPI.reportAnalytics("videoFail", { msg, code });
    onFail?.();
    Core.dialog.openToast("观看视频失败");
  }

  static share_vabri(onSuccess: () => void): void {
    api()?.shareAppMessage({ success: onSuccess });
  }

  static reportAnalytics(event: string, properties: object = {}): void {
    api()?.reportAnalytics?.(event, properties);
  }

  /** The host may return an ad that it created before, which already has listeners. */
  static #listenTo(ad: VideoAd): void {
    if (TTAPI.#known.has(ad)) return;
    TTAPI.#known.add(ad);
    ad.onError(() => api()?.hideLoading());
    ad.onClose((result) => {
      api()?.hideLoading();
      const watched = !result || result.isEnded === true;
      console.log(watched ? "激励视频 已完整观看" : "激励视频 未完整观看");
      TTAPI.reportAnalytics(watched ? "videoFinished" : "videoUnFinished");
      TTAPI.#onClose?.(watched);
    });
  }
}

function api(): ByteDance | undefined {
  return AppPlatform.is_TT_GAME_vabri() ? AppPlatform.object<ByteDance>() : undefined;
}

/** If the ad can't be shown, it is loaded and shown once more. Returns the error and the failed step. */
async function show(ad: VideoAd): Promise<(HostError & { step: number }) | null> {
  let step = 1;
  try {
    await ad.show().catch(async () => {
      await ad.load();
      step = 2;
      await ad.show();
    });
    return null;
  } catch (error) {
    return { ...(error as HostError), step };
  }
}
