import { expect, playThrough } from "#tests/play";
import type { Driver } from "#tools/driver";
import { UI_PATH } from "../../game_b/scripts/core/ui-path";
import { openPage } from "./open-page";

/** The first one is only an example in the README, and the spotlight closes itself without a target. */
const LEFT_OUT = ["TemplatePage", "GuidePage"];

const pages = Object.entries(UI_PATH).filter(([key, path]) => path.includes("/page/") && !LEFT_OUT.includes(key));

declare const driver: Driver;

/** The longest of the usual phones, 21:9. */
const size = "360x840";

// Each shot fails if the frame's cost, the textures or the decoded assets exceed their budget.
playThrough(
  "game_b",
  "every page opens and fills the tallest phone, and one sitting fits them all",
  { size },
  async (game) => {
    await openPage(game, UI_PATH.HousePage, { save: "end" });
    // From the first real touch on, sounds are decoded as well.
    await game.page.mouse.click(1, 1);
    for (const [name, path] of pages) {
      await openPage(game, path, { save: "end" });
      expect(await game.page.evaluate(() => driver.uncoveredEdges()), name).toEqual([]);
      await game.shot(name);
    }
  },
);
