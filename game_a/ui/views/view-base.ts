import { guard } from "#engine/events";
import type { Transition, UiComponent, UiEvent, UiObject } from "#engine/ui";
import { gEvents } from "../../framework/events";
import { Vq } from "../../framework/vq";
import { translateUI } from "../language/translate-ui";
import { EUILayer } from "../layers";

export enum EViewStatus {
  Opening,
  Opened,
  Closing,
  Closed,
}

/** Optional parts of a view's component that are used if they exist. */
type ViewUi = UiComponent & { m_show?: Transition; m_close?: Transition; m_bg?: UiObject };

interface Callbacks {
  onUIAdded?(view: ViewBase): unknown;
  onUIRemoved?(view: ViewBase): unknown;
}

const OPENING_WITHOUT_TRANSITION = 0.1;

const instances = new Map<unknown, ViewBase>();
let lastAutomaticId = 100000;

/** A dialog or panel on a layer, with one instance per class. */
export abstract class ViewBase<Ui extends ViewUi = ViewUi, Param = unknown> {
  uiid = 0;
  layer: number = EUILayer.UI;
  /** Whether `clearUI` closes it. */
  autoClosable = true;
  /** Whether a tap on its empty background closes it. */
  clickAny = false;
  /** Id or tag of a sound; 0 for none. */
  open_audio: number | string = 0;
  close_audio: number | string = 0;

  protected _uiParam: Param | null = null;

  #Binding!: { createInstance(): Ui };
  #ui: Ui | null = null;
  #status = EViewStatus.Closed;
  #callbacks: Callbacks | null = null;
  #closing: { dispose: boolean; afterHide?: Promise<unknown> } | null = null;

  /** Implements the static `instance` of a class. Without an id it gets the next free one. */
  protected static _getInstance<View extends ViewBase>(
    Class: new () => View,
    Binding: { createInstance(): View["ui"] },
    id = 0,
  ): View {
    if (!instances.has(Class)) {
      const view = new Class();
      view.uiid = id || ++lastAutomaticId;
      view.#Binding = Binding;
      instances.set(Class, view);
    }
    return instances.get(Class) as View;
  }

  /** Exists from `show` until the view is hidden with `dispose`. */
  get ui(): Ui {
    return this.#ui!;
  }

  get isOpened(): boolean {
    return this.#status <= EViewStatus.Opened;
  }

  get isClosed(): boolean {
    return !this.isOpened;
  }

  show(param: Param | null = null, callbacks: Callbacks | null = null): void {
    if (this.#status !== EViewStatus.Closed) console.warn(`界面 ${this.uiid} 状态异常: ${EViewStatus[this.#status]}`);
    if (this.#closing) this.#skipCloseAnimation();
    this.#status = EViewStatus.Opening;
    this._uiParam = param;
    this.#callbacks = callbacks;
    this.#ui ??= this.#Binding.createInstance();
    Vq.gui.addUI(this, this.layer);
    translateUI(this.ui);
    this._preShowAnim();
    if (this.ui.m_show) this.ui.m_show.play(this.#onOpened);
    else Vq.timer.scheduleOnce(this.#onOpened, OPENING_WITHOUT_TRANSITION);
    if (this.open_audio) Vq.audio?.play(this.open_audio);
  }

  /** With `dispose` false its component is kept for the next `show`. */
  hide(dispose = true): void {
    console.log(`关闭界面 ${this.uiid}`);
    if (this.isClosed) {
      console.warn(`重复关闭界面 ${this.uiid} `);
      return;
    }
    this.ui.m_show?.stop();
    Vq.timer.unschedule(this.#onOpened);
    this.ui.off("click", this.#onClickView, this);
    if (this.close_audio) Vq.audio?.play(this.close_audio);
    this.#status = EViewStatus.Closing;
    this.#closing = { dispose };
    this.ui.touchable = false;
    this._preHideAnim();
    if (this.ui.m_close) this.ui.m_close.play(this.#onClosingPlayed);
    else guard(this.#onClosingPlayed);
  }

  /** It fills the screen below `top`; its background covers the area above too. */
  setSize(top: number): void {
    const { width, height } = Vq.gui.root;
    const { ui } = this;
    ui.setSize(width, height - top);
    ui.y = top;
    ui.m_bg?.setSize(width, height);
    ui.m_bg?.setPosition(0, -top);
  }

  protected abstract _preShowAnim(): void;

  /** Opening waits for the returned promise. */
  protected _afterShowAnim(): unknown {
    return undefined;
  }

  protected _preHideAnim(): void {}

  /** Closing waits for the returned promise. */
  protected _afterHideAnim(): unknown {
    return undefined;
  }

  readonly #onOpened = async (): Promise<void> => {
    if (this.#status !== EViewStatus.Opening) return console.log(`界面 ${this.uiid} 在打开的过程中，就关了`);
    this.#status = EViewStatus.Opened;
    await this._afterShowAnim();
    if (this.isClosed) return;
    if (this.clickAny) this.ui.onClick(this.#onClickView, this);
    this.#callbacks?.onUIAdded?.(this);
    Vq.message.dispatchEvent(gEvents.on_view_opened, this.uiid);
  };

  readonly #onClosingPlayed = async (): Promise<void> => {
    const closing = this.#closing;
    if (!closing) return;
    closing.afterHide = Promise.resolve(this._afterHideAnim());
    await closing.afterHide;
    if (closing === this.#closing) this.#finishClosing();
  };

  #skipCloseAnimation(): void {
    this.ui.m_close?.stop();
    if (!this.#closing?.afterHide) guard(this._afterHideAnim, this);
    this.#finishClosing();
  }

  #finishClosing(): void {
    const onUIRemoved = this.#callbacks?.onUIRemoved;
    this.ui.removeFromParent();
    if (this.#closing?.dispose) {
      this.ui.destroy();
      this.#ui = null;
    } else this.ui.touchable = true;
    this.#status = EViewStatus.Closed;
    this._uiParam = this.#callbacks = this.#closing = null;
    Vq.gui.removeUI(this);
    Vq.message.dispatchEvent(gEvents.on_view_closed, this.uiid);
    onUIRemoved?.(this);
  }

  #onClickView({ initiator }: UiEvent): void {
    if (initiator === this.ui) this.hide();
  }
}
