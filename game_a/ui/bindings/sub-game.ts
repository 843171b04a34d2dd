// Written by `npm run bindings` from the layouts: change those, not this.

import {
  type Controller,
  registerUiClass,
  type Transition,
  UiButton,
  UiComponent,
  UiLabel,
  type UiLoader,
  UiPackage,
  type UiPicture,
  type UiProgressBar,
  type UiShape,
  type UiSlider,
  type UiText,
  type UiTextInput,
  type UiVirtualList,
  uiHooks,
} from "#engine/ui";
import { _packageBinders } from "./binders";

export class UI_SubGames extends UiComponent {
  static readonly URL = "ui://qb0u8aqesv7cl";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_SubGames | undefined;

  m_bg!: UiShape;
  m_list!: UiVirtualList;
  m_btn_close!: UiButton;
  m_show!: Transition;
  m_close!: Transition;

  static createInstance(): UI_SubGames {
    return UiPackage.create("SubGame", "SubGames") as UI_SubGames;
  }

  override onConstruct(): void {
    this.m_bg = this.getChildAt(0);
    this.m_list = this.getChildAt(3);
    this.m_btn_close = this.getChildAt(4);
    this.m_show = this.getTransitionAt(0);
    this.m_close = this.getTransitionAt(1);
    uiHooks.translateUI?.(this);
  }
}

export class UI_SubLevels extends UiComponent {
  static readonly URL = "ui://qb0u8aqesv7cq";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_SubLevels | undefined;

  m_bg!: UiShape;
  m_list!: UiVirtualList;
  m_btn_close!: UiButton;
  m_show!: Transition;
  m_close!: Transition;

  static createInstance(): UI_SubLevels {
    return UiPackage.create("SubGame", "SubLevels") as UI_SubLevels;
  }

  override onConstruct(): void {
    this.m_bg = this.getChildAt(0);
    this.m_list = this.getChildAt(4);
    this.m_btn_close = this.getChildAt(5);
    this.m_show = this.getTransitionAt(0);
    this.m_close = this.getTransitionAt(1);
    uiHooks.translateUI?.(this);
  }
}

export class UI_TipsSubGame extends UiComponent {
  static readonly URL = "ui://qb0u8aqesv7cy";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_TipsSubGame | undefined;

  m_bg!: UiShape;
  m_title!: UiText;
  m_btn_close!: UiButton;
  m_text_des!: UiText;
  m_btn_get!: UI_btnAd;
  m_show!: Transition;
  m_close!: Transition;

  static createInstance(): UI_TipsSubGame {
    return UiPackage.create("SubGame", "TipsSubGame") as UI_TipsSubGame;
  }

  override onConstruct(): void {
    this.m_bg = this.getChildAt(0);
    this.m_title = this.getChildAt(3);
    this.m_btn_close = this.getChildAt(4);
    this.m_text_des = this.getChildAt(5);
    this.m_btn_get = this.getChildAt(6);
    this.m_show = this.getTransitionAt(0);
    this.m_close = this.getTransitionAt(1);
    uiHooks.translateUI?.(this);
  }
}

export class UI_Setting extends UiComponent {
  static readonly URL = "ui://qb0u8aqesv7c0";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_Setting | undefined;

  m_state!: Controller<"hall" | "paused">;
  m_bg!: UiShape;
  m_title!: UiText;
  m_btn_close!: UiButton;
  m_btn_code!: UiButton;
  m_input_code!: UiTextInput;
  m_cmp_msc!: UI_tog_set;
  m_cmp_sound!: UI_tog_set;
  m_btn_virb!: UiButton;
  m_btn_exit!: UiButton;
  m_btn_cont!: UiButton;
  m_show!: Transition;
  m_close!: Transition;

  static createInstance(): UI_Setting {
    return UiPackage.create("SubGame", "Setting") as UI_Setting;
  }

  override onConstruct(): void {
    this.m_state = this.getControllerAt(0);
    this.m_bg = this.getChildAt(0);
    this.m_title = this.getChildAt(2);
    this.m_btn_close = this.getChildAt(3);
    this.m_btn_code = this.getChildAt(4);
    this.m_input_code = this.getChildAt(6);
    this.m_cmp_msc = this.getChildAt(7);
    this.m_cmp_sound = this.getChildAt(8);
    this.m_btn_virb = this.getChildAt(9);
    this.m_btn_exit = this.getChildAt(10);
    this.m_btn_cont = this.getChildAt(11);
    this.m_show = this.getTransitionAt(0);
    this.m_close = this.getTransitionAt(1);
    uiHooks.translateUI?.(this);
  }
}

export class UI_End extends UiComponent {
  static readonly URL = "ui://qb0u8aqecfsx11";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_End | undefined;

  m_win!: Controller<"off" | "on">;
  m_adBtn!: UI_btnAd;
  m_noBtn!: UiButton;
  m_btnNext!: UI_TextBtn2;
  m_title1!: UiText;
  m_titile2!: UiText;
  m_txt_timer!: UiText;
  m_txt_damage!: UiText;
  m_title!: UiText;
  m_progress!: UiProgressBar;
  m_t0!: Transition;

  static createInstance(): UI_End {
    return UiPackage.create("SubGame", "End") as UI_End;
  }

  override onConstruct(): void {
    this.m_win = this.getControllerAt(0);
    this.m_adBtn = this.getChildAt(1);
    this.m_noBtn = this.getChildAt(2);
    this.m_btnNext = this.getChildAt(5);
    this.m_title1 = this.getChildAt(6);
    this.m_titile2 = this.getChildAt(7);
    this.m_txt_timer = this.getChildAt(8);
    this.m_txt_damage = this.getChildAt(9);
    this.m_title = this.getChildAt(10);
    this.m_progress = this.getChildAt(11);
    this.m_t0 = this.getTransitionAt(0);
    uiHooks.translateUI?.(this);
  }
}

export class UI_itemSubLevel extends UiComponent {
  static readonly URL = "ui://qb0u8aqesv7cs";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_itemSubLevel | undefined;

  m_hot!: Controller<"off" | "on">;
  m_iconBG!: UiPicture;
  m_btnStart!: UiButton;
  m_btnUnlock!: UI_btnUnlock;
  m_zb!: UiPicture;
  m_txt_name!: UiText;
  m_txt_lv!: UiText;
  m_icon!: UiLoader;

  static createInstance(): UI_itemSubLevel {
    return UiPackage.create("SubGame", "itemSubLevel") as UI_itemSubLevel;
  }

  override onConstruct(): void {
    this.m_hot = this.getControllerAt(0);
    this.m_iconBG = this.getChildAt(1);
    this.m_btnStart = this.getChildAt(2);
    this.m_btnUnlock = this.getChildAt(3);
    this.m_zb = this.getChildAt(5);
    this.m_txt_name = this.getChildAt(6);
    this.m_txt_lv = this.getChildAt(7);
    this.m_icon = this.getChildAt(8);
    uiHooks.translateUI?.(this);
  }
}

export class UI_tog_set extends UiLabel {
  static readonly URL = "ui://qb0u8aqesv7ca";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_tog_set | undefined;

  m_button!: Controller<"off" | "on">;
  m_slide!: UiSlider;

  static createInstance(): UI_tog_set {
    return UiPackage.create("SubGame", "tog_set") as UI_tog_set;
  }

  override onConstruct(): void {
    this.m_button = this.getControllerAt(0);
    this.m_slide = this.getChildAt(2);
    uiHooks.translateUI?.(this);
  }
}

export class UI_btnAd extends UiButton {
  static readonly URL = "ui://qb0u8aqesv7cz";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_btnAd | undefined;

  m_ad!: Controller<"off" | "on">;

  static createInstance(): UI_btnAd {
    return UiPackage.create("SubGame", "btnAd") as UI_btnAd;
  }

  override onConstruct(): void {
    this.m_ad = this.getControllerAt(0);
    uiHooks.translateUI?.(this);
  }
}

export class UI_btnUnlock extends UiButton {
  static readonly URL = "ui://qb0u8aqesv7cv";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_btnUnlock | undefined;

  m_txt_cnt!: UiText;

  static createInstance(): UI_btnUnlock {
    return UiPackage.create("SubGame", "btnUnlock") as UI_btnUnlock;
  }

  override onConstruct(): void {
    this.m_txt_cnt = this.getChildAt(3);
    uiHooks.translateUI?.(this);
  }
}

export class UI_TextBtn2 extends UiButton {
  static readonly URL = "ui://qb0u8aqesv7co";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_TextBtn2 | undefined;

  m_red!: Controller<"off" | "on">;
  m_txt_lv!: UiText;
  m_shake!: Transition;

  static createInstance(): UI_TextBtn2 {
    return UiPackage.create("SubGame", "TextBtn2") as UI_TextBtn2;
  }

  override onConstruct(): void {
    this.m_red = this.getControllerAt(0);
    this.m_txt_lv = this.getChildAt(2);
    this.m_shake = this.getTransitionAt(0);
    uiHooks.translateUI?.(this);
  }
}

export class SubGameBinder {
  static bindAll(): void {
    registerUiClass(UI_SubGames.URL, UI_SubGames);
    registerUiClass(UI_SubLevels.URL, UI_SubLevels);
    registerUiClass(UI_TipsSubGame.URL, UI_TipsSubGame);
    registerUiClass(UI_Setting.URL, UI_Setting);
    registerUiClass(UI_End.URL, UI_End);
    registerUiClass(UI_itemSubLevel.URL, UI_itemSubLevel);
    registerUiClass(UI_tog_set.URL, UI_tog_set);
    registerUiClass(UI_btnAd.URL, UI_btnAd);
    registerUiClass(UI_btnUnlock.URL, UI_btnUnlock);
    registerUiClass(UI_TextBtn2.URL, UI_TextBtn2);
  }
}

_packageBinders.set("SubGame", SubGameBinder.bindAll);
