import { Label, type TextStyle } from "#engine/draw";
import type { Touch } from "#engine/input";
import { box, FILL, middle, picture, text } from "#engine/layout";
import type { Node } from "#engine/node";
import type { Ground } from "#tools/tile";
import { KELTO_MASK_EVENT_STROKE_END, type KeltoMask } from "../mask";
import { type KeltoStone, STONE_SIZE } from "../stone";
import { clearStoneMaskTexture, type StockStoneData, storeStoneMaskTexture } from "../store";
import { SKINNED_FILL_RATE } from "../tuning";
import { createStone } from "./stones";

export const LETTERS: TextStyle = {
  font: "Noto Serif SC",
  weight: 900,
  size: 80,
  fill: "#ffdf94",
  outline: { color: "#2a1208", width: 0.13 },
};

/** A minimal workshop for tests and tiles: one stone, a finger that scrapes it, and the opened fraction. */
export class Bench {
  stone: KeltoStone | null = null;

  private constructor(readonly node: Node) {
    const surface = this.#at("surface");
    surface.on("touch-start", this.#scrape, this);
    surface.on("touch-move", this.#scrape, this);
    surface.on("touch-end", this.#lift, this);
    surface.on("touch-cancel", this.#lift, this);
    const label = this.#at("rate").getComponent(Label)!;
    label.schedule(() => Object.assign(label, { text: `${Math.floor((this.mask?.fillRate ?? 0) * 100)}%` }));
  }

  static async open({ root, add }: Ground): Promise<Bench> {
    const { height } = root;
    const whole = { w: 750, h: height, follow: FILL };
    const layout = box("bench", whole, [
      picture("leather", "kelto://places/bench", whole),
      text("rate", "", LETTERS, middle(375, 230)),
      box("slot", middle(375, height / 2 + 10)),
      box("surface", whole),
      picture("ring", "kelto://shop/brush-ring", { ...middle(0, 0, 100, 100), hidden: true }),
    ]);
    return new Bench(await add(layout));
  }

  get mask(): KeltoMask | null {
    return this.stone?.mask ?? null;
  }

  put(stock: StockStoneData, zoom = 0.9): KeltoStone {
    const slot = this.#at("slot");
    this.clear();
    const stone = createStone(slot, stock);
    slot.setScale((730 * zoom) / (STONE_SIZE * stock.scale));
    stone.editable = !stock.skinned;
    stone.mask?.node.on(KELTO_MASK_EVENT_STROKE_END, ({ fillRate }: KeltoMask) => {
      if (fillRate >= SKINNED_FILL_RATE) this.skin();
    });
    this.stone = stone;
    return stone;
  }

  clear(): void {
    this.stone?.node.destroy();
    this.stone = null;
  }

  skin(): void {
    const { stone, mask } = this;
    if (!stone?.stockData || !mask || stone.stockData.skinned) return;
    stone.stockData.skinned = true;
    clearStoneMaskTexture(stone.stockData);
    mask.setSkinned(true);
    stone.playSkinnedSweep();
    mask.leavePaintRuntime(false);
    stone.editable = false;
  }

  /** Saves the scraped windows, and continues from the saved picture. */
  save(): boolean {
    const stock = this.stone?.stockData;
    const texture = this.mask?.paintRT && this.mask.exportMaskTextureForPersist();
    if (!stock || !texture || !storeStoneMaskTexture(stock, texture)) return false;
    return this.mask!.applyStaticMaskTexture(texture);
  }

  #scrape({ location }: Touch): void {
    const { mask } = this;
    if (!mask?.isInputEnabled) return;
    const ring = this.#at("ring");
    const side = 2 * mask.brushSize * mask.node.worldScale.x + 10;
    Object.assign(ring, { active: true, worldPosition: location, width: side, height: side });
    mask.paintAtWorld(location);
  }

  #lift(): void {
    this.#at("ring").active = false;
    this.mask?.finishStroke();
  }

  #at(name: string): Node {
    return this.node.getChildByName(name)!;
  }
}
