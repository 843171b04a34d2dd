import { page } from "#engine/page";
import { Vq } from "../../framework/vq";
import { Main } from "../bindings";
import { ViewBase } from "./view-base";

/** Shows a text with the player's id below. Its button copies the id, and doesn't close the view. */
export class WarningView extends ViewBase<Main.UI_Alert, string> {
  static get instance(): WarningView {
    return ViewBase._getInstance(WarningView, Main.UI_Alert);
  }

  protected _preShowAnim(): void {
    const { m_btn_ok, m_txt_content } = this.ui.m_view;
    m_btn_ok.onClick(this.#copyAddress, this);
    m_txt_content.text = `${this._uiParam ?? ""}\nIP: ${Vq.sdk.configs.ip}`;
  }

  async #copyAddress(): Promise<void> {
    if (await page.copyText(Vq.sdk.configs.ip)) Vq.gui.toast("ip已复制到剪贴板");
  }
}
