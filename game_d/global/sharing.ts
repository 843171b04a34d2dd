import { pick } from "#engine/time";
import { wechat } from "../hosts/wechat";

export const shareurl = [1, 2, 3, 4, 5, 6].map((number) => `res/atlas/texturl/share/${number}.jpg`);
export const sharetitle = [
  "我削木头贼6，不知道你行不行。",
  "123木头人，你将是下一个雕刻大师吗？",
  "来自米兰的雕刻师亲自教你雕刻的艺术。",
  "火爆朋友圈的Whorlan游戏，你还在等什么？",
  "玩了十年刀，今天我才懂削木头用啥刀好！",
  "削断这段木头？10分钟？20分钟？拜托，给个数。",
  "各位大神，什么刀削木头最好用？",
];

export function showShareMenu(): void {
  const host = wechat();
  const share = () => ({ title: pick(sharetitle), imageUrl: pick(shareurl) });
  host?.showShareMenu?.({ success: () => host.onShareAppMessage(share) });
}
