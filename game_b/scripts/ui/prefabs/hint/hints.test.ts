import { beforeEach, expect, it } from "vitest";
import { Node } from "#engine/node";
import {
  BUILDING_HINT_TYPE,
  BUILDING_ID,
  COMMAND_TYPE,
  Core,
  GameUtil,
  LAYER,
  MESSAGE_TYPE,
  UI_PATH,
} from "../../../core";
import { openGame, pass } from "../../../core/pages/test-pages";
import { buildHintItem, buyHintItem } from "./building-widgets.layout";

const { shop, house } = BUILDING_ID;

let building: Node;
const hints = () => building.children.map(({ name }) => name);
const tellHint = () =>
  Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.refreshBuildingHint, {
    buildingId: shop,
    buildingHintType: BUILDING_HINT_TYPE.task,
  });

beforeEach(async () => {
  await openGame([UI_PATH.BuildHintItem, buildHintItem], [UI_PATH.BuyHintItem, buyHintItem]);
  building = Core.ui.getLayer(LAYER.MAIN_LAYER)!.addChild(new Node("building"));
});

it("each hint replaces the previous one, even if that is still loading", async () => {
  GameUtil.showBuildHintUi(building, shop);
  tellHint();
  await pass();
  expect(hints()).toEqual([]);
  GameUtil.showBuildHintUi(building, house);
  await pass();
  expect(hints()).toEqual(["BuildHintItem"]);
  tellHint();
  await pass();
  expect(hints()).toEqual([]);
});

it("only one building can be bought at a time, until its contract is signed", async () => {
  for (let i = 0; i < 2; i++) {
    GameUtil.showBuyHintUi(building, shop);
    await pass();
  }
  expect(hints()).toEqual(["BuyHintItem"]);
  Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.finishContract, shop);
  await pass();
  expect(hints()).toEqual([]);
});
