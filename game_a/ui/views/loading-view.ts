import { Main } from "../bindings";
import { ViewBase } from "./view-base";

export const LOADING_WORDS = "加载中...";

const VIEW_ID = 2;
/** This many taps close it, so that the player isn't stuck if loading never ends. */
const TAPS_TO_CLOSE = 5;

/** Covers everything, including windows, while something loads. */
export class LoadingView extends ViewBase<Main.UI_Loading, [text: string, withMask: boolean]> {
  #taps = 0;

  static get instance(): LoadingView {
    return ViewBase._getInstance(LoadingView, Main.UI_Loading, VIEW_ID);
  }

  protected _preShowAnim(): void {
    const { ui } = this;
    const [text, withMask] = this._uiParam ?? [LOADING_WORDS, true];
    ui.zOrder = ui.parent!.zOrder = Number.MAX_SAFE_INTEGER;
    ui.m_text.text = text;
    ui.m_mask.visible = withMask;
    ui.onClick(this.#countTap, this);
    this.#taps = 0;
  }

  #countTap(): void {
    if (++this.#taps === TAPS_TO_CLOSE) this.hide();
  }
}
