import { clamp, lerp } from "#engine/math";
import { animateShadow, type StoneSlot } from "../slot";
import { FOCUS_ZOOM_MAX, FOCUS_ZOOM_MIN } from "../tuning";
import { BENCH_GLIDE_SECONDS, endGlide, glide, WORK_SLOT_SCALE } from "./glide";
import type { Workshop } from "./workshop";

/** Position of the zoom slider when a stone is put on the workbench. */
const ENTRY_SHARE = 0.5;
/** Minimum margin around a stone at full zoom. */
const MARGIN = 10;

/** The workbench: the slot with the one stone that is worked on, and its zoom slider. */
export class Bench {
  slot: StoneSlot | null = null;
  zoom = FOCUS_ZOOM_MAX;

  constructor(
    private readonly page: Workshop,
    private readonly onZoomed: (ratio: number) => void,
  ) {
    page.m_work_slot.setPivot(0.5, 0.5);
    page.m_work_slot.setScale(WORK_SLOT_SCALE);
    page.m_slider_zoom.on("changed", () => this.#refit(this.#zoomOfSlider));
    page.m_work_slot.on("size-changed", () => this.#refit(this.zoom));
  }

  /** Also called for the stone that already lies there, to reset its zoom. */
  take(slot: StoneSlot): void {
    const { m_slider_zoom: slider, m_work_slot: workSlot } = this.page;
    slider.value = lerp(slider.min, slider.max, ENTRY_SHARE);
    this.slot = slot;
    this.zoom = this.#zoomOfSlider;
    // Resets the shadow, in case the stone is still being put down.
    animateShadow(slot.gcom, 0, BENCH_GLIDE_SECONDS);
    glide(slot.gcom, () => {
      workSlot.addChild(slot.gcom);
      this.#fit(slot);
    });
  }

  get #zoomOfSlider(): number {
    const { value, min, max } = this.page.m_slider_zoom;
    return lerp(FOCUS_ZOOM_MIN, FOCUS_ZOOM_MAX, max > min ? clamp((value - min) / (max - min), 0, 1) : 0);
  }

  #refit(zoom: number): void {
    if (!this.slot) return;
    const ratio = zoom / this.zoom;
    this.zoom = zoom;
    endGlide(this.slot.gcom);
    this.#fit(this.slot);
    this.onZoomed(ratio);
  }

  #fit({ gcom }: StoneSlot): void {
    const { width, height } = this.page.m_work_slot;
    const fit = Math.min((this.page.width - 2 * MARGIN) / gcom.width, (height - 2 * MARGIN) / gcom.height);
    gcom.setScale(fit * this.zoom);
    gcom.setPosition((width - gcom.width) / 2, (height - gcom.height) / 2);
  }
}
