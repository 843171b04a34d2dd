import { expect, type Game, playThrough } from "#tests/play";
import type { Driver } from "#tools/driver";
import { UI_PATH } from "../../game_b/scripts/core/ui-path";
import type { Trial } from "../../game_b/trial";
import { startOn } from "./open-page";

declare const driver: Driver;
declare const openTrial: (trial: Trial) => Promise<void>;

/** These pages request most of what they show when they open. The pattern is for what appears later on purpose. */
const PAGES: Partial<Record<keyof typeof UI_PATH, RegExp>> = {
  HousePage: /^$/,
  GamePlanPage: /^$/,
  AuctionPage2: /talkSign/,
  ChatDetailPage: /groundNd|topNd|tray|finishChatBtn/,
  BagPage2: /^$/,
  ShopPage: /^$/,
  FarmPage: /^$/,
};

/** Opens the page, and returns what appears only after its first frame. */
const lateIn = (game: Game, name: keyof typeof UI_PATH) =>
  game.page.evaluate(
    async ([name, page]) => {
      driver.dropImages();
      void openTrial({ page });
      do await driver.step(1 / 60);
      while (!driver.find(name)?.visible);
      const first = driver.looks(name);
      await driver.step(1);
      return Object.entries(driver.looks(name)).flatMap(([id, look]) => (id in first ? [] : look));
    },
    [name, UI_PATH[name]] as const,
  );

playThrough("game_b", "on a slow phone, pages are complete when they appear", async (game) => {
  await startOn(game, "end");
  await game.until("HousePage");
  await game.step(1);
  await game.page.evaluate(() => driver.slowDown(0.25));
  for (const [name, later] of Object.entries(PAGES)) {
    const late = await lateIn(game, name as keyof typeof UI_PATH);
    expect
      .soft(
        late.filter((look) => !later.test(look)),
        name,
      )
      .toEqual([]);
  }
});
