import { guard } from "../../events";
import { lerp } from "../../math";
import { ease, loop, stopTweens, tween } from "../../time";
import { assignGiven } from "../assign-given";
import type { ButtonOptions, Page } from "../authoring/options";
import { uiHooks } from "../hooks";
import { Controller } from "../motion/controller";
import { UiEvent } from "../touch/event";
import { FINGER_SIZE } from "../touch/touch-box";
import { UiLabel } from "./label";
import type { UiObject } from "./object";

const [DOWN_SECONDS, BACK_SECONDS] = [0.06, 0.12];
const SQUEEZE = 0.94;
/** Twice the overshoot of the usual curve: a press is too short a way for that to be seen. */
const springBack = (share: number) => 1 + (share - 1) ** 2 * (3.6 * (share - 1) + 2.6);

/** A plain button, a toggle or a tab. */
export class UiButton extends UiLabel {
  /** A click turns `selected` over. */
  toggles = false;
  /** Scale under the finger. */
  squeeze: number | undefined;

  readonly #face = new Controller<"up" | "down" | "off">("face", ["up", "down", "off"]);
  readonly #selected = new Controller("selected", false);
  readonly #onClickHook = uiHooks.onButtonClick;
  readonly #sinkers = new Map<UiObject, number>();
  /** 0 at rest, 1 under the finger. A record of its own, so that stopping the button's tweens leaves none half down. */
  readonly #press = { depth: 0 };
  #hasOffFace = false;
  #ownScale = { x: 1, y: 1 };
  #link: { controller: Controller; page: Page } | null = null;

  constructor() {
    super();
    this.opaque = true;
    this.setPivot(0.5, 0.5);
    this.controllers.push(this.#face, this.#selected);
  }

  override configure(options: ButtonOptions): void {
    super.configure(options);
    this.setScale(this.node.scaleX, this.node.scaleY);
    const { squeeze, selected, toggles } = options;
    assignGiven(this as UiButton, { squeeze, selected, toggles: toggles ? true : undefined });
  }

  get selected(): boolean {
    return this.#selected.selectedBool;
  }

  set selected(selected: boolean) {
    this.#selected.selectedBool = selected;
    if (this.toggles) this.#link?.controller.select(selected);
  }

  /** From now on it is selected while the page is, and a click selects the page (a toggle: or the other one). */
  linkTo(controller: Controller, page: Page): void {
    this.#link = { controller, page };
    const index = controller.indexOf(page);
    const follow = () => this.#selected.select(controller.selectedIndex === index);
    controller.drive(follow);
    follow();
  }

  sinkWithPress(part: UiObject, pixels: number): void {
    this.#sinkers.set(part, pixels);
  }

  /** Its layout shows "off" by itself, so it doesn't turn grey. */
  keepColors(): void {
    this.#hasOffFace = true;
    if (!this.enabled) this.showEnabled();
  }

  // The game's scale and the squeeze of a press are multiplied, so a button can pulse and be pressed at once.
  override get scaleX(): number {
    return this.#ownScale.x;
  }

  override set scaleX(scale: number) {
    this.setScale(scale, this.scaleY);
  }

  override get scaleY(): number {
    return this.#ownScale.y;
  }

  override set scaleY(scale: number) {
    this.setScale(this.scaleX, scale);
  }

  override setScale(x: number, y = x): void {
    this.#ownScale = { x, y };
    const squeeze = lerp(1, this.squeeze ?? (this.#sinkers.size > 0 ? 1 : SQUEEZE), this.#press.depth);
    super.setScale(x * squeeze, y * squeeze);
  }

  override hear(event: UiEvent): void {
    const isInnermost = event.initiator.lineage.find((object) => object instanceof UiButton) === this;
    if (isInnermost) this.#feel(event);
    super.hear(event);
  }

  protected override get leastTouchSize(): number {
    return FINGER_SIZE;
  }

  protected override showEnabled(): void {
    this.#showFace(false);
    super.showEnabled(!this.enabled && !this.#hasOffFace);
  }

  #feel({ type, press }: UiEvent): void {
    if (type === "touch-begin" || type === "touch-move")
      this.#showFace(Boolean(press?.clicks && press.isOver(press.initiator)));
    if (type === "touch-end" || type === "click-cancel") this.#showFace(false);
    if (type === "click") this.#onClicked();
  }

  #onClicked(): void {
    if (this.#onClickHook) guard(this.#onClickHook);
    const before = this.selected;
    if (this.toggles) this.selected = !before;
    else this.#link?.controller.select(this.#link.page);
    if (this.selected !== before) new UiEvent("changed", this).rise();
  }

  #showFace(underFinger: boolean): void {
    const wasDown = this.#face.selectedPage === "down";
    const isDown = underFinger && this.enabled;
    this.#face.selectedPage = isDown ? "down" : this.enabled ? "up" : "off";
    if (isDown === wasDown) return;
    stopTweens(this.#press);
    const onUpdate = () => this.#showDepth();
    const motion = tween(this.#press);
    // A tap can be over before a frame is drawn: it still goes all the way down.
    const depthLeft = 1 - this.#press.depth;
    if (depthLeft > 0) motion.to(DOWN_SECONDS * depthLeft, { depth: 1 }, { easing: ease.quadOut, onUpdate });
    if (!isDown) motion.to(BACK_SECONDS, { depth: 0 }, { easing: springBack, onUpdate });
    if (loop.logicPaused) this.#press.depth = Number(isDown);
    else motion.start();
    this.#showDepth();
  }

  #showDepth(): void {
    this.setScale(this.scaleX, this.scaleY);
    for (const [part, pixels] of this.#sinkers) part.shiftY = pixels * this.#press.depth;
  }
}
