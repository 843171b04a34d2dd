// Written by `npm run bindings` from the layouts: change those, not this.

import {
  type Controller,
  registerUiClass,
  type Transition,
  type UiButton,
  UiComponent,
  UiLabel,
  type UiList,
  type UiLoader,
  UiPackage,
  type UiShape,
  type UiText,
  uiHooks,
} from "#engine/ui";
import { _packageBinders } from "./binders";

export class UI_Alert extends UiComponent {
  static readonly URL = "ui://qgbta78nirofq";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_Alert | undefined;

  m_bg!: UiShape;
  m_view!: UI_alertCmp;

  static createInstance(): UI_Alert {
    return UiPackage.create("Main", "Alert") as UI_Alert;
  }

  override onConstruct(): void {
    this.m_bg = this.getChildAt(0);
    this.m_view = this.getChildAt(1);
    uiHooks.translateUI?.(this);
  }
}

export class UI_alertCmp extends UiComponent {
  static readonly URL = "ui://qgbta78nirofw";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_alertCmp | undefined;

  m_txt_title!: UiText;
  m_txt_content!: UiText;
  m_btn_ok!: UiButton;

  static createInstance(): UI_alertCmp {
    return UiPackage.create("Main", "alertCmp") as UI_alertCmp;
  }

  override onConstruct(): void {
    this.m_txt_title = this.getChildAt(2);
    this.m_txt_content = this.getChildAt(3);
    this.m_btn_ok = this.getChildAt(4);
    uiHooks.translateUI?.(this);
  }
}

export class UI_frame extends UiLabel {
  static readonly URL = "ui://qgbta78naa6y1z";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_frame | undefined;

  m_closeButton!: UiButton;

  static createInstance(): UI_frame {
    return UiPackage.create("Main", "frame") as UI_frame;
  }

  override onConstruct(): void {
    this.m_closeButton = this.getChildAt(2);
    uiHooks.translateUI?.(this);
  }
}

export class UI_Loading extends UiComponent {
  static readonly URL = "ui://qgbta78nq504x";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_Loading | undefined;

  m_mask!: UiShape;
  m_text!: UiText;
  m_t1!: Transition;

  static createInstance(): UI_Loading {
    return UiPackage.create("Main", "Loading") as UI_Loading;
  }

  override onConstruct(): void {
    this.m_mask = this.getChildAt(0);
    this.m_text = this.getChildAt(2);
    this.m_t1 = this.getTransitionAt(0);
    uiHooks.translateUI?.(this);
  }
}

export class UI_Toast extends UiComponent {
  static readonly URL = "ui://qgbta78nuac94";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_Toast | undefined;

  m_list!: UiList;

  static createInstance(): UI_Toast {
    return UiPackage.create("Main", "Toast") as UI_Toast;
  }

  override onConstruct(): void {
    this.m_list = this.getChildAt(0);
    uiHooks.translateUI?.(this);
  }
}

export class UI_view_toast extends UiComponent {
  static readonly URL = "ui://qgbta78nuac93";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_view_toast | undefined;

  m_content!: UiText;
  m_show!: Transition;

  static createInstance(): UI_view_toast {
    return UiPackage.create("Main", "view_toast") as UI_view_toast;
  }

  override onConstruct(): void {
    this.m_content = this.getChildAt(1);
    this.m_show = this.getTransitionAt(0);
    uiHooks.translateUI?.(this);
  }
}

export class UI_WindowRes extends UiComponent {
  static readonly URL = "ui://qgbta78naa6y1y";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_WindowRes | undefined;

  m_state!: Controller<"gold" | "diamond" | "energy">;
  m_frame!: UI_frame;
  m_ad!: UiButton;
  m_icon!: UiLoader;
  m_count!: UiText;

  static createInstance(): UI_WindowRes {
    return UiPackage.create("Main", "WindowRes") as UI_WindowRes;
  }

  override onConstruct(): void {
    this.m_state = this.getControllerAt(0);
    this.m_frame = this.getChildAt(0);
    this.m_ad = this.getChildAt(1);
    this.m_icon = this.getChildAt(2);
    this.m_count = this.getChildAt(3);
    uiHooks.translateUI?.(this);
  }
}

export class MainBinder {
  static bindAll(): void {
    registerUiClass(UI_Alert.URL, UI_Alert);
    registerUiClass(UI_alertCmp.URL, UI_alertCmp);
    registerUiClass(UI_frame.URL, UI_frame);
    registerUiClass(UI_Loading.URL, UI_Loading);
    registerUiClass(UI_Toast.URL, UI_Toast);
    registerUiClass(UI_view_toast.URL, UI_view_toast);
    registerUiClass(UI_WindowRes.URL, UI_WindowRes);
  }
}

_packageBinders.set("Main", MainBinder.bindAll);
