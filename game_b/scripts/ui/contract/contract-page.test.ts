import { beforeEach, expect, it } from "vitest";
import { COIN_TYPE, Core, GameUtil, LAYER, UI_PATH } from "../../core";
import { openGame, pass } from "../../core/pages/test-pages";
import { callLog } from "../../core/rules/test-game";
import { contractPage } from "./contract-page.layout";

const [FARM_CONTRACT, PRICE] = [10054, 500_000];
const { gold } = COIN_TYPE;

const page = () => Core.ui.getLayer(LAYER.DIALOG_LAYER)!.getChildByName("ContractPage");
const tap = (button: string) => page()!.getChildByPath(`mainLayer/sheet/${button}`)!.emit("click");

async function sign(balance: number): Promise<void> {
  Core.coin.set(gold, balance);
  await Core.ui.openPage(LAYER.DIALOG_LAYER, UI_PATH.ContractPage);
  await pass(0.5);
  tap("$sureBtn");
  await pass(0.6);
}

beforeEach(async () => {
  await openGame([UI_PATH.ContractPage, contractPage]);
  GameUtil.createTaskData(FARM_CONTRACT);
});

it("subtracts the price once, after the signature", async () => {
  await sign(PRICE);
  for (const button of ["$sureBtn", "$closeBtn"]) tap(button);
  expect(Core.coin.get(gold)).toBe(PRICE);
  await pass(1);
  expect([Core.coin.get(gold), GameUtil.isFinishTask(FARM_CONTRACT), page()]).toEqual([0, true, null]);
});

it("subtracts nothing if it is closed before", async () => {
  await sign(PRICE);
  Core.ui.closePage(UI_PATH.ContractPage);
  await pass(2);
  expect([Core.coin.get(gold), GameUtil.isFinishTask(FARM_CONTRACT), page()]).toEqual([PRICE, false, null]);
});

it("stays open if the gold doesn't suffice", async () => {
  await sign(PRICE - 1);
  await pass(1);
  expect([Core.coin.get(gold), page() !== null]).toEqual([PRICE - 1, true]);
  expect(callLog).toContain("金钱不足，通过地摊或商人可赚取");
});
