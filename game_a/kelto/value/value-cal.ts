import { Component, registerComponent } from "#engine/node";
import { KeltoLog } from "../debug/log";
import type { Hull } from "../geometry";
import { KELTO_MASK_EVENT_STROKE_END, type KeltoMask } from "../mask";
import { getStoneSePricingBySeed, type KeltoStone } from "../stone";
import { KeltoValuationBake } from "./bake";
import { KeltoPriceValue, wholeGold } from "./price-value";
import { type Layers, surveyCarving, surveyWindows } from "./survey";

/** Emitted on this component's node, with the component, after each calculation. */
export const KELTO_VALUE_EVENT_UPDATED = "value-updated";

const AFTER_STROKE_SECONDS = 0.05;

export interface JadeAreaPriceRequest {
  polysMaskLocal: Hull[];
  /** Price factor of the type of carving. */
  priceMul: number;
  scale: number;
}

/** Calculates the price of a stone from its open windows while it is scraped, and the price of carvings. */
export class KeltoValueCal extends Component {
  stone: KeltoStone | null = null;
  mask: KeltoMask | null = null;
  /** Seconds between two calculations while painting. */
  recalcInterval = 0.1;
  jadePricer = new KeltoPriceValue();

  readonly #bake = new KeltoValuationBake();
  #isLinked = false;
  #hasWarned = false;
  #dirtySeconds = 0;
  #estimatedValue = 0;
  #crackArea = 0;

  /** In whole gold. */
  get estimatedValue(): number {
    return this.#estimatedValue;
  }

  /** Area of the cracks that are visible in the windows, in the units of the stone's parent. */
  get crackArea(): number {
    return this.#crackArea;
  }

  /** The pictures from which prices are calculated; null while they aren't available. */
  get layers(): Layers | null {
    return this.stone && this.mask && this.#bake.layersOf(this.stone, this.mask);
  }

  linkToStone(stone: KeltoStone, mask = this.mask): void {
    Object.assign(this, { stone, mask });
    if (this.#isLinked) return;
    this.#isLinked = true;
    mask?.node.on(KELTO_MASK_EVENT_STROKE_END, this.finishStroke, this);
  }

  unlinkFromStone(): void {
    this.#isLinked = false;
    this.#dirtySeconds = 0;
    this.mask?.node.offAll(this);
    this.unschedule(this.recalculateNow);
    this.#bake.invalidate();
  }

  /** Call it after the stone's pieces were changed by hand. */
  invalidatePieceCache(): void {
    this.#bake.invalidate();
  }

  /** Prepares the prices of carvings, which work without a connected mask. */
  scheduleBakeForOverlay(mask: KeltoMask, stone: KeltoStone): void {
    Object.assign(this, { stone, mask });
    this.scheduleOnce(() => this.layers);
  }

  finishStroke(): void {
    this.unschedule(this.recalculateNow);
    this.scheduleOnce(this.recalculateNow, AFTER_STROKE_SECONDS);
  }

  /** If it fails, the last price is kept and the mask stays marked as changed. */
  readonly recalculateNow = (): void => {
    this.unschedule(this.recalculateNow);
    this.#dirtySeconds = 0;
    const { stone, mask, layers } = this;
    if (!layers && !this.#hasWarned)
      KeltoLog.warn("value", stone && mask ? "烘焙缓存未就绪，已排队烘焙" : "stone / mask / baker 未就绪");
    this.#hasWarned = !layers;
    if (!stone || !mask || !layers) return;
    const grid = mask.buildValuationGrid();
    if (!grid) {
      KeltoLog.warn("value", "buildValuationGrid 失败，跳过估价");
      return;
    }
    const seen = surveyWindows(layers, grid);
    const cellArea = ((grid.maskW * grid.maskH) / grid.n ** 2) * Math.abs(stone.node.scaleX * stone.node.scaleY);
    this.#estimatedValue = byColour(
      stone,
      this.jadePricer.getPrice(grid.totalValid, seen.area, seen, stone.baseShapeIndex),
    );
    this.#crackArea = (seen.crackAreas[0] + seen.crackAreas[1]) * cellArea;
    mask.clearValueDirty();
    this.node.emit(KELTO_VALUE_EVENT_UPDATED, this);
  };

  /** In whole gold; 0 if the stone's layers aren't available. */
  estimateCraftJadeAreaPriceMaskLocal({ polysMaskLocal, priceMul, scale }: JadeAreaPriceRequest): number {
    const { stone, mask, layers } = this;
    if (!stone || !mask || !layers || polysMaskLocal.flat().length === 0) return 0;
    const interior = { width: mask.maskContentWidth, height: mask.maskContentHeight };
    const cut = surveyCarving(layers, polysMaskLocal, interior, mask.gridResolution);
    return byColour(stone, this.jadePricer.getJadePrice({ ...cut, price: priceMul, scale }));
  }

  override onLoad(): void {
    this.stone ??= this.node.getComponentInChildren<KeltoStone>("KeltoStone");
  }

  override update(dt: number): void {
    const isDirty = this.#isLinked && this.mask?.isValueDirty();
    this.#dirtySeconds = isDirty ? this.#dirtySeconds + dt : 0;
    if (this.#dirtySeconds >= this.recalcInterval) this.recalculateNow();
  }

  override onDisable(): void {
    this.unlinkFromStone();
  }
}

registerComponent("KeltoValueCal", KeltoValueCal);

function byColour({ randomSeed }: KeltoStone, gold: number): number {
  return wholeGold(gold * getStoneSePricingBySeed(randomSeed));
}
