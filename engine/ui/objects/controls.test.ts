/*
 * Drives sliders and lists the way a player does: each test shows a page, sends finger events at
 * page coordinates and checks values, positions and clicks. Lists come from `openList` with square
 * rows of 100 pixels in a view of 300, so the expected numbers follow from simple sums. Scrolling
 * needs time to pass, so those tests step the loop between touches.
 */
import { expect, test, vi } from "vitest";
import { box, middle } from "../../layout";
import { loop } from "../../time";
import {
  component,
  type ListOptions,
  list,
  type SliderOptions,
  slider,
  type UiList,
  type UiObject,
  type UiSlider,
} from "..";
import { finger, show } from "../test-ground";

// The bar covers x 100 to 500, so a press at 380 gives (380 - 100) / 400 = 70%. At value 20 the
// grip is centred on 180 and reaches 30 pixels to each side; a press at 200 therefore only drags,
// and 40 pixels add 10. With whole numbers, 1.9 and 2.1 both round to 2, which is one change.
test.each<[string, SliderOptions, number, number, number[]]>([
  ["beside the grip jumps, then drags", {}, 380, 420, [70, 80]],
  ["on the grip doesn't jump", {}, 200, 240, [30]],
  ["stops at the end", {}, 180, 740, [100]],
  ["reversed", { reversed: true }, 200, 160, [75, 85]],
  ["in whole numbers", { max: 4, value: 0, wholeNumbers: true }, 290, 310, [2]],
  ["that may not jump", { changeOnClick: false }, 380, 420, []],
])("a slider touched %s", (_, options, from, to, values) => {
  const parts = [box("bar", { w: 400, h: 20 }), box("grip", middle(0, 10, 60, 60))];
  const volume = show(
    component("page", {}, [slider("volume", { x: 100, y: 100, w: 400, h: 20, value: 20, ...options }, parts)]),
  ).at<UiSlider>("volume");
  const heard: number[] = [];
  volume.on("changed", () => heard.push(Math.round(volume.value)));
  finger.press({ x: from, y: 110 });
  finger.move({ x: to, y: 300 });
  finger.lift({ x: to, y: 300 });
  // Setting the value from code emits nothing, so `heard` stays as the finger left it. A quarter
  // of 400 is a bar of 100, and reversed, the grip is at 400 - 100 = 300.
  volume.value = volume.max / 4;
  expect(heard).toEqual(values);
  expect([volume.getChildAt(0).width, volume.getChildAt(1).x]).toEqual([100, options.reversed ? 300 : 100]);
});

function openList(count: number, options: ListOptions = {}): UiList {
  const item = component("row", { w: 100, h: 100 });
  const rows = show(component("page", {}, [list("rows", { w: 300, h: 300, item, ...options })])).at<UiList>("rows");
  rows.count = count;
  return rows;
}

// Two columns with a gap of 20 take 220, which leaves 40 on each side. The third row starts at 5 +
// 100 + 10 = 115 and stays in the first column instead of being centred.
test.each<[ListOptions, number[][]]>([
  [
    { columns: 2, gap: [20, 10], margin: 5 },
    [
      [40, 5],
      [160, 5],
      [40, 115],
    ],
  ],
  [
    { runs: "right", align: "end", gap: 10 },
    [
      [0, 200],
      [110, 200],
      [220, 200],
    ],
  ],
])("a list %j lays out, renders and drops its rows", (options, places) => {
  const rows = openList(5, options);
  const last = rows.getChildAt(4);
  rows.renderItem = vi.fn();
  rows.count = 3;
  expect(rows.children.map(({ x, y }) => [x, y])).toEqual(places);
  expect([last.isDisposed, vi.mocked(rows.renderItem).mock.calls.length]).toEqual([true, 3]);
});

async function throwUp(): Promise<void> {
  finger.press({ x: 150, y: 280 });
  // One move per frame gives the finger a speed; it travels 80 pixels in all.
  for (let y = 260; y >= 200; y -= 20) {
    await loop.step(1 / 60);
    finger.move({ x: 150, y });
  }
  finger.lift({ x: 150, y: 200 });
}

test("a list continues to scroll after a flick; neither that nor the tap that stops it clicks a row", async () => {
  const rows = openList(20);
  const clicked: number[] = [];
  rows.on("item-click", (_, index) => clicked.push(index));
  await throwUp();
  await loop.step(0.2);
  finger.tap({ x: 150, y: 50 });
  const { offset } = rows;
  await loop.step(1);
  // An offset above 200 can't come from the drag of 80 alone.
  expect([offset > 200, rows.offset, clicked]).toEqual([true, offset, []]);
  finger.tap({ x: 150, y: 50 });
  // This tap is below the list, which ends at 300, so it adds no click.
  finger.tap({ x: 150, y: 350 });
  expect(clicked).toEqual([Math.floor((offset + 50) / 100)]);
  expect(rows.selectedIndex).toBe(clicked[0]);
});

// Four rows are 400 long, 100 more than the view. Two rows fit, so the list has to return to 0.
test.each([
  [4, 100],
  [2, 0],
])("a list of %i rows stops at %i after a flick", async (count, rest) => {
  const rows = openList(count);
  await throwUp();
  await loop.step(1.5);
  expect([rows.offset, rows.getChildAt(0).y + rest]).toEqual([rest, 0]);
});

test("a virtual list only creates visible rows, and reports clicks with the index of the row", async () => {
  const rows = openList(1000, { virtual: true, columns: 2, gap: 10 });
  const shown = () => rows.children.map(({ name }) => name).join();
  // Names are given when a row is rendered, so a reused item shows its latest index.
  rows.renderItem = (index: number, item: UiObject) => Object.assign(item, { name: `${index}` });
  rows.count = 999;
  expect([shown(), rows.count]).toEqual(["0,1,2,3,4,5", 999]);
  const made = new Set(rows.children);
  const clicked: number[] = [];
  rows.on("item-click", (_, index) => clicked.push(index));
  for (const [offset, inSight] of [
    [150, "2,3,4,5,6,7,8,9"],
    [60, "0,1,2,3,4,5,6,7"],
    [110 * 499 + 100 - 300, "994,995,996,997,998"],
  ] as const) {
    rows.offset = offset;
    expect(shown()).toBe(inSight);
    for (const item of rows.children) made.add(item);
  }
  expect(made.size).toBeLessThan(10);
  finger.tap({ x: 90, y: 290 });
  expect([clicked, rows.selectedIndex, rows.children.at(-1)!.x]).toEqual([[998], 998, 45]);
  rows.count = 1;
  await loop.step(1);
  expect([shown(), rows.offset]).toEqual(["0", 0]);
  rows.count = 0;
  expect(rows.childCount).toBe(0);
});
