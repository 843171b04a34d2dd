import { clamp } from "#engine/math";
import { cancelClick, Script, type StageEvent, tweenTo } from "#engine/stage";
import { ease } from "#engine/time";

const PAGE_WIDTH = 750;
const TURNS_FROM = 100;
/** Shorter movements count as a tap. */
const DRAGS_FROM = 12;

/** Scrolls between pages that are side by side. Its node emits "turned" with the number of the page. */
export class Pager extends Script {
  page = 0;
  /** True while it is dragged or moves to a page. */
  ismoving = false;
  #pressedAt: number | null = null;

  override onMouseDown({ stageX }: StageEvent): void {
    if (this.ismoving) cancelClick();
    else this.#pressedAt = stageX;
  }

  override onMouseMove({ stageX }: StageEvent): void {
    if (this.#pressedAt === null) return;
    const dragged = stageX - this.#pressedAt;
    if (!this.ismoving && Math.abs(dragged) < DRAGS_FROM) return;
    this.ismoving = true;
    cancelClick();
    this.owner.x = clamp(dragged - PAGE_WIDTH * this.page, -PAGE_WIDTH * (this.owner.children.length - 1), 0);
  }

  override onMouseUp(): void {
    if (this.#pressedAt === null) return;
    this.#pressedAt = null;
    if (!this.ismoving) return;
    const dragged = this.owner.x + PAGE_WIDTH * this.page;
    if (Math.abs(dragged) >= TURNS_FROM) this.page -= Math.sign(dragged);
    const onComplete = () => {
      this.ismoving = false;
    };
    tweenTo(this.owner, { x: -PAGE_WIDTH * this.page }, 200, { easing: ease.cubicOut, onComplete });
    this.owner.event("turned", this.page);
  }
}
