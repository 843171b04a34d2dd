import { platform } from "../../facades";
import { MiniGameAds } from "../shared/mini-game-ads";
import type { BannerAd, CustomAd, WeChat } from "./api";

/** Height by width, up to which a screen has no room for a banner. */
const SMALL_SCREEN = 1334 / 750;

export class WeChatAds extends MiniGameAds<WeChat> {
  #banner?: BannerAd;
  #boxBanner?: CustomAd;
  #gamebox?: CustomAd;

  override showRewardVideoAd(): Promise<boolean> {
    return this.playReusedVideo(false, (adUnitId) => platform.dataSdk.reportAdshow(adUnitId));
  }

  override showBannerAd(): void {
    if (!this.config.bannerIdMain) return;
    this.#banner ??= this.#createBanner();
    this.#banner?.show();
  }

  override hideBannerAd(): void {
    this.#banner?.hide();
  }

  override showGameboxBanner(): void {
    const { windowWidth: width, windowHeight } = this.base.getSystemInfoSync();
    const style = { left: (width - 360) / 2, top: windowHeight - 108, width, height: 106 };
    this.#boxBanner ??= this.#createBox(this.config.gameBoxBannerAdId, style);
    this.#boxBanner.show();
  }

  override hideGameboxBanner(): void {
    this.#boxBanner?.destroy();
    this.#boxBanner = undefined;
  }

  override showGamebox(): void {
    const { windowWidth: width, windowHeight } = this.base.getSystemInfoSync();
    const style = { left: 0, top: windowHeight - 228, width, height: 226 };
    this.#gamebox ??= this.#createBox(this.config.gameBoxAdId, style);
    this.#gamebox.show();
  }

  override hideGamebox(): void {
    this.#gamebox?.hide();
  }

  /** At the bottom, centred. */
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
      ad.style.top = windowHeight - ad.style.realHeight;
      ad.style.left = (windowWidth - ad.style.realWidth) / 2;
    });
    ad.onResize(({ height }) => {
      ad.style.top = windowHeight - height;
    });
    ad.onError((error) => console.log("banner广告加载失败", error));
    return ad;
  }

  #createBox(adUnitId: string | undefined, style: Parameters<WeChat["createCustomAd"]>[0]["style"]): CustomAd {
    const ad = this.base.createCustomAd({ adUnitId, style });
    ad.onLoad(() => console.log("custom ad loaded"));
    ad.onError((error) => console.log("custom ad failed", error));
    return ad;
  }
}
