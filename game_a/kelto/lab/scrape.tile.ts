/*
 * Sets up a bench for trying the brush on one new stone after another.
 */
import { tile } from "#tools/tile";
import { Bench } from "./bench";
import { addAssetPools, newStock } from "./stones";

export const scrape = tile("Scrape a stone", { background: "#220a02" }, async (ground) => {
  await addAssetPools(ground);
  const bench = await Bench.open(ground);
  // The number is raised before use, so the first seed is "jade 1822".
  let number = 1821;
  const next = () => {
    bench.put(newStock(`jade ${++number}`, 0.8)).mask!.brushSize = 15;
  };
  next();
  ground.button("Skin it", () => bench.skin());
  ground.button("Next stone", next);
});
