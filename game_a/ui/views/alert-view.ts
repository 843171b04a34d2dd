import { Main } from "../bindings";
import { ViewBase } from "./view-base";

const VIEW_ID = 3;

/** Shows messages one after the other. Each stays until its button is pressed. */
export class AlertView extends ViewBase<Main.UI_Alert> {
  #tips: string[] = [];

  static get instance(): AlertView {
    return ViewBase._getInstance(AlertView, Main.UI_Alert, VIEW_ID);
  }

  Alert(text: string): void {
    const wasClosed = this.isClosed;
    if (wasClosed) this.show();
    if (text) this.#tips.push(text);
    if (wasClosed) this.showAlert();
  }

  showAlert(): void {
    const text = this.#tips.shift();
    if (text === undefined) {
      this.hide();
      return;
    }
    this.ui.m_view.visible = true;
    this.ui.m_view.m_txt_content.text = text;
  }

  protected _preShowAnim(): void {
    this.ui.m_view.m_btn_ok.onClick(this.showAlert, this);
    this.ui.m_view.visible = false;
    this.#tips = [];
  }
}
