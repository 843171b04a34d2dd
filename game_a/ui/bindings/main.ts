// Written by `npm run bindings` from the layouts: change those, not this.

import {
  type Controller,
  registerUiClass,
  type Transition,
  UiButton,
  UiComponent,
  UiLabel,
  type UiList,
  type UiLoader,
  UiPackage,
  type UiPicture,
  type UiShape,
  type UiText,
  type UiTextInput,
  uiHooks,
} from "#engine/ui";
import { _packageBinders } from "./binders";

/**
 * Gives the components of the Main package typed classes, so callers write alert.m_view.m_btn_ok
 * instead of looking children up by index. createInstance asks UiPackage for a component by
 * package and name, and onConstruct fills the m_ fields by position, then calls the translation
 * hook. MainBinder.bindAll hands the classes and their URLs to registerUiClass. The last statement
 * stores that function in _packageBinders without calling it, so loading this module registers
 * nothing yet: the stored function has to be called before instances of these classes are
 * expected.
 */
export class UI_Alert extends UiComponent {
  /**
   * The key bindAll registers this class under. It is static, so it can be read before any
   * instance exists.
   */
  static readonly URL = "ui://qgbta78nirofq";
  /**
   * With declare, these three statics are types only: they emit no JavaScript, so show, hide and
   * inst must be put on the class at run time before use. Without it, a static field could be
   * emitted as undefined and hide a value inherited from the base class.
   */
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  /**
   * Can be undefined, so check it before reaching through it.
   */
  declare static inst: UI_Alert | undefined;

  /**
   * The ! only switches off the compiler's check for an unset field. Until onConstruct has run,
   * nothing is assigned here, although the type says otherwise.
   */
  m_bg!: UiShape;
  /**
   * Naming a class declared further down works because a field's type is erased and never
   * evaluated at run time.
   */
  m_view!: UI_alertCmp;

  static createInstance(): UI_Alert {
    // The cast exists at compile time only: nothing here checks that the created object really is
    // a UI_Alert.
    return UiPackage.create("Main", "Alert") as UI_Alert;
  }

  override onConstruct(): void {
    // Indices are positions in the layout's child list, counted from 0, so adding or moving a
    // child there can shift the numbers after it.
    this.m_bg = this.getChildAt(0);
    this.m_view = this.getChildAt(1);
    // Comes last so that the hook receives a component whose m_ fields are already filled. With no
    // hook set, ?. skips the call and construction simply ends.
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
    // Starts at 2 because children 0 and 1 have no field. A wrong index can go unnoticed: 3 here
    // would make m_txt_title and m_txt_content the same child, and since both are UiText the types
    // would still agree.
    this.m_txt_title = this.getChildAt(2);
    this.m_txt_content = this.getChildAt(3);
    this.m_btn_ok = this.getChildAt(4);
    uiHooks.translateUI?.(this);
  }
}

/**
 * Built on UiLabel rather than UiComponent, so the label's own members are available beside
 * m_closeButton. UI_WindowRes holds one of these as its m_frame.
 */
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
    // Child 1 has no field, hence the jump from 0 to 2.
    this.m_text = this.getChildAt(2);
    // Transitions are numbered apart from children: 0 here is the first transition, not the child
    // already held by m_mask.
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
  /**
   * An instance's transition, unrelated to the static show() declared on the class.
   */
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

  /**
   * The three names are checked by the compiler only and vanish at run time, so after a rename in
   * the layout this type is stale until the bindings are written again.
   */
  m_state!: Controller<"gold" | "diamond" | "energy">;
  m_frame!: UI_frame;
  m_ad!: UiButton;
  m_icon!: UiLoader;
  m_count!: UiText;

  static createInstance(): UI_WindowRes {
    return UiPackage.create("Main", "WindowRes") as UI_WindowRes;
  }

  override onConstruct(): void {
    // Controllers have their own list too, so index 0 here and index 0 on the next line fetch
    // different things.
    this.m_state = this.getControllerAt(0);
    // Typed as UI_frame, so the window's close button is reached as m_frame.m_closeButton; this
    // class has no field of its own for it.
    this.m_frame = this.getChildAt(0);
    this.m_ad = this.getChildAt(1);
    this.m_icon = this.getChildAt(2);
    this.m_count = this.getChildAt(3);
    uiHooks.translateUI?.(this);
  }
}

export class UI_Rank extends UiComponent {
  static readonly URL = "ui://qgbta78nlv4q10";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_Rank | undefined;

  m_bg!: UiShape;
  m_name!: UiText;
  m_btn_close!: UiButton;

  static createInstance(): UI_Rank {
    return UiPackage.create("Main", "Rank") as UI_Rank;
  }

  override onConstruct(): void {
    this.m_bg = this.getChildAt(0);
    // Children 1 and 2 have no field, so the second field already sits at index 3.
    this.m_name = this.getChildAt(3);
    this.m_btn_close = this.getChildAt(4);
    uiHooks.translateUI?.(this);
  }
}

/**
 * An outer layer like UI_Alert: it holds the background and one nested component, so code that
 * reads the form goes through m_view, for example m_view.m_txt_input.
 */
export class UI_Feedback extends UiComponent {
  static readonly URL = "ui://qgbta78nxec61k";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_Feedback | undefined;

  m_img_bg!: UiShape;
  m_view!: UI_feedComp;

  static createInstance(): UI_Feedback {
    return UiPackage.create("Main", "Feedback") as UI_Feedback;
  }

  override onConstruct(): void {
    this.m_img_bg = this.getChildAt(0);
    this.m_view = this.getChildAt(1);
    uiHooks.translateUI?.(this);
  }
}

export class UI_feedComp extends UiComponent {
  static readonly URL = "ui://qgbta78nxec61m";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_feedComp | undefined;

  m_fk!: UiText;
  m_list_tog!: UiList;
  m_des!: UiText;
  /**
   * A UI_TextBtn, so its m_color controller can be reached from here, while m_btn_close is typed
   * as a plain UiButton.
   */
  m_btn_confirm!: UI_TextBtn;
  m_btn_close!: UiButton;
  m_txt_input!: UiTextInput;

  static createInstance(): UI_feedComp {
    return UiPackage.create("Main", "feedComp") as UI_feedComp;
  }

  override onConstruct(): void {
    // Six fields take positions 2, 3, 5, 8, 9 and 10; positions 0, 1, 4, 6 and 7 have none. The
    // layout therefore needs at least eleven children for the last lookup to find one.
    this.m_fk = this.getChildAt(2);
    this.m_list_tog = this.getChildAt(3);
    this.m_des = this.getChildAt(5);
    this.m_btn_confirm = this.getChildAt(8);
    this.m_btn_close = this.getChildAt(9);
    this.m_txt_input = this.getChildAt(10);
    uiHooks.translateUI?.(this);
  }
}

/**
 * Extends UiButton, so it can stand wherever a UiButton is expected and adds only the typed
 * background.
 */
export class UI_btn_text_01 extends UiButton {
  static readonly URL = "ui://qgbta78nohq9a";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_btn_text_01 | undefined;

  m_bg!: UiPicture;

  static createInstance(): UI_btn_text_01 {
    return UiPackage.create("Main", "btn_text_01") as UI_btn_text_01;
  }

  override onConstruct(): void {
    this.m_bg = this.getChildAt(0);
    uiHooks.translateUI?.(this);
  }
}

export class UI_TextBtn extends UiButton {
  static readonly URL = "ui://qgbta78nxec61s";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_TextBtn | undefined;

  /**
   * Lists the same three names as UI_common_btn.m_theme, but each button instance looks up its own
   * controller.
   */
  m_color!: Controller<"gold" | "red" | "wood">;

  static createInstance(): UI_TextBtn {
    return UiPackage.create("Main", "TextBtn") as UI_TextBtn;
  }

  override onConstruct(): void {
    this.m_color = this.getControllerAt(0);
    uiHooks.translateUI?.(this);
  }
}

export class UI_TextBtn2 extends UiButton {
  static readonly URL = "ui://qgbta78nqtv91w";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_TextBtn2 | undefined;

  m_red!: UiShape;

  static createInstance(): UI_TextBtn2 {
    return UiPackage.create("Main", "TextBtn2") as UI_TextBtn2;
  }

  override onConstruct(): void {
    // Children 0 and 1 have no field.
    this.m_red = this.getChildAt(2);
    uiHooks.translateUI?.(this);
  }
}

export class UI_common_btn extends UiButton {
  static readonly URL = "ui://qgbta78naa6y26";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_common_btn | undefined;

  /**
   * Separate from m_type, so the two types allow 3 x 2 = 6 combinations, such as "red" with
   * "priced".
   */
  m_theme!: Controller<"gold" | "red" | "wood">;
  m_type!: Controller<"plain" | "priced">;
  m_count!: UiText;

  static createInstance(): UI_common_btn {
    return UiPackage.create("Main", "common_btn") as UI_common_btn;
  }

  override onConstruct(): void {
    // The two indices must not be swapped: m_theme would then hold the controller meant for
    // "plain" and "priced".
    this.m_theme = this.getControllerAt(0);
    this.m_type = this.getControllerAt(1);
    this.m_count = this.getChildAt(5);
    uiHooks.translateUI?.(this);
  }
}

export class UI_icon_btn_center extends UiButton {
  static readonly URL = "ui://qgbta78naa6y22";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_icon_btn_center | undefined;

  /**
   * The names are strings, not booleans. "off" is truthy, so compare with "on" instead of testing
   * the name directly.
   */
  m_withAD!: Controller<"off" | "on">;

  static createInstance(): UI_icon_btn_center {
    return UiPackage.create("Main", "icon_btn_center") as UI_icon_btn_center;
  }

  override onConstruct(): void {
    this.m_withAD = this.getControllerAt(0);
    uiHooks.translateUI?.(this);
  }
}

export class UI_Main extends UiComponent {
  static readonly URL = "ui://qgbta78nog7p0";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_Main | undefined;

  m_bg!: UiShape;
  m_top!: UiShape;
  m_name!: UiText;
  m_bottom!: UiShape;
  m_btn!: UiButton;
  m_btnSidebar!: UiButton;
  m_btnShortcut!: UiButton;
  m_btn_ad!: UiButton;
  m_btn_rank!: UiButton;
  m_btn_getUserinfo!: UiButton;
  m_avatar!: UiLoader;
  m_userName!: UiText;
  m_btnFeed!: UiButton;
  m_btn_sub1!: UiButton;
  m_btn_testNet!: UiButton;
  m_btn_test!: UiButton;
  m_btn_test1!: UiButton;

  static createInstance(): UI_Main {
    // The first "Main" is the package and the second the component inside it; they just share a
    // name.
    return UiPackage.create("Main", "Main") as UI_Main;
  }

  override onConstruct(): void {
    // The 17 fields take positions 0 to 16 without a gap. A child inserted at 5 in the layout
    // would push m_btnSidebar to 6 and move every later field up by one as well.
    this.m_bg = this.getChildAt(0);
    this.m_top = this.getChildAt(1);
    this.m_name = this.getChildAt(2);
    this.m_bottom = this.getChildAt(3);
    this.m_btn = this.getChildAt(4);
    this.m_btnSidebar = this.getChildAt(5);
    this.m_btnShortcut = this.getChildAt(6);
    this.m_btn_ad = this.getChildAt(7);
    this.m_btn_rank = this.getChildAt(8);
    this.m_btn_getUserinfo = this.getChildAt(9);
    this.m_avatar = this.getChildAt(10);
    this.m_userName = this.getChildAt(11);
    this.m_btnFeed = this.getChildAt(12);
    this.m_btn_sub1 = this.getChildAt(13);
    this.m_btn_testNet = this.getChildAt(14);
    this.m_btn_test = this.getChildAt(15);
    this.m_btn_test1 = this.getChildAt(16);
    uiHooks.translateUI?.(this);
  }
}

export class UI_Game extends UiComponent {
  static readonly URL = "ui://qgbta78nc5141";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_Game | undefined;

  m_text!: UiText;

  static createInstance(): UI_Game {
    return UiPackage.create("Main", "Game") as UI_Game;
  }

  override onConstruct(): void {
    this.m_text = this.getChildAt(0);
    uiHooks.translateUI?.(this);
  }
}

export class UI_TestNet extends UiComponent {
  static readonly URL = "ui://qgbta78nwrwm1x";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_TestNet | undefined;

  m_bg!: UiShape;
  m_btn_getUserinfo!: UiButton;
  m_btn_modifyName!: UiButton;
  m_userName!: UiText;
  m_userNameInput!: UiTextInput;
  m_avatar!: UiLoader;
  m_btn_close!: UiButton;

  static createInstance(): UI_TestNet {
    return UiPackage.create("Main", "TestNet") as UI_TestNet;
  }

  override onConstruct(): void {
    // Positions hold for one layout only: m_btn_getUserinfo is child 1 here but child 9 in
    // UI_Main.
    this.m_bg = this.getChildAt(0);
    this.m_btn_getUserinfo = this.getChildAt(1);
    this.m_btn_modifyName = this.getChildAt(2);
    this.m_userName = this.getChildAt(3);
    this.m_userNameInput = this.getChildAt(4);
    this.m_avatar = this.getChildAt(5);
    this.m_btn_close = this.getChildAt(6);
    uiHooks.translateUI?.(this);
  }
}

export class UI_Sidebar extends UiComponent {
  static readonly URL = "ui://qgbta78nohq96";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_Sidebar | undefined;

  m_img_bg!: UiShape;
  /**
   * This is the UI_giftCmp declared below. The Sidebar package's bindings export their own
   * UI_Sidebar and UI_giftCmp, so a file that uses both modules needs import aliases.
   */
  m_guide!: UI_giftCmp;
  m_btn_back!: UiButton;
  m_btn_feed!: UiButton;

  static createInstance(): UI_Sidebar {
    return UiPackage.create("Main", "Sidebar") as UI_Sidebar;
  }

  override onConstruct(): void {
    this.m_img_bg = this.getChildAt(0);
    this.m_guide = this.getChildAt(3);
    this.m_btn_back = this.getChildAt(4);
    this.m_btn_feed = this.getChildAt(5);
    uiHooks.translateUI?.(this);
  }
}

export class UI_giftCmp extends UiComponent {
  static readonly URL = "ui://qgbta78nohq97";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_giftCmp | undefined;

  /**
   * Three names here, against five for the controller of the same name in the Sidebar package's
   * UI_giftCmp.
   */
  m_step!: Controller<"first" | "second" | "third">;
  m_txt_step2!: UiText;
  m_text_value!: UiText;
  m_text_desc!: UiText;
  m_gameIcon!: UiLoader;
  m_txt_name!: UiText;
  m_btn_get!: UiButton;

  static createInstance(): UI_giftCmp {
    return UiPackage.create("Main", "giftCmp") as UI_giftCmp;
  }

  override onConstruct(): void {
    this.m_step = this.getControllerAt(0);
    this.m_txt_step2 = this.getChildAt(3);
    this.m_text_value = this.getChildAt(6);
    this.m_text_desc = this.getChildAt(7);
    this.m_gameIcon = this.getChildAt(8);
    this.m_txt_name = this.getChildAt(9);
    // Child 10 has no field, so the button is at 11 and not next to m_txt_name at 9.
    this.m_btn_get = this.getChildAt(11);
    uiHooks.translateUI?.(this);
  }
}

export class UI_handcmp extends UiComponent {
  static readonly URL = "ui://qgbta78nohq9c";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_handcmp | undefined;

  m_t0!: Transition;

  static createInstance(): UI_handcmp {
    return UiPackage.create("Main", "handcmp") as UI_handcmp;
  }

  override onConstruct(): void {
    // The transition is the only part exposed; any children have to be looked up by other means.
    this.m_t0 = this.getTransitionAt(0);
    uiHooks.translateUI?.(this);
  }
}

export class MainBinder {
  /**
   * Names each class directly and never uses this, which is why it can be stored and called as a
   * bare function. Each call takes the URL from the class it registers, so the two stay paired. A
   * class left out of this list would keep its types but not be registered here.
   */
  static bindAll(): void {
    registerUiClass(UI_Alert.URL, UI_Alert);
    registerUiClass(UI_alertCmp.URL, UI_alertCmp);
    registerUiClass(UI_frame.URL, UI_frame);
    registerUiClass(UI_Loading.URL, UI_Loading);
    registerUiClass(UI_Toast.URL, UI_Toast);
    registerUiClass(UI_view_toast.URL, UI_view_toast);
    registerUiClass(UI_WindowRes.URL, UI_WindowRes);
    registerUiClass(UI_Rank.URL, UI_Rank);
    registerUiClass(UI_Feedback.URL, UI_Feedback);
    registerUiClass(UI_feedComp.URL, UI_feedComp);
    registerUiClass(UI_btn_text_01.URL, UI_btn_text_01);
    registerUiClass(UI_TextBtn.URL, UI_TextBtn);
    registerUiClass(UI_TextBtn2.URL, UI_TextBtn2);
    registerUiClass(UI_common_btn.URL, UI_common_btn);
    registerUiClass(UI_icon_btn_center.URL, UI_icon_btn_center);
    registerUiClass(UI_Main.URL, UI_Main);
    registerUiClass(UI_Game.URL, UI_Game);
    registerUiClass(UI_TestNet.URL, UI_TestNet);
    registerUiClass(UI_Sidebar.URL, UI_Sidebar);
    registerUiClass(UI_giftCmp.URL, UI_giftCmp);
    registerUiClass(UI_handcmp.URL, UI_handcmp);
  }
}

// Runs when the module is loaded, and has to follow the MainBinder declaration because a class
// can't be read before it is initialised. An import type of this module doesn't load it, so it
// would add no entry.
_packageBinders.set("Main", MainBinder.bindAll);
