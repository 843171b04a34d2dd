import { playThrough } from "#tests/play";
import { rawStone, saved } from "./shop-steps";
import { openWorkshop, pickStone, scrapeOpen, slide } from "./workshop-steps";

const stock = [rawStone("cover", { quality: 0.9, price: 1318 })];

playThrough("game_a", "the cover", saved({ stock }), async (game) => {
  await openWorkshop(game);
  await pickStone(game);
  await slide(game, "size", 1);
  await slide(game, "zoom", 0.85);
  await scrapeOpen(game, 0.38);
  await game.shot("cover");
});
