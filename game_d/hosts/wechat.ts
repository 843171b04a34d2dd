import { page } from "#engine/page";
import type { Answers, Listen } from "./answers";

interface WechatHost {
  showShareMenu?(answers: Answers): void;
  onShareAppMessage(share: () => { title: string; imageUrl: string }): void;
  onShow: Listen;
  loadSubpackage?(request: { name: string } & Answers): void;
}

export const wechat = () => page.global<WechatHost>("wx");
