import { expect, playThrough } from "#tests/play";
import type { Driver } from "#tools/driver";
import type { Core as CoreType } from "../../game_b/scripts/core";
import { openPage } from "./open-page";

declare const Core: typeof CoreType;
declare const driver: Driver;

const REWARD = { itemDataArr: [{ itemId: 51004, itemNum: 1 }] };

playThrough("game_b", "200 opens and closes leave nothing behind", async (game) => {
  await openPage(game, "getItem/page/GetItemPage", { save: "start", data: REWARD });
  const openAndClose = (times: number) =>
    game.page.evaluate(
      async ([times, data]) => {
        for (let time = 0; time < times; time++) {
          const asked = Core.ui.openPage("DIALOG_LAYER", "getItem/page/GetItemPage");
          await driver.step(0.1);
          (await asked)?.init({ data });
          await driver.step(0.4);
          Core.ui.closePage("getItem/page/GetItemPage");
          await driver.step(0.4);
        }
        await driver.step(3); // until the last toast has gone
      },
      [times, REWARD] as const,
    );
  await openAndClose(2);
  const before = await game.counts();
  await openAndClose(200);
  expect(await game.counts()).toEqual(before);
});

playThrough("game_b", "fingers that tap as fast as they can open one page", async (game) => {
  await openPage(game, "house/page/HousePage", { save: "middle" });
  const [roadmap, phone] = [await game.find("MenuItem/gamePlanBtn"), await game.find("MenuItem/phoneBtn")];
  for (const key of [roadmap!, phone!, roadmap!])
    await game.tap({ x: key.x + key.width / 2, y: key.y + key.height / 2 });
  await game.step(1);
  expect(await game.page.evaluate(() => Core.ui.currWindowNum)).toBe(1);
  await game.page.evaluate(() => Core.ui.clearPages());
  await game.until(() => game.page.evaluate(() => !Core.ui.isExistWindowPage()));
});
