// @unseen: the host draws these texts.
import { answerOf } from "./answer-of";
import { checkUpdate } from "./check-update";
import { HostAdapter } from "./host-adapter";
import type { MiniGameApi, ShowEvent } from "./mini-game-api";

/** What the adapters of mini-game hosts have in common. */
export abstract class MiniGameAdapter<Api extends MiniGameApi> extends HostAdapter<Api> {
  override onShow(event?: ShowEvent): void {
    const isFirst = !this.inited;
    super.onShow(event);
    if (isFirst) this.checkUpdate();
  }

  checkUpdate(): void {
    checkUpdate(this.base);
  }

  override showToast(title: string): void {
    console.log("showToast", title);
    this.base.showToast({ title });
  }

  override showLoading(title = "", mask?: boolean): void {
    console.log("showLoading", title);
    this.base.showLoading({ title, mask });
  }

  override hideLoading(): void {
    console.log("hideLoading");
    this.base.hideLoading();
  }

  override Vibrate(isLong = false): void {
    answerOf((handlers) => (isLong ? this.base.vibrateLong(handlers) : this.base.vibrateShort(handlers))).catch(
      (error) => console.error("调用震动失败", error),
    );
  }
}
