import type { Frame, Sprite } from "#engine/draw";
import { type Node, registerComponent, scenes } from "#engine/node";
import { type KeltoInput, KeltoMask } from "../mask";
import type { StockStoneData } from "../store";
import type { KeltoValueCal } from "../value";
import { KeltoAssetPool } from "./asset-pool";
import { EditLink } from "./edit-link";
import { generateStoneData } from "./generate";
import { handShapeToMask, layOut, resolveLayerNodes } from "./layers";
import { applyColors } from "./pieces";
import { drawSeed, regenerate, reset } from "./regenerate";
import { buildRules } from "./rules";
import { hashSeed } from "./seeded";
import { refreshStockMaskView } from "./stock-view";
import type { StoneData } from "./stone-data";
import { StoneSettings } from "./stone-settings";
import { playSweep, SWEEP_DURATION } from "./sweep";

/**
 * A raw stone, generated from its seed when it first becomes active. Set its properties before adding it to a parent.
 */
export class KeltoStone extends StoneSettings {
  static readonly SWEEP_DURATION = SWEEP_DURATION;

  // These are found by name or class if the prefab doesn't set them.
  /** The size of this node is the stone's size, its sprite the stone's shape. */
  outlineNode: Node | null = null;
  baseNode: Node | null = null;
  /** The interior, which can be scraped open. */
  maskNode: Node | null = null;
  baseContainer: Node | null = null;
  jadeContainer: Node | null = null;
  crackContainer: Node | null = null;
  skinTexSprite: Sprite | null = null;
  stoneTexSprite: Sprite | null = null;
  flowSprite: Sprite | null = null;
  mask: KeltoMask | null = null;
  valueCal: KeltoValueCal | null = null;
  toolInput: KeltoInput | null = null;
  assetPool: KeltoAssetPool | null = null;

  baseShapeIndex = 0;
  /** Incremented whenever its layers, pieces or colours change; 0 until it is first generated. */
  revision = 0;

  #stockData: StockStoneData | null = null;
  #editable = false;
  #loaded = false;
  readonly #editLink = new EditLink(this);

  get stockData(): StockStoneData | null {
    return this.#stockData;
  }

  get baseShape(): Frame | null {
    return this.assetPool?.baseShapes[this.baseShapeIndex] ?? null;
  }

  /** Generated again by each access. */
  get snapshot(): StoneData {
    const radius = this.maskNode ? Math.min(this.maskNode.width, this.maskNode.height) / 2 : 100;
    return generateStoneData(this.randomSeed, buildRules(this, this.assetPool, radius));
  }

  /** While true, the mask accepts strokes and prices are updated. */
  get editable(): boolean {
    return this.#editable;
  }

  set editable(editable: boolean) {
    this.#editable = editable;
    if (!editable) this.#editLink.disconnect();
    else if (this.isRunning) this.#editLink.connect();
  }

  /** A button for the scene editor. */
  get reset(): boolean {
    return false;
  }

  set reset(pressed: boolean) {
    if (pressed) this.doReset();
  }

  /** Takes the seed, quality and slit from a stock record. */
  seedFrom(stock: StockStoneData, openHoles = 0): void {
    this.bindStockData(stock);
    this.randomSeed = hashSeed(stock.seed);
    this.seedCode = stock.seed;
    this.quality = stock.quality;
    this.randomOpenHoleCount = openHoles;
  }

  /** Call it again after the record's `skinned` has changed. */
  bindStockData(stock: StockStoneData): void {
    this.#stockData = stock;
    this.#findParts();
    this.mask?.setSkinned(stock.skinned);
  }

  refreshStockMaskView(holes = 0): Promise<void> {
    return refreshStockMaskView(this, holes);
  }

  syncMaskLayoutForFocus(): void {
    handShapeToMask(this, this.baseShape);
  }

  playSkinnedSweep(): void {
    playSweep(this);
  }

  doReset(): void {
    reset(this);
  }

  override onLoad(): void {
    this.#loaded = true;
    this.#findParts();
    this.assetPool = scenes.current.getComponentInChildren(KeltoAssetPool);
    if (this.randomSeed === 0 && !this.seedCode) this.randomSeed = drawSeed();
    regenerate(this);
  }

  override onEnable(): void {
    const stock = this.#stockData;
    if (stock) this.mask?.setSkinned(stock.skinned);
    this.mask?.applyViewDisplay();
    if (this.#editable) this.#editLink.connect();
    // Without holes: a new slit is requested by the slot, since the purchase has to wait until it is stored.
    else void this.refreshStockMaskView();
  }

  override onDisable(): void {
    this.#editLink.disconnect();
  }

  /** For the modules of this folder. */
  warn(text: string): void {
    console.warn(`[KeltoStone:${this.node.name}] ${text}`);
  }

  protected widthsChanged(): void {
    if (!this.baseShape) return;
    layOut(this, this.baseShape);
    this.revision++;
  }

  protected colorsChanged(): void {
    if (!this.#loaded) return;
    applyColors(this);
    this.revision++;
  }

  #findParts(): void {
    resolveLayerNodes(this);
    this.mask ??= this.getComponent(KeltoMask) ?? this.maskNode?.getComponentInChildren(KeltoMask) ?? null;
    this.valueCal ??= this.node.getComponentInChildren<KeltoValueCal>("KeltoValueCal");
    if (this.mask) this.mask.stone = this;
  }
}

registerComponent("KeltoStone", KeltoStone);
