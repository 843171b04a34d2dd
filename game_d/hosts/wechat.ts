/*
 * Gives typed access to the host's global `wx` object, whose optional members must be tested
 * before use.
 */
import { page } from "#engine/page";
import type { Answers, Listen, LoadSubPackage } from "./answers";

interface WechatHost {
  showShareMenu?(answers: Answers): void;
  onShareAppMessage(share: () => { title: string; imageUrl: string }): void;
  onShow: Listen;
  loadSubpackage?: LoadSubPackage;
}

export const wechat = () => page.global<WechatHost>("wx");
