/*
 * Lays out two full pages: one that switches between an overview of reward cards and three detail
 * panels, and one for a single reward with a get button. Both share the opening and closing
 * animations and place their parts relative to a window of the panels' height. In the first page
 * the state controller decides which part is visible.
 */
import { box, middle, text } from "#engine/layout";
import { ease } from "#engine/time";
import { component, loader, timeline, use } from "#engine/ui";
import { closeKnob, goldButton, inWindow, ON_PAPER, PAGE, slate, ui, veil, woodButton } from "../../../pieces";
import { CARD, rewardCard } from "./card";
import { frame, PANEL, shortcutPanel, sidebarPanel, subscribePanel } from "./panels";
import { windfall } from "./windfall";

const show = timeline({
  "": [
    [0, { alpha: 0, scale: 0.8 }],
    [0.12, { alpha: 1 }],
    [0.26, { scale: 1 }, ease.backOut],
  ],
});
/**
 * Only the end values are given here; show ends at alpha 1 and scale 1, which is where closing
 * normally begins.
 */
const close = timeline({ "": [[0.16, { alpha: 0, scale: 0.85 }, ease.quadIn]] });
const transitions = { show, close };

/** Larger than the screen, since the page is scaled down while it opens and closes. */
const wideVeil = () => veil("img_bg", { x: -PAGE.w / 2, y: -PAGE.h / 2, w: 2 * PAGE.w, h: 2 * PAGE.h });
const at = inWindow(PANEL.h);
/**
 * The shownOn state must be one of the names in the sidebar's state controller.
 */
const onPage = (state: string, x = 0, y = 0) => ({ ...at(x, y), shownOn: { state } });
const testButton = () => woodButton("btn_test", "测试", { ...at(0, PANEL.h + 20), hidden: true });
/**
 * Row 0 starts at y = 144 and row 1 at 144 + 304 + 32 = 480, so the second card ends at 784 within
 * the 860 high window.
 */
const card = (name: string, title: string, _screen: string, row: number) =>
  use(name, rewardCard, { ...onPage("overview", 56, 144 + row * (CARD.h + 32)), title, startOn: { _screen } });

/**
 * The windfall stays last so that it is drawn over the cards and panels.
 */
export const sidebar = component(
  "Sidebar",
  { ...PAGE, controllers: { state: ["overview", "sidebar", "subscribe", "shortcut"] }, transitions },
  [
    wideVeil(),
    use("guide", sidebarPanel, onPage("sidebar")),
    use("cmpSubscribe", subscribePanel, onPage("subscribe")),
    use("cmpShortcut", shortcutPanel, onPage("shortcut")),
    box("", onPage("overview"), [frame("福利")]),
    closeKnob("btn_back", at),
    card("side", "侧边栏", "sidebar", 0),
    card("scribe", "订阅", "notice", 1),
    card("shortcut", "添加到桌面", "home", 1),
    testButton(),
    windfall,
  ],
);

export const feedReward = component("FeedReward", { ...PAGE, transitions }, [
  wideVeil(),
  testButton(),
  box("", at(0, 0), [frame("回归奖励")]),
  goldButton("btn_get", "领取奖励", { ...at(104, 686), w: 400, h: 116 }),
  slate({ ...at(56, 140), ...CARD }, [ui("glow", middle(CARD.w / 2, CARD.h / 2, 280))]),
  loader("", { ...at(PANEL.w / 2 - 80, 212), w: 160, h: 160, url: "resources://gold" }),
  text("txt_time", "", ON_PAPER, { ...at(64, 530), w: 480, h: 60 }),
]);
