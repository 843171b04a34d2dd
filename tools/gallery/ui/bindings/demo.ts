// Written by `npm run bindings` from the layouts: change those, not this.

import {
  type Controller,
  registerUiClass,
  type Transition,
  UiButton,
  UiComponent,
  type UiList,
  UiPackage,
  type UiPicture,
  type UiProgressBar,
  type UiSlider,
  type UiText,
  type UiTextInput,
  uiHooks,
} from "#engine/ui";
import { _packageBinders } from "./binders";

export class UI_Home extends UiComponent {
  static readonly URL = "ui://demo0001home0";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_Home | undefined;

  m_page!: Controller<"controls" | "wares" | "fills" | "motion">;
  m_controls!: UI_controls;
  m_wares!: UiList;
  m_fills!: UI_fills;
  m_motion!: UI_motion;
  m_controlsTab!: UiButton;
  m_waresTab!: UiButton;
  m_fillsTab!: UiButton;
  m_motionTab!: UiButton;
  m_toasts!: UiList;

  static createInstance(): UI_Home {
    return UiPackage.create("Demo", "Home") as UI_Home;
  }

  override onConstruct(): void {
    this.m_page = this.getControllerAt(0);
    this.m_controls = this.getChildAt(1);
    this.m_wares = this.getChildAt(2);
    this.m_fills = this.getChildAt(3);
    this.m_motion = this.getChildAt(4);
    this.m_controlsTab = this.getChildAt(6);
    this.m_waresTab = this.getChildAt(7);
    this.m_fillsTab = this.getChildAt(8);
    this.m_motionTab = this.getChildAt(9);
    this.m_toasts = this.getChildAt(10);
    uiHooks.translateUI?.(this);
  }
}

export class UI_controls extends UiComponent {
  static readonly URL = "ui://demo0001ctrl0";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_controls | undefined;

  m_open!: Controller<"off" | "on">;
  m_volume!: UiSlider;
  m_steps!: UiSlider;
  m_progress!: UiProgressBar;
  m_opener!: UiButton;
  m_sign!: UiTextInput;
  m_ask!: UiButton;
  m_tell!: UiButton;

  static createInstance(): UI_controls {
    return UiPackage.create("Demo", "controls") as UI_controls;
  }

  override onConstruct(): void {
    this.m_open = this.getControllerAt(0);
    this.m_volume = this.getChildAt(1);
    this.m_steps = this.getChildAt(3);
    this.m_progress = this.getChildAt(5);
    this.m_opener = this.getChildAt(7);
    this.m_sign = this.getChildAt(10);
    this.m_ask = this.getChildAt(11);
    this.m_tell = this.getChildAt(12);
    uiHooks.translateUI?.(this);
  }
}

export class UI_fills extends UiComponent {
  static readonly URL = "ui://demo0001fill0";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_fills | undefined;

  m_none!: UiComponent;
  m_scale!: UiComponent;
  m_matchHeight!: UiComponent;
  m_matchWidth!: UiComponent;
  m_free!: UiComponent;
  m_noBorder!: UiComponent;

  static createInstance(): UI_fills {
    return UiPackage.create("Demo", "fills") as UI_fills;
  }

  override onConstruct(): void {
    this.m_none = this.getChildAt(0);
    this.m_scale = this.getChildAt(1);
    this.m_matchHeight = this.getChildAt(2);
    this.m_matchWidth = this.getChildAt(3);
    this.m_free = this.getChildAt(4);
    this.m_noBorder = this.getChildAt(5);
    uiHooks.translateUI?.(this);
  }
}

export class UI_motion extends UiComponent {
  static readonly URL = "ui://demo0001moti0";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_motion | undefined;

  m_lantern!: UiPicture;
  m_coin!: UiPicture;
  m_throw!: UiButton;
  m_gem!: UiPicture;
  m_swing!: Transition;
  m_toss!: Transition;

  static createInstance(): UI_motion {
    return UiPackage.create("Demo", "motion") as UI_motion;
  }

  override onConstruct(): void {
    this.m_lantern = this.getChildAt(0);
    this.m_coin = this.getChildAt(1);
    this.m_throw = this.getChildAt(2);
    this.m_gem = this.getChildAt(3);
    this.m_swing = this.getTransitionAt(0);
    this.m_toss = this.getTransitionAt(1);
    uiHooks.translateUI?.(this);
  }
}

export class UI_row extends UiButton {
  static readonly URL = "ui://demo0001row00";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_row | undefined;

  m_price!: UiText;

  static createInstance(): UI_row {
    return UiPackage.create("Demo", "row") as UI_row;
  }

  override onConstruct(): void {
    this.m_price = this.getChildAt(3);
    uiHooks.translateUI?.(this);
  }
}

export class UI_toast extends UiComponent {
  static readonly URL = "ui://demo0001toas0";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_toast | undefined;

  m_content!: UiText;
  m_show!: Transition;

  static createInstance(): UI_toast {
    return UiPackage.create("Demo", "toast") as UI_toast;
  }

  override onConstruct(): void {
    this.m_content = this.getChildAt(1);
    this.m_show = this.getTransitionAt(0);
    uiHooks.translateUI?.(this);
  }
}

export class UI_question extends UiComponent {
  static readonly URL = "ui://demo0001ques0";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_question | undefined;

  m_info!: UiText;
  m_more!: UiButton;
  m_ok!: UiButton;

  static createInstance(): UI_question {
    return UiPackage.create("Demo", "question") as UI_question;
  }

  override onConstruct(): void {
    this.m_info = this.getChildAt(1);
    this.m_more = this.getChildAt(2);
    this.m_ok = this.getChildAt(3);
    uiHooks.translateUI?.(this);
  }
}

export class DemoBinder {
  static bindAll(): void {
    registerUiClass(UI_Home.URL, UI_Home);
    registerUiClass(UI_controls.URL, UI_controls);
    registerUiClass(UI_fills.URL, UI_fills);
    registerUiClass(UI_motion.URL, UI_motion);
    registerUiClass(UI_row.URL, UI_row);
    registerUiClass(UI_toast.URL, UI_toast);
    registerUiClass(UI_question.URL, UI_question);
  }
}

_packageBinders.set("Demo", DemoBinder.bindAll);
