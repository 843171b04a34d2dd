import { limitAd, native, page } from "#engine/page";
import { clock } from "#engine/time";
import { platform } from "../../facades";
import { sdkSettings } from "../../settings";
import { NativeAdapter } from "./adapter";
import { NativeAds } from "./ads";

const NATIVE_AD_PAUSE_MS = 60_000;

export class AndroidAdapter extends NativeAdapter {
  protected override makeAds(): AndroidAds {
    return new AndroidAds();
  }
}

export class AndroidAds extends NativeAds {
  /** Time of the last request for a native ad. */
  nativeAdtime = clock.now;
  #cancelLimit = () => {};

  constructor() {
    super();
    call("initADs");
  }

  /** Mutes the game until the app replies, or for five minutes. */
  override showNativeAd(): void {
    if (clock.now - this.nativeAdtime < NATIVE_AD_PAUSE_MS) return;
    this.nativeAdtime = clock.now;
    this.#cancelLimit();
    this.#cancelLimit = limitAd(() => platform.resumeAudio());
    platform.pauseAudio();
    awaitReply(() => {
      this.#cancelLimit();
      platform.resumeAudio();
    });
    call("showNativeAd");
  }

  /** The ad unit is chosen by the app. */
  protected override askForVideo(_adUnitId: string, onReply: (text: string) => void): void {
    awaitReply(onReply);
    call("showRewardVideoAd");
  }
}

function call(method: string): void {
  native.app.callStatic(sdkSettings.androidActivity, method, "()V");
}

/** The replies that the app still owes. */
let owed = 0;

/** The app replies to each request once, by calling a global function of the page. */
function awaitReply(onReply: (text: string) => void): void {
  owed++;
  page.setGlobal("callByNative", (text: string) => {
    console.log(`msg from Android233 onRewardVideo==${text}`);
    if (--owed === 0) page.setGlobal("callByNative", undefined);
    onReply(text);
  });
}
