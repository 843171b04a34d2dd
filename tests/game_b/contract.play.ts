import { expect, playThrough } from "#tests/play";
import { openPage } from "./open-page";

playThrough("game_b", "the farm is bought by its contract", async (game) => {
  const record = async () => JSON.parse((await game.storage()).pebko_localData);
  await openPage(game, "contract/page/ContractPage", { save: "contract" });
  await game.shot("contract");
  const { goldNum } = (await record()).coinData;
  await game.tap("ContractPage/sureBtn");
  await game.tap("ContractPage/sureBtn");
  await game.step(0.3);
  await game.shot("writes");
  expect((await record()).coinData.goldNum).toBe(goldNum);
  await game.step(0.62);
  await game.shot("signed");
  await game.until(async () => !(await game.find("ContractPage")));
  await game.shot("bought");
  const { coinData, lastTaskId } = await record();
  expect([coinData.goldNum, lastTaskId]).toEqual([goldNum - 500_000, 10054]);
});
