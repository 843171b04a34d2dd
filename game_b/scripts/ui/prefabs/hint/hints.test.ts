/*
 * Checks how hints are put on a building and taken away again, with a plain node as the building.
 * Before each test a game is opened with the three real layouts, and a new building is added to
 * the main layer. The tests then show hints through GameUtil, remove them with the messages of the
 * game, and call `pass` before they compare the names of the building's children.
 */
import { beforeEach, expect, it } from "vitest";
import { Node } from "#engine/node";
import { ScrollView } from "#engine/widgets";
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
import { fingerClick } from "./finger-click.layout";

const { shop, house } = BUILDING_ID;

let building: Node;
const hints = () => building.children.map(({ name }) => name);
const tellHint = () =>
  Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.refreshBuildingHint, {
    buildingId: shop,
    buildingHintType: BUILDING_HINT_TYPE.task,
  });

beforeEach(async () => {
  await openGame(
    [UI_PATH.BuildHintItem, buildHintItem],
    [UI_PATH.BuyHintItem, buyHintItem],
    [UI_PATH.FingerClick, fingerClick],
  );
  building = Core.ui.getLayer(LAYER.MAIN_LAYER)!.addChild(new Node("building"));
});

it("each hint replaces the previous one, even if that is still loading", async () => {
  GameUtil.showBuildHintUi(building, shop);
  // Sent without a `pass` in between, so the hint is not on the building yet and cannot react to
  // the message itself. The empty list below shows that a hint that is still loading is dropped
  // too.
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
  // The second round asks again while the first mark is already there. A single name in the list
  // means that no other was added.
  for (let i = 0; i < 2; i++) {
    GameUtil.showBuyHintUi(building, shop);
    await pass();
  }
  expect(hints()).toEqual(["BuyHintItem"]);
  Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.finishContract, shop);
  await pass();
  expect(hints()).toEqual([]);
});

it("the hand comes from above where the edge of a list would cut it off, or the next row would cover it", async () => {
  const list = building.addChild(new Node("list"));
  list.setSize(600, 600);
  list.addComponent(ScrollView);
  const content = list.addChild(new Node("content"));
  const rows = [200, 0, -200].map((y) => {
    const row = content.addChild(new Node("row"));
    row.setSize(600, 200);
    row.y = y;
    return row;
  });
  const wayAt = async (row: Node, y: number) => {
    const button = row.addChild(new Node("button"));
    button.y = y;
    return (await GameUtil.showFingerClick(button)).scaleY;
  };
  // Measured from the middle of the list, which reaches from -300 to 300, with a finger 140 high.
  // In the middle row the hand would reach down to -140, past the row's edge at -100, so it flips.
  // In the last row no other row follows: from -150 the hand ends at -290 and still fits, but from
  // -200 it would end at -340, outside the list.
  const ways = [wayAt(rows[0], 90), wayAt(rows[0], 0), wayAt(rows[1], 0), wayAt(rows[2], 50), wayAt(rows[2], 0)];
  // There is no room above the button in the first row.
  expect(await Promise.all(ways)).toEqual([1, 1, -1, 1, -1]);
});
