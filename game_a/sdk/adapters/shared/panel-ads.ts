// @unseen: these texts are for the log.
import { logFailure } from "./answer-of";
import { HostAds } from "./host-ads";
import type { HostWithInterstitials, HostWithTexts } from "./mini-game-api";

interface Place {
  left: number;
  top: number;
  width: number;
  height?: number;
}

interface BannerAd {
  style: { left: number; top: number; realWidth: number; realHeight: number };
  onLoad(listener: () => void): void;
  onError(listener: (error: unknown) => void): void;
  onResize(listener: (size: { height: number }) => void): void;
  show(): unknown;
  hide(): unknown;
}

interface CustomAd {
  onLoad(listener: (info?: unknown) => void): void;
  onError(listener: (error: unknown) => void): void;
  show(): unknown;
  hide(): unknown;
  destroy(): void;
}

export interface HostWithPanels extends HostWithTexts, HostWithInterstitials {
  getSystemInfoSync(): { windowWidth: number; windowHeight: number };
  createBannerAd(request: { adUnitId: string; adIntervals: number; style: Place }): BannerAd;
  createCustomAd(request: { adUnitId?: string; style: Place }): CustomAd;
}

/** Screens whose height divided by their width is at most this have no room for a banner. */
const SMALL_SCREEN = 1334 / 750;

/** Adds banners and panels that advertise other games, all at the lower edge of the screen. */
export abstract class PanelAds<Api extends HostWithPanels> extends HostAds<Api> {
  #banner?: BannerAd;
  #boxBanner?: CustomAd;
  #gamebox?: CustomAd;

  override showBannerAd(): void {
    console.log("showBannerAd");
    if (!this.config.bannerIdMain) return;
    this.#banner ??= this.#createBanner();
    logFailure("showBannerAd", this.#banner?.show());
  }

  override hideBannerAd(): void {
    console.log("hideBannerAd");
    this.#banner?.hide();
  }

  override showGameboxBanner(): void {
    const { windowWidth: width, windowHeight } = this.base.getSystemInfoSync();
    const style = { left: (width - 360) / 2, top: windowHeight - 108, width, height: 106 };
    this.#boxBanner ??= this.#createPanel("boxBanner", this.config.gameBoxBannerAdId, style);
    logFailure("boxBanner err", this.#boxBanner.show());
  }

  override hideGameboxBanner(): void {
    this.#boxBanner?.destroy();
    this.#boxBanner = undefined;
  }

  override showGamebox(): void {
    const { windowWidth: width, windowHeight } = this.base.getSystemInfoSync();
    const style = { left: 0, top: windowHeight - 228, width, height: 226 };
    this.#gamebox ??= this.#createPanel("gamebox", this.config.gameBoxAdId, style);
    logFailure("gamebox err", this.#gamebox.show());
  }

  override hideGamebox(): void {
    this.#gamebox?.hide();
  }

  /** Centred at the bottom. */
  #createBanner(): BannerAd | undefined {
    const { windowWidth, windowHeight } = this.base.getSystemInfoSync();
    if (windowHeight / windowWidth <= SMALL_SCREEN) {
      console.log("小屏手机不显示banner");
      return undefined;
    }
    const ad = this.base.createBannerAd({
      adUnitId: this.config.bannerIdMain,
      adIntervals: 30,
      style: { left: 0, top: 0, width: 375 },
    });
    ad.onLoad(() => {
      console.log("banner加载成功");
      ad.style.top = windowHeight - ad.style.realHeight;
      ad.style.left = (windowWidth - ad.style.realWidth) / 2;
    });
    ad.onResize(({ height }) => {
      ad.style.top = windowHeight - height;
    });
    ad.onError((error) => console.error("banner广告加载失败", error));
    return ad;
  }

  #createPanel(name: string, adUnitId: string | undefined, style: Place): CustomAd {
    const ad = this.base.createCustomAd({ adUnitId, style });
    ad.onLoad((info) => console.log(`${name} onload`, info));
    ad.onError((error) => console.log(`${name} err`, error));
    return ad;
  }
}
