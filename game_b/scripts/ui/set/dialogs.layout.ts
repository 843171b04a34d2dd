import { skeleton } from "#engine/figures";
import { middle, part, text } from "#engine/layout";
import { dialog, mainButton, page, STRESS, sized, TALK, travelButton, videoButton } from "../../../assets/pieces";
import { HintPage } from "./hint-page";
import { ReplayPage } from "./replay-page";

const W = 640;
const KEY = { y: 226, w: 272 };

/** The hero, who looks over the upper edge of the panel. */
const hero = (plays: string) => skeleton("", "figures://hero", { x: W / 2, y: 120, scale: 1.1, plays });

const question = (words: string) =>
  text("$descLb", words, sized(TALK, 32), { ...middle(W / 2, 136, W - 60, 150), rich: true });

export const hintPage = page("HintPage", { parts: [part(HintPage)] }, [
  dialog("重置游戏", { w: W, h: 368, up: -60, behind: [hero("surprised")] }, [
    question(`确定要从头开始吗？\n金钱、物品和剧情都会[color=${STRESS}]清空[/color]，\n不能恢复。`),
    travelButton("$sureBtn", "清空重来", { ...KEY, x: 36 }),
    mainButton("$cancelBtn", "取消", { ...KEY, x: 332 }),
  ]),
]);

export const replayPage = page("ReplayPage", { parts: [part(ReplayPage)] }, [
  dialog("金钱不足", { w: W, h: 368, up: -60, behind: [hero("cry")] }, [
    question(`看完视频就能复活，继续游戏。\n清空重来会[color=${STRESS}]删除全部进度[/color]，\n不能恢复。`),
    travelButton("$cancelBtn", "清空重来", { ...KEY, x: 36 }),
    videoButton("$sureBtn", "复活", { ...KEY, x: 332 }),
  ]),
]);
