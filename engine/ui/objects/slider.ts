import { lerp } from "../../math";
import { FINGER_SIZE, GripHold } from "../../widgets";
import { assignGiven } from "../assign-given";
import type { SliderOptions } from "../authoring/options";
import { UiEvent } from "../touch/event";
import type { Press } from "../touch/press";
import { UiProgressBar } from "./progress-bar";

/** A bar whose value the player can change. Only this emits "changed", and not a change by the game. */
export class UiSlider extends UiProgressBar {
  wholeNumbers = false;
  /** Whether the grip moves to a touch beside it. */
  changeOnClick = true;

  readonly #hold = new GripHold();

  constructor() {
    super();
    this.opaque = true;
  }

  override configure(options: SliderOptions): void {
    super.configure(options);
    assignGiven(this as UiSlider, { wholeNumbers: options.wholeNumbers, changeOnClick: options.changeOnClick });
  }

  override hear(event: UiEvent): void {
    const { type, press } = event;
    if (press && type === "touch-begin") this.#takeHold(press);
    if (press && (type === "touch-begin" || type === "touch-move")) this.#follow(press);
    if (type === "touch-end") this.#hold.letGo();
    super.hear(event);
  }

  protected override get leastTouchSize(): number {
    return FINGER_SIZE;
  }

  #takeHold(press: Press): void {
    const grip = this.getChildByName("grip");
    const isOnGrip = grip && (press.initiator.lineage.includes(grip) || press.isOver(grip));
    this.#hold.take(this.shareAt(press.positionIn(this)), this.share, Boolean(isOnGrip), this.changeOnClick);
  }

  #follow(press: Press): void {
    const share = this.#hold.follow(this.shareAt(press.positionIn(this)));
    if (share === null) return;
    const exact = lerp(this.min, this.max, share);
    const value = this.wholeNumbers ? Math.round(exact) : exact;
    if (Math.abs(value - this.value) < 1e-9) return;
    this.value = value;
    new UiEvent("changed", this, press).rise();
  }
}
