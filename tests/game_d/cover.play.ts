import { playThrough } from "#tests/play";
import { grindLevel } from "./grind";
import { leaveMenu, start } from "./screens";

playThrough("game_d", "the cover", async (game) => {
  await start(game);
  await leaveMenu(game);
  await grindLevel(game, 1, { midway: async (step) => step === 0 && game.shot("cover") });
});
