/*
 * Runs UIPanel and UIPassthrough in a scene of 750 x 1500 with one small package. A node called
 * "ground" fills the scene and records the touches that reach it in `heard`, while `shown` lists
 * what is on the UI root. Before each test the scene, the record and the list of logged errors
 * start afresh.
 */
import { beforeEach, expect, test, vi } from "vitest";
import type { Touch } from "#engine/input";
import { box } from "#engine/layout";
import { Node } from "#engine/node";
import { loop } from "#engine/time";
import { branched, button, component, UI_PACKAGE, UiPackage, UiRoot, uiBranch, uiPackage } from "#engine/ui";
import { LanguageData, passthroughRelay, UIManager, UIPanel, UIPassthrough } from "..";
import { openScene, tap } from "../test-ground";

/**
 * The button covers only the upper left 100 x 100, so a tap at (50, 50) hits it and one at (100,
 * 300) hits nothing.
 */
const hud = branched(component("Hud", {}, [button("stop", { w: 100, h: 100 })]), {
  en: component("Hud", {}, [box("english")]),
});
const packages = UI_PACKAGE.at({ "ui/Yard": uiPackage("Yard", "yard", { hud }) });
const errors = vi.spyOn(console, "error").mockImplementation(() => {});
vi.spyOn(console, "log").mockImplementation(() => {});

let canvas: Node;
let heard: unknown[];

/**
 * The time step lets the panel start and finish loading, so callers get it with its view already
 * open.
 */
async function open(settings: Partial<UIPanel> = {}): Promise<UIPanel> {
  const panel = canvas.addComponent(UIPanel, { bundle: "yard", packName: "Yard", viewName: "Hud", ...settings });
  await loop.step(0.1);
  return panel;
}

const shown = () => UiRoot.current?.children.map(({ name }) => name);

beforeEach(() => {
  errors.mockClear();
  canvas = openScene("yard", [packages]);
  heard = [];
  const ground = canvas.addChild(new Node("ground"));
  ground.setSize(750, 1500);
  for (const type of ["touch-start", "touch-end"])
    ground.on(type, ({ location }: Touch) => heard.push(`${type} ${location.x} ${location.y}`));
});

// The scene counts y from the bottom: the tap at y 300 from the top arrives at 1500 - 300 = 1200.
test.each([
  [true, ["touch-start 100 1200", "touch-end 100 1200"]],
  [false, []],
])("with passthrough %s the scene gets the touches that the view doesn't handle", async (passthrough, touches) => {
  await open({ passthrough });
  tap({ x: 50, y: 50 });
  tap({ x: 100, y: 300 });
  expect([shown(), heard]).toEqual([["Hud"], touches]);
});

test("unloading removes the view, even if it is hidden, its packages and its touch handling", async () => {
  // The empty name has to be skipped, and "Yard" is requested twice, here and as `packName`.
  const panel = await open({ packages: ["", "Yard"] });
  const [view] = UiRoot.current!.children;
  // Without `dispose` the view is only taken off the root, so `unload` still has to destroy it.
  panel.hide();
  panel.unload();
  tap({ x: 100, y: 300 });
  expect([view.isDisposed, UiPackage.get("Yard"), heard, errors.mock.calls]).toEqual([true, null, [], []]);
});

test("a missing view is logged, and nothing stays on the screen", async () => {
  // The loading view exists in the package and is shown first, so this also checks that it goes
  // away when the main view can't be created.
  await open({ viewName: "Map", loadingPack: "Yard", loadingView: "Hud" });
  expect([shown(), errors.mock.calls]).toEqual([[], [['[UIPanel] createObject 失败：pkg="Yard", view="Map"']]]);
});

test("a touch on an empty area is forwarded with its screen position", async () => {
  // The panel's own forwarding is off, so `heard` contains only what the relay emits.
  await open({ passthrough: false });
  canvas.addComponent(UIPassthrough);
  passthroughRelay.on("pt-start", (x, y) => heard.push([x, y]));
  tap({ x: 50, y: 50 });
  tap({ x: 100, y: 300 });
  // The window is half as large as the design: x is 100 / 2 = 50, and y is (1500 - 300) / 2 = 600.
  expect(heard).toEqual([[50, 600]]);
});

test("a component uses the package branch of the current language", async () => {
  // Must be set before the UIManager is created, because its constructor copies the language to
  // `uiBranch`.
  LanguageData.current = "en";
  const { root } = new UIManager(canvas);
  await open();
  // The branch name is global, so it is reset for whatever runs later.
  uiBranch.name = "";
  expect(root.getChildByPath("Hud/english")).not.toBeNull();
});
