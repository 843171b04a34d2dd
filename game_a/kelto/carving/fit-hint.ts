import { Color, Vec2 } from "#engine/math";
import { clock, ease, type PageTimer, stopTweens, tween } from "#engine/time";
import { type UiComponent, type UiLoader, UiPackage } from "#engine/ui";
import type { Room, RoomSearch } from "../geometry";
import type { Block } from "./block";
import { FITS, type MakePreview } from "./preview";

const WAIT_MS = 300;
const TICK_MS = 10;
const MOVE_SECONDS = 0.8;
const EASED = { easing: ease.sineInOut };

/**
 * Tutorial hint for an invalid carving: the cat's paw moves a copy of it to a place where it fits, or shrinks the copy.
 */
export class FitHint {
  #timer: PageTimer | null = null;
  #shown: UiComponent | null = null;

  /** Starts the hint once the preview hasn't been moved for a moment. */
  offer(preview: MakePreview, block: Block): void {
    this.#timer = clock.after(WAIT_MS, () => this.#goOn(block.searchRoomFor(preview), preview));
  }

  withdraw(): void {
    clock.cancel(this.#timer);
    if (!this.#shown) return;
    for (const moving of [this.#shown, ...this.#shown.children]) stopTweens(moving);
    this.#shown.destroy();
    this.#shown = null;
  }

  #goOn(search: RoomSearch, preview: MakePreview): void {
    const next = search.next();
    if (!next.done) this.#timer = clock.after(TICK_MS, () => this.#goOn(search, preview));
    else if (next.value) this.#show(preview, next.value);
  }

  #show({ ctrl, pose }: MakePreview, { share, shift }: Room): void {
    const aboveForm = ctrl.children.indexOf(ctrl.m_preview) + 1;
    const hint = ctrl.addChild(UiPackage.create("Kelto", "fit_hint") as UiComponent, aboveForm);
    const [twin, paw] = [hint.getChildByName("twin") as UiLoader, hint.getChildByName("paw")!];
    const { frame, width, height, rotation } = ctrl.m_preview;
    this.#shown = hint;
    // Shows one step at a time: first the size, with the scale handle, then the place, where the copy turns green.
    const shrinks = share < 1;
    twin.setSize(width, height);
    Object.assign(twin, { frame, rotation, color: shrinks ? Color.WHITE : FITS });
    const grip = shrinks ? Vec2.from(ctrl.m_scale) : new Vec2(0, 0.36 * height * pose.scale);
    const way = shrinks ? grip.times(Math.sqrt(share) - 1) : new Vec2(shift.x, -shift.y);
    const scale = pose.scale * share;
    const play = () => {
      twin.setScale(pose.scale);
      Object.assign(twin, { x: 0, y: 0, alpha: 0 });
      paw.setPosition(grip.x, grip.y);
      const goal = shrinks ? { scaleX: scale, scaleY: scale } : { x: way.x, y: way.y };
      tween(twin)
        .delay(0.3)
        .to(MOVE_SECONDS, { ...goal, alpha: 1 }, EASED)
        .start();
      tween(paw)
        .delay(0.3)
        .to(MOVE_SECONDS, { x: grip.x + way.x, y: grip.y + way.y }, EASED)
        .start();
    };
    hint.alpha = 0;
    tween(hint).call(play).to(0.25, { alpha: 1 }).delay(1.6).to(0.25, { alpha: 0 }).delay(0.5).forever().start();
  }
}
