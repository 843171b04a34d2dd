/*
 * Lays out a grid of stones from saved records, or from fresh ones if nothing is saved. The
 * records are shared objects: a tap hands one out, changes are made in place, and a write stores
 * the whole list. Nodes are named after seeds, which links each record to its place.
 */
import { box, FILL, middle, picture, text } from "#engine/layout";
import type { Node } from "#engine/node";
import { storage } from "#engine/page";
import type { Ground } from "#tools/tile";
import type { KeltoStone } from "../stone";
import { type StockStoneData, stockEvents } from "../store";
import { LETTERS } from "./bench";
import { createStone, newStock } from "./stones";

const KEY = "stone-lab";
const [COLUMNS, ROWS] = [4, 6];
const PITCH = 182;

/** 24 stones that are kept across reloads, better from left to right: two rows closed, two with a slit, two skinned. */
export class Shelf {
  /**
   * A missing entry is parsed as null, which leads to the fresh stones.
   */
  readonly stocks: StockStoneData[] = JSON.parse(storage.get(KEY) ?? "null") ?? freshStocks();
  stones: KeltoStone[] = [];

  private constructor(readonly node: Node) {
    stockEvents.on("changed", () => this.write());
  }

  static async open({ root, add }: Ground, pick: (stock: StockStoneData) => void): Promise<Shelf> {
    const whole = { w: 750, h: root.height, follow: FILL };
    const rowPitch = Math.min(240, (root.height - 90) / ROWS);
    // The places come from fresh stones even when saved ones are shown, so saved seeds must match
    // the fresh ones, "stone 1" to "stone 24".
    const places = freshStocks().map(({ seed, quality }, index) => {
      const [column, row] = [index % COLUMNS, Math.floor(index / COLUMNS)];
      // The columns are centred at 102, 284, 466 and 648, symmetrical in the width of 750.
      const place = middle(102 + column * PITCH, root.height / 2 + (row - 2.7) * rowPitch, PITCH, PITCH);
      return box(seed, place, [
        box("slot", { ...middle(PITCH / 2, PITCH / 2), scale: 0.66 }),
        text("label", `${seed} · ${quality}`, { ...LETTERS, size: 20 }, middle(PITCH / 2, PITCH + 8)),
      ]);
    });
    const shelf = new Shelf(
      await add(box("shelf", whole, [picture("wood", "resources://places/planks", whole), places])),
    );
    for (const stock of shelf.stocks) shelf.node.getChildByName(stock.seed)?.on("touch-end", () => pick(stock));
    shelf.lay();
    return shelf;
  }

  lay(): void {
    this.stones = this.stocks.map((stock, index) => {
      const slot = this.node.getChildByPath(`${stock.seed}/slot`)!;
      // Laying can be repeated, so the slot's earlier stone has to go first.
      slot.destroyAllChildren();
      return createStone(slot, stock, [0, 0, 10, 20, 0, 0][Math.floor(index / COLUMNS)]);
    });
  }

  write(): void {
    // Listeners hear "written" only if the storage accepted the data.
    if (storage.set(KEY, JSON.stringify(this.stocks))) stockEvents.emit("written");
  }
}

function freshStocks(): StockStoneData[] {
  return Array.from({ length: COLUMNS * ROWS }, (_, index) => ({
    ...newStock(`stone ${index + 1}`, [0.1, 0.3, 0.5, 0.95][index % COLUMNS]),
    skinned: index >= COLUMNS * 4,
  }));
}
