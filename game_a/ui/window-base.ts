import { Color } from "#engine/math";
import { loop, stopTweens } from "#engine/time";
import { type UiComponent, type UiEvent, UiPackage, UiRoot, type UiShape, UiWindow } from "#engine/ui";
import { Vq } from "../framework/vq";
import { fade, motionOf } from "./window-motion";

interface WindowClass<Made extends WindowBase = WindowBase> {
  new (): Made;
  cls: { new (): UiComponent; readonly URL: string };
  isSingle: boolean;
}

const instances = new Map<WindowClass, WindowBase>();

/** Destroys all windows. Promises of windows that are still open never resolve. */
export function closeAllWindowInsts(): void {
  for (const window of instances.values()) window.destroy();
  instances.clear();
}

/**
 * A modal window with one instance per class. `showWithArg` resolves with the object that was passed to it, when the
 * window is hidden.
 */
export abstract class WindowBase<View extends UiComponent = UiComponent, Arg extends object = object> extends UiWindow {
  /** The binding class of its content. A child "closeButton" of its lowest child, the frame, closes the window. */
  static cls: WindowClass["cls"];
  /** If true, showing a window that is already open opens it again. */
  static isSingle = false;

  view!: View;
  arg!: Arg;
  withAnim = true;
  animMode: "pop" | "bottom_up" = "pop";
  /** Whether a tap outside closes it. */
  anyClose = false;
  /** With `anyClose`: whether a tap on an empty part of its content also closes it. */
  selfClose = false;
  /** Pauses the game while it is open. */
  pauseGame = false;
  fullscreen = false;
  openAudio = "window_open";
  closeAudio = "window_closed";
  maskColor = new Color(0, 0, 0, 0.8 * 256);
  /** True once the opening animation has finished. */
  isShown = false;
  hiding = false;

  #resolver: ((arg: object) => void) | null = null;
  #hasPaused = false;

  /** With `pause` in the argument, the game is paused while the window is open this time. */
  static showWithArg<Made extends WindowBase>(
    this: WindowClass<Made>,
    arg: Made["arg"] & { pause?: boolean } = {},
  ): Promise<Made["arg"]> {
    // biome-ignore lint/complexity/noThisInStatic: the class that it was called on
    return WindowBase.#open(this, arg);
  }

  static show<Made extends WindowBase>(this: WindowClass<Made>): Promise<Made["arg"]> {
    // biome-ignore lint/complexity/noThisInStatic: the class that it was called on
    return WindowBase.#open(this, {});
  }

  static hide(this: WindowClass): void {
    // biome-ignore lint/complexity/noThisInStatic: the class that it was called on
    instances.get(this)?.hide();
  }

  static #open(Class: WindowClass, arg: object): Promise<object> {
    const known = instances.get(Class);
    const window = known?.isValid ? known : new Class();
    instances.set(Class, window);
    if (Class.isSingle || window.hiding) window.hideImmediately();
    window.#answer();
    window.arg = arg;
    if (window !== known) window.#build(Class.cls);
    window.view.touchable = true;
    return new Promise((resolver) => {
      window.#resolver = resolver;
      window.show();
    });
  }

  /** Shared by all windows. */
  get mask(): UiShape {
    return UiRoot.current!.modalLayer;
  }

  override show(): void {
    this.#takeMask();
    super.show();
  }

  override hide(): void {
    if (this.#pauses || loop.logicPaused) this.hideImmediately();
    else super.hide();
  }

  override hideImmediately(): void {
    this.#answer();
    super.hideImmediately();
  }

  override removeFromParent(): void {
    if (!this.isShowing) return;
    stopTweens(this);
    if (this.#hasPaused) loop.logicPaused = false;
    this.isShown = this.hiding = this.#hasPaused = false;
    super.removeFromParent();
    const below = UiRoot.current?.topWindow;
    if (below instanceof WindowBase) below.#takeMask();
  }

  /** Called first whenever the window opens. */
  protected beforeShow(): void {}

  /** Called when closing starts; not by `hideImmediately`. */
  protected beforeHide(): void {}

  protected onMaskClick(): void {
    if (this.anyClose) this.#close();
  }

  protected override doShowAnimation(): void {
    this.beforeShow();
    playIfListed(this.openAudio);
    if (!this.isShowing) return;
    if (!this.withAnim || loop.logicPaused) {
      this.setScale(1);
      this.#finishOpening();
      return;
    }
    if (this.#isAlone) fade(this.mask, 0, 1);
    const opening = motionOf(this.animMode).opening(this);
    opening.call(() => this.#finishOpening()).start();
  }

  protected override doHideAnimation(): void {
    if (this.hiding) return;
    this.hiding = true;
    this.view.touchable = false;
    playIfListed(this.closeAudio);
    this.beforeHide();
    if (!this.withAnim || !this.isShowing) {
      this.hideImmediately();
      return;
    }
    stopTweens(this);
    stopTweens(this.mask);
    if (this.#isAlone) fade(this.mask, this.mask.alpha, 0);
    const closing = motionOf(this.animMode).closing(this);
    closing.call(() => this.hideImmediately()).start();
  }

  get #isAlone(): boolean {
    return UiRoot.current?.windows.length === 1;
  }

  get #pauses(): boolean {
    return this.pauseGame || Boolean((this.arg as { pause?: boolean }).pause);
  }

  #build(Content: WindowClass["cls"]): void {
    Object.assign(this, { name: this.constructor.name, modal: true, placement: this.fullscreen ? "cover" : "center" });
    this.setPivot(0.5, 0.5);
    this.content = this.view = UiPackage.createFromUrl(Content.URL, Content) as View;
    this.view.onClick(this.#onContentClick, this);
    this.view.children[0]?.getChildByName("closeButton")?.onClick(this.#close, this);
    this.onConstruct();
  }

  #takeMask(): void {
    const { mask } = this;
    stopTweens(mask);
    Object.assign(mask, { color: this.maskColor, alpha: 1 });
    mask.off("click");
    mask.onClick(() => this.hiding || this.onMaskClick());
  }

  #finishOpening(): void {
    this.onShown();
    this.isShown = this.isShowing;
    // One frame later, so that the last frame of the opening animation is drawn.
    if (this.#pauses) void Vq.nextFrame(() => this.#pause());
  }

  #pause(): void {
    if (this.isShown && !loop.logicPaused) loop.logicPaused = this.#hasPaused = true;
  }

  #onContentClick({ initiator }: UiEvent): void {
    if (this.anyClose && this.selfClose && initiator === this.view) this.#close();
  }

  #close(): void {
    if (this.withAnim) this.hide();
    else this.hideImmediately();
  }

  #answer(): void {
    this.#resolver?.(this.arg);
    this.#resolver = null;
  }
}

/** Not every game's sound table has sounds for windows. */
function playIfListed(tag: string): void {
  if (Vq.audio?.lists(tag)) Vq.audio.play(tag);
}
