import { news } from "./events";

export const NO_VIDEO = "暂时没有可播放的广告，请稍后再试。";

export function showToast(text: string): void {
  news.emit("toast", text);
}
