import { afterEach, expect, test, vi } from "vitest";
import { box, text } from "../../layout";
import { loop } from "../../time";
import { button, component, timeline, type UiButton, type UiText } from "..";
import { finger, show } from "../test-ground";

const STYLE = { font: "SimHei", size: 30 };

afterEach(() => vi.restoreAllMocks());

const shop = component("shop", { w: 750, h: 1000, controllers: { state: ["buy", "edit", "sell"], menu: true } }, [
  box("bar", {
    y: 900,
    follow: { y: 1 },
    shownOn: { state: ["buy", "sell"], menu: true },
    looks: { state: { sell: { y: 800, alpha: 0.5 } } },
  }),
  button("sell", { w: 100, h: 100, selects: { state: "sell" } }),
  button("menu", { x: 200, w: 100, h: 100, toggles: "menu" }),
  text("price", "[b]{price=9999}[/b]/{days=3}", STYLE, { rich: true, looks: { menu: { off: { color: "#ff0000" } } } }),
]);

test("elements have changed before the listeners of a controller are called", () => {
  const { page, at } = show(shop);
  const [state, bar] = [page.getControllerAt(0), at("bar")];
  const seen: unknown[] = [];
  state.on("changed", () => seen.push([state.selectedPage, bar.isOnStage, bar.y, bar.alpha]));
  page.height = 1200;
  for (const name of ["edit", "sell", "sell", "buy"]) state.selectedPage = name;
  expect(seen).toEqual([
    ["edit", false, 1100, 1],
    ["sell", true, 1000, 0.5],
    ["buy", true, 1100, 1],
  ]);

  bar.visible = false;
  state.selectedIndex = 2;
  expect([bar.isOnStage, state.selectedBool]).toEqual([false, false]);
  const error = vi.spyOn(console, "error").mockImplementation(() => {});
  state.selectedPage = "none";
  expect([state.selectedPage, error.mock.calls.length]).toEqual(["sell", 1]);
});

test("tabs and toggles set their pages and follow them", () => {
  const { page, at } = show(shop);
  const [state, menu] = page.controllers;
  const [tab, toggle, price] = [at<UiButton>("sell"), at<UiButton>("menu"), at<UiText>("price")];
  const heard = vi.fn(() => toggle.selected);
  toggle.onClick(heard);
  finger.tap({ x: 50, y: 50 });
  finger.tap({ x: 250, y: 50 });
  expect([state.selectedPage, tab.selected, menu.selectedBool, price.color?.hex]).toEqual([
    "sell",
    true,
    false,
    "#ff0000",
  ]);
  expect(heard).toHaveLastReturnedWith(false);
  state.selectedPage = "buy";
  menu.selectedBool = true;
  expect([tab.selected, toggle.selected, price.color]).toEqual([false, true, null]);
});

test("a text fills its variables and keeps the defaults of the others", () => {
  const price = show(shop).at<UiText>("price");
  expect(price.label.plainText).toBe("9999/3");
  price.setVariables({ price: 0 });
  expect(price.label.plainText).toBe("0/3");
});

test("a transition starts in the call, rests while hidden or paused, and completes once on its last values", async () => {
  const enter = timeline({
    card: [
      [0, { dy: 100, alpha: 0 }],
      [0.5, { dy: 0 }],
      [1, { alpha: 1, scale: 3 }],
    ],
  });
  const { page, at } = show(component("page", { transitions: { enter } }, [box("card", { y: 10 })]));
  const [transition, card, done] = [page.getTransitionAt(0), at("card"), vi.fn()];
  const pose = () => [card.toRoot({ x: 0, y: 0 }).y, card.alpha, card.scaleX].map((value) => +value.toFixed(6));
  transition.play(done);
  expect(pose()).toEqual([110, 0, 1]);
  await loop.step(0.25);
  page.visible = false;
  await loop.step(1);
  page.visible = true;
  transition.pause();
  await loop.step(1);
  expect(pose()).toEqual([60, 0.25, 1.5]);
  card.y = 20;
  transition.resume();
  await loop.step(2);
  expect([pose(), done.mock.calls.length]).toEqual([[20, 1, 3], 1]);

  transition.play(done);
  await loop.step(0.25);
  transition.stop();
  await loop.step(2);
  expect([pose(), done.mock.calls.length]).toEqual([[70, 0.25, 3], 1]);
});

test("updaters and delays count the frame time of a shown object", async () => {
  const { page } = show(component("page", {}));
  const calls: string[] = [];
  void page
    .updater((seconds) => calls.push(`every ${seconds.toFixed(2)}`) > 4, 0.5, true)
    .then(() => calls.push("end"));
  void page.updater(() => calls.push("once"), -1);
  void page.delay(0.6, () => calls.push("delay"));
  await loop.step(0.5);
  page.visible = false;
  await loop.step(3);
  expect(calls).toEqual(["every 0.00", "once", "every 0.50"]);
  page.visible = true;
  await loop.step(3);
  expect(calls.slice(3)).toEqual(["delay", "every 0.50", "end"]);
  page.destroy();
  await page.delay(5, () => calls.push("dead"));
  expect(calls).not.toContain("dead");
});
