import { page } from "#engine/page";
import { clock } from "#engine/time";
import { Vq } from "../../framework";
import { ViewBase } from "../../ui";
import { Sidebar } from "../../ui/bindings";
import { ShortcutReward } from "./shortcut-reward";
import type { SidebarData } from "./sidebar-data";
import { SidebarReward } from "./sidebar-reward";

/** The page to open, by the last digits of the host's launch scene. */
const PAGE_OF_SCENE = { "3041": "subscribe", "1036": "sidebar", "1020": "shortcut" } as const;

interface FeedHost {
  storeFeedData?(feed: object): void;
}

/** The rewards for opening the game from the host's sidebar and for putting it on the home screen. */
export class SidebarView extends ViewBase<Sidebar.UI_Sidebar, SidebarData> {
  #hasShownOverview = false;

  static get instance(): SidebarView {
    return ViewBase._getInstance(SidebarView, Sidebar.UI_Sidebar);
  }

  protected _preShowAnim(): void {
    const { ui } = this;
    const data = this._uiParam!;
    page.setGlobal("sdb", this);
    ui.setPivot(0.5, 0.5);
    ui.m_btn_test.onClick(this.test, this);
    ui.m_btn_back.onClick(this.#close, this);
    ui.m_scribe.visible = false;
    this.#describe(data);
    const rewards = {
      sidebar: new SidebarReward(this, data),
      shortcut: new ShortcutReward(this, data),
      subscribe: null,
    };
    const cameFrom = Object.entries(PAGE_OF_SCENE).find(([end]) => Vq.platform.enterScene.endsWith(end))?.[1];
    if (data.type > 0) ui.m_state.select(data.type);
    else if (this.#hasShownOverview && cameFrom && !rewards[cameFrom]?.isPaid) ui.m_state.select(cameFrom);
    this.#hasShownOverview ||= data.type === 0;
  }

  /** Asks the host to show the game in its feed in ten seconds. */
  test(): void {
    const { bannerIdGame, bannerIdMain } = Vq.platform.config.adConfig;
    const { base } = Vq.platform as { base?: FeedHost };
    console.log(`content id=${bannerIdGame}`);
    for (const [name, contentID] of Object.entries({ storeFeedData: bannerIdGame, "storeFeedData 1": bannerIdMain }))
      base?.storeFeedData?.({
        ...{ scene: 3, contentID, status: 1 },
        ...{ leftValue: "timeStampMs", operator: ">=", rightValue: String(clock.wallTime + 10000) },
        success: (answer: unknown) => console.log(`${name} success`, answer),
        fail: (answer: unknown) => console.log(`${name} fail`, answer),
      });
  }

  #close(): void {
    this.hide();
  }

  #describe({ rewardCount, rewardIcon }: SidebarData): void {
    const { m_side, m_scribe, m_shortcut, m_guide, m_cmpShortcut } = this.ui;
    const { icon, gameName } = Vq.platform.config;
    for (const card of [m_side, m_scribe, m_shortcut]) {
      card.icon = rewardIcon;
      card.m_txt_lv.text = `+${rewardCount}`;
    }
    for (const panel of [m_guide, m_cmpShortcut]) {
      panel.m_icon.url = rewardIcon;
      panel.m_text_value.text = `+${rewardCount}`;
      panel.m_gameIcon.url = icon || "icon";
    }
    m_guide.m_txt_name.text = m_cmpShortcut.m_gameName.text = gameName;
    m_guide.m_txt_step2.text = `2.点击 >> ${gameName} <<`;
  }
}
