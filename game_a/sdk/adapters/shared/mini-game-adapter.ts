// @unseen: the host draws these texts.
import { page } from "#engine/page";
import { pauses } from "../../host/pauses";
import { PlatformAdapter } from "../../host/platform-adapter";
import { answerOf } from "./answer-of";
import { checkUpdate } from "./check-update";
import type { MiniGameApi, ShowEvent } from "./mini-game-api";

/** What the adapters of mini-game hosts have in common. */
export abstract class MiniGameAdapter<Api extends MiniGameApi> extends PlatformAdapter {
  /** Whether the host has shown the game yet. */
  inited = false;

  constructor(readonly base: Api) {
    super();
  }

  onShow(_event?: ShowEvent): void {
    pauses.end("hidden");
    page.emit("shown");
    if (this.inited) return;
    this.checkUpdate();
    this.inited = true;
  }

  onHide(_event?: unknown): void {
    pauses.begin("hidden");
    page.emit("hidden");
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

  protected followHost(): void {
    this.base.onShow((event) => this.onShow(event));
    this.base.onHide((event) => this.onHide(event));
  }
}
