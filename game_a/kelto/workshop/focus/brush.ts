import { clamp, lerp } from "#engine/math";
import type { UiEvent } from "#engine/ui";
import { KeltoData } from "../../record";
import { nudge } from "../../screens/nudge";
import { duringGlide } from "../glide";
import type { Focus } from "./focus";

/** In the mask's own units. */
const RADIUS = { least: 5, most: 15 };
const SLIDER_END = 100;
const WHEEL_STEP = 10;
const MIN_RING = 4;

/**
 * The brush size: its slider, the mouse wheel, and the ring that displays it. Each visit starts with the smallest size.
 */
export class Brush {
  constructor(private readonly focus: Focus) {
    const { m_slider_size: slider, m_mask: surface, m_pointer: pointer, m_work_slot: slot } = focus.page;
    slider.value = slider.min;
    slider.on("changed", this.#followSlider, this);
    surface.on("wheel", this.#onWheel, this);
    slot.on("size-changed", this.#centre, this);
    this.#centre();
    pointer.visible = true;
    this.#followSlider();
    duringGlide(focus.page, () => focus.isOpen && this.fitPointer());
  }

  /** Call it after the stone's size on the page has changed. */
  fitPointer(): void {
    const { page, mask } = this.focus;
    const [middle, rim] = [0, mask.brushSize].map((x) => page.fromWorld(mask.node.toWorld({ x, y: 0 })));
    const diameter = Math.max(MIN_RING, 2 * middle.distanceTo(rim));
    page.m_pointer.m_size.setSize(diameter, diameter);
  }

  /** On the first day, players who use the smallest brush are shown that the slider can be moved. */
  offerWider(): void {
    const { m_slider_size: slider } = this.focus.page;
    const grip = slider.getChildByName("grip");
    if (grip && KeltoData.inst.day === 1 && slider.value === slider.min) nudge(grip, { x: 70, y: 0 });
  }

  putAway(): void {
    const { m_slider_size: slider, m_mask: surface, m_pointer: pointer, m_work_slot: slot } = this.focus.page;
    slot.off("size-changed", this.#centre, this);
    slider.off("changed", this.#followSlider, this);
    surface.off("wheel", this.#onWheel, this);
    pointer.visible = false;
  }

  #centre(): void {
    const { m_pointer: pointer, m_work_slot: slot } = this.focus.page;
    pointer.setPosition(slot.x + slot.width / 2, slot.y + slot.height / 2);
  }

  #followSlider(): void {
    const { page, mask } = this.focus;
    mask.brushSize = lerp(RADIUS.least, RADIUS.most, clamp(page.m_slider_size.value / SLIDER_END, 0, 1));
    this.fitPointer();
  }

  #onWheel({ wheelDelta }: UiEvent): void {
    const { page, popup } = this.focus;
    if (popup) return;
    page.m_slider_size.value = clamp(page.m_slider_size.value + WHEEL_STEP * Math.sign(wheelDelta), 0, SLIDER_END);
    this.#followSlider();
  }
}
