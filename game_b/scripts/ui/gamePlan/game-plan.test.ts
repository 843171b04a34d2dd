import { expect, it } from "vitest";
import { ScrollView } from "#engine/widgets";
import { CONFIG_NAME, Core, DATA_NAME, LAYER, UI_PATH } from "../../core";
import { openGame, pass } from "../../core/pages/test-pages";
import { gamePlanItem, gamePlanPage } from "./game-plan.layout";
import { GamePlanItem } from "./game-plan-item";

const ITEM = "gamePlan/prefab/GamePlanItem";

it.each([
  ["a new game", [], "✓▶🔒🔒🔒🔒🔒🔒🔒🔒🔒🔒🔒🔒🔒-"],
  ["a stage that was left out", [2, 4], "✓✓🔒✓▶🔒🔒🔒🔒🔒🔒🔒🔒🔒🔒-"],
  ["the end", Array.from({ length: 15 }, (_, index) => index + 1), "✓✓✓✓✓✓✓✓✓✓✓✓✓✓✓-"],
])("%s", async (_, reached: number[], shown) => {
  await openGame([UI_PATH.GamePlanPage, gamePlanPage], [ITEM, gamePlanItem]);
  const stages = Core.config.get(CONFIG_NAME.gamePlanConfig);
  const tasks = reached.map((id) => ({ taskId: stages[id - 1].TaskId, bFinished: true }));
  Core.data.set(DATA_NAME.taskDataArr, { value: tasks as never });
  const page = await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.GamePlanPage);
  await pass();
  const marks = page!.node.getComponentsInChildren(GamePlanItem).map(({ rc }) => {
    if (!rc.get("sureBtn").active) return "-";
    const found = { finishMark: "✓", currMark: "▶", lockFrame: "🔒" };
    return Object.entries(found).flatMap(([key, mark]) => (rc.get(key).active ? mark : []));
  });
  expect(marks.flat().join("")).toBe(shown);
});

it("shows the same part of the way after the phone was turned and turned back", async () => {
  await openGame([UI_PATH.GamePlanPage, gamePlanPage], [ITEM, gamePlanItem]);
  const page = await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.GamePlanPage);
  await pass();
  page!.rc.get("gamePlanItemSv", ScrollView).scrollTo(400);
  await pass();
  const way = page!.rc.get("waySp");
  const before = way.y;
  const screen = Core.ui.getLayer(LAYER.WINDOW_LAYER)!.parent!;
  for (const height of [900, 1334]) {
    screen.setSize(750, height);
    await pass();
  }
  expect(way.y).toBeCloseTo(before);
});
