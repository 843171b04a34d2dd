import { host } from "#engine/page";
import { CommonSaveData, Vq } from "../../framework";
import type { Sidebar } from "../../ui/bindings";
import { celebrate } from "./celebrate";
import type { SidebarData } from "./sidebar-data";
import type { SidebarView } from "./sidebar-view";

const FROM_SHORTCUT = "1020";

/** Card and panel of the reward for a shortcut on the home screen, for one opening of the view. It is paid once. */
export class ShortcutReward {
  readonly #ui: Sidebar.UI_Sidebar;
  #isCreating = false;

  constructor(
    private readonly view: SidebarView,
    private readonly data: SidebarData,
  ) {
    this.#ui = view.ui;
    this.#ui.m_shortcut.onClick(() => this.#onCard());
    this.#ui.m_cmpShortcut.m_btn_get.onClick(() => this.#onButton());
    if (this.isPaid) this.#ui.m_shortcut.m_state.select("claimed");
    else void this.#lookForShortcut();
  }

  get isPaid(): boolean {
    return CommonSaveData.instance.shortCutReward;
  }

  /** False if the view was closed while the host was still answering. */
  get #isShown(): boolean {
    return this.#ui.isValid && this.view.isOpened;
  }

  async #lookForShortcut(): Promise<void> {
    const { platform } = Vq;
    const exists =
      platform.enterScene.endsWith(FROM_SHORTCUT) || (!host.isIOS && (await platform.hasShortcutInstalled()));
    if (!exists || !this.#isShown || this.isPaid) return;
    this.#ui.m_shortcut.m_state.select("claimable");
    this.#ui.m_cmpShortcut.m_step.select("present");
  }

  #onCard(): void {
    const state = this.#ui.m_shortcut.m_state.selectedPage;
    if (state === "offer") this.#ui.m_state.select("shortcut");
    else if (state === "claimable") this.#claim();
  }

  async #onButton(): Promise<void> {
    if (this.isPaid || this.#isCreating) return;
    if (this.#ui.m_cmpShortcut.m_step.selectedPage === "present") return this.#claim();
    this.#isCreating = true;
    const isCreated = await Vq.platform.createShortcut().finally(() => {
      this.#isCreating = false;
    });
    if (!isCreated || !this.#isShown) return;
    // On iOS the reward is paid only after the game has been started from the shortcut.
    if (host.isIOS) this.view.hide();
    else this.#claim();
  }

  #claim(): void {
    if (this.isPaid) return;
    this.data.onReward?.();
    CommonSaveData.instance.shortCutReward = true;
    CommonSaveData.save();
    this.#ui.m_shortcut.m_state.select("claimed");
    celebrate(this.#ui, this.#ui.m_shortcut);
  }
}
