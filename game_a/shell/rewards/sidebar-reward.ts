import { DATAHelper, Vq } from "../../framework";
import { celebrate } from "./celebrate";
import type { SidebarData } from "./sidebar-data";
import type { SidebarView } from "./sidebar-view";

const FROM_SIDEBAR = "021036";
const LAST_INSTRUCTION = 2;

/** Card and panel of the reward for coming from the host's sidebar, for one opening of the view. It is paid once a day. */
export class SidebarReward {
  constructor(
    private readonly view: SidebarView,
    private readonly data: SidebarData,
  ) {
    const { m_side: card, m_guide: guide } = view.ui;
    card.onClick(() => this.#onCard());
    guide.onClick(() => this.#turnInstruction());
    guide.m_btn_get.onClick(() => this.#onButton());
    if (this.isPaid) this.#show("claimed");
    else if (Vq.platform.enterScene === FROM_SIDEBAR) this.#show("claimable");
    else if (!Vq.platform.hasSidebar) this.#hideCard();
  }

  get isPaid(): boolean {
    return DATAHelper.saveInfo.sidebarReward;
  }

  #show(state: "claimable" | "claimed"): void {
    this.view.ui.m_side.m_state.select(state);
    this.view.ui.m_guide.m_step.select(state);
  }

  /** The card for the shortcut moves to the middle of the page. */
  #hideCard(): void {
    const { m_side: card, m_shortcut: other } = this.view.ui;
    card.visible = false;
    other.setPosition(other.x, (card.y + other.y) / 2);
  }

  #onCard(): void {
    const { m_side: card, m_state: pages } = this.view.ui;
    if (card.m_state.selectedPage === "offer") pages.select("sidebar");
    else if (card.m_state.selectedPage === "claimable") this.#claim();
  }

  #turnInstruction(): void {
    const { m_step: step } = this.view.ui.m_guide;
    if (this.view.isOpened && step.selectedIndex < LAST_INSTRUCTION) step.selectedIndex++;
  }

  #onButton(): void {
    if (this.view.ui.m_guide.m_step.selectedIndex > LAST_INSTRUCTION) {
      this.#claim();
      return;
    }
    Vq.platform.navToSidebar((isVisited) => console.log("跳转成功", isVisited));
    this.view.hide();
  }

  #claim(): void {
    if (this.isPaid) {
      Vq.gui.toast("每天只能领取一次奖励");
      return;
    }
    Object.assign(DATAHelper.saveInfo, { sidebarReward: true, save: true });
    this.data.onReward?.();
    this.#show("claimed");
    celebrate(this.view.ui, this.view.ui.m_side);
  }
}
