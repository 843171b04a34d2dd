import { beforeEach, expect, it, vi } from "vitest";
import { Label } from "#engine/draw";
import { box, type Element, part } from "#engine/layout";
import type { Node } from "#engine/node";
import { loop, random } from "#engine/time";
import { videos } from "#engine/videos";
import { Button } from "#engine/widgets";
import { page } from "../../../assets/pieces";
import {
  COIN_TYPE,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  DATA_NAME,
  type ItemData,
  LAYER,
  MESSAGE_TYPE,
  UI_PATH,
} from "../../core";
import { openGame, pass } from "../../core/pages/test-pages";
import { AuctionPage1 } from "./auction-page1";
import { auctionPage1 } from "./auction-page1.layout";
import { auctionPage2 } from "./auction-page2.layout";
import { auctionAccidentPage, auctionEnterPage, auctionItemDetailPage, auctionResultPage } from "./dialogs.layout";

const { gold } = COIN_TYPE;
const [CUT_JADE, CARVING] = [130005, 140005];

/** Replaces the dialog that offers a video for another try. Closing it counts as watching the video. */
class ReplayPage extends ComponentBase {
  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.ReplayPage);
  }
  override initBtnEvent(): void {
    this.node.children[0].on("click", () => {
      if (this.isForbidBtnClick()) return;
      this.completeCb?.();
      this.closePage();
    });
  }
}
const replayPage = page("ReplayPage", { parts: [part(ReplayPage)] }, [box("video", { parts: [part(Button)] })]);

/** Probability that the simulated player taps these buttons. */
const SHYNESS: Record<string, number> = { $backBtn: 0.01, $nextItemBtn: 0.1 };
/** Items of the house cost more than this, and fees are lower, which distinguishes purchases from fees. */
const HOUSE_PRICE = 100_000;

const PAGES: [string, Element][] = [
  [UI_PATH.AuctionPage1, auctionPage1],
  [UI_PATH.AuctionPage2, auctionPage2],
  [UI_PATH.AuctionEnterPage, auctionEnterPage],
  [UI_PATH.AuctionItemDetailPage, auctionItemDetailPage],
  [UI_PATH.AuctionAccidentPage, auctionAccidentPage],
  [UI_PATH.AuctionResultPage, auctionResultPage],
  [UI_PATH.ReplayPage, replayPage],
];

const bag = () => Core.data.get(DATA_NAME.bagData);
const shown = (layer: string) => Core.ui.getLayer(layer)!.children.filter(({ active }) => active);
const hall = () => shown(LAYER.WINDOW_LAYER).find(({ name }) => name === "AuctionPage2");

function buttonsOf(node: Node): Button[] {
  if (!node.active) return [];
  const own = node.getComponent(Button);
  return [...(own?.interactable ? [own] : []), ...node.children.flatMap(buttonsOf)];
}

function tapAnything(): void {
  const top = shown(LAYER.DIALOG_LAYER).at(-1) ?? hall()!;
  const buttons = buttonsOf(top).filter(({ node }) => random() < (SHYNESS[node.name] ?? 1));
  buttons[Math.floor(random() * buttons.length)]?.click();
}

function consign(itemData: ItemData, autionStallId: number): void {
  const itemConfig = Core.config.getItem(itemData.itemId)!;
  Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.auctionAddItem, { itemData, itemConfig, autionStallId });
}

const openResult = () => Core.ui.openPage(LAYER.DIALOG_LAYER, UI_PATH.AuctionResultPage);

async function openDesk(): Promise<void> {
  (await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.AuctionPage1))!.init();
  await pass(0.5);
}

beforeEach(() => openGame(...PAGES));

it("ends with correct balances after random taps", { timeout: 600_000 }, async () => {
  loop.frameRate = 5;
  vi.spyOn(console, "warn").mockImplementation(() => {});
  vi.spyOn(console, "log").mockImplementation(() => {});
  // Half of the videos are closed before the end.
  Core.adHost = {
    showRewardedVideo: () => videos.end(random() < 0.5 ? "watched" : "closed"),
    reportVideo() {},
    share() {},
  };
  const changes = vi.spyOn(Core.coin, "modify");
  const outcomes = { sold: 0, bought: 0, returned: 0 };
  await openDesk();
  for (let auction = 0; auction < 200; auction++) {
    const isRich = auction % 4 > 0;
    Core.coin.set(gold, isRich ? 100_000_000 : 0);
    Core.data.set(DATA_NAME.bagData, { value: [] });
    Core.data.addItem(CUT_JADE, { itemPrice: 5000 + auction, bHint: false });
    Core.data.addItem(CARVING, { itemNum: 3, bHint: false });
    changes.mockClear();
    const [jade, carvings] = bag();
    for (const [index, item] of [jade, carvings, carvings].entries()) consign(item, index + 1);
    const balance = Core.coin.get(gold);
    const desk = AuctionPage1.Ins;
    desk.sureBtnEvent();
    await pass(2);
    buttonsOf(shown(LAYER.DIALOG_LAYER)[0])[0].click();
    await pass(2);
    for (let taps = 0; hall(); taps++) {
      if (taps > 3000) throw new Error(`Auction ${auction} has no end`);
      if (random() < 0.4) tapAnything();
      await pass(0.8);
    }
    const own = jade.itemNum + carvings.itemNum;
    const sold = 4 - own;
    const bought = bag().reduce((sum, { itemNum }) => sum + itemNum, 0) - own;
    const amounts = changes.mock.calls.map(([, amount]) => Number(amount));
    expect(amounts.filter((amount) => amount > 0)).toHaveLength(sold);
    if (isRich) expect(amounts.filter((amount) => amount < -HOUSE_PRICE)).toHaveLength(bought);
    expect(Core.coin.get(gold)).toBe(amounts.reduce((sum, amount) => sum + Math.trunc(amount), balance));
    expect([sold <= 3, jade.itemNum >= 0, carvings.itemNum >= 1]).toEqual([true, true, true]);
    expect(desk.selfAuctionItemDataArr).toEqual([]);
    outcomes.sold += sold;
    outcomes.bought += bought;
    outcomes.returned += 3 - sold;
  }
  loop.frameRate = 60;
  expect(Math.min(...Object.values(outcomes))).toBeGreaterThan(20);
});

it.each([
  ["a bargain", { isNpcItem: true, price: 9000, balance: 9000 }, ["市场价: 1万", "+1000"], 0, 1],
  ["too dear", { isNpcItem: true, price: 12_000, balance: 13_000 }, ["市场价: 1万", "-2000"], 1000, 1],
  ["an own thing", { isNpcItem: false, price: 9000, balance: 2000 }, ["手续费: 1800", "-1800"], 200, 0],
  [
    "without the gold, but for a video",
    { isNpcItem: true, price: 9000, balance: 8999 },
    ["市场价: 1万", "+1000"],
    8999,
    1,
  ],
])("settles %s", async (_, { isNpcItem, price, balance }, texts, left, gained) => {
  Core.coin.set(gold, balance);
  const page = await openResult();
  const itemData = { itemId: CARVING, itemNum: 1 };
  const data = { bNpcItem: isNpcItem, currItemTotalPrice: 10_000, currAuctionPrice: price, itemData };
  page!.init({ data });
  await pass(0.5);
  const words = ["price2Lb", "price3Lb"].map((key) => page!.rc.get(key, Label).text);
  expect(words).toEqual(texts);
  for (let taps = 0; taps < 2; taps++) page!.rc.get("closeBtn", Button).click();
  await pass(1);
  shown(LAYER.DIALOG_LAYER).at(-1)?.children[0].emit("click");
  await pass(1);
  expect([Core.coin.get(gold), Core.data.getItem(CARVING).itemNum]).toEqual([left, gained]);
  expect(shown(LAYER.DIALOG_LAYER)).toEqual([]);
});

it("cancels a purchase that the player can't pay if there is no video either", async () => {
  Core.coin.set(gold, 100);
  const page = await openResult();
  const itemData = { itemId: CARVING, itemNum: 1 };
  page!.init({ data: { bNpcItem: true, currItemTotalPrice: 10_000, currAuctionPrice: 9000, itemData } });
  await pass(0.5);
  page!.rc.get("closeBtn").emit("click");
  await pass(1);
  await Core.ui.closePage(UI_PATH.ReplayPage);
  await pass(1);
  expect([shown(LAYER.DIALOG_LAYER), Core.coin.get(gold), Core.data.getItem(CARVING).itemNum]).toEqual([[], 100, 0]);
});
