/*
 * Checks in a browser how touches are divided between buttons, the scroll view that holds them,
 * and plain touch areas. Before each test a new ground receives the list, and the names of clicked
 * buttons gather in `clicked`, which is emptied each time. The first two tests use that list
 * through the driver. The last two open another ground and listen on its root, partly with pointer
 * events of their own, in order to control coalesced moves and a second finger.
 */
import { beforeEach, expect, test } from "vitest";
import { driver } from "#tools/driver";
import { openGround } from "#tools/tile";
import { type Touch, TouchArea } from "../input";
import { box } from "../layout";
import { type Button, button, ScrollView, scrollView } from ".";

// The page is 390 pixels wide, the design 750.
const ROW = { w: 600, h: 150 };
const rows = Array.from({ length: 30 }, (_, index) =>
  box(`row${index}`, { ...ROW, y: index * ROW.h }, [button(`buy${index}`, { x: 400, y: 30, w: 160, h: 90 })]),
);
/**
 * The view is 900 high and a row 150, so rows 0 to 5 are visible at first and row 6 begins exactly
 * at the lower edge.
 */
const list = scrollView("list", { x: 75, y: 200, w: 600, h: 900 }, box("rows", { h: rows.length * ROW.h }, rows));

let clicked: string[] = [];
let view: ScrollView;

beforeEach(async () => {
  const { add } = await openGround();
  const node = await add(list);
  clicked = [];
  for (const each of node.walk()) each.on("click", ({ node: { name } }: Button) => clicked.push(name));
  view = node.getComponent(ScrollView)!;
  await driver.step(0.1);
});

const middleOf = (path: string) => {
  const { x, y, width, height } = driver.find(path)!;
  return { x: x + width / 2, y: y + height / 2, width, height };
};

test("a tap clicks, even at the edge of a shrunk button, but not on a clipped row", async () => {
  await driver.tap("buy1");
  const { x, y, width } = middleOf("buy2");
  // A drag with a single point presses without moving, 1 pixel inside the right edge.
  await driver.drag([{ x: x + width / 2 - 1, y }], 0.3);
  await driver.tap({ x, y: middleOf("buy6").y });
  expect(clicked).toEqual(["buy1", "buy2"]);
});

test("a drag that begins on a button scrolls and doesn't click; a finger stops the throw without a click", async () => {
  const { x, y } = middleOf("buy4");
  await driver.drag([
    { x, y },
    { x, y: y - 200 },
  ]);
  // Read right after the finger is lifted, so that any later growth comes from the throw and not
  // from the drag.
  const thrownAt = view.offset;
  await driver.step(0.1);
  expect(view.offset).toBeGreaterThan(thrownAt);
  await driver.tap({ x, y });
  const caughtAt = view.offset;
  await driver.step(0.1);
  expect(view.offset).toBe(caughtAt);
  expect(clicked).toEqual([]);
});

test("a node hears of all places that the finger has passed since the last frame", async () => {
  const { root } = await openGround();
  let passed: number[] = [];
  root.addComponent(TouchArea, { solid: true });
  root.on("touch-move", (touch: Touch) => {
    passed = [...touch.passed, touch.location].map(({ x }) => Math.round(x));
  });
  // The finger stays down, because the move dispatched below has to continue this touch.
  await driver.drag([{ x: 39, y: 300 }], 0.1, { lift: false });
  const moveTo = (x: number, coalescedEvents: PointerEvent[] = []) =>
    new PointerEvent("pointermove", { pointerId: 1, clientX: x, clientY: 300, coalescedEvents });
  window.dispatchEvent(moveTo(117, [moveTo(78), moveTo(117)]));
  // Page pixels become design units by 750 / 390: 78 gives 150 and 117 gives 225. The last place
  // appears twice, once as a passed one and once as the location.
  expect(passed).toEqual([150, 225, 225]);
});

test("two fingers are sent to a multitouch node", async () => {
  const { root } = await openGround();
  const distances: number[] = [];
  root.addComponent(TouchArea, { multitouch: true });
  root.on("touch-move", ({ fingers: [first, second] }: Touch) =>
    distances.push(Math.round(first.location.distanceTo(second.location))),
  );
  const send = (type: string, pointerId: number, clientX: number) => {
    const finger = { pointerId, isPrimary: pointerId === 1, pointerType: "touch", clientX, clientY: 400 };
    document.querySelector("canvas")!.dispatchEvent(new PointerEvent(type, { bubbles: true, ...finger }));
  };
  send("pointerdown", 1, 150);
  send("pointerdown", 2, 250);
  send("pointermove", 2, 280);
  send("pointermove", 1, 20);
  // The fingers are at 150 and 280 after the first move, 130 pixels or 250 units apart. After the
  // second they are at 20 and 280, which is 260 pixels or 500 units.
  expect(distances).toEqual([250, 500]);
});
