import { guard } from "../../events";
import { lerp } from "../../math";
import { FINGER_SIZE, PressMotion } from "../../widgets";
import { assignGiven } from "../assign-given";
import type { ButtonOptions, Page } from "../authoring/options";
import { uiHooks } from "../hooks";
import { Controller } from "../motion/controller";
import { UiEvent } from "../touch/event";
import { UiLabel } from "./label";
import type { UiObject } from "./object";

const SQUEEZE = 0.94;

/** A button, a toggle or a tab. */
export class UiButton extends UiLabel {
  /** Whether a click changes `selected`. */
  toggles = false;
  /** The scale while it is pressed. */
  squeeze: number | undefined;

  readonly #face = new Controller<"up" | "down" | "off">("face", ["up", "down", "off"]);
  readonly #selected = new Controller("selected", false);
  readonly #onClickHook = uiHooks.onButtonClick;
  readonly #sinkers = new Map<UiObject, number>();
  readonly #press = new PressMotion(() => this.#showDepth());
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

  /**
   * Connects `selected` to a page: the button is selected while the page is, and a click selects the page. If `toggles`
   * is true, a second click selects the other page.
   */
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

  /** Prevents the button from becoming grey, because its layout has its own look for "off". */
  keepColors(): void {
    this.#hasOffFace = true;
    if (!this.enabled) this.showEnabled();
  }

  // The scale that the game has set, without that of the press. Both are multiplied.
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
    const isDown = underFinger && this.enabled;
    this.#face.selectedPage = isDown ? "down" : this.enabled ? "up" : "off";
    this.#press.isDown = isDown;
  }

  #showDepth(): void {
    this.setScale(this.scaleX, this.scaleY);
    for (const [part, pixels] of this.#sinkers) part.shiftY = pixels * this.#press.depth;
  }
}
