import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { assets } from "#engine/assets";
import { screen } from "#engine/draw";
import { input } from "#engine/input";
import { box, type Element } from "#engine/layout";
import { build, openDialog, type StageLabel, type StageNode, stage, VIEW } from "#engine/stage";
import { loop } from "#engine/time";
import { Fw } from "../framework";
import { enabled, openHost } from "../framework/platform/fake-host";
import { panelView, Views } from "./addresses";
import { adService } from "./ads/ad-service";
import { goodsScene } from "./menu/layout";
import { CutFace, NOT_CUT } from "./names";
import { PANEL_VIEWS } from "./panels";
import { InitialState } from "./tables/initial-state";
import { FLAT_VIEWS } from "./views";

const { no, half, yes } = CutFace;

const declare = (...more: ReturnType<typeof VIEW.at>[]) =>
  assets.declare({ bundles: { main: async () => ({ default: [FLAT_VIEWS, ...more] }) }, made: null });
const show = (layout: Element) => stage.show(build(layout));

function tap(node: StageNode): void {
  const place = node.toWorld({ x: node.width / 2, y: node.height / 2 });
  input.press(place);
  input.lift(place);
}

screen.setWindowSize(750, 1334);
stage.setUp({ width: 750, height: 1334 });

beforeEach(() => {
  // Textures and sounds can't be loaded in this test, which logs errors.
  vi.spyOn(console, "error").mockImplementation(() => {});
  vi.spyOn(Fw.d3, "loadSprite3dCache").mockImplementation(() => {});
  declare(VIEW.at({ [Views.game]: box("play") }));
  Fw.init({ name: "web", conf: {} }, InitialState, {});
  Object.assign(Fw.state, { coin: 2000, level: 1, selectGoodsId: 1, selectStoneLv: 2 });
});
afterEach(() => vi.restoreAllMocks());

it("shows the small saw's movement, and judges no end, after a stone was cut open without a test cut", async () => {
  const sounds = vi.spyOn(Fw.sound, "playSound");
  const earlier = show(PANEL_VIEWS[panelView(2)]);
  tap(earlier.at("foot/BtnYes"));
  Object.assign(Fw.state, { selectStoneCutRight: no, selectStoneCutLeft: NOT_CUT });
  Fw.emit("StoneSelectCutRes");
  await loop.step(1);
  expect(sounds).not.toHaveBeenCalledWith("refusal");
  Fw.state.selectStoneCutRight = NOT_CUT;
  expect(show(PANEL_VIEWS[panelView(2)]).at("guideCutRight/saw/finger").visible).toBe(true);
});

it.each([
  [no, NOT_CUT, "未见玉色", ["BtnNo", "BtnNext", "BtnYes"]],
  [half, NOT_CUT, "有玉的痕迹", ["BtnNo", "BtnNext", "BtnYes"]],
  [yes, NOT_CUT, "出玉了！", ["BtnYes"]],
  [half, no, "未见玉色", ["BtnNo", "BtnYes"]],
  [no, half, "有玉的痕迹", ["BtnNo", "BtnYes"]],
  [no, yes, "出玉了！", ["BtnYes"]],
])(
  "ends with %d and %d show %s, and the buttons %j, after the face was washed",
  async (selectStoneCutRight, selectStoneCutLeft, tip, buttons) => {
    const panel = show(PANEL_VIEWS[panelView(2)]);
    Object.assign(Fw.state, { selectStoneCutRight, selectStoneCutLeft });
    Fw.emit("StoneSelectCutRes");
    const tips = panel.at<StageLabel>("head/findings/tipsNode/tips");
    await loop.step(0.6);
    expect(tips.text).toBe("");
    await loop.step(0.2);
    expect(tips.text).toBe(tip);
    expect(panel.at("foot").children.flatMap(({ visible, name }) => (visible ? name : []))).toEqual(buttons);
  },
);

it.each([
  ["when its models have loaded", 3, true],
  ["after 5 s if they don't come", 5, false],
])("offers the step after the cut %s", async (_, seconds, areLoaded) => {
  const next = show(PANEL_VIEWS[panelView(4)]).at("success/foot/BtnNext");
  await loop.step(seconds - 0.1);
  expect(next.visible).toBe(false);
  if (areLoaded) vi.mocked(Fw.d3.loadSprite3dCache).mock.lastCall![1]!(1);
  await loop.step(0.2);
  expect(next.visible).toBe(true);
});

it("shows the reward's buttons completely, even if the player taps while they appear", async () => {
  const panel = show(PANEL_VIEWS[panelView(8)]);
  await loop.step(0.62);
  Object.assign(Fw.state, { mouseDownPointX: 375, mouseDownPointY: 667 });
  tap(panel);
  await loop.step(1);
  expect(panel.at("foot/BtnGet").alpha).toBe(1);
});

it.each([
  [5, "BtnSell", 2010, 1],
  [8, "BtnGet", 2200, 2],
  [8, "BtnGet2", 2400, 2],
])("panel %d pays for %s once, however long the next screen takes to load", async (index, name, coin, level) => {
  vi.spyOn(adService, "exportAfterReward").mockImplementation(() => {});
  const button = show(PANEL_VIEWS[panelView(index)]).at(`foot/${name}`);
  await loop.step(1);
  tap(button);
  tap(button);
  expect(Fw.state).toMatchObject({ coin, level });
});

it.each([
  ["opens", 1500, "play"],
  ["is lost", 2000, "GoodsView"],
])("subtracts the price only once, and only if the screen %s", async (outcome, coin, scene) => {
  if (outcome === "is lost") declare();
  const menu = show(goodsScene());
  const guided: unknown[] = [];
  Fw.on("GuideGameView", guided, () => guided.push(stage.scene?.name));
  for (const name of ["BtnStart", "goodsItem1", "BtnStart"]) tap(menu.at(name));
  await loop.step(0.2);
  expect([Fw.state.coin, stage.scene?.name]).toEqual([coin, scene]);
  expect(guided).toEqual(outcome === "opens" ? ["play"] : []);
});

it("keeps a dialog open after an aborted video, and tells why", async () => {
  const { ads, host } = openHost("wx", { rewardedVideoAd: enabled("v") });
  const dialog = (await openDialog(Views.coinDialog))!;
  const watch = async (isEnded: boolean) => {
    tap(dialog.at("BtnGet"));
    await loop.step(0.1);
    ads[0].tell("close", { isEnded });
    return [Fw.state.coin, dialog.isValid];
  };
  expect(await watch(false)).toEqual([2000, true]);
  expect(await watch(true)).toEqual([3000, false]);
  expect(host.showToast.mock.calls).toMatchObject([[{ title: "播完视频广告方可获得奖励！" }]]);
});
