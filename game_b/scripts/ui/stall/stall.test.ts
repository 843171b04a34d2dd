import { beforeEach, expect, it, vi } from "vitest";
import { assets } from "#engine/assets";
import { Skeleton, SkeletonData, thing } from "#engine/figures";
import { use } from "#engine/layout";
import { COIN_TYPE, COMMAND_TYPE, Core, DATA_NAME, type ItemData, LAYER, MESSAGE_TYPE, UI_PATH } from "../../core";
import { holdVideos, openGame, pass } from "../../core/pages/test-pages";
import { callLog } from "../../core/rules/test-game";
import type { StallItem } from "./stall-item";
import type { StallPage } from "./stall-page";
import { stallPage, stallRole } from "./stall-page.layout";

const [RING, CORN, JADE] = [9001, 80010, 130002];

let page: StallPage;

const slot = (id: number) => page.rc.get("stallLayer").children[id - 1].getComponent<StallItem>("StallItem")!;
const priceOf = (itemId: number) => Core.config.getItem(itemId)!.Cost;
const gold = () => Core.coin.get(COIN_TYPE.gold);

/** Adds an item to the bag and puts it on a slot of the stall. */
function setOut(itemId: number, stallPosId: number, itemNum = 1, itemPrice?: number): ItemData {
  Core.data.addItem(itemId, { itemNum, itemPrice, bHint: false });
  const itemData = Core.data.get(DATA_NAME.bagData).findLast((item) => item.itemId === itemId)!;
  const picked = { itemData, itemConfig: Core.config.getItem(itemId)!, stallPosId };
  Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.stallAddItem, picked);
  return itemData;
}

/** Simulates a customer who buys one. Returns how much the player was paid. */
function sell({ itemId, itemUUID }: ItemData): number {
  const before = gold();
  const itemdata = { itemId, itemUUID, itemNum: 1 };
  const wanted = { itemdata, goldFlyFromNode: page.node, succCb() {} };
  Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.stallSubItem, wanted);
  return gold() - before;
}

beforeEach(async () => {
  await openGame([UI_PATH.StallPage, use(stallPage)], ["stall/prefab/StallRole", stallRole]);
  // The record of the second slot was damaged.
  Core.data.get(DATA_NAME.stallPosDataArr).push({ id: 1, bUnlock: true }, { id: 4, bUnlock: true });
  page = (await Core.ui.openPage<StallPage>(LAYER.WINDOW_LAYER, UI_PATH.StallPage))!;
  page.init();
  await pass();
});

it("has a working slot in each place, even if some records were lost", () => {
  const slots = [1, 2, 3, 4, 5, 6].map((id) => slot(id).data.stallPosData);
  expect(slots.map(({ id }) => id)).toEqual([1, 2, 3, 4, 5, 6]);
  expect(slots.map(({ bUnlock }) => bUnlock)).toEqual([true, true, true, true, false, false]);
});

it("prices rise by half each time, and are rounded up over all units together", () => {
  const ring = setOut(RING, 1, 3);
  const prices = [0, 1, 2, 3].map((raises) => {
    page.currRaisePriceNum = raises;
    return slot(1).getPrice();
  });
  expect(prices).toEqual([8000, 12_000, 18_000, 27_000]);
  slot(1).itemConfig = { ...slot(1).itemConfig!, Cost: 1220 };
  expect([slot(1).getPrice(), slot(1).getTotalPrice()]).toEqual([4118, 12_353]);
  expect([sell(ring), ring.itemNum]).toEqual([4118, 2]);
});

it("sells each unit only once, to the customer who is tapped first", () => {
  const corn = setOut(CORN, 2);
  expect(sell(corn)).toBeGreaterThan(0);
  expect(sell(corn)).toBe(0);
  expect(callLog.at(-1)).toBe("物品不足");
});

it("cut jades have individual prices, or that of their kind", () => {
  const [dear, plain] = [setOut(JADE, 1, 1, 5000), setOut(JADE, 2)];
  expect([sell(dear), sell(plain)]).toEqual([5000, Core.config.getItem(JADE)!.Cost]);
});

it("a video sells everything that is on offer", () => {
  const videos = holdVideos();
  setOut(RING, 1, 2);
  setOut(CORN, 2, 3);
  const before = gold();
  page.rc.get("sellAllBtn").emit("click");
  videos[0]("watched");
  expect(gold() - before).toBe(2 * priceOf(RING) + 3 * priceOf(CORN));
  expect(Core.data.get(DATA_NAME.bagData).filter(({ itemNum }) => itemNum > 0)).toEqual([]);
});

it("in a crowded street, nobody comes twice before all others have come", async () => {
  const figure = thing({ size: [80, 200], parts: [], animations: { walk: { length: 1, moves: {} } } });
  const customers = ["girl", "miner", "porter", "student"].map((name) => new SkeletonData(name, figure));
  vi.spyOn((await assets.loadBundle("stall"))!, "loadFolder").mockResolvedValue(customers);
  Object.assign(page, { randomRoleNumArr: [1, 1] });
  const street = page.rc.get("stallRoleLayer");
  const came: SkeletonData[] = [];
  while (came.length < 20) {
    const before = [...street.children];
    await page.intervalRefreshRole();
    await pass();
    const newcomer = street.children.find((node) => !before.includes(node))!;
    const { data } = newcomer.getComponentInChildren(Skeleton)!;
    expect(came.slice(1 - customers.length)).not.toContain(data);
    came.push(data!);
  }
});
