// No screen of the shop opens it: @late
import { Vq } from "../../framework";
import { ViewBase } from "../../ui";
import { Main } from "../../ui/bindings";

const feedTypes = ["虚假宣传", "数据丢失", "游戏卡顿", "广告异常"];

/** Lets the player complain, and reports that to the analytics. */
export class FeedbackView extends ViewBase<Main.UI_Feedback> {
  static get instance(): FeedbackView {
    return ViewBase._getInstance(FeedbackView, Main.UI_Feedback);
  }

  protected _preShowAnim(): void {
    const { m_btn_close, m_btn_confirm } = this.ui.m_view;
    m_btn_close.onClick(this.#close, this);
    m_btn_confirm.onClick(this._onConfirm, this);
  }

  _onConfirm(): void {
    const { m_list_tog, m_txt_input } = this.ui.m_view;
    const feed_type = feedTypes[m_list_tog.selectedIndex];
    if (!feed_type) {
      Vq.gui.toast("请选择反馈内容");
      return;
    }
    Vq.gui.toast("提交成功,我们将会尽快处理！");
    Vq.dataSdk.reportEvent("feedback", { feed_type, feed_detail: m_txt_input.text || "用户未填写详情" });
    this.hide();
  }

  #close(): void {
    this.hide();
  }
}
