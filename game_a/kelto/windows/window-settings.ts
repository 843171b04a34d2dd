import { Vq } from "../../framework";
import { WindowBase } from "../../ui";
import { Kelto } from "../../ui/bindings";

/** Changes apply immediately, and are saved when the window closes. `back` is set to return to the title page. */
export class WindowSettings extends WindowBase<Kelto.UI_WindowSettings, { back: boolean }> {
  static override cls = Kelto.UI_WindowSettings;

  override anyClose = true;

  override onConstruct(): void {
    const { m_bgm, m_sfx, m_vibrate, m_close, m_back } = this.view;
    for (const control of [m_bgm, m_sfx, m_vibrate]) control.on("changed", () => this.#apply());
    m_close.onClick(() => this.hide());
    m_back.onClick(() => {
      this.arg.back = true;
      this.hide();
    });
  }

  protected override beforeShow(): void {
    const { musicVolume, soundVolume, isVibrate } = Vq.settings.data;
    this.view.m_bgm.value = 100 * musicVolume;
    this.view.m_sfx.value = 100 * soundVolume;
    this.view.m_vibrate.selected = isVibrate;
  }

  protected override onHide(): void {
    Vq.settings.save();
  }

  #apply(): void {
    Vq.settings.isVibrate = this.view.m_vibrate.selected;
    if (!Vq.audio) return;
    Vq.audio.volumeMusic = this.view.m_bgm.value / 100;
    Vq.audio.volumeEffect = this.view.m_sfx.value / 100;
  }
}
