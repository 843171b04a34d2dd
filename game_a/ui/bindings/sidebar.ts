// Written by `npm run bindings` from the layouts: change those, not this.

import {
  type Controller,
  registerUiClass,
  type Transition,
  type UiButton,
  UiComponent,
  UiLabel,
  type UiLoader,
  UiPackage,
  type UiShape,
  type UiText,
  uiHooks,
} from "#engine/ui";
import { _packageBinders } from "./binders";

/**
 * Gives the components of the Sidebar package typed classes and offers one function that registers
 * them. The panel class here is the root: it holds three different gift components and three
 * copies of one daily reward item, and each nested object fills its own fields in its own
 * onConstruct. SidebarBinder.bindAll passes the classes to registerUiClass, but loading the module
 * only stores that function under "Sidebar" for a later call.
 */
export class UI_Sidebar extends UiComponent {
  static readonly URL = "ui://gd9uzy5ap15x0";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_Sidebar | undefined;

  /**
   * Four names for the panel as a whole; the nested gift components and reward items carry
   * controllers of their own.
   */
  m_state!: Controller<"overview" | "sidebar" | "subscribe" | "shortcut">;
  m_img_bg!: UiShape;
  m_guide!: UI_giftCmp;
  m_cmpSubscribe!: UI_giftCmp1;
  /**
   * Easy to confuse with m_shortcut below: this one is a gift component with m_step, that one a
   * reward item with m_state.
   */
  m_cmpShortcut!: UI_giftCmp2;
  m_btn_back!: UiButton;
  /**
   * This field and the next two share a class but are separate children, 6, 7 and 8, each with its
   * own m_state, so one can be "claimed" while another is still "offer".
   */
  m_side!: UI_itemDailyReward;
  m_scribe!: UI_itemDailyReward;
  m_shortcut!: UI_itemDailyReward;
  m_btn_test!: UiButton;
  m_show!: Transition;
  m_close!: Transition;

  static createInstance(): UI_Sidebar {
    return UiPackage.create("Sidebar", "Sidebar") as UI_Sidebar;
  }

  override onConstruct(): void {
    this.m_state = this.getControllerAt(0);
    this.m_img_bg = this.getChildAt(0);
    this.m_guide = this.getChildAt(1);
    this.m_cmpSubscribe = this.getChildAt(2);
    this.m_cmpShortcut = this.getChildAt(3);
    // Child 4 has no field, so the index skips from 3 to 5.
    this.m_btn_back = this.getChildAt(5);
    this.m_side = this.getChildAt(6);
    this.m_scribe = this.getChildAt(7);
    this.m_shortcut = this.getChildAt(8);
    this.m_btn_test = this.getChildAt(9);
    // Index 0 is used three times in this method, for a controller, a child and a transition,
    // because each kind is counted in its own list.
    this.m_show = this.getTransitionAt(0);
    this.m_close = this.getTransitionAt(1);
    uiHooks.translateUI?.(this);
  }
}

export class UI_itemDailyReward extends UiLabel {
  static readonly URL = "ui://gd9uzy5ap15xm";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_itemDailyReward | undefined;

  m_state!: Controller<"offer" | "claimable" | "claimed">;
  m_btnStart!: UiButton;
  m_txt_lv!: UiText;
  m_btnGuide!: UiButton;
  m_btnStartG!: UiButton;

  static createInstance(): UI_itemDailyReward {
    // The cast converts nothing; it relies on the package creating an object of this class.
    return UiPackage.create("Sidebar", "itemDailyReward") as UI_itemDailyReward;
  }

  override onConstruct(): void {
    this.m_state = this.getControllerAt(0);
    // The fields take children 1, 3, 5 and 6; 0, 2 and 4 have none.
    this.m_btnStart = this.getChildAt(1);
    this.m_txt_lv = this.getChildAt(3);
    this.m_btnGuide = this.getChildAt(5);
    this.m_btnStartG = this.getChildAt(6);
    uiHooks.translateUI?.(this);
  }
}

export class UI_giftCmp extends UiComponent {
  static readonly URL = "ui://gd9uzy5ap15x1";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_giftCmp | undefined;

  /**
   * Adds "claimable" and "claimed" to the three steps known to the Main package's UI_giftCmp, so
   * code written for that class doesn't cover all the names here.
   */
  m_step!: Controller<"first" | "second" | "third" | "claimable" | "claimed">;
  m_txt_step2!: UiText;
  m_text_value!: UiText;
  m_text_desc!: UiText;
  m_gameIcon!: UiLoader;
  m_txt_name!: UiText;
  m_btn_get!: UiButton;
  m_icon!: UiLoader;

  static createInstance(): UI_giftCmp {
    return UiPackage.create("Sidebar", "giftCmp") as UI_giftCmp;
  }

  override onConstruct(): void {
    this.m_step = this.getControllerAt(0);
    this.m_txt_step2 = this.getChildAt(3);
    this.m_text_value = this.getChildAt(6);
    this.m_text_desc = this.getChildAt(7);
    this.m_gameIcon = this.getChildAt(8);
    this.m_txt_name = this.getChildAt(9);
    this.m_btn_get = this.getChildAt(11);
    // The one lookup beyond those of the Main package's UI_giftCmp; the six before it use the same
    // positions there.
    this.m_icon = this.getChildAt(13);
    uiHooks.translateUI?.(this);
  }
}

export class UI_giftCmp1 extends UiComponent {
  static readonly URL = "ui://gd9uzy5ap15xc";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_giftCmp1 | undefined;

  m_step!: Controller<"missing" | "present">;
  m_text_value!: UiText;
  m_text_desc!: UiText;
  m_btn_get!: UiButton;
  m_icon!: UiLoader;
  m_gameIcon!: UiLoader;

  static createInstance(): UI_giftCmp1 {
    return UiPackage.create("Sidebar", "giftCmp1") as UI_giftCmp1;
  }

  override onConstruct(): void {
    this.m_step = this.getControllerAt(0);
    this.m_text_value = this.getChildAt(3);
    this.m_text_desc = this.getChildAt(4);
    this.m_btn_get = this.getChildAt(5);
    this.m_icon = this.getChildAt(6);
    // At 9 here but at 10 in UI_giftCmp2, although children 3 to 6 match in both. Lookups by
    // number can't be shared between the two.
    this.m_gameIcon = this.getChildAt(9);
    uiHooks.translateUI?.(this);
  }
}

/**
 * Has every field of UI_giftCmp1 plus m_gameName. TypeScript compares classes by shape, so it
 * accepts this one where a UI_giftCmp1 is expected.
 */
export class UI_giftCmp2 extends UiComponent {
  static readonly URL = "ui://gd9uzy5ap15xi";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_giftCmp2 | undefined;

  m_step!: Controller<"missing" | "present">;
  m_text_value!: UiText;
  m_text_desc!: UiText;
  m_btn_get!: UiButton;
  m_icon!: UiLoader;
  m_gameIcon!: UiLoader;
  m_gameName!: UiText;

  static createInstance(): UI_giftCmp2 {
    return UiPackage.create("Sidebar", "giftCmp2") as UI_giftCmp2;
  }

  override onConstruct(): void {
    this.m_step = this.getControllerAt(0);
    this.m_text_value = this.getChildAt(3);
    this.m_text_desc = this.getChildAt(4);
    this.m_btn_get = this.getChildAt(5);
    this.m_icon = this.getChildAt(6);
    this.m_gameIcon = this.getChildAt(10);
    this.m_gameName = this.getChildAt(11);
    uiHooks.translateUI?.(this);
  }
}

/**
 * Has the same shape as the Main package's UI_handcmp, so the compiler won't notice if the wrong
 * one is imported; the URL and the package name passed to create do differ.
 */
export class UI_handcmp extends UiComponent {
  static readonly URL = "ui://gd9uzy5ap15x8";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_handcmp | undefined;

  m_t0!: Transition;

  static createInstance(): UI_handcmp {
    return UiPackage.create("Sidebar", "handcmp") as UI_handcmp;
  }

  override onConstruct(): void {
    this.m_t0 = this.getTransitionAt(0);
    uiHooks.translateUI?.(this);
  }
}

export class UI_FeedReward extends UiComponent {
  static readonly URL = "ui://gd9uzy5agapg11";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_FeedReward | undefined;

  m_img_bg!: UiShape;
  m_btn_test!: UiButton;
  m_btn_get!: UiButton;
  m_txt_time!: UiText;
  m_show!: Transition;
  m_close!: Transition;

  static createInstance(): UI_FeedReward {
    return UiPackage.create("Sidebar", "FeedReward") as UI_FeedReward;
  }

  override onConstruct(): void {
    this.m_img_bg = this.getChildAt(0);
    this.m_btn_test = this.getChildAt(1);
    // Child 2 has no field, and neither do 4 and 5 before m_txt_time.
    this.m_btn_get = this.getChildAt(3);
    this.m_txt_time = this.getChildAt(6);
    // Two separate transitions, m_show at 0 and m_close at 1; swapping the indices would compile,
    // since both have the same type.
    this.m_show = this.getTransitionAt(0);
    this.m_close = this.getTransitionAt(1);
    uiHooks.translateUI?.(this);
  }
}

export class SidebarBinder {
  /**
   * Covers the seven classes above. It doesn't use this, so the bare reference stored below works
   * when called on its own.
   */
  static bindAll(): void {
    registerUiClass(UI_Sidebar.URL, UI_Sidebar);
    registerUiClass(UI_itemDailyReward.URL, UI_itemDailyReward);
    registerUiClass(UI_giftCmp.URL, UI_giftCmp);
    registerUiClass(UI_giftCmp1.URL, UI_giftCmp1);
    registerUiClass(UI_giftCmp2.URL, UI_giftCmp2);
    registerUiClass(UI_handcmp.URL, UI_handcmp);
    registerUiClass(UI_FeedReward.URL, UI_FeedReward);
  }
}

// Stores the function itself, without parentheses; calling it here would register the classes at
// load time and store its undefined result instead.
_packageBinders.set("Sidebar", SidebarBinder.bindAll);
