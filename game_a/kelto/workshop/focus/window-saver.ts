import { clock } from "#engine/time";
import type { KeltoMask } from "../../mask";
import { KeltoData } from "../../record";
import { type StockStoneData, storeStoneMaskTexture } from "../../store";

const AUTOSAVE_MS = 30_000;

/** Stones whose windows couldn't be stored. Their next stay on the workbench tries again. */
const unsaved = new WeakSet<StockStoneData>();

/** Saves the windows of the stone on the workbench. Saving is synchronous, so no stroke can happen in between. */
export class WindowSaver {
  readonly #timer = clock.every(AUTOSAVE_MS, () => this.#autosave());

  constructor(
    private readonly stock: StockStoneData,
    private readonly mask: KeltoMask,
  ) {}

  markUnsaved(): void {
    unsaved.add(this.stock);
  }

  saveAndStop(): void {
    clock.cancel(this.#timer);
    this.save("exitFocus");
  }

  save(reason: string): void {
    const { stock, mask } = this;
    if (!unsaved.has(stock) || stock.skinned || !KeltoData.inst.stock.includes(stock)) return;
    const line = `[EditView:MaskSave] ${reason} seed=${stock.seed}`;
    const fillRate = `fillRate=${mask.fillRate.toFixed(3)}`;
    const texture = mask.node.isValid ? mask.exportMaskTextureForPersist() : null;
    if (!texture) console.warn(`${line} 跳过：无开窗贴图 ${fillRate} rt=${mask.paintRT !== null}`);
    else if (!storeStoneMaskTexture(stock, texture)) console.warn(`${line} 未写入，保留 mask=${stock.mask ?? "-"}`);
    else {
      unsaved.delete(stock);
      console.log(`${line} mask=${stock.mask} ${fillRate} size=${texture.width}x${texture.height}`);
    }
  }

  #autosave(): void {
    if (!unsaved.has(this.stock) || this.stock.skinned) return;
    console.log("[EditView:Focus] 节流自动保存（脏标记触发）");
    // If a finger is down, it continues with a new stroke.
    this.mask.finishStroke();
    this.save("auto");
  }
}
