import { afterEach, expect, test, vi } from "vitest";
import { Grey } from "../../draw";
import { input } from "../../input";
import { box } from "../../layout";
import { loop } from "../../time";
import { button, component, type UiButton, type UiEvent, type UiObject, uiHooks } from "..";
import { finger, show } from "../test-ground";
import type { RisingEvent } from "./event";

const layout = component("page", { w: 750, h: 1000 }, [
  box("table", { y: 500, w: 750, h: 500 }, [box("stone", { x: 100, y: 100, w: 100, h: 100, draggable: true })]),
  button("ok", { x: 100, y: 100, w: 200, h: 40 }, [
    box("face", { sinks: 8 }),
    box("off", { shownOn: { face: "off" } }),
  ]),
  button("plain", { x: 400, y: 100, w: 100, h: 100 }),
  box("glow", { w: 750, h: 1000 }),
]);
const [ON_OK, ON_STONE, BLANK] = [
  { x: 200, y: 120 },
  { x: 150, y: 650 },
  { x: 700, y: 400 },
];

function record(objects: UiObject[], ...types: RisingEvent[]): string[] {
  const log: string[] = [];
  const note = ({ type, initiator, currentTarget }: UiEvent) =>
    log.push(`${type} ${initiator.name}@${currentTarget.name}`);
  for (const object of objects) for (const type of types) object.on(type, note);
  return log;
}

afterEach(async () => {
  uiHooks.onButtonClick = undefined;
  // The taps of two tests aren't a double tap.
  await loop.step(1);
});

test.each([
  ["a button", ON_OK, ["ok@ok", "ok@page", "ok@UIRoot"]],
  ["just beside a low button", { x: 200, y: 160 }, ["ok@ok", "ok@page", "ok@UIRoot"]],
  ["a page that listens", BLANK, ["page@page", "page@UIRoot"]],
  ["nothing", { x: 700, y: 1200 }, ["UIRoot@UIRoot"]],
])("a click on %s bubbles to the root", (_, point, way) => {
  const { root, page, at } = show(layout);
  const log = record([root, page, at("ok")], "click");
  finger.tap(point);
  expect(log).toEqual(way.map((step) => `click ${step}`));
});

test.each<[string, (ground: ReturnType<typeof show>) => unknown]>([
  ["lifted outside", () => finger.lift(BLANK)],
  ["taken by the system", () => input.cancel()],
  ["cancelled by the game", ({ root }) => root.cancelClick(0)],
  ["disabled meanwhile", ({ at }) => Object.assign(at("ok"), { enabled: false })],
  ["hidden meanwhile", ({ page }) => Object.assign(page, { visible: false })],
])("a touch %s ends without a click, and its button is released", async (_, spoil) => {
  const ground = show(layout);
  const log = record([ground.root], "click", "touch-end");
  finger.press(ON_OK);
  await loop.step(0.1);
  expect(ground.at("ok/face").shiftY).toBe(8);
  spoil(ground);
  finger.lift(ON_OK);
  await loop.step(0.2);
  expect([log, ground.at("ok/face").shiftY]).toEqual([["touch-end ok@UIRoot"], 0]);
});

test("the capturing object and the root get all events of a touch, even if the touched object was removed", () => {
  const { root, page, at } = show(layout);
  const table = at("table");
  const log = record([table, page, root], "touch-move", "touch-end");
  table.on("touch-begin", (event) => event.captureTouch());
  finger.press(ON_STONE);
  at("table/stone").destroy();
  finger.move(BLANK);
  finger.lift(BLANK);
  expect(log).toEqual([
    "touch-move stone@table",
    "touch-move stone@UIRoot",
    "touch-end stone@table",
    "touch-end stone@UIRoot",
  ]);
});

test("a drag follows the finger under a scaled parent and isn't a click; a slightly moving tap is one", () => {
  const { at } = show(layout);
  const stone = at("table/stone");
  const log = record([stone], "click", "drag-start", "drag-end");
  finger.press(ON_STONE);
  finger.move({ x: 155, y: 653 });
  finger.lift({ x: 155, y: 653 });
  at("table").setScale(2);
  finger.press({ x: 250, y: 750 });
  finger.move({ x: 350, y: 710 });
  finger.lift({ x: 350, y: 710 });
  expect([stone.x, stone.y]).toEqual([150, 80]);
  expect(log).toEqual(["click stone@stone", "drag-start stone@stone", "drag-end stone@stone"]);
});

test("touches pass through an object that isn't touchable and its whole subtree", () => {
  const { root, at } = show(layout);
  const log = record([root], "touch-begin");
  at("table").touchable = false;
  finger.tap(ON_STONE);
  expect(log).toEqual(["touch-begin UIRoot@UIRoot"]);
});

test("a listener bound twice runs once, and clearing the listeners leaves the game's click sound", () => {
  const [sound, listener] = [vi.fn(), vi.fn()];
  uiHooks.onButtonClick = sound;
  const ok = show(layout).at("ok");
  ok.onClick(listener);
  ok.onClick(listener);
  finger.tap(ON_OK);
  ok.off("click");
  finger.tap(ON_OK);
  expect([listener.mock.calls.length, sound.mock.calls.length]).toEqual([1, 2]);
});

test("the shortest tap squeezes a button, which overshoots and comes back to the game's scale", () => {
  const plain = show(layout).at<UiButton>("plain");
  plain.setScale(1.1);
  finger.tap({ x: 450, y: 150 });
  const scales = Array.from({ length: 12 }, () => {
    loop.tick(1 / 60);
    return plain.node.scaleX / 1.1;
  });
  expect(Math.min(...scales)).toBeLessThan(0.96);
  expect(Math.max(...scales)).toBeGreaterThan(1.005);
  expect([plain.scaleX, plain.node.scaleX]).toEqual([1.1, 1.1]);
});

test("a disabled button turns grey unless it has a face for that", () => {
  const faces = [box("off", { shownOn: { face: "off" } })];
  const { at } = show(
    component("page", {}, [button("own", { enabled: false }, faces), button("plain", { enabled: false })]),
  );
  const isGrey = (name: string) => Boolean(at(name).node.getComponent(Grey)?.enabled);
  expect([isGrey("own"), at("own/off").isOnStage, isGrey("plain")]).toEqual([false, true, true]);
});
