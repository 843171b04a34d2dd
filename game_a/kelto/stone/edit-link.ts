import { scenes } from "#engine/node";
import { KeltoInput, type KeltoMask, KeltoTool } from "../mask";
import type { KeltoStone } from "./kelto-stone";

/** Ties a stone's mask to the valuer and the tools while the stone is worked on. */
export class EditLink {
  #tools: KeltoTool[] = [];
  #isMade = false;

  constructor(private readonly stone: KeltoStone) {}

  /** The mask takes strokes from the next tick on. A second call only arms it again. */
  connect(): void {
    const { stone } = this;
    const { mask } = stone;
    if (!mask) {
      stone.warn("editable=true 但未找到 KeltoMask");
      return;
    }
    mask.setExternalPaintInput(true);
    stone.scheduleOnce(() => this.#arm(mask));
    if (this.#isMade) return;
    this.#isMade = true;
    stone.valueCal?.linkToStone(stone, mask);
    const input = stone.toolInput ?? scenes.current.getComponentInChildren(KeltoInput);
    this.#tools = input?.toolContainer ? input.refreshTools() : scenes.current.getComponentsInChildren(KeltoTool);
    console.log(`[KeltoStone:${stone.node.name}] _connectEdit`, { mask: mask.node.name, tools: this.#tools.length });
    for (const tool of this.#tools) tool.bindMask(mask);
    if (input) input.node.active = true;
  }

  disconnect(): void {
    if (!this.#isMade) return;
    this.#isMade = false;
    const { mask, valueCal, node } = this.stone;
    if (!node.isValid) mask?.prepareForDestroy();
    else if (mask) this.#putDown(mask);
    valueCal?.unlinkFromStone();
    for (const tool of this.#tools) tool.bindMask(null);
    this.#tools = [];
  }

  #putDown(mask: KeltoMask): void {
    mask.setEditingEnabled(false);
    mask.setExternalPaintInput(false);
    mask.setSkinned(this.stone.stockData?.skinned ?? mask.isSkinned);
    mask.applyViewDisplay();
  }

  async #arm(mask: KeltoMask): Promise<void> {
    const { stone } = this;
    // Painting on a closed stone whose windows are still in the store would save over them.
    if (stone.stockData?.mask && !mask.viewTexture) await stone.refreshStockMaskView();
    if (!this.#isMade) return;
    stone.syncMaskLayoutForFocus();
    mask.setEditingEnabled(true);
  }
}
