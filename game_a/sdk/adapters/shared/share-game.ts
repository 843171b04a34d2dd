// @unseen: the host draws these texts.
import { type Asks, answerOf } from "./answer-of";

interface HostWithShares {
  shareAppMessage: Asks<{ title: string; imageUrl: string; query: string }, unknown>;
}

/** The result is only logged, since these hosts don't report whether the player really shared the game. */
export function shareGame(base: HostWithShares, imageUrl: string): void {
  answerOf((on) => base.shareAppMessage({ title: "分享一个好玩的游戏", imageUrl, query: "", ...on })).then(
    () => console.log("分享成功"),
    (error) => console.log("分享失败", error),
  );
}
