import { WindowBase } from "../../ui";
import { Kelto } from "../../ui/bindings";
import { playAudio } from "../audio";

export class WindowHelp extends WindowBase<Kelto.UI_WindowHelp> {
  static override cls = Kelto.UI_WindowHelp;

  override anyClose = true;

  override onConstruct(): void {
    this.view.m_back.onClick(() => this.hide());
  }

  protected override beforeShow(): void {
    playAudio("UI");
  }
}
