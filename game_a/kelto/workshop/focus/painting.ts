import { type UiEvent, UiRoot } from "#engine/ui";
import { Guide } from "../../screens/guide";
import type { Focus } from "./focus";
import { PressEffects } from "./press-effects";

/** Converts touches on the workbench to strokes on the mask. Scraping sounds and chips are made by the stone itself. */
export class Painting {
  #press: { touchId: number; effects: PressEffects } | null = null;

  constructor(private readonly focus: Focus) {
    const surface = focus.page.m_mask;
    surface.on("touch-begin", this.#begin, this);
    surface.on("touch-move", this.#paint, this);
    surface.on("touch-end", this.#end, this);
  }

  followValue(): void {
    this.#press?.effects.follow(this.focus.value, this.focus.crackArea);
  }

  /** Call it before a popup covers the stone: ends the stroke, and ignores the click when the finger is lifted. */
  release(): void {
    if (!this.#press) return;
    UiRoot.current?.cancelClick(this.#press.touchId);
    console.log("[EditView:Focus] 弹窗前释放按住 wasTouch=true wasDrawing=true pointerDown=true");
    this.#end();
  }

  stop(): void {
    const surface = this.focus.page.m_mask;
    surface.off("touch-begin", this.#begin, this);
    surface.off("touch-move", this.#paint, this);
    surface.off("touch-end", this.#end, this);
    this.#end();
  }

  #begin(event: UiEvent): void {
    const { page, slot, popup, value, crackArea } = this.focus;
    if (popup || this.#press) return;
    event.captureTouch();
    this.#press = { touchId: event.touchId, effects: new PressEffects(page, slot.data.price, value, crackArea) };
    page.m_pointer.m_isDown.select(true);
    page.m_pointer.m_t0.play();
    this.#paint(event);
  }

  #paint({ press }: UiEvent): void {
    if (!this.#press || !press) return;
    const { page, mask } = this.focus;
    const place = press.positionIn(page);
    page.m_pointer.setPosition(place.x, place.y);
    Guide.onFocusScratchStarted();
    mask.paintAtWorld(page.toWorld(place));
  }

  #end(): void {
    if (!this.#press) return;
    this.#press.effects.end();
    this.#press = null;
    this.focus.page.m_pointer.m_isDown.select(false);
    this.focus.mask.finishStroke();
  }
}
