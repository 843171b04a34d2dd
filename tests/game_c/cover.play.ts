import { playThrough } from "#tests/play";
import { saved, start } from "./menu";
import { batch, carve, holdBigSaw, pick, polish, use } from "./workshop";

playThrough("game_c", "the cover", { storage: saved({ works: [5, 3] }) }, async (game) => {
  await start(game);
  await game.tap("BtnSuper");
  await game.until("SuperDialog");
  await game.tap("BtnGet");
  const grades = (await batch(game)).map(({ lv }) => lv);
  await pick(game, grades.indexOf(Math.max(...grades)));
  await use(game, "Panel2/BtnYes");
  await holdBigSaw(game);
  await carve(game);
  await polish(game);
  await game.step(1.5);
  await game.shot("cover");
});
