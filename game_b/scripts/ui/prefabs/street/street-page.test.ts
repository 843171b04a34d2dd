import { beforeEach, describe, expect, test } from "vitest";
import { hitTest } from "#engine/input";
import { scenes } from "#engine/node";
import { prepareSave } from "../../../../trial/saves";
import { BUILDING_HINT_TYPE, COMMAND_TYPE, Core, GUIDE_STAGE, LAYER, MESSAGE_TYPE, UI_PATH } from "../../../core";
import { openGame, pageFor, pass } from "../../../core/pages/test-pages";
import { richAreaPage } from "../../richArea/rich-area-page.layout";
import { slumPage } from "../../slum/slum-page.layout";
import { BuildEarningItem } from "../hint/build-earning-item";
import { buildEarningItem, buildHintItem } from "../hint/building-widgets.layout";
import { FingerClick } from "../hint/finger-click";
import { fingerClick } from "../hint/finger-click.layout";

const { fish, farm, jade, jadeSlicing, jadeSculpture } = GUIDE_STAGE;

const bubbles = () => scenes.current.getComponentsInChildren(BuildEarningItem);

describe.each([
  { path: UI_PATH.SlumPage, layout: slumPage, stages: [fish, farm] },
  { path: UI_PATH.RichAreaPage, layout: richAreaPage, stages: [jade, jadeSlicing, jadeSculpture] },
])("the gold of the buildings in $path", ({ path, layout, stages }) => {
  beforeEach(async () => {
    await openGame(
      [path, layout],
      [UI_PATH.BuildHintItem, buildHintItem],
      [UI_PATH.BuildEarningItem, buildEarningItem],
      [UI_PATH.FingerClick, fingerClick],
      pageFor(UI_PATH.MenuItem),
      pageFor(UI_PATH.TaskFinishUi),
    );
    prepareSave("10177");
    await Core.ui.openPage(LAYER.MAIN_LAYER, path);
    await pass(1);
    expect(bubbles()).not.toEqual([]);
  });

  test("can be collected while the arrow marks the building", async () => {
    for (const { node, data } of bubbles()) {
      const hint = { buildingId: data.buildingId, buildingHintType: BUILDING_HINT_TYPE.task };
      Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.refreshBuildingHint, hint);
      for (let tick = 0; tick < 10; tick++) {
        await pass(0.1);
        const { x, y, width, height } = node.children[0].worldRect;
        for (const share of [0.2, 0.5, 0.8]) {
          const hit = hitTest({ x: x + width * share, y: y + height * share });
          expect(node.contains(hit), `${share} of the bubble at building ${data.buildingId}`).toBe(true);
        }
      }
    }
  });

  test("isn't where the tutorial's finger points", async () => {
    for (const stage of stages) {
      Core.guide.init(stage);
      for (let tick = 0; tick < 10; tick++) {
        await pass(0.1);
        const [finger] = scenes.current.getComponentsInChildren(FingerClick);
        const hit = hitTest(finger.node.worldPosition);
        expect(finger.node.parent!.contains(hit), GUIDE_STAGE[stage]).toBe(true);
        expect(bubbles().some(({ node }) => node.contains(hit))).toBe(false);
      }
    }
  });
});
