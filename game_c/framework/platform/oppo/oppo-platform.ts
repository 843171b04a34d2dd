/*
 * Shows ads through OPPO's host, on top of the behaviour inherited from WeChat's platform. Banner,
 * native and game ads pass `#mayShow`, which checks the configuration and the host's version; then
 * the old ad is taken down and the new one kept in its private field. Rewarded video takes another
 * path: the inherited `showRewardedVideoAd` calls `playVideo`, which keeps a single `OppoVideo`.
 */
import { limitAd } from "#engine/page";
import type { AdKind } from "../conf";
import type { HostBanner, HostError, HostNativeAd, HostPage } from "../host";
import { inTime } from "../in-time";
import { type BannerOptions, type Callback, firstOnly, type VideoRequest } from "../requests";
import { WxPlatform } from "../wx/wx-platform";
import { NativeBanner } from "./native-banner";
import { OppoVideo } from "./oppo-video";

/** Ads that require a minimum version of the host, with the names of their functions. */
const GATES = {
  banner: { version: 1051, name: "Banner 广告", family: "Banner 广告" },
  native: { version: 1051, name: "原生广告", family: "原生广告" },
  gameBanner: { version: 1076, name: "互推盒子横幅广告", family: "互推盒子" },
  gamePortal: { version: 1076, name: "互推盒子九宫格广告", family: "互推盒子" },
};
type Gated = keyof typeof GATES;

/** OPPO's quick games. There is at most one ad of each kind: a new one replaces the old. */
export class OppoPlatform extends WxPlatform {
  override onOppo = true;

  #video?: OppoVideo;
  #banner?: HostBanner;
  #nativeAd?: HostNativeAd;
  #nativeBanner?: NativeBanner;
  #gameBanner?: HostBanner;
  #portal?: HostPage;

  /**
   * The inherited version would create WeChat's banner units and set up sharing. Banners are
   * created on demand here.
   */
  override init(): void {}

  override supportsAd(kind: AdKind): boolean {
    if (!Object.hasOwn(GATES, kind)) return kind === "rewardedVideo";
    // A host that doesn't report its version counts as version 0, so the gated kinds are refused.
    const { platformVersionCode = 0 } = kind === "gamePortal" ? this.getSystemInfoSync() : this.systemInfo;
    return platformVersionCode >= GATES[kind as Gated].version;
  }

  protected override playVideo(request: VideoRequest): void {
    // Only the first call creates the ad and takes an ad unit id; later requests reuse it.
    // `before` isn't called here, since `OppoVideo` does so once a video is ready.
    this.#video ??= new OppoVideo(this.pl.createRewardedVideoAd({ adUnitId: this.ads.rewardedVideo.nextId() }));
    this.#video.show(request);
  }

  override get bannerAdShowStatus(): boolean {
    return this.#banner !== undefined;
  }

  override showBannerAd(): void {
    if (!this.#mayShow("banner")) return;
    this.hideBannerAd();
    this.#banner = this.pl.createBannerAd({ adUnitId: this.ads.banner.nextId(), style: {} });
    this.#banner.onError((error) => console.log(error));
    this.#banner.show();
  }

  override hideBannerAd(): void {
    this.#banner?.hide();
    this.#banner?.destroy();
    this.#banner = undefined;
  }

  override createNativeAd(): HostNativeAd | null {
    if (!this.#mayShow("native")) return null;
    // Also destroys an ad handed out earlier, so a caller must not go on using the previous one
    // after asking for another.
    this.hideNativeAd2Banner();
    this.#nativeAd = this.pl.createNativeAd({ adUnitId: this.ads.native.nextId() });
    return this.#nativeAd;
  }

  override showNativeAd2Banner({ style = {} }: BannerOptions = {}): void {
    const ad = this.createNativeAd();
    if (ad) this.#nativeBanner = new NativeBanner(ad, style);
  }

  override hideNativeAd2Banner(): void {
    this.#nativeBanner?.remove();
    this.#nativeAd?.destroy();
    this.#nativeBanner = this.#nativeAd = undefined;
  }

  override showGameBannerAd(): void {
    if (!this.#mayShow("gameBanner")) return;
    this.hideGameBannerAd();
    this.#gameBanner = this.pl.createGameBannerAd({ adUnitId: this.ads.gameBanner.nextId() });
    // Not awaited: `logged` catches a rejection, so none is left unhandled.
    logged("互推盒子横幅广告广告 显示", this.#gameBanner.show());
  }

  override hideGameBannerAd(): void {
    this.#gameBanner?.hide();
    this.#gameBanner?.destroy();
    this.#gameBanner = undefined;
  }

  /** If the host supports it, calls back once: when the portal is closed, or can't be shown. */
  override async showGamePortalAd(done?: Callback): Promise<void> {
    if (!this.#mayShow("gamePortal")) return;
    const { name } = GATES.gamePortal;
    // Closing, a failure and `limitAd` may each call `end`, but `done` runs only once.
    const end = firstOnly(done);
    this.#portal?.destroy();
    const portal = this.pl.createGamePortalAd({ adUnitId: this.ads.gamePortal.nextId() });
    this.#portal = portal;
    portal.onClose(() => {
      console.log(`${name} 关闭`);
      end();
    });
    // `show` is called only if loading succeeded. If either step fails, `end` runs without waiting
    // for a close event.
    const isShown =
      (await logged(`${name} 加载`, inTime(portal.load()))) && (await logged(`${name} 显示`, inTime(portal.show())));
    if (isShown) limitAd(end);
    else end();
  }

  /**
   * Logs why an ad can't be shown. The configuration is checked first, then the host's version.
   */
  #mayShow(kind: Gated): boolean {
    const { version, name, family } = GATES[kind];
    if (!this.ads[kind].isEnabled) console.log(`您的平台配置文件中未开启“${name}”`);
    else if (!this.supportsAd(kind)) console.log(`快应用平台版本号低于${version}，暂不支持${family}相关 API`);
    else return true;
    return false;
  }
}

/** Returns whether the host's operation succeeded. */
async function logged(what: string, work: unknown): Promise<boolean> {
  try {
    // A value that isn't a promise also counts as success.
    await work;
    console.log(`${what} 成功`);
    return true;
  } catch (error) {
    // The reason may be null or undefined, which can't be destructured.
    const { errCode, errMsg } = (error ?? {}) as HostError;
    console.log(`${what} 失败 errCode:${errCode},errMsg:${errMsg}`);
    return false;
  }
}
