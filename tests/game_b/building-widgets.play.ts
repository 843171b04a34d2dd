import { expect, playThrough } from "#tests/play";
import { openPage } from "./open-page";

const JADE_MARKET = 12;

playThrough("game_b", "a building earns, and another one is for sale", async (game) => {
  const gold = async () => JSON.parse((await game.storage()).pebko_localData).coinData.goldNum;
  await openPage(game, "prefabs/hint/BuildEarningItem", { save: "end", data: { buildingId: JADE_MARKET } });
  await game.shot("earnings");
  const before = await gold();
  await game.tap("BuildEarningItem/sureBtn");
  await game.step(0.3);
  await game.shot("taken");
  await game.tap("BuildEarningItem/sureBtn");
  // In the meantime the market continues to earn 120 gold per second.
  expect((await gold()) - before).toBeCloseTo(43_200, -3);

  await openPage(game, "prefabs/hint/BuyHintItem", { save: "contract" });
  await game.shot("for sale");
  await game.tap("BuyHintItem/sureBtn");
  await game.until("ContractPage");
});
