import { playThrough } from "#tests/play";

playThrough("game_b/assets/start/loading-screen.tile.ts", "the cover", async (game) => {
  await game.press("Further on");
  await game.step(0.2);
  await game.shot("cover");
});
