import { videos } from "#engine/videos";
import { Fw } from "../../framework";
import type { HostAd } from "../../framework/platform/host";

/** Positions of the custom ads' top left corners, in the host's window. */
const SLOT_PLACES = [
  { left: 16, top: 200 },
  { left: 16, top: 280 },
];
const CUSTOM_SLOTS = [0, 1];

/** Ads and cross-promotion, as far as the platform supports them. Browsers don't. */
class AdService {
  /** While a version is under review by the host, the menu shows no banner. */
  isUnderReview = false;

  readonly #customAds = new Map<number, HostAd | null>();

  /** Does nothing, since all settings are in the platform's configuration. */
  async start(): Promise<void> {}

  /**
   * There are three moments for cross-promotion, each of which calls back once. Currently only the one after a reward
   * shows anything.
   */
  exportAtLoadEnd(done: () => unknown): void {
    done();
  }

  exportBeforePlay(done: () => unknown): void {
    done();
  }

  exportAfterReward(done: () => unknown): void {
    if (Fw.platform.adStatus("gamePortal")) Fw.platform.showGamePortalAd(done);
    else Fw.platform.showBoxAd(done);
  }

  /** In a browser there are none, and the configuration may switch them off. */
  get hasVideos(): boolean {
    return Fw.platform.isHosted && Fw.platform.adStatus("rewardedVideo");
  }

  /** Resolves when the host shows the video. */
  showVideo(isWanted: () => boolean): Promise<unknown> {
    const error = (text?: string) => {
      console.log("err", text);
      videos.refuse();
    };
    const success = () => videos.end("watched");
    const fail = () => videos.end("closed");
    return new Promise<void>((shown, refused) =>
      Fw.platform.showRewardedVideoAd({ isWanted, shown, refused, success, fail, error, empty: error }),
    );
  }

  showInterstitial(): void {
    Fw.platform.showInterstitialAd();
  }

  get bannerStatus(): boolean {
    return Fw.platform.bannerAdShowStatus;
  }

  showBanner(): void {
    Fw.platform.showBannerAd();
  }

  hideBanner(): void {
    Fw.platform.hideBannerAd();
  }

  showCustomAds(slots = CUSTOM_SLOTS): void {
    if (!Fw.platform.adStatus("block")) return;
    for (const slot of slots.filter((each) => !this.#customAds.has(each))) {
      const ad = Fw.platform.createBlockAd(SLOT_PLACES[slot].left, SLOT_PLACES[slot].top);
      this.#customAds.set(slot, ad);
      ad?.show();
    }
  }

  hideCustomAds(slots = CUSTOM_SLOTS): void {
    for (const slot of slots) {
      Fw.platform.destroyBlockAd(this.#customAds.get(slot) ?? null);
      this.#customAds.delete(slot);
    }
  }
}

export const adService = new AdService();
