import type { UiButton, UiComponent } from "#engine/ui";
import { WindowBase } from "../../ui";
import { playAudio } from "../audio";
import { watchVideo } from "../video";

/** The caller passes this with `ok` false, and reads `ok` after the window has closed. */
export interface Outcome {
  ok: boolean;
}

/** Base of windows that offer a reward for watching a video. */
export abstract class OfferWindow<View extends UiComponent & { m_ok: UiButton }, Arg extends object> extends WindowBase<
  View,
  Arg
> {
  override anyClose = true;

  protected abstract readonly adPoint: string;

  override onConstruct(): void {
    this.view.m_ok.onClick(() => this.#watch());
  }

  protected abstract grant(): void;

  protected override beforeShow(): void {
    playAudio("UI");
  }

  async #watch(): Promise<void> {
    if (!(await watchVideo(this.adPoint))) return;
    this.grant();
    this.hide();
  }
}
