import { native } from "#engine/page";
import type { PlatformConfigBlock } from "../../host/config";
import { PlatformAdapter } from "../../host/platform-adapter";
import type { NativeAds } from "./ads";

/** For a web page inside a phone app. The app only shows the ads. */
export abstract class NativeAdapter extends PlatformAdapter {
  readonly base = native.app;

  protected abstract makeAds(): NativeAds;

  override init(config: PlatformConfigBlock): void {
    this.setUp(config, this.makeAds());
    this.recorder.init();
  }

  override Vibrate(): void {}
  override showLoading(): void {}
  override hideLoading(): void {}
}
