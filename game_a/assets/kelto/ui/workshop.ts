/*
 * Builds the workshop page, which one controller switches between the states "show", "focus" and
 * "make", while a second one opens the list of carvings. The parts name the states in which they
 * are shown, so buttons of different states can share a place at the foot of the page. What has to
 * make room for the list moves by besideList, with the same duration as the list itself.
 */
import { box, FILL, middle, picture } from "#engine/layout";
import { component, type UiOptions, use } from "#engine/ui";
import { BENCH_GLIDE_SECONDS } from "../../../kelto/workshop/glide";
import { backdrop, brassSlider, goldButton, knobButton, PAGE, redButton, woodButton } from "../../pieces";
import { jadeList } from "./jade-list";
import { pointer } from "./pointer";
import { pricing, pricingSp } from "./pricing";

/** Both backgrounds are drawn for a tall phone, so they extend beyond the top and bottom of the page. */
const PLACE = { y: -88, w: PAGE.w, h: 1478, follow: FILL };
const LEATHER = { y: 262, w: PAGE.w, h: 800, follow: FILL };
/** At least as high as the page is wide, so that a stone has the same size, and the same price, on every screen. */
const WORK_SLOT = { ...LEATHER, h: PAGE.w };
/** How much the workbench shrinks while the list of carvings is open. */
const LIST_ROOM = 248;
const TOOLS_Y = 1094;
const BUTTONS = { y: 1186, h: 122 };
/**
 * Keeps a part at the same distance from the page's lower edge on taller screens, and centred on
 * wider ones.
 */
const AT_FOOT = { x: 0.5, y: 1 };

const inShow = { shownOn: { state: "show" } };
const inFocus = { shownOn: { state: "focus" } };
const inMake = { shownOn: { state: "make" } };
const atBench = { shownOn: { state: ["focus", "make"] } };

/** In the state "make" the list's switch stays on, but has no effect. */
function besideList(key: "y" | "h", usual: number, less: number, inMakeToo = {}): UiOptions {
  // The states "show" and "focus" set the usual value themselves. "make" sets just what inMakeToo
  // brings, which leaves the key to withList there. The bench picture, for example, shrinks from
  // 1478 to 1230.
  const state = { show: { [key]: usual }, focus: { [key]: usual }, make: inMakeToo };
  return { looks: { withList: { on: { [key]: usual - less } }, state }, glide: BENCH_GLIDE_SECONDS };
}

/**
 * The icon's middle lies 42 left of the slider, so it covers -80 to -4 and a slider needs about 80
 * free on its left.
 */
const toolIcon = (name: string) => [picture("", `kelto://shop/${name}`, middle(-42, 32, 76, 76))];
const tool = { y: TOOLS_Y, w: 260, follow: AT_FOOT };

/**
 * Transparent in "show", where the table behind it is seen, and faded in by the glide for the
 * other two states.
 */
const bench = box(
  "bg",
  { ...PAGE, follow: FILL, looks: { state: { show: { alpha: 0 } } }, glide: BENCH_GLIDE_SECONDS },
  [picture("", "kelto://places/bench", { ...PLACE, ...besideList("h", PLACE.h, LIST_ROOM) })],
);

/**
 * The inner box is inset by 112 on all four sides. A thing whose middle lies in it stays on the
 * table if it is at most 224 wide and high.
 */
const table = component("table", { x: 52, y: 160, w: 646, h: 842, follow: { x: 0.5, h: 1 } }, [
  box("_middles", { x: 112, y: 112, w: 422, h: 618, follow: FILL }),
]);

/**
 * Later children lie above earlier ones, so the order matters: the opaque mask keeps touches in
 * "focus" from what is below it, while the buttons and sliders after it can still be used. The
 * zoom slider moves to x 330 in "make", since at 466 it would reach 726 and overlap the jade_make
 * button, which starts at 640.
 */
export const workshop = component(
  "Workshop",
  {
    ...PAGE,
    follow: FILL,
    opaque: true,
    controllers: { state: ["show", "focus", "make"], withList: false, is_sp: false, withZoom: false, withSize: false },
  },
  [
    box("", { ...PAGE, follow: FILL }, [
      backdrop("resources://places/planks"),
      picture("", "kelto://places/table", PLACE),
    ]),
    bench,
    table,
    component("show_slot", { ...PAGE, follow: { x: 0.5, h: 1 }, ...inShow }),
    redButton("end", "打烊", { ...middle(375, 1102, 300, 108), follow: AT_FOOT, ...inShow }),
    box("mask", { ...LEATHER, opaque: true, ...inFocus }),
    woodButton("work_done", "返回", { x: 320, w: 400, ...BUTTONS, follow: AT_FOOT, ...inFocus }),
    use("pricing", pricing, { x: 20, y: 12, follow: { x: 0.5 }, ...atBench }),
    use("pricing_sp", pricingSp, { x: 20, y: 12, follow: { x: 0.5 }, hidden: true }),
    knobButton("jade_make", "kelto://shop/pendant", {
      x: 640,
      y: TOOLS_Y - 6,
      w: 76,
      share: 0.74,
      toggles: "withList",
      follow: AT_FOOT,
      ...besideList("y", TOOLS_Y - 6, LIST_ROOM + 10),
      ...inMake,
    }),
    use("jade_list", jadeList, {
      y: 906,
      follow: AT_FOOT,
      shownOn: { state: "make", withList: true },
      looks: { withList: { off: { y: 906 + LIST_ROOM, alpha: 0 } } },
      glide: BENCH_GLIDE_SECONDS,
    }),
    woodButton("work_done_2", "返回", { x: 30, w: 240, ...BUTTONS, follow: AT_FOOT, ...inMake }),
    goldButton("send_make", "送去加工", { x: 290, w: 430, ...BUTTONS, follow: AT_FOOT, ...inMake }),
    component("work_slot", { ...WORK_SLOT, touchable: false, ...besideList("y", WORK_SLOT.y, 92) }),
    use("pointer", pointer, { touchable: false, ...inFocus }),
    redButton("auction", "竞价", { x: 30, w: 270, ...BUTTONS, video: true, follow: AT_FOOT, ...inFocus }, [
      picture("", "kelto://shop/gavel", middle(250, 16, 80, 80)),
    ]),
    brassSlider("slider_size", { x: 104, ...tool, ...inFocus }, toolIcon("brush")),
    brassSlider(
      "slider_zoom",
      { x: 466, ...tool, ...besideList("y", TOOLS_Y, LIST_ROOM + 10, { x: 330 }), ...atBench },
      toolIcon("lens"),
    ),
    box("slider"),
  ],
);
