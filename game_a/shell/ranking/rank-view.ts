import { ViewBase } from "../../ui";
import { Main } from "../../ui/bindings";
import { RankList } from "./rank-list";

/** Sent to the host's ranking program with the request. */
const REQUEST_DATA = 128;

/** The frame around the friends' ranking, which the scene's `RankList` shows. */
export class RankView extends ViewBase<Main.UI_Rank> {
  static get instance(): RankView {
    return ViewBase._getInstance(RankView, Main.UI_Rank);
  }

  protected _preShowAnim(): void {
    this.ui.m_btn_close.onClick(this.onHide, this);
  }

  protected override _afterShowAnim(): void {
    this.showList();
  }

  showList(): void {
    if (!RankList.Inst) console.warn("The scene has no RankList");
    void RankList.Inst?.show(REQUEST_DATA);
  }

  /** Not in `onHide`, since the view can also be closed by `clearUI`. */
  protected override _preHideAnim(): void {
    RankList.Inst?.hide();
  }

  onHide(): void {
    this.hide();
  }
}
