/*
 * Runs the UI helpers against small layouts built in the tests. Before each test, a new root is
 * created in a scene whose contents are a package with the toast's component and two data entries.
 * Animations and followers are driven by stepping the loop, so a test must step it before it
 * checks their effects.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { assets, DATA } from "#engine/assets";
import { SKELETON, thing } from "#engine/figures";
import { box, text } from "#engine/layout";
import { loop } from "#engine/time";
import {
  buildItem,
  component,
  label,
  list,
  loader,
  UI_PACKAGE,
  type UiComponent,
  type UiList,
  type UiLoader,
  UiRoot,
  uiPackage,
} from "#engine/ui";
import { openScene } from "../ui/test-ground";
import { Snippet } from "./globals";

const note = label("Note", { w: 200, h: 50, pivot: [0.5, 0.5] }, [text("title", "", { font: "", size: 20 })]);
const contents = [UI_PACKAGE.at({ "ui/Desk": uiPackage("Desk", "desk", { note }) }), DATA.at({ "a/1": 1, "b/2": 2 })];
let root: UiRoot;

beforeEach(() => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  root = UiRoot.create(openScene("desk", contents));
});

test("a toast slides to its position, stays for a second, and disappears", async () => {
  await Snippet.dynamicLoadUIPackage("desk/ui/Desk");
  // The package has to be loaded by now, and the toast is expected among the root's children as
  // soon as this call returns.
  Snippet.showToast("卖出", "ui://Desk/Note");
  const [toast] = root.children;
  expect([Snippet.getUIItem(toast), Snippet.isUIObjectInTree(toast)]).toEqual([
    { name: "Note", package: "Desk" },
    true,
  ]);
  // After 1.4 seconds the toast still rests at its place; at 1.6 seconds it has to be gone.
  await loop.step(1.4);
  expect([toast.title, toast.x, toast.y]).toEqual(["卖出", 275, expect.closeTo(450)]);
  await loop.step(0.2);
  expect(toast.isDisposed).toBe(true);
});

test("a loader for skeletons replaces one for pictures, and is destroyed together with it", async () => {
  const cat = thing({ size: [20, 80], parts: [box("head")], animations: { nod: { length: 1 } } });
  assets.declare({ bundles: { zoo: async () => ({ default: [SKELETON.at({ cat })] }) }, made: null });
  const place = { x: 100, y: 50, w: 200, h: 100, follow: { w: 1 } };
  const layout = component("", { w: 400, h: 200 }, [loader("cat", { ...place, align: "right" }), box("front")]);
  const page = root.addChild(buildItem(layout)) as UiComponent & { m_cat: UiLoader };
  const old = page.getChildAt<UiLoader>(0);
  // Set before the call, because the helper looks through the parent's own properties for the old
  // loader and puts the new one in its place.
  page.m_cat = old;
  const made = Snippet.bindLoader3dOverwrite(old);
  // The old loader stays as a hidden child, and the new one comes directly after it, still behind
  // "front".
  expect(page.children.map((child) => [child.name, child.visible])).toEqual([
    ["cat", false],
    ["cat", true],
    ["front", true],
  ]);
  expect([page.m_cat, made.x, made.y, made.width, made.height, made.align]).toEqual([made, 100, 50, 200, 100, "right"]);
  // The old loader grows with the page from 200 to 300 and moves to x = 110, so its middle goes
  // from 200 to 260. The new one moves by the same 60, from 100 to 160, and keeps its width.
  page.width = 500;
  old.x += 10;
  await loop.step(0.05);
  expect([made.x, made.width]).toEqual([160, 200]);

  // Without a skeleton this does nothing, so the speed is set again below until the skeleton has
  // loaded.
  Snippet.setLoader3dSpeed(made, 2);
  made.url = "zoo://cat";
  await vi.waitFor(async () => {
    await loop.step(0.05);
    Snippet.setLoader3dSpeed(made, 2);
    expect(made.skeleton?.timeScale).toBe(2);
  });
});

test("only the files of the given folder are loaded", async () => {
  await Snippet.dynamicLoadDir("desk", "a");
  // The bundle contains `b/2` too, but it lies outside the folder, so looking it up gives null.
  expect([assets.get(DATA, "desk://a/1"), assets.get(DATA, "desk://b/2")]).toEqual([1, null]);
});

// Three items need 340 by 120 with their gaps: min(780 / 340, 240 / 120) * 0.95 = 1.9. Ten items
// take two rows of up to seven, 780 by 230, which gives 0.95. The heights use the list's own four
// columns: three rows of 110 are 330. An empty list keeps its scale.
test.each([
  [0, 1, 0],
  [3, 1.9, 110],
  [10, 0.95, 330],
])("a list of %d is scaled by %d to fit, or %d high", (count, scale, height) => {
  const options = { w: 780, h: 240, columns: 4, gap: 10, item: box("", { w: 100, h: 100 }) };
  const [fitted, grown] = [0, 1].map(() => Object.assign(buildItem(list("", options)) as UiList, { count }));
  Snippet.autoScaleList(fitted, 0.5, 1);
  Snippet.ListAutoSize(grown);
  expect([fitted.scaleX, grown.height]).toEqual([expect.closeTo(scale), height]);
});

test("lower nodes are drawn above higher ones", () => {
  const yard = buildItem(box("", {}, [box("near", { y: 90 }), box("far", { y: 5 }), box("middle", { y: 40 })]));
  // Sorting goes by the y of the nodes, which runs upwards, unlike the y of the layout: "far",
  // with the smallest layout y, comes first and is drawn below the others.
  Snippet.ComponentYSort(yard as UiComponent);
  expect(yard.children.map(({ name }) => name)).toEqual(["far", "middle", "near"]);
});
