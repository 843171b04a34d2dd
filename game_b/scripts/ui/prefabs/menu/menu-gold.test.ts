/*
 * Checks the gold balance together with its display. `Core.coin` holds the amount, MenuGold labels
 * show it, and CoinItem nodes fly in between, so the label may lag behind the amount. Each test
 * starts with new data and 300 gold.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { Label } from "#engine/draw";
import { at, box, buildNodes, part, text } from "#engine/layout";
import { COIN_TYPE, Core, LAYER } from "../../../core";
import { Logger } from "../../../core/logger";
import { openScene, pass } from "../../../core/pages/test-pages";
import { CoinItem } from "../coin/coin-item";
import { MenuGold } from "./menu-gold";

const coin = box("CoinItem", { parts: [part(CoinItem)] }, [box("$goldNd"), box("$diamondNd")]);
const purse = box("MenuGold", { parts: [part(MenuGold)] }, [text("$goldLb", "", { font: "any", size: 20 }, at(0, 0))]);

const { gold } = COIN_TYPE;

const openPurse = () => Core.ui.getLayer(LAYER.MENU_LAYER)!.addChild(buildNodes(purse));

beforeEach(() => {
  openScene([["prefabs/coin/CoinItem", coin]]);
  // Every constant is 300 here, which is where the starting balance comes from.
  Core.config = { getConstantConfig: () => 300, getItem: () => undefined } as never;
  Core.dialog = { openToast: vi.fn(), showLoading() {}, hideLoading() {} };
  Logger.setTags(0);
  Core.data.initData(null);
  Core.coin.init();
});

it("shows the balance at the time when coins arrive, not when they start", async () => {
  const purses = [openPurse(), openPurse()];
  const shown = () => purses.map((purse) => purse.getComponentsInChildren(Label)[0].text);
  await pass();
  const flyCompleteCb = vi.fn();
  Core.coin.modify(gold, 12_345, { flyCompleteCb });
  // The amount changes at once, 300 + 12,345 = 12,645, while both labels still wait for the coins.
  expect([shown(), Core.coin.get(gold)]).toEqual([["300", "300"], 12_645]);
  await pass(0.2);
  // Spent while the coins are in the air. This leaves 10,000, so the labels have to end at 1万 and
  // not at the balance from the start of the flight.
  Core.coin.modify(gold, -2645);
  await pass(1);
  expect([shown(), flyCompleteCb.mock.calls.length]).toEqual([["1万", "1万"], 1]);
  expect(Core.ui.getLayer(LAYER.TOP_LAYER)!.children).toEqual([]);
  // Only the gain is announced; the payment opens no toast.
  expect(Core.dialog.openToast).toHaveBeenCalledExactlyOnceWith("获取金钱x1.23万");
});

it.each([
  [-500, 0],
  [Number.NaN, 300],
  [0.5, 300],
])("a change of 300 by %d leaves %d", (change, left) => {
  Core.coin.modify(gold, change);
  // `isEnough` takes a change, so a cost is negative. A cost of exactly the remaining gold is
  // still covered, even when that is 0.
  expect([Core.coin.get(gold), Core.coin.isEnough(gold, -left)]).toEqual([left, true]);
});
