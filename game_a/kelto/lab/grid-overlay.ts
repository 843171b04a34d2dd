/*
 * Repeatedly turns the mask's valuation grid into a small texture, one pixel per cell, and
 * stretches it over the mask's area. The component owns that texture, so each redraw and the
 * release destroy the previous one.
 */
import { Frame, Sprite, Texture } from "#engine/draw";
import { Component } from "#engine/node";
import type { KeltoMask } from "../mask";

const SKIN = [40, 120, 255, 90];
const OPEN = [255, 60, 200, 90];

/** Debug view: draws the mask's cells over its stone, blue where there is skin and pink where it is scraped off. */
export class GridOverlay extends Component {
  static override requires = [Sprite];

  mask!: KeltoMask;

  #texture: Texture | null = null;

  override onLoad(): void {
    this.schedule(this.#redraw, 0.1);
  }

  override release(): void {
    this.#texture?.destroy();
  }

  #redraw(): void {
    const grid = this.mask.buildValuationGrid();
    this.#texture?.destroy();
    if (!grid) return;
    const { n, valid, painted } = grid;
    const bytes = new Uint8Array(n * n * 4);
    // Colours every other cell, so that the stone shows between them. With n = 4, row 0 gets cells
    // 1 and 3, and row 1 gets cells 4 and 6. Skipped cells stay transparent.
    for (const cell of valid.keys())
      if (valid[cell] && (cell + Math.floor(cell / n)) % 2) bytes.set(painted[cell] ? OPEN : SKIN, cell * 4);
    this.#texture = Texture.fromBytes(bytes, n, n, { sharp: true });
    Object.assign(this.getComponent(Sprite)!, { sizing: "node", frame: new Frame(this.#texture) });
    this.node.setSize(grid.maskW, grid.maskH);
  }
}
