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
  type UiPicture,
  type UiSlider,
  type UiText,
  uiHooks,
} from "#engine/ui";
import { _packageBinders } from "./binders";

export class UI_Home extends UiComponent {
  static readonly URL = "ui://45jb2r0etpyd0";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_Home | undefined;

  m_state!: Controller<"buy" | "edit" | "sell" | "intro">;
  m_withMenu!: Controller<"off" | "on">;
  m_withTop!: Controller<"off" | "on">;
  m_sell!: UI_Market;
  m_buy!: UI_Purchase;
  m_edit!: UI_Workshop;
  m_sellTip!: UiComponent;
  m_buy_btn!: UiButton;
  m_edit_btn!: UiButton;
  m_sell_btn!: UiButton;
  m_settings!: UiButton;
  m_rent!: UiLabel;
  m_money!: UiText;
  m_help!: UiButton;
  m_intro!: UI_Intro;
  m_hand!: UiComponent;
  m_text_tip!: UiLabel;

  static createInstance(): UI_Home {
    return UiPackage.create("Kelto", "Home") as UI_Home;
  }

  override onConstruct(): void {
    this.m_state = this.getControllerAt(0);
    this.m_withMenu = this.getControllerAt(1);
    this.m_withTop = this.getControllerAt(2);
    this.m_sell = this.getChildAt(0);
    this.m_buy = this.getChildAt(1);
    this.m_edit = this.getChildAt(2);
    this.m_sellTip = this.getChildAt(3);
    this.m_buy_btn = this.getChildAt(4);
    this.m_edit_btn = this.getChildAt(5);
    this.m_sell_btn = this.getChildAt(6);
    this.m_settings = this.getChildAt(8);
    this.m_rent = this.getChildAt(9);
    this.m_money = this.getChildAt(10);
    this.m_help = this.getChildAt(11);
    this.m_intro = this.getChildAt(13);
    this.m_hand = this.getChildAt(14);
    this.m_text_tip = this.getChildAt(15);
    uiHooks.translateUI?.(this);
  }
}

export class UI_Intro extends UiComponent {
  static readonly URL = "ui://45jb2r0etpyd3k";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_Intro | undefined;

  m_logo!: UiPicture;
  m_light_slot!: UiLoader;
  m_side!: UiComponent;
  m_start!: UiButton;
  m_slot!: UiLoader;
  m_chest!: UiButton;
  m_rank!: UiButton;

  static createInstance(): UI_Intro {
    return UiPackage.create("Kelto", "Intro") as UI_Intro;
  }

  override onConstruct(): void {
    this.m_logo = this.getChildAt(1);
    this.m_light_slot = this.getChildAt(2);
    this.m_side = this.getChildAt(3);
    this.m_start = this.getChildAt(4);
    this.m_slot = this.getChildAt(5);
    this.m_chest = this.getChildAt(6);
    this.m_rank = this.getChildAt(7);
    uiHooks.translateUI?.(this);
  }
}

export class UI_Purchase extends UiComponent {
  static readonly URL = "ui://45jb2r0etpyd3";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_Purchase | undefined;

  m_normal_slot!: UiComponent;
  m_ad_slot!: UiComponent;
  m_stones!: UiComponent;
  m_show_hand!: Transition;
  m_hide_hand!: Transition;

  static createInstance(): UI_Purchase {
    return UiPackage.create("Kelto", "Purchase") as UI_Purchase;
  }

  override onConstruct(): void {
    this.m_normal_slot = this.getChildAt(4);
    this.m_ad_slot = this.getChildAt(5);
    this.m_stones = this.getChildAt(7);
    this.m_show_hand = this.getTransitionAt(0);
    this.m_hide_hand = this.getTransitionAt(1);
    uiHooks.translateUI?.(this);
  }
}

export class UI_Workshop extends UiComponent {
  static readonly URL = "ui://45jb2r0etpyd1";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_Workshop | undefined;

  m_state!: Controller<"show" | "focus" | "make">;
  m_withList!: Controller<"off" | "on">;
  m_is_sp!: Controller<"off" | "on">;
  m_withZoom!: Controller<"off" | "on">;
  m_withSize!: Controller<"off" | "on">;
  m_bg!: UiComponent;
  m_table!: UiComponent;
  m_show_slot!: UiComponent;
  m_end!: UiButton;
  m_mask!: UiComponent;
  m_work_done!: UiButton;
  m_pricing!: UI_pricing;
  m_pricing_sp!: UI_pricing_sp;
  m_jade_make!: UiButton;
  m_jade_list!: UI_jade_list;
  m_work_done_2!: UiButton;
  m_send_make!: UiButton;
  m_work_slot!: UiComponent;
  m_pointer!: UI_pointer;
  m_auction!: UiButton;
  m_slider_size!: UiSlider;
  m_slider_zoom!: UiSlider;
  m_slider!: UiComponent;

  static createInstance(): UI_Workshop {
    return UiPackage.create("Kelto", "Workshop") as UI_Workshop;
  }

  override onConstruct(): void {
    this.m_state = this.getControllerAt(0);
    this.m_withList = this.getControllerAt(1);
    this.m_is_sp = this.getControllerAt(2);
    this.m_withZoom = this.getControllerAt(3);
    this.m_withSize = this.getControllerAt(4);
    this.m_bg = this.getChildAt(1);
    this.m_table = this.getChildAt(2);
    this.m_show_slot = this.getChildAt(3);
    this.m_end = this.getChildAt(4);
    this.m_mask = this.getChildAt(5);
    this.m_work_done = this.getChildAt(6);
    this.m_pricing = this.getChildAt(7);
    this.m_pricing_sp = this.getChildAt(8);
    this.m_jade_make = this.getChildAt(9);
    this.m_jade_list = this.getChildAt(10);
    this.m_work_done_2 = this.getChildAt(11);
    this.m_send_make = this.getChildAt(12);
    this.m_work_slot = this.getChildAt(13);
    this.m_pointer = this.getChildAt(14);
    this.m_auction = this.getChildAt(15);
    this.m_slider_size = this.getChildAt(16);
    this.m_slider_zoom = this.getChildAt(17);
    this.m_slider = this.getChildAt(18);
    uiHooks.translateUI?.(this);
  }
}

export class UI_Market extends UiComponent {
  static readonly URL = "ui://45jb2r0etpyd2";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_Market | undefined;

  m_slots!: UiComponent;
  m_customer!: UI_customer_counter;

  static createInstance(): UI_Market {
    return UiPackage.create("Kelto", "Market") as UI_Market;
  }

  override onConstruct(): void {
    this.m_slots = this.getChildAt(3);
    this.m_customer = this.getChildAt(5);
    uiHooks.translateUI?.(this);
  }
}

export class UI_customer_info extends UiComponent {
  static readonly URL = "ui://45jb2r0etpyd39";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_customer_info | undefined;

  m_withAD!: Controller<"off" | "on">;
  m_info!: UiText;
  m_no!: UiButton;
  m_yes!: UiButton;

  static createInstance(): UI_customer_info {
    return UiPackage.create("Kelto", "customer_info") as UI_customer_info;
  }

  override onConstruct(): void {
    this.m_withAD = this.getControllerAt(0);
    this.m_info = this.getChildAt(1);
    this.m_no = this.getChildAt(2);
    this.m_yes = this.getChildAt(3);
    uiHooks.translateUI?.(this);
  }
}

export class UI_customer_hand extends UiLabel {
  static readonly URL = "ui://45jb2r0eudjh69";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_customer_hand | undefined;

  m_hand!: UiLoader;

  static createInstance(): UI_customer_hand {
    return UiPackage.create("Kelto", "customer_hand") as UI_customer_hand;
  }

  override onConstruct(): void {
    this.m_hand = this.getChildAt(0);
    uiHooks.translateUI?.(this);
  }
}

export class UI_customer_counter extends UiComponent {
  static readonly URL = "ui://45jb2r0exqa66a";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_customer_counter | undefined;

  m_customer_count!: UiText;

  static createInstance(): UI_customer_counter {
    return UiPackage.create("Kelto", "customer_counter") as UI_customer_counter;
  }

  override onConstruct(): void {
    this.m_customer_count = this.getChildAt(3);
    uiHooks.translateUI?.(this);
  }
}

export class UI_priceTag extends UiComponent {
  static readonly URL = "ui://45jb2r0etpyd32";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_priceTag | undefined;

  m_img!: UiComponent;
  m_title!: UiText;

  static createInstance(): UI_priceTag {
    return UiPackage.create("Kelto", "priceTag") as UI_priceTag;
  }

  override onConstruct(): void {
    this.m_img = this.getChildAt(0);
    this.m_title = this.getChildAt(1);
    uiHooks.translateUI?.(this);
  }
}

export class UI_wipTag extends UiComponent {
  static readonly URL = "ui://45jb2r0etpyd33";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_wipTag | undefined;

  m_img!: UiPicture;

  static createInstance(): UI_wipTag {
    return UiPackage.create("Kelto", "wipTag") as UI_wipTag;
  }

  override onConstruct(): void {
    this.m_img = this.getChildAt(0);
    uiHooks.translateUI?.(this);
  }
}

export class UI_pointer extends UiComponent {
  static readonly URL = "ui://45jb2r0eaak95g";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_pointer | undefined;

  m_isDown!: Controller<"off" | "on">;
  m_size!: UiComponent;
  m_t0!: Transition;

  static createInstance(): UI_pointer {
    return UiPackage.create("Kelto", "pointer") as UI_pointer;
  }

  override onConstruct(): void {
    this.m_isDown = this.getControllerAt(0);
    this.m_size = this.getChildAt(0);
    this.m_t0 = this.getTransitionAt(0);
    uiHooks.translateUI?.(this);
  }
}

export class UI_pricing extends UiComponent {
  static readonly URL = "ui://45jb2r0ejrcr6v";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_pricing | undefined;

  m_buy_price!: UiText;
  m_cur_price!: UiText;
  m_profit!: UiText;

  static createInstance(): UI_pricing {
    return UiPackage.create("Kelto", "pricing") as UI_pricing;
  }

  override onConstruct(): void {
    this.m_buy_price = this.getChildAt(4);
    this.m_cur_price = this.getChildAt(5);
    this.m_profit = this.getChildAt(6);
    uiHooks.translateUI?.(this);
  }
}

export class UI_pricing_sp extends UiComponent {
  static readonly URL = "ui://45jb2r0etpyd38";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_pricing_sp | undefined;

  m_buy_price!: UiText;
  m_cur_price!: UiText;
  m_profit!: UiText;

  static createInstance(): UI_pricing_sp {
    return UiPackage.create("Kelto", "pricing_sp") as UI_pricing_sp;
  }

  override onConstruct(): void {
    this.m_buy_price = this.getChildAt(4);
    this.m_cur_price = this.getChildAt(5);
    this.m_profit = this.getChildAt(6);
    uiHooks.translateUI?.(this);
  }
}

export class UI_jade_list extends UiComponent {
  static readonly URL = "ui://45jb2r0etpyd3f";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_jade_list | undefined;

  m_jade_list!: UiList;

  static createInstance(): UI_jade_list {
    return UiPackage.create("Kelto", "jade_list") as UI_jade_list;
  }

  override onConstruct(): void {
    this.m_jade_list = this.getChildAt(2);
    uiHooks.translateUI?.(this);
  }
}

export class UI_jade_item extends UiComponent {
  static readonly URL = "ui://45jb2r0etpyd3e";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_jade_item | undefined;

  m_withAD!: Controller<"off" | "on">;
  m_icon!: UiLoader;

  static createInstance(): UI_jade_item {
    return UiPackage.create("Kelto", "jade_item") as UI_jade_item;
  }

  override onConstruct(): void {
    this.m_withAD = this.getControllerAt(0);
    this.m_icon = this.getChildAt(1);
    uiHooks.translateUI?.(this);
  }
}

export class UI_jade_ctrl extends UiComponent {
  static readonly URL = "ui://45jb2r0etpyd3j";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_jade_ctrl | undefined;

  m_rotate!: UiButton;
  m_scale!: UiButton;
  m_close!: UiButton;
  m_preview!: UiLoader;

  static createInstance(): UI_jade_ctrl {
    return UiPackage.create("Kelto", "jade_ctrl") as UI_jade_ctrl;
  }

  override onConstruct(): void {
    this.m_rotate = this.getChildAt(0);
    this.m_scale = this.getChildAt(1);
    this.m_close = this.getChildAt(2);
    this.m_preview = this.getChildAt(3);
    uiHooks.translateUI?.(this);
  }
}

export class UI_Component1 extends UiComponent {
  static readonly URL = "ui://45jb2r0eudjh62";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_Component1 | undefined;

  m_bar!: UiPicture;

  static createInstance(): UI_Component1 {
    return UiPackage.create("Kelto", "Component1") as UI_Component1;
  }

  override onConstruct(): void {
    this.m_bar = this.getChildAt(0);
    uiHooks.translateUI?.(this);
  }
}

export class UI_WindowAuction extends UiComponent {
  static readonly URL = "ui://45jb2r0eonjo6m";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_WindowAuction | undefined;

  m_hand_1!: UI_customer_hand;
  m_info_1!: UI_customer_info;
  m_hand_2!: UI_customer_hand;
  m_info_2!: UI_customer_info;

  static createInstance(): UI_WindowAuction {
    return UiPackage.create("Kelto", "WindowAuction") as UI_WindowAuction;
  }

  override onConstruct(): void {
    this.m_hand_1 = this.getChildAt(0);
    this.m_info_1 = this.getChildAt(1);
    this.m_hand_2 = this.getChildAt(2);
    this.m_info_2 = this.getChildAt(3);
    uiHooks.translateUI?.(this);
  }
}

export class UI_WindowHelp extends UiComponent {
  static readonly URL = "ui://45jb2r0eonjo6i";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_WindowHelp | undefined;

  m_back!: UiButton;

  static createInstance(): UI_WindowHelp {
    return UiPackage.create("Kelto", "WindowHelp") as UI_WindowHelp;
  }

  override onConstruct(): void {
    this.m_back = this.getChildAt(3);
    uiHooks.translateUI?.(this);
  }
}

export class UI_WindowLose extends UiComponent {
  static readonly URL = "ui://45jb2r0etpyd3c";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_WindowLose | undefined;

  m_ok!: UiButton;
  m_icon!: UiLoader;

  static createInstance(): UI_WindowLose {
    return UiPackage.create("Kelto", "WindowLose") as UI_WindowLose;
  }

  override onConstruct(): void {
    this.m_ok = this.getChildAt(3);
    this.m_icon = this.getChildAt(4);
    uiHooks.translateUI?.(this);
  }
}

export class UI_WindowMoreCustomer extends UiComponent {
  static readonly URL = "ui://45jb2r0ebryz6b";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_WindowMoreCustomer | undefined;

  m_info!: UiText;
  m_ok!: UiButton;

  static createInstance(): UI_WindowMoreCustomer {
    return UiPackage.create("Kelto", "WindowMoreCustomer") as UI_WindowMoreCustomer;
  }

  override onConstruct(): void {
    this.m_info = this.getChildAt(2);
    this.m_ok = this.getChildAt(3);
    uiHooks.translateUI?.(this);
  }
}

export class UI_WindowNoMoney extends UiComponent {
  static readonly URL = "ui://45jb2r0etpyd36";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_WindowNoMoney | undefined;

  m_info!: UiText;
  m_ok!: UiButton;

  static createInstance(): UI_WindowNoMoney {
    return UiPackage.create("Kelto", "WindowNoMoney") as UI_WindowNoMoney;
  }

  override onConstruct(): void {
    this.m_info = this.getChildAt(2);
    this.m_ok = this.getChildAt(3);
    uiHooks.translateUI?.(this);
  }
}

export class UI_WindowSettings extends UiComponent {
  static readonly URL = "ui://45jb2r0eudjh5t";
  declare static show: () => void;
  declare static hide: (dispose?: boolean) => void;
  declare static inst: UI_WindowSettings | undefined;

  m_close!: UiButton;
  m_back!: UiButton;
  m_sfx!: UiSlider;
  m_bgm!: UiSlider;
  m_vibrate!: UiButton;

  static createInstance(): UI_WindowSettings {
    return UiPackage.create("Kelto", "WindowSettings") as UI_WindowSettings;
  }

  override onConstruct(): void {
    this.m_close = this.getChildAt(2);
    this.m_back = this.getChildAt(3);
    this.m_sfx = this.getChildAt(4);
    this.m_bgm = this.getChildAt(5);
    this.m_vibrate = this.getChildAt(6);
    uiHooks.translateUI?.(this);
  }
}

export class KeltoBinder {
  static bindAll(): void {
    registerUiClass(UI_Home.URL, UI_Home);
    registerUiClass(UI_Intro.URL, UI_Intro);
    registerUiClass(UI_Purchase.URL, UI_Purchase);
    registerUiClass(UI_Workshop.URL, UI_Workshop);
    registerUiClass(UI_Market.URL, UI_Market);
    registerUiClass(UI_customer_info.URL, UI_customer_info);
    registerUiClass(UI_customer_hand.URL, UI_customer_hand);
    registerUiClass(UI_customer_counter.URL, UI_customer_counter);
    registerUiClass(UI_priceTag.URL, UI_priceTag);
    registerUiClass(UI_wipTag.URL, UI_wipTag);
    registerUiClass(UI_pointer.URL, UI_pointer);
    registerUiClass(UI_pricing.URL, UI_pricing);
    registerUiClass(UI_pricing_sp.URL, UI_pricing_sp);
    registerUiClass(UI_jade_list.URL, UI_jade_list);
    registerUiClass(UI_jade_item.URL, UI_jade_item);
    registerUiClass(UI_jade_ctrl.URL, UI_jade_ctrl);
    registerUiClass(UI_Component1.URL, UI_Component1);
    registerUiClass(UI_WindowAuction.URL, UI_WindowAuction);
    registerUiClass(UI_WindowHelp.URL, UI_WindowHelp);
    registerUiClass(UI_WindowLose.URL, UI_WindowLose);
    registerUiClass(UI_WindowMoreCustomer.URL, UI_WindowMoreCustomer);
    registerUiClass(UI_WindowNoMoney.URL, UI_WindowNoMoney);
    registerUiClass(UI_WindowSettings.URL, UI_WindowSettings);
  }
}

_packageBinders.set("Kelto", KeltoBinder.bindAll);
