/*
 * Gives the game a platform it can call in the same way whether or not a host exists. initConf
 * reads the configuration block once at the start, and after that the status getters combine two
 * flags: what the configuration enables and what the host supports. Without a host both rarely
 * meet, so interstitials, app boxes and sub-packages answer their callback at once, and a rewarded
 * video becomes a question. The empty methods are hooks for subclasses.
 */
import { pick } from "#engine/time";
import { RecorderRunStatus, RecorderShareMode } from "../names";
import { AdUnits } from "./ad-units";
import { AD_KINDS, type AdKind, type ConfBlock, type ShareAsset } from "./conf";
import { DevicePlatform } from "./device-platform";
import type { HostAd, HostNativeAd, SystemInfo } from "./host";
import type { BannerOptions, Callback, VideoRequest } from "./requests";

/** Everything that the game can request from a host, with default behaviour for browsers without one. */
export class BasePlatform extends DevicePlatform {
  isHosted = false;
  onOppo = false;
  systemInfo: SystemInfo = {};
  /**
   * Disabled units for each kind, so that adStatus can look up a kind even before initConf has
   * run.
   */
  ads = unitsOf({});

  /**
   * Support is a matter of the host and stays false here; the enable flag comes from initConf.
   * shareStatus needs both.
   */
  shareSupportStatus = false;
  shareEnableStatus = false;
  shareAssetList: ShareAsset[] = [];

  subpackageSupportStatus = false;
  subpackageEnableStatus = false;
  /** Maximum number of attempts. */
  subpackageRetryNum = 3;

  /** Screen recording isn't supported on any host of this game. */
  readonly recorderStatus = false;
  recorderEnableStatus = false;
  recorderDuration = 300;
  recorderShareMode = RecorderShareMode.API;
  recorderRunStatus = RecorderRunStatus.STOP;

  /**
   * System info and ad units are set first and init() comes last, so that an override of initShare
   * or init can already read them.
   */
  initConf(conf: ConfBlock = {}): void {
    const { subpackage, share, recorder } = conf;
    this.systemInfo = this.getSystemInfoSync();
    this.ads = unitsOf(conf);
    if (subpackage?.enable) {
      this.subpackageEnableStatus = true;
      // A retryNum of 0 counts as not given and results in 3 attempts.
      this.subpackageRetryNum = subpackage.retryNum || 3;
    }
    if (share?.enable && share.asset) {
      this.shareEnableStatus = true;
      this.shareAssetList = share.asset;
      this.initShare();
    }
    if (recorder?.enable) {
      this.recorderEnableStatus = true;
      this.recorderDuration = recorder.duration || 300;
    }
    this.init();
  }

  /** Called when the configuration has been read. */
  init(): void {}

  supportsAd(_kind: AdKind): boolean {
    return false;
  }

  /** Whether this kind of ad is enabled in the configuration and supported by the host. */
  adStatus(kind: AdKind): boolean {
    return this.ads[kind].isEnabled && this.supportsAd(kind);
  }

  get bannerAdShowStatus(): boolean {
    return false;
  }

  showBannerAd(_options?: BannerOptions): void {}
  hideBannerAd(): void {}
  refreshBannerAd(): void {}

  /** Asks the player a question in place of showing a video. */
  showRewardedVideoAd({ success, fail, complete }: VideoRequest = {}): void {
    const answer = (outcome?: Callback) => () => {
      outcome?.();
      complete?.();
    };
    this.confirm("模拟看完视频广告？", {}, answer(success), answer(fail));
  }

  /**
   * Here wasShown stays undefined, which differs from the false of an ad that was tried and
   * refused.
   */
  showInterstitialAd(done?: (wasShown?: boolean) => unknown): void {
    done?.();
  }

  createNativeAd(): HostNativeAd | null {
    return null;
  }

  showNativeAd2Banner(_options?: BannerOptions): void {}
  hideNativeAd2Banner(): void {}

  showBoxAd(done?: Callback): void {
    done?.();
  }

  createBlockAd(_left?: number, _top?: number, _size?: number, _orientation?: string): HostAd | null {
    return null;
  }

  destroyBlockAd(ad: HostAd | null): void {
    ad?.destroy();
  }

  showGameBannerAd(): void {}
  hideGameBannerAd(): void {}
  showGamePortalAd(_done?: Callback): void {}

  get shareStatus(): boolean {
    return this.shareEnableStatus && this.shareSupportStatus;
  }

  getShareAsset(): ShareAsset {
    return pick(this.shareAssetList) ?? {};
  }

  initShare(): void {}
  share(): void {}
  shareVideo(): void {}

  get subpackageStatus(): boolean {
    return this.subpackageEnableStatus && this.subpackageSupportStatus;
  }

  /**
   * Answers true at once, so that a caller waiting for the sub-package goes on.
   */
  loadSubpackage(_name: string, done?: (isLoaded: boolean) => unknown, _progress?: (share: number) => unknown): void {
    done?.(true);
  }
}

/**
 * The kind "banner" reads conf.bannerAd. If that section is missing, AdUnits gets undefined and
 * falls back to a disabled unit without ids.
 */
function unitsOf(conf: ConfBlock): Record<AdKind, AdUnits> {
  return Object.fromEntries(AD_KINDS.map((kind) => [kind, new AdUnits(conf[`${kind}Ad`])])) as Record<AdKind, AdUnits>;
}
