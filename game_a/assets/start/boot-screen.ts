import { Label, Sprite } from "#engine/draw";
import { Blocker } from "#engine/input";
import { box, FILL, middle, part, partAt, picture, shape, text } from "#engine/layout";
import { ProgressBar } from "#engine/widgets";
import { LoadingView2 } from "../../framework/boot/boot-screen";
import { CAPTION, GOLDEN, ON_WOOD, PAGE, Sway, shopfront, sized, ui } from "../pieces";

const ADVISORY =
  "抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。\n适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。";

const COLUMN = "Canvas/LoadingView/column";
const BAR = { x: 85, w: 580 };

const view = part(LoadingView2, {
  logo: partAt(`${COLUMN}/logo`, Sprite),
  barLoad: partAt(`${COLUMN}/foot/progress`, ProgressBar),
  txtProg: partAt(`${COLUMN}/foot/percent`, Label),
});

const bar = part(ProgressBar, { bar: partAt(`${COLUMN}/foot/progress/bar`, Sprite), progress: 0.1 });

const wave = part(Sway, { degrees: 9, seconds: 1.2 });

export const bootScreen = shape(
  "LoadingView",
  { ...PAGE, fill: "#220a02", follow: FILL, parts: [part(Blocker), view] },
  [
    box("column", { ...PAGE, follow: { x: 0.5, h: 1 } }, [
      shopfront([
        box("", { x: 375, y: 764, alpha: 0.42, follow: { y: 1 } }, [
          picture("", "logo://paw-shadow", { x: 118, y: -58, pivot: [0.2, 0.9], parts: [wave] }),
          picture("", "logo://cat-shadow", { x: -30, pivot: [0.5, 1] }),
        ]),
      ]),
      picture("", "logo://dusk", { y: 834, w: PAGE.w, h: 500, follow: { y: 1 } }),
      box("foot", { y: 1086, follow: { y: 0.85 } }, [
        box("progress", { ...BAR, h: 44, parts: [bar] }, [
          ui("switch", { w: BAR.w, h: 44 }),
          picture("bar", "resources://ui/switch-filling", { x: 2, y: 2, w: BAR.w - 4, h: 40 }),
        ]),
        text("percent", "10%", sized(GOLDEN, 30), { x: BAR.x + BAR.w - 6, y: 72, pivot: [1, 0.5] }),
        text("", "《健康游戏忠告》", sized(ON_WOOD, 28), middle(375, 124)),
        text("", ADVISORY, { ...CAPTION, size: 24, fill: "#e8c893", lineHeight: 1.5 }, middle(379, 184)),
      ]),
    ]),
  ],
);
