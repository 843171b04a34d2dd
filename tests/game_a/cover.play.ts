import { playThrough } from "#tests/play";
import { rawStone, saved } from "./shop-steps";
import { BENCH_STONE, middleOf, openWorkshop, pickStone, slide } from "./workshop-steps";

const stock = [rawStone("cover", { quality: 0.9, price: 1318 })];

playThrough("game_a", "the cover", saved({ stock }), async (game) => {
  await openWorkshop(game);
  await pickStone(game);
  await slide(game, "size", 1);
  await slide(game, "zoom", 0.85);
  const { x, y } = await middleOf(game, BENCH_STONE);
  const spiral = Array.from({ length: 70 }, (_, at) => {
    const [turn, radius] = [at * 0.4, at * 1.15 * (1 + 0.14 * Math.sin(at * 1.3))];
    return { x: x + 30 + 1.2 * radius * Math.cos(turn), y: y - 14 + 0.85 * radius * Math.sin(turn) };
  });
  await game.drag(spiral.slice(0, -3), 1.2);
  await game.step(0.8);
  await game.drag(spiral.slice(-4), 0.12, { lift: false });
  await game.shot("cover");
});
