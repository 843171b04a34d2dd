import { Vec2 } from "#engine/math";
import { clock, type PageTimer } from "#engine/time";
import { playAudio, stopAudio } from "../audio";
import { refuse } from "../screens/nudge";
import type { MakePreview, PreviewPose } from "./preview";

export type DragKind = "body" | "scale" | "rotate";

/** A finger that holds still trembles by up to so many page pixels. */
const TREMBLE = 4;
/** If the preview hasn't moved further for so long, it rests. */
const REST_MS = 200;

/** A drag of one finger on a preview or on one of its handles. Points are in page coordinates. */
export class PreviewDrag {
  readonly #before: PreviewPose;
  /** Whether the finger pulls further than the preview can grow or shrink. */
  #isAtLimit = false;
  /** The last place at which the preview was heard to move. */
  #heardAt: Vec2;
  /** Set while it is heard. */
  #toRest: PageTimer | null = null;

  constructor(
    readonly preview: MakePreview,
    private readonly kind: DragKind,
    private readonly start: Vec2,
  ) {
    this.#before = preview.pose;
    this.#heardAt = Vec2.from(preview.pose);
    if (kind === "body") playAudio("shiqu");
    if (kind === "scale") playAudio("TXsuofang");
  }

  moveTo(finger: Vec2): void {
    const { preview, start, kind } = this;
    const before = this.#before;
    const [from, to] = [start.minus(preview.middle), finger.minus(preview.middle)];
    if (kind === "body") this.#moveTo(finger.minus(start).plus(before));
    if (kind === "rotate") preview.place({ rot: before.rot + Math.atan2(from.cross(to), from.dot(to)) });
    // The handle's distance grows with the square root of the scale, so the ratio is squared to keep it under the
    // finger.
    if (kind === "scale") this.#scaleTo(before.scale * (to.length / (from.length || 1)) ** 2);
  }

  #moveTo(place: Vec2): void {
    this.preview.place(place);
    if (place.distanceTo(this.#heardAt) < TREMBLE) return;
    this.#heardAt = place;
    if (!this.#toRest) playAudio("TXyidong");
    clock.cancel(this.#toRest);
    this.#toRest = clock.after(REST_MS, () => this.#rest());
  }

  #rest(): void {
    clock.cancel(this.#toRest);
    this.#toRest = null;
    stopAudio("TXyidong");
  }

  #scaleTo(wanted: number): void {
    const { preview } = this;
    const scale = preview.allowedScale(wanted);
    const isAtLimit = scale !== wanted;
    if (isAtLimit && !this.#isAtLimit) refuse(preview.ctrl.m_scale);
    this.#isAtLimit = isAtLimit;
    preview.place({ scale });
  }

  end(): void {
    if (this.kind === "body") {
      this.#rest();
      playAudio("fangxia");
    }
    if (this.kind === "scale") stopAudio("TXsuofang");
  }
}
