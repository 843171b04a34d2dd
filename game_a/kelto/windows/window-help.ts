import { Kelto } from "../../ui/bindings";
import { playAudio } from "../audio";
import { ShopWindow } from "./shop-window";

export class WindowHelp extends ShopWindow<Kelto.UI_WindowHelp> {
  static override cls = Kelto.UI_WindowHelp;

  override onConstruct(): void {
    this.view.m_back.onClick(() => this.hide());
  }

  protected override beforeShow(): void {
    playAudio("UI");
  }
}
