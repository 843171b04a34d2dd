import { Vq } from "../../framework";
import { ViewBase } from "../../ui";
import { SubGame } from "../../ui/bindings";

/** Called with true if the player leaves the level, and with false if the player continues. */
type OnChosen = (leaves: boolean) => unknown;

/** Settings of volume and vibration. With a callback, it is also the pause menu of a level. */
export class SettingView extends ViewBase<SubGame.UI_Setting, OnChosen> {
  callback: OnChosen | null = null;

  static get instance(): SettingView {
    return ViewBase._getInstance(SettingView, SubGame.UI_Setting);
  }

  /** The component may be reused. Binding the same method to it again has no effect, so each listener is a method. */
  protected _preShowAnim(): void {
    const { ui } = this;
    this.callback = this._uiParam;
    ui.m_state.select(this.callback ? "paused" : "hall");
    ui.m_cmp_msc.m_slide.value = 100 * Vq.settings.data.musicVolume;
    ui.m_cmp_sound.m_slide.value = 100 * Vq.settings.data.soundVolume;
    ui.m_btn_virb.selected = Vq.settings.isVibrate;
    for (const control of [ui.m_cmp_msc.m_slide, ui.m_cmp_sound.m_slide]) control.on("changed", this.save, this);
    ui.m_btn_virb.onClick(this.save, this);
    ui.m_btn_close.onClick(this.#close, this);
    ui.m_title.onClick(this.#closeInTest, this);
    ui.m_btn_code.onClick(this.#redeem, this);
    ui.m_btn_exit.onClick(this.onExit, this);
    ui.m_btn_cont.onClick(this.onContinue, this);
  }

  protected override _preHideAnim(): void {
    Vq.settings.save();
  }

  save(): void {
    const { m_cmp_msc, m_cmp_sound, m_btn_virb } = this.ui;
    Vq.settings.isVibrate = m_btn_virb.selected;
    if (!Vq.audio) return;
    Vq.audio.volumeMusic = m_cmp_msc.m_slide.value / 100;
    Vq.audio.volumeEffect = m_cmp_sound.m_slide.value / 100;
  }

  /** The component is kept for the next pause. */
  onExit(): void {
    const { callback } = this;
    this.hide(false);
    callback?.(true);
  }

  onContinue(): void {
    const { callback } = this;
    this.hide();
    callback?.(false);
  }

  #close(): void {
    this.hide();
  }

  #closeInTest(): void {
    if (Vq.isGM) this.onContinue();
  }

  #redeem(): void {
    console.error("code??", this.ui.m_input_code.text);
  }
}
