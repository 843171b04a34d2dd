import { news } from "../../global/events";
import { douyin } from "./host";

type Callback = () => unknown;

export const TOO_SHORT = "视频不足3秒无法发布，请重新录制！";

export const ShareOrigin = { none: -1, win: 0, fail: 1 } as const;

export const douyinSharing = {
  /** The panel that grants the reward for sharing a recording. */
  Lptype: ShareOrigin.win as number,

  showToast(text: string, icon = "none", duration = 2000): void {
    douyin()?.showToast?.({ title: text, icon, duration });
  },

  showShareMenu(withShareTicket: boolean): void {
    const host = douyin();
    const success = () => host?.onShareAppMessage?.(() => ({ title: "", imageUrl: "", query: "" }));
    host?.showShareMenu?.({ withShareTicket, success });
  },

  shareAppMessage(
    channel: string,
    title: string,
    imageUrl: string,
    query = "",
    extra?: object,
    onSuccess?: Callback,
    onFail?: Callback,
  ): void {
    if (channel === "") {
      douyin()?.shareAppMessage?.({ title, imageUrl, query, success: () => onSuccess?.(), fail: () => onFail?.() });
      return;
    }
    douyin()?.shareAppMessage?.({
      channel,
      title,
      imageUrl,
      query,
      extra,
      success: () => {
        console.log("录屏发布成功");
        this.Lpcallback();
      },
      fail: (error) => {
        console.log(error);
        if (channel === "video") this.showToast(isCancelled(error.errMsg) ? "取消发布录屏" : TOO_SHORT);
        onFail?.();
      },
    });
  },

  Lpcallback(): void {
    if (this.Lptype !== ShareOrigin.none) news.emit("recording-shared", this.Lptype);
    this.Lptype = ShareOrigin.none;
    this.showToast("分享录屏成功！");
  },
};

/** In the app "XiGua" every failure counts as cancelled. */
function isCancelled(message = ""): boolean {
  return /:.*cancel/s.test(message) || douyin()?.getSystemInfoSync().appName === "XiGua";
}
