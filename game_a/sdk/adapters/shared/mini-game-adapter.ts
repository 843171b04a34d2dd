// @unseen: the host draws these texts.
import { answerOf } from "./answer-of";
import { HostAdapter } from "./host-adapter";
import type { HostWithShows, HostWithTexts, HostWithVibration } from "./mini-game-api";

/** Base for hosts that have their own toasts, loading indicator and vibration. */
export abstract class MiniGameAdapter<
  Api extends HostWithShows & HostWithTexts & HostWithVibration,
> extends HostAdapter<Api> {
  override showToast(title: string): void {
    console.log("showToast", title);
    this.base.showToast?.({ title });
  }

  override showLoading(title = "", mask?: boolean): void {
    console.log("showLoading", title);
    this.base.showLoading?.({ title, mask });
  }

  override hideLoading(): void {
    console.log("hideLoading");
    this.base.hideLoading?.();
  }

  override Vibrate(isLong = false): void {
    answerOf((handlers) => (isLong ? this.base.vibrateLong(handlers) : this.base.vibrateShort(handlers))).catch(
      (error) => console.error("调用震动失败", error),
    );
  }
}
