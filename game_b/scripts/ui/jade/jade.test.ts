import { beforeEach, expect, it } from "vitest";
import type { Node } from "#engine/node";
import { seededRandom, setRandomSource } from "#engine/time";
import {
  COIN_TYPE,
  COMMAND_TYPE,
  Core,
  DATA_NAME,
  GameUtil,
  JADE_TRAIL_TYPE,
  type JadeData,
  LAYER,
  MESSAGE_TYPE,
  UI_PATH,
} from "../../core";
import { holdVideos, openGame, pass } from "../../core/pages/test-pages";
import { callLog } from "../../core/rules/test-game";
import { getItemPage } from "../getItem/get-item-page.layout";
import type { JadeBargainPage } from "./jade-bargain-page";
import { jadeBargainPage, jadeTableItem } from "./jade-bargain-page.layout";
import type { JadePage } from "./jade-page";
import { jadePage } from "./jade-page.layout";
import { createStone } from "./offer";

const TALK_SECONDS = 2.8;

beforeEach(async () => {
  await openGame(
    [UI_PATH.JadePage, jadePage],
    [UI_PATH.JadeBargainPage, jadeBargainPage],
    ["jade/prefab/JadeTableItem", jadeTableItem],
    [UI_PATH.GetItemPage, getItemPage],
  );
  setRandomSource(seededRandom(5));
});

const marksOf = ({ trail }: JadeData, face: "frontDataArr" | "backDataArr") =>
  Object.values(trail).flatMap((faces) => faces[face]);

it("has marks on both sides of a stone, at most one per slot", () => {
  for (let count = 0; count < 200; count++) {
    const stone = createStone(Core.config.getJadeConfig(1)!);
    for (const marks of [marksOf(stone, "frontDataArr"), marksOf(stone, "backDataArr")]) {
      const slots = marks.map(({ posId }) => posId);
      expect([slots.length, new Set(slots).size]).toEqual([expect.toSatisfy((n) => n >= 4 && n <= 8), slots.length]);
      const edgeCracks = marks.filter((mark) => mark.jadeTrailType === JADE_TRAIL_TYPE.crack && mark.trailIconId === 1);
      expect(edgeCracks.every(({ posId }) => posId === 1)).toBe(true);
    }
  }
});

it("skips stones that don't exist any more", async () => {
  const [known, other] = [1, 2].map((id) => createStone(Core.config.getJadeConfig(id)!));
  Core.data.set(DATA_NAME.jadeDataArr, { value: [{ ...known, jadeId: 999 }, known, other] });
  const page = (await Core.ui.openPage<JadePage>(LAYER.WINDOW_LAYER, UI_PATH.JadePage))!;
  page.init();
  await pass();
  expect(page.jadeItemTsArr.map(({ data }) => data!.jadeData)).toEqual([known, other]);
  expect(page.currJadeData).toBe(known);
});

it("brings the next stones at once if the task needs one of them", async () => {
  GameUtil.createTaskData(10090);
  const page = (await Core.ui.openPage<JadePage>(LAYER.WINDOW_LAYER, UI_PATH.JadePage))!;
  await pass();
  const names = () => page.jadeItemTsArr.map(({ itemConfig }) => itemConfig.Name);
  expect(names()).toEqual(["后江场口原石", "龙肯场口原石", "莫沙场口原石"]);
  for (const { data, itemConfig } of [...page.jadeItemTsArr]) {
    expect(names()).toContain("后江场口原石");
    data!.jadeData.jadeNum = 0;
    Core.data.addItem(itemConfig.ItemId);
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.finishBuyJade);
  }
  expect(names()).toContain("仙洞场口原石");
});

async function openStone(gold: number): Promise<{ page: JadeBargainPage; stone: JadeData; slots: Node[] }> {
  const stone = createStone(Core.config.getJadeConfig(1)!);
  Core.data.set(DATA_NAME.jadeDataArr, { value: [stone] });
  Core.coin.set(COIN_TYPE.gold, gold);
  const page = (await Core.ui.openPage<JadeBargainPage>(LAYER.DIALOG_LAYER, UI_PATH.JadeBargainPage))!;
  page.init({ data: { jadeData: stone } });
  await pass(0.5);
  return { page, stone, slots: page.rc.get("trailLayer").children.filter(({ active }) => active) };
}

async function touch(slot: Node): Promise<void> {
  slot.emit("touch-end");
  await pass(0.3);
}

it("a tap completes the line, and there are only two bargains", async () => {
  const { page, stone, slots } = await openStone(0);
  await touch(slots[0]);
  expect(stone.priceCoefArr).toHaveLength(0);
  await touch(slots[1]);
  expect(stone.priceCoefArr).toHaveLength(1);
  await touch(slots[2]);
  expect(stone.priceCoefArr).toHaveLength(2);
  await pass(TALK_SECONDS);
  await touch(slots[2]);
  expect([stone.priceCoefArr.length, callLog.at(-1)]).toEqual([2, "可以购买原石了"]);
  const cost = page.itemConfig.Cost;
  expect(page.currPrice).toBeCloseTo(cost * (1 + stone.priceCoefArr[0] + stone.priceCoefArr[1]));
});

it("an unfinished bargain is cancelled when the page closes", async () => {
  const { page, stone, slots } = await openStone(0);
  await touch(slots[0]);
  page.closePage();
  await pass(TALK_SECONDS);
  expect(stone.priceCoefArr).toEqual([]);
});

it("sells a stone once, at its displayed price", async () => {
  const { page, stone, slots } = await openStone(9_000_000);
  for (const slot of slots.slice(0, 2)) {
    await touch(slot);
    await pass(TALK_SECONDS);
  }
  for (let tap = 0; tap < 3; tap++) {
    page.rc.get("buyBtn").emit("click");
    await pass(0.25);
  }
  const { currPrice } = page;
  await pass(1);
  Core.ui.closePage(UI_PATH.GetItemPage);
  await pass(1);
  const bought = { itemId: page.itemConfig.ItemId, itemNum: 1, itemUUID: 1, itemPrice: currPrice };
  expect(Core.data.get(DATA_NAME.bagData).filter(({ itemNum }) => itemNum > 0)).toEqual([bought]);
  expect([stone.jadeNum, Core.coin.get(COIN_TYPE.gold)]).toEqual([0, 9_000_000 - currPrice]);
});

it("a video that ends after the page has closed still pays with the stone", async () => {
  const { page, stone } = await openStone(0);
  const ends = holdVideos();
  page.rc.get("buyBtn").emit("click");
  await pass(0.25);
  page.closePage();
  await pass(1);
  ends[0]("watched");
  await pass(1);
  Core.ui.closePage(UI_PATH.GetItemPage);
  await pass(1);
  const bought = Core.data.get(DATA_NAME.bagData).filter(({ itemNum }) => itemNum > 0);
  expect([bought.map(({ itemId }) => itemId), stone.jadeNum]).toEqual([[page.itemConfig.ItemId], 0]);
});
