import { Blocker } from "#engine/input";
import { at, box, middle, nodeAt, part, partAt, picture, shape, text } from "#engine/layout";
import { Button, button, ProgressBar, progressBar } from "#engine/widgets";
import { LoadingView } from "../../FrameWork/loading-view";
import { backdrop, PAGE, page, SIGN, sized, TALK } from "../pieces";

const ADVISORY =
  "抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。\n适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。";

const BAR = { w: 560, h: 44 };
/** Distance of the filling from the edge of the progress bar. */
const RIM = 7;

const view = part(LoadingView, {
  bar: partAt("bottomZone/progressBar", ProgressBar),
  walkers: nodeAt("bottomZone/walkers"),
  failure: nodeAt("failure"),
  retry: partAt("failure/retry", Button),
});

const progress = progressBar("progressBar", { ...middle(375, 78), ...BAR }, [
  picture("", "start://logo/groove", BAR),
  picture("bar", "start://logo/filling", { x: RIM, y: RIM, w: BAR.w - 2 * RIM, h: BAR.h - 2 * RIM }),
]);

/** It may not use pictures of other bundles, since it is shown if those can't be loaded. */
const failure = shape("failure", { ...at(0, 0, 4000, 4000), fill: "#2f1a3dc0", hidden: true, parts: [part(Blocker)] }, [
  text("", "加载失败，请检查网络", sized(SIGN, 44), at(0, 70)),
  button("retry", at(0, -60, 260, 100), [
    shape("", { x: -5, y: -5, w: 270, h: 110, fill: "#3b2136", radius: 35 }),
    shape("", { w: 260, h: 100, fill: "#c9591f", radius: 30 }),
    shape("", { w: 260, h: 92, fill: "#ffb52e", radius: 30 }),
    text("", "重试", sized(SIGN, 44), middle(130, 48)),
  ]),
]);

/** Shown while the game loads, until its first page is open. */
export const loadingScreen = (name: string) =>
  page(name, { ...at(0, 0, PAGE.w, PAGE.h), parts: [view] }, [
    backdrop("start://street"),
    box("logoNode", { ...PAGE, follow: { x: 0.5, y: 0 } }, [
      [190, 560].map((x) => [
        shape("", { x: x - 7, y: -400, w: 14, h: 540, fill: "#3b2136" }),
        shape("", { x: x - 3, y: -400, w: 6, h: 540, fill: "#f0cf8e" }),
      ]),
      picture("logo", "start://logo/board", { ...middle(375, 190), turn: -2 }, [
        text("", "Ferrimo", sized(SIGN, 104), middle(280, 82)),
      ]),
    ]),
    box("bottomZone", { y: PAGE.h - 270, w: PAGE.w, h: 270, follow: { x: 0.5, y: 1 } }, [
      box("walkers", { ...middle(95, 22) }, [
        picture("", "start://logo/rooster", at(0, 0)),
        picture("", "start://logo/chick", at(-62, -18)),
      ]),
      progress,
      text("", "资源加载中…", sized(SIGN, 30), middle(375, 134)),
      text("", ADVISORY, { ...sized(TALK, 23), lineHeight: 1.5 }, middle(375, 192)),
    ]),
    failure,
  ]);
