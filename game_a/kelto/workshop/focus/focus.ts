import { clock, type PageTimer } from "#engine/time";
import { Vq } from "../../../framework";
import { pagePerfMark } from "../../debug";
import { KELTO_MASK_EVENT_STROKE_END, type KeltoMask } from "../../mask";
import { KeltoData } from "../../record";
import { Guide } from "../../screens/guide";
import type { StoneSlot } from "../../slot";
import type { KeltoStone } from "../../stone";
import { clearStoneMaskTexture } from "../../store";
import { LOOSE_FILL_RATE, SKINNED_FILL_RATE } from "../../tuning";
import { KELTO_VALUE_EVENT_UPDATED, KeltoValueCal } from "../../value";
import type { Workshop } from "../workshop";
import { Brush } from "./brush";
import { Buyers } from "./buyers";
import { Painting } from "./painting";
import { WindowSaver } from "./window-saver";

const TAG = "[EditView:Focus]";
const BEFORE_MAKE_MS = 150;

/** One stay of an unskinned stone on the workbench. Its parts listen to events from its creation until `leave`. */
export class Focus {
  readonly brush: Brush;
  readonly painting: Painting;
  /** The popup that covers the stone, or is about to. */
  popup: "buyer" | "auction" | null = null;

  readonly #valuer: KeltoValueCal | null;
  readonly #saver: WindowSaver;
  readonly #buyers: Buyers;
  #toMake: PageTimer | null = null;

  constructor(
    readonly page: Workshop,
    readonly slot: StoneSlot,
    readonly stone: KeltoStone,
    readonly mask: KeltoMask,
  ) {
    stone.editable = true;
    this.#valuer = stone.node.getComponentInChildren(KeltoValueCal);
    // Follows the tick in which the mask gets its canvas.
    stone.scheduleOnce(() => this.isOpen && this.#valuer?.recalculateNow());
    this.brush = new Brush(this);
    this.painting = new Painting(this);
    this.#saver = new WindowSaver(slot.data, mask);
    this.#buyers = new Buyers(this);
    mask.node.on(KELTO_VALUE_EVENT_UPDATED, this.#onValued, this);
    mask.node.on(KELTO_MASK_EVENT_STROKE_END, this.#onStrokeEnd, this);
    Guide.scheduleRefresh();
    pagePerfMark("focus 可绘制就绪");
  }

  get value(): number {
    return this.#valuer?.estimatedValue ?? 0;
  }

  get crackArea(): number {
    return this.#valuer?.crackArea ?? 0;
  }

  /** Whether the stone is still on the workbench and not yet skinned. */
  get isOpen(): boolean {
    return this.page.activeSlot === this.slot && this.stone.editable;
  }

  /** Removes the rest of the skin, and starts the carving. */
  skin(): void {
    const { slot, stone, mask } = this;
    if (slot.data.skinned) return;
    slot.data.skinned = true;
    this.painting.stop();
    this.brush.putAway();
    clearStoneMaskTexture(slot.data);
    mask.setSkinned(true);
    stone.playSkinnedSweep();
    mask.leavePaintRuntime(false);
    stone.editable = false;
    KeltoData.save();
    Vq.vibrate(true);
    this.#toMake = clock.after(BEFORE_MAKE_MS, () => this.page.enterMake(slot));
  }

  /** Saves the scraped windows, including a stroke that is still under way. */
  save(reason: string): void {
    this.painting.release();
    this.#saver.save(reason);
  }

  leave(): void {
    console.log(`${TAG} exit`);
    // Ends a stroke that is still under way, which may complete the skinning.
    this.painting.stop();
    clock.cancel(this.#toMake);
    this.mask.node.offAll(this);
    this.brush.putAway();
    this.#buyers.stop();
    this.#saver.saveAndStop();
    this.stone.editable = false;
  }

  #onValued(): void {
    this.page.refreshPricing();
    this.painting.followValue();
  }

  #onStrokeEnd(): void {
    this.#saver.markUnsaved();
    if (this.mask.fillRate >= LOOSE_FILL_RATE && this.mask.fillRate < SKINNED_FILL_RATE) this.mask.dropLooseSkin();
    this.#valuer?.recalculateNow();
    this.brush.offerWider();
    const { fillRate } = this.mask;
    if (this.slot.data.skinned || fillRate < SKINNED_FILL_RATE) return;
    console.log(`${TAG} fillRate=${fillRate.toFixed(2)} >= 0.92 → skinned + outline → make`);
    this.skin();
  }
}
