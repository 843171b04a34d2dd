import { playThrough } from "#tests/play";
import { openPage } from "./open-page";

playThrough("game_b", "looks", async (game) => {
  await openPage(game, "bag/page/BagPage", { save: "end" });
  await game.shot("bag");
  await game.tap("BagPage/content/BagItem[2]");
  await game.step(0.6);
  await game.shot("detail");
  await openPage(game, "bag/page/BagPage2", { save: "end" });
  await game.shot("stall");
  await game.tap("BagPage2/content/BagItem[2]");
  await game.step(0.6);
  await game.shot("detail2");
});
