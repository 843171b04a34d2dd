import { at, box, type ElementOptions, nodeAt, part, partAt, shape, text } from "#engine/layout";
import { Button, ProgressBar, progressBar } from "#engine/widgets";
import { LoadingView } from "../../FrameWork/loading-view";
import { mainButton, PAGE, page, SIGN, sized, TALK } from "../pieces";

const ADVISORY =
  "抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。\n适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。";

const BAR = { w: 560, h: 34 };

const view = part(LoadingView, {
  bar: partAt("bottomZone/progressBar", ProgressBar),
  failure: nodeAt("failure"),
  retry: partAt("failure/retry", Button),
});

/** Shown while the game loads, and then until its first page stands. */
export const loadingScreen = (name: string, progress: number, options: ElementOptions = {}) =>
  page(name, { ...options, parts: [view, ...(options.parts ?? [])] }, [
    shape("bgColor", { ...at(0, 0, PAGE.w, 4000), fill: "#8fd6f0" }),
    text("logo", "Ferrimo", sized(SIGN, 110), at(0, 330)),
    box("bottomZone", { ...PAGE, pivot: [0.5, 1], x: 375, y: PAGE.h, follow: { x: 0.5, y: 1 } }, [
      progressBar("progressBar", { ...at(0, 200, BAR.w, BAR.h), progress }, [
        shape("", { ...BAR, fill: "#5b3358", radius: BAR.h / 2 }),
        shape("bar", { ...BAR, fill: "#ffb52e", radius: BAR.h / 2 }),
      ]),
      text("caption", "资源加载中…", sized(TALK, 26), at(0, 250)),
      text("advisory", ADVISORY, { ...sized(TALK, 20), lineHeight: 1.5 }, at(0, 100)),
    ]),
    box("failure", { ...at(0, 0, 600, 300), hidden: true }, [
      text("words", "加载失败，请检查网络", sized(TALK, 34), at(0, 80)),
      mainButton("retry", "重试", at(0, -50)),
    ]),
  ]);
