import { playThrough } from "#tests/play";
import { openPage } from "../game_b/open-page";

const AT_HOME = {
  storage: { pebko_localData: JSON.stringify({ plotIdArr: [1, 2, 3, 4] }) },
  expectedErrors: [/Can't get/],
};

playThrough(
  "game_b",
  "a page that a new release has replaced restarts to open something new",
  AT_HOME,
  async (game) => {
    const { page } = game;
    await game.until(() => game.find("HousePage"));
    let isOld = true;
    await page.route(/\/(assets|game_b)\//, (route) => {
      const request = route.request();
      if (request.isNavigationRequest()) isOld = false;
      if (!isOld) return route.continue();
      return route.fulfill({ status: request.url() === page.url() ? 200 : 404, body: "earlyLine of the next release" });
    });
    const restarted = page.waitForEvent("load");
    // The page is gone before this returns.
    openPage(game, "bag/page/BagPage").catch(() => {});
    await restarted;
    await page.waitForFunction("globalThis.driver");
    await game.until(() => game.find("HousePage"));
    await openPage(game, "bag/page/BagPage");
  },
);
