/*
 * Switches between a shelf of saved stones and a bench for working on one of them. Both use the
 * same record objects, so what the bench saves into a record is stored when the shelf is written.
 * The buttons act on whichever stone is on the bench, and those for the mask do nothing without
 * one.
 */
import { Node } from "#engine/node";
import { tile } from "#tools/tile";
import { clearStoneMaskTexture, type StockStoneData } from "../store";
import { Bench } from "./bench";
import { GridOverlay } from "./grid-overlay";
import { Shelf } from "./shelf";
import { addAssetPools } from "./stones";

/** A tap moves a stone from the shelf to the bench. Stones that are saved there are restored after a reload. */
export const stoneLab = tile("Stone lab", { background: "#220a02" }, async (ground) => {
  await addAssetPools(ground);
  const shelf = await Shelf.open(ground, work);
  const bench = await Bench.open(ground);
  bench.node.active = false;

  function work(stock: StockStoneData): void {
    shelf.node.active = false;
    bench.node.active = true;
    bench.put(stock);
  }

  function toggleGrid(): void {
    const { stone, mask } = bench;
    // The child named "grid" is the only note of whether the overlay is on.
    const shown = stone?.node.getChildByName("grid");
    if (shown) shown.destroy();
    else if (mask) stone?.node.addChild(new Node("grid")).addComponent(GridOverlay, { mask });
  }

  function toShelf(): void {
    // Saving comes before clearing, while the bench still holds its stone.
    bench.save();
    bench.clear();
    bench.node.active = false;
    shelf.node.active = true;
    shelf.write();
  }

  function setAllSkinned(skinned: boolean): void {
    // The records are changed in place, then stored by `toShelf`; the stones are laid last, so
    // that they are built from the new flags.
    for (const stock of shelf.stocks) clearStoneMaskTexture(Object.assign(stock, { skinned }));
    toShelf();
    shelf.lay();
  }

  const { button } = ground;
  button("Turn", () => {
    for (const stone of [...shelf.stones, bench.stone]) if (stone) stone.node.angle += 75;
  });
  // The last stone of the first row, which has the quality 0.95 when fresh.
  button("To the bench", () => work(shelf.stocks[3]));
  button("Holes", () => bench.mask?.applyRandomCircularHoles(60, bench.stone!.randomSeed));
  button("Grid", toggleGrid);
  button("Export and import", () => bench.save());
  button("Open all", () => bench.mask?.fillShape());
  button("Clear", () => bench.mask?.clear());
  button("To the shelf", toShelf);
  button("All bare", () => setAllSkinned(true));
  button("All closed", () => setAllSkinned(false));
});
