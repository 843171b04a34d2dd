/*
 * Implements the platform on WeChat's API and is the base class for QQ and OPPO. Banners are
 * delegated to units created in `init`, the video to an object made on first use, and
 * interstitials to one that creates ads when needed. Requests for videos and interstitials first
 * pass `adStatus`, and the caller is told at once if it refuses. Subclasses override `init`,
 * `supportsAd` and, for OPPO, `playVideo`.
 */
import { clock } from "#engine/time";
import { BasePlatform } from "../base-platform";
import type { AdKind } from "../conf";
import type { Host } from "../host";
import { type BannerOptions, type Callback, type ConfirmOptions, NO_VIDEOS, type VideoRequest } from "../requests";
import { WxInterstitial } from "./wx-interstitial";
import { WxMultiBanner } from "./wx-multi-banner";
import { WxVideo } from "./wx-video";

const RETRY_MS = 1000;
/** A sub-package that makes no progress for this time has failed. */
const SILENCE_MS = 15_000;

/** WeChat, and the base class for similar hosts. */
export class WxPlatform extends BasePlatform {
  /**
   * Narrows the type only: `declare` emits no field that could overwrite the inherited value.
   */
  declare readonly pl: Host;

  override isHosted = true;
  override vibrateSupportStatus = true;
  override subpackageSupportStatus = true;
  override shareSupportStatus = true;

  #banners?: WxMultiBanner;
  #video?: WxVideo;
  /**
   * The function runs when an interstitial is prepared. At construction the configuration hasn't
   * been set yet.
   */
  readonly #interstitial = new WxInterstitial(() =>
    this.pl.createInterstitialAd({ adUnitId: this.ads.interstitial.nextId() }),
  );

  override init(): void {
    this.initBanners();
    if (!this.shareEnableStatus) this.initShare();
  }

  protected initBanners(): void {
    this.#banners = new WxMultiBanner(this.pl, this.ads.banner.ids);
  }

  override supportsAd(kind: AdKind): boolean {
    return kind === "banner" || kind === "rewardedVideo" || kind === "interstitial";
  }

  override adStatus(kind: AdKind): boolean {
    // A banner also needs a unit without an error. Before `initBanners` there are no units, so the
    // result is false.
    return super.adStatus(kind) && (kind !== "banner" || (this.#banners?.status ?? false));
  }

  override get bannerAdShowStatus(): boolean {
    return this.#banners?.showStatus ?? false;
  }

  override showBannerAd({ style, interval }: BannerOptions = {}): void {
    this.#banners?.show(style, interval);
  }

  override hideBannerAd(): void {
    this.#banners?.hide();
  }

  override refreshBannerAd(): void {
    this.#banners?.refresh();
  }

  override showRewardedVideoAd(request: VideoRequest = {}): void {
    if (this.adStatus("rewardedVideo")) this.playVideo(request);
    else request.error?.(NO_VIDEOS);
  }

  protected playVideo(request: VideoRequest): void {
    // Runs ahead of loading, since `WxVideo` doesn't call `before` itself.
    request.before?.();
    this.#video ??= new WxVideo(this.pl.createRewardedVideoAd({ adUnitId: this.ads.rewardedVideo.nextId() }));
    this.#video.show(request);
  }

  override showInterstitialAd(done?: (wasShown?: boolean) => unknown): void {
    if (this.adStatus("interstitial")) this.#interstitial.show(done);
    else done?.();
  }

  override reportAnalytics(name: string, data: unknown = null): void {
    super.reportAnalytics(name, data);
    this.pl.aldSendEvent?.(name, data);
  }

  override msg(title: string, { time }: { time?: number } = {}, done?: Callback): void {
    // A time of 0 also becomes 1500 ms. `done` runs that long after the host's `complete`.
    const duration = time || 1500;
    this.pl.showToast({ title, icon: "none", duration, complete: () => done && clock.after(duration, done) });
  }

  override confirm(content: string, options: ConfirmOptions, yes?: Callback, no?: Callback): void {
    this.pl.showModal({
      title: "提示",
      content,
      cancelText: options.cancelText ?? "取消",
      cancelColor: options.cancelColor ?? "#000000",
      confirmText: options.confirmText ?? options.yesText ?? "确定",
      confirmColor: options.confirmColor ?? "#576B95",
      // If the host reports neither button, no callback runs.
      success: ({ confirm, cancel }) => {
        if (confirm) yes?.();
        else if (cancel) no?.();
      },
    });
  }

  override loadSubpackage(name: string, done?: (isLoaded: boolean) => unknown, progress?: (share: number) => unknown) {
    // Old clients download the game as a whole.
    if (!this.pl.loadSubpackage) return super.loadSubpackage(name, done);
    // With `subpackageRetryNum` 3, the first two failures each start the next attempt a second
    // later, and only the third calls `done` with false.
    const attempt = (count: number): void => {
      let limit = clock.after(SILENCE_MS, () => end(fail));
      let hasEnded = false;
      // Success, failure and the silence limit compete. Only the first outcome counts, so a
      // success that arrives after the limit can't call `done` while a retry is pending.
      const end = (outcome: () => void) => {
        clock.cancel(limit);
        if (!hasEnded) outcome();
        hasEnded = true;
      };
      const succeed = () => {
        console.log(`分包“${name}”加载成功`);
        done?.(true);
      };
      const fail = () => {
        const isLast = count >= this.subpackageRetryNum;
        const text = `分包“${name}”加载失败${isLast ? ",请检查您的网络" : `${count}次`}`;
        console.log(text);
        this.msg(text);
        if (isLast) done?.(false);
        else clock.after(RETRY_MS, () => attempt(count + 1));
      };
      const loading = this.pl.loadSubpackage({ name, success: () => end(succeed), fail: () => end(fail) });
      loading?.onProgressUpdate?.((update) => {
        // Late progress of an attempt that timed out would otherwise mix with that of the next
        // one.
        if (hasEnded) return;
        clock.cancel(limit);
        limit = clock.after(SILENCE_MS, () => end(fail));
        progress?.(update.progress);
      });
    };
    attempt(1);
  }

  override initShare(): void {
    this.pl.showShareMenu?.({});
    // The message is built anew for each share, so it asks for the share asset at that time.
    this.pl.onShareAppMessage?.(() => this.#shareMessage("您好！"));
  }

  override share(): void {
    this.pl.shareAppMessage?.(this.#shareMessage(""));
  }

  #shareMessage(plainTitle: string): object {
    const { title, imageUrl, imageUrlId } = this.getShareAsset();
    // Image values that are empty or missing are left out of the message altogether.
    return { title: title || plainTitle, ...(imageUrl && { imageUrl }), ...(imageUrlId && { imageUrlId }) };
  }
}
