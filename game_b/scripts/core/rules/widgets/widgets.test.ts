/*
 * Checks the timing and geometry of three widgets: the bar for a finished task, the hint at a
 * building and the drifting clouds. The scene is opened anew before each test. The bar and the
 * hint load asynchronously, so their tests await `pass` before they look at the nodes, while the
 * clouds move in a plain loop.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Node } from "#engine/node";
import { Core } from "../../core";
import { BUILDING_ID } from "../../enums";
import { LAYER } from "../../layer";
import { ComponentBase } from "../../pages/component-base";
import { openScene, pageFor, pass } from "../../pages/test-pages";
import { UI_PATH } from "../../ui-path";
import { cloudMoveAct } from "./clouds";
import { showBuildHintUi } from "./hints";
import { addTaskFinishUi } from "./task-bars";

Core.data = { save: vi.fn() } as never;

beforeEach(() => openScene([pageFor(UI_PATH.TaskFinishUi), pageFor(UI_PATH.BuildHintItem)]));

test("if two tasks finish simultaneously, the bar of the second one is shown", async () => {
  const rows = [10001, 10002].map((TaskId) => ({ TaskId, BuildId: BUILDING_ID.house }) as never);
  // Neither call is awaited, so both get past their first removal while no bar exists. The removal
  // after loading is what destroys the other task's bar.
  for (const row of rows) addTaskFinishUi(row);
  await pass();
  const bars = Core.ui.getLayer(LAYER.TOP_LAYER)!.children;
  expect(bars.map((bar) => bar.getComponent(ComponentBase)?.data)).toEqual([{ taskConfig: rows[1] }]);
});

// Half of the building's width of 100 gives x 50 or -50. A given `pos` replaces x, but the hint
// stays mirrored.
test.each([
  [{}, 50, 1],
  [{ bRightDirHint: false }, -50, -1],
  [{ bRightDirHint: false, pos: { x: -8, y: 62 } }, -8, -1],
])("the hint is at a building's corner: %j", async (options, x, scaleX) => {
  const building = Core.ui.getLayer(LAYER.MAIN_LAYER)!.addChild(new Node("building"));
  building.setSize(100, 200);
  showBuildHintUi(building, BUILDING_ID.shop, options);
  await pass();
  const [hint] = building.children;
  expect([hint.x, hint.scaleX]).toEqual([x, scaleX]);
});

test.each([-2, 2])("clouds that leave come back behind the last one (step %i)", (step) => {
  const layer = new Node();
  layer.setSize(750, 300);
  for (const [x, width] of [
    [-200, 150],
    [0, 80],
    [250, 200],
  ]) {
    const cloud = layer.addChild(new Node());
    cloud.setSize(width, 50);
    cloud.x = x;
  }
  for (let frame = 0; frame < 5000; frame++) {
    cloudMoveAct(layer, step);
    const clouds = layer.children.toSorted((a, b) => a.x - b.x);
    // The distance between two centres, less half of both widths. At the start, the first gap is 0
    // + 200 - (80 + 150) / 2 = 85.
    const gaps = clouds.slice(1).map((cloud, at) => cloud.x - clouds[at].x - (cloud.width + clouds[at].width) / 2);
    expect(Math.min(...gaps)).toBeGreaterThanOrEqual(20);
    expect(Math.max(...clouds.map(({ x }) => Math.abs(x)))).toBeLessThan(1000);
  }
});
