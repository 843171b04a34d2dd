/*
 * Checks which items each purpose offers and how a selection travels back to the page that opened
 * the bag. The first test drives the real pages through clicks, and the others call the listing
 * functions directly. Fake windows stand in for the stall and auction pages, as the listing
 * depends on what those pages currently hold. The game is reopened and the recorded messages are
 * emptied before each test.
 */
import { beforeEach, expect, it } from "vitest";
import { Label } from "#engine/draw";
import { Node } from "#engine/node";
import {
  BAG_TYPE,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  DATA_NAME,
  Dao,
  GameUtil,
  ITEM_TYPE,
  type ItemData,
  LAYER,
  type Message,
  UI_PATH,
} from "../../core";
import { openGame, pass } from "../../core/pages/test-pages";
import type { BagOpenData } from "./bag-data";
import { bagDetailPage } from "./bag-detail-page.layout";
import { bagItem, bagPage2 } from "./bag-page.layout";
import { isAskedFor, listFor } from "./listing";

const [RING, SEED, STONE, SLICE, CARVING] = [40002, 81003, 120001, 130002, 140001];
const heard: Message[] = [];

class Opener extends ComponentBase {
  override receiveMessage(message: Message): void {
    heard.push(message);
  }
}

beforeEach(async () => {
  await openGame([UI_PATH.BagPage2, bagPage2], [UI_PATH.BagDetailPage, bagDetailPage], ["bag/prefab/BagItem", bagItem]);
  heard.length = 0;
});

const hold = (itemId: number, itemNum = 1) => Core.data.addItem(itemId, { itemNum, bHint: false });
const bag = () => Core.data.get(DATA_NAME.bagData);

/** Adds a page with this name and state. What the bag lists depends on the page that opened it. */
function openWindow(name: string, state: object): void {
  // An anonymous class that is the value of a computed key takes the key as its name, so this
  // page's class is really called "StallPage" or "AuctionPage1", like its node.
  const Page = { [name]: class extends Opener {} }[name];
  const node = Core.ui.getLayer(LAYER.WINDOW_LAYER)!.addChild(new Node(name));
  // The state becomes plain fields of the component, as if the page had set them itself.
  Object.assign(node.addComponent(Page), state);
}

// The jade rows have an empty place, because those purposes pass a flag instead of an id.
it.each([
  [BAG_TYPE.stall, { stallPosId: 2 }, RING, "上货", COMMAND_TYPE.stallAddItem],
  [BAG_TYPE.farm, { farmPosId: 3 }, SEED, "种植", COMMAND_TYPE.farmAddItem],
  [BAG_TYPE.jade, {}, STONE, "切割", COMMAND_TYPE.slicingAddItem],
  [BAG_TYPE.jadeSlicing, {}, SLICE, "雕刻", COMMAND_TYPE.sculptureAddItem],
  [BAG_TYPE.auction, { autionStallId: 4 }, CARVING, "拍卖", COMMAND_TYPE.auctionAddItem],
])("use %i: passes on the selected entry once, and closes", async (bagType, place, itemId, label, command) => {
  openWindow("Opener", {});
  hold(itemId);
  const page = await Core.ui.openPage<ComponentBase<BagOpenData>>(LAYER.WINDOW_LAYER, UI_PATH.BagPage2);
  page!.init({ data: { bagType, ...place } });
  await pass(0.5);
  page!.node.getComponentInChildren<ComponentBase>("BagItem")!.node.emit("click");
  await pass(0.5);
  const detail = Core.ui.getLayer(LAYER.DIALOG_LAYER)!.getChildByName("BagDetailPage")!;
  const button = detail.getChildByPath("mainLayer/panel/$sureBtn")!;
  expect(button.getComponentsInChildren(Label)[0].text).toBe(label);
  // Drops what was heard while the pages opened, so that the check below sees the effect of the
  // clicks alone.
  heard.length = 0;
  button.emit("click");
  // The second click must add nothing: one item message and one closing message are expected in
  // total.
  button.emit("click");
  const sent = heard.filter((message) => [command, COMMAND_TYPE.closeBag2].includes(message.command));
  expect(sent.map((message) => message.command)).toEqual([command, COMMAND_TYPE.closeBag2]);
  expect(sent[0].data).toMatchObject(place);
  // `toBe` compares identity, so a copy of the entry would fail.
  expect((sent[0].data as { itemData: ItemData }).itemData).toBe(bag()[0]);
  await pass(1);
  expect([page!.node.isValid, detail.isValid]).toEqual([false, false]);
});

it("doesn't list items that are on the stall or at the auction house", () => {
  // The two slices become separate entries, which lets one be on display while the other stays
  // available.
  for (const itemId of [SLICE, SLICE]) hold(itemId);
  hold(CARVING, 3);
  hold(RING, 3);
  const [slice, , carving] = bag();
  openWindow("StallPage", { stallItemIdArr: [RING, SLICE], stallItemUuidArr: [slice.itemUUID] });
  // The ring is excluded by its item id and the first slice by its UUID. The second slice stays
  // although its item id is on the stall too, so slices are told apart by UUID.
  expect(listFor(BAG_TYPE.stall).map(({ itemData }) => itemData)).toEqual([bag()[1], carving]);
  openWindow("AuctionPage1", { selfAuctionItemDataArr: [slice, carving] });
  // One of three carvings is in the auction, which leaves 2. The first slice is there as a whole
  // and drops out, and the ring isn't offered.
  const offered = listFor(BAG_TYPE.auction).map(({ itemData, itemNum }) => [itemData, itemNum]);
  expect(offered).toEqual([
    [bag()[1], 1],
    [carving, 2],
  ]);
});

it("lists the seeds that the task needs first, and marks them", () => {
  const order = () => listFor(BAG_TYPE.farm).map(({ itemConfig }) => itemConfig.ItemId);
  const task = Core.config.getTaskConfig(Dao.farmGuideTaskId)!;
  const seed = GameUtil.getSeedItemConfig(task.Requirement![0][0])!.ItemId;
  const other = Core.config.get("Item").find(({ Type, ItemId }) => Type === ITEM_TYPE.seed && ItemId !== seed)!.ItemId;
  for (const itemId of [other, seed]) hold(itemId);
  // Without the task the order is that of obtaining; creating the task moves the needed seed to
  // the front.
  expect(order()).toEqual([other, seed]);
  GameUtil.createTaskData(task.TaskId);
  expect(order()).toEqual([seed, other]);
  // The same seed is marked in the farm's bag, but not in the stall's or the general one.
  expect([BAG_TYPE.farm, BAG_TYPE.stall, undefined].map((use) => isAskedFor(use, seed))).toEqual([true, false, false]);
});

it("the stall takes plain stones and surplus curtains, but no gifts that the open task asks for", () => {
  const [CURTAIN, PLAIN_STONE, MOVING_IN] = [41001, 130001, 11014];
  for (const itemId of [CURTAIN, PLAIN_STONE]) hold(itemId);
  const offered = () => listFor(BAG_TYPE.stall).map(({ itemData }) => itemData.itemId);
  GameUtil.unlockTask(MOVING_IN);
  // The curtain is held back while the task that asks for it is open, and is offered again once
  // the task is submitted.
  expect(offered()).toEqual([PLAIN_STONE]);
  GameUtil.submitTask({ bFinish: true });
  expect(offered()).toEqual([CURTAIN, PLAIN_STONE]);
  expect(listFor(BAG_TYPE.auction)).toEqual([]);
});
