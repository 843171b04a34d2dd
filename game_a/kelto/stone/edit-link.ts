import { scenes } from "#engine/node";
import { KeltoInput, type KeltoMask, KeltoTool } from "../mask";
import type { KeltoStone } from "./kelto-stone";

/** Connects a stone's mask with the price calculation and the tools while the stone is edited. */
export class EditLink {
  #tools: KeltoTool[] = [];
  #isMade = false;

  constructor(private readonly stone: KeltoStone) {}

  /** The mask accepts strokes from the next tick on. Calling it again only restarts that. */
  connect(): void {
    const { stone } = this;
    const { mask } = stone;
    if (!mask) {
      stone.warn("editable=true 但未找到 KeltoMask");
      return;
    }
    mask.setExternalPaintInput(true);
    stone.scheduleOnce(() => this.#enableEditing(mask));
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

  async #enableEditing(mask: KeltoMask): Promise<void> {
    const { stone } = this;
    // Load saved windows first: painting on the closed stone would overwrite them.
    if (stone.stockData?.mask && !mask.viewTexture) await stone.refreshStockMaskView();
    if (!this.#isMade) return;
    stone.syncMaskLayoutForFocus();
    mask.setEditingEnabled(true);
  }
}
