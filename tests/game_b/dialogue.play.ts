import { playThrough } from "#tests/play";
import { openPage } from "./open-page";

playThrough("game_b", "the voiced window", async (game) => {
  await openPage(game, "dialogue/page/PlotDialoguePage", { save: "middle" });
  await game.step(2);
  await game.shot("other");
  await game.tap("PlotDialoguePage");
  await game.tap("PlotDialoguePage");
  await game.step(1.5);
  await game.shot("player");
});
