import { beforeEach, expect, it } from "vitest";
import { Node, scenes } from "#engine/node";
import { Core } from "../core";
import { GUIDE_STAGE } from "../enums";
import { Logger } from "../logger";
import { UiMessageMgr } from "../messages/ui-message-mgr";
import { ComponentBase } from "../pages/component-base";
import { openScene, pageFor, pass } from "../pages/test-pages";
import { DATA_NAME } from "../save/data-name";
import { UI_PATH } from "../ui-path";

const { stall, shop } = GUIDE_STAGE;
const { guide } = Core;

let button: Node;
const fingers = () => button.children.length;

beforeEach(() => {
  openScene([pageFor(UI_PATH.GuidePage), pageFor(UI_PATH.FingerClick)]);
  Logger.setTags(0);
  Core.data.initData(null);
  button = scenes.current.addChild(new Node());
  guide.init(stall);
});

it("shows only hints of the current step", async () => {
  guide.addFingerClick(shop, button);
  guide.openGuidePage(shop, button);
  await pass();
  expect([fingers(), Core.ui.isExistPage(UI_PATH.GuidePage)]).toEqual([0, false]);
  guide.addFingerClick(stall, button);
  guide.openGuidePage(stall, button);
  await pass();
  expect([fingers(), Core.ui.isExistPage(UI_PATH.GuidePage)]).toEqual([1, true]);
  guide.finishGuide(shop);
  guide.finishGuide(stall);
  guide.addFingerClick(stall, button);
  await pass();
  expect([fingers(), Core.ui.isExistPage(UI_PATH.GuidePage)]).toEqual([0, false]);
  expect([guide.isSomeGuide(stall), guide.isFinishGuide(stall), guide.isFinishGuide(shop)]).toEqual([
    true,
    true,
    false,
  ]);
});

it("keeps the hints that pages add for the next step, and removes the old ones", async () => {
  guide.addFingerClick(stall, button);
  await pass();
  const [old] = button.children;
  const page = scenes.current.addChild(new Node()).addComponent(ComponentBase);
  page.receiveMessage = () => guide.addFingerClick(stall, button);
  page.setCenterManager(UiMessageMgr.Ins);
  guide.refreshGuideStep(stall);
  expect(guide.guideStep).toBe(2);
  await pass();
  expect([fingers(), old.isValid]).toEqual([1, false]);
  page.destroy();
});

it("doesn't show a spotlight that was closed while its page was loading", async () => {
  guide.openGuidePage(stall, button);
  guide.finishGuide(stall);
  await pass();
  expect(Core.ui.isExistPage(UI_PATH.GuidePage)).toBe(false);
});

it.each([
  [false, [true, 1]],
  [true, [false, 1]],
])("continues after a restart, unless the stage is completed (%s)", (bFinish, expected) => {
  guide.setGuideStep(stall, 4);
  Core.data.set(DATA_NAME.guideData, { value: { guideStage: stall, bFinish } });
  guide.init();
  expect([guide.isSomeGuide(stall), guide.guideStep]).toEqual(expected);
});
