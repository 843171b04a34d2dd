import { native, page } from "#engine/page";
import { clock } from "#engine/time";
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

  constructor() {
    super();
    call("initADs");
  }

  override showNativeAd(): void {
    if (clock.now - this.nativeAdtime < NATIVE_AD_PAUSE_MS) return;
    this.nativeAdtime = clock.now;
    this.replyTo((onReply) => {
      awaitReply(onReply);
      call("showNativeAd");
    });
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

/** The app replies once, by calling a global function of the page. */
function awaitReply(onReply: (text: string) => void): void {
  page.setGlobal("callByNative", (text: string) => {
    console.log(`msg from Android233 onRewardVideo==${text}`);
    page.setGlobal("callByNative", undefined);
    onReply(text);
  });
}
