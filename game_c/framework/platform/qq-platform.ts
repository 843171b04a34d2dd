/*
 * Extends the WeChat behaviour for QQ: banners are set up at the start, but sharing isn't, and two
 * more kinds of ad are supported. An app box is created for each permitted request, loaded, shown
 * and destroyed at its end, while a block ad is simply handed to the caller.
 */
import { limitAd } from "#engine/page";
import type { AdKind } from "./conf";
import type { HostAd } from "./host";
import { inTime } from "./in-time";
import { type Callback, firstOnly } from "./requests";
import { WxPlatform } from "./wx/wx-platform";

/** Adds QQ's app box and block ads. */
export class QQPlatform extends WxPlatform {
  boxAdShowStatus = false;

  override init(): void {
    this.initBanners();
  }

  override supportsAd(kind: AdKind): boolean {
    return kind === "box" || kind === "block" || super.supportsAd(kind);
  }

  /** Calls back once: when the box is closed, or can't be shown. */
  override showBoxAd(done?: Callback): void {
    if (!this.adStatus("box") || this.ads.box.isDebug) {
      done?.();
      return;
    }
    const box = this.pl.createAppBox({ adUnitId: this.ads.box.nextId() });
    // Closing, a failed load or show, and `limitAd` all lead here. The first of them resets the
    // status, calls back and destroys the box.
    const end = firstOnly(() => {
      this.boxAdShowStatus = false;
      done?.();
      box.destroy();
    });
    const show = () => {
      this.boxAdShowStatus = true;
      limitAd(end);
      return inTime(box.show());
    };
    box.onClose(end);
    inTime(box.load()).then(show).catch(end);
  }

  override createBlockAd(left = 0, top = 0, size = 1, orientation = "landscape"): HostAd {
    return this.pl.createBlockAd({
      adUnitId: this.ads.block.nextId(),
      size,
      orientation: orientation === "vertical" ? "vertical" : "landscape",
      style: { left, top },
    });
  }
}
