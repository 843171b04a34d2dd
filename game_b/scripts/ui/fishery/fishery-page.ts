import {
  BUILDING_ID,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  GameUtil,
  GUIDE_STAGE,
  LAYER,
  type Message,
  UI_PATH,
} from "../../core";
import type { FishingPage } from "./fishing-page";

const STAGE = GUIDE_STAGE.fish;

/** The jetty at the lake. The player can fish once for free, or for five items after a video. */
export class FisheryPage extends ComponentBase {
  override buildingId = BUILDING_ID.fishery;
  override bCoverScreen = true;

  override initBtnEvent(): void {
    this.onTap("openOneBtn", this.openOneBtnEvent);
    this.onTap("openFiveBtn", this.openFiveBtnEvent);
    this.onTap("backBtn", this.closePage);
  }

  override initView(): void {
    GameUtil.addOrderUi(this.rc.get("orderNd"), this.buildingId);
    GameUtil.initSecretaryItem(this.rc.get("SecretaryItem"), this.buildingId);
    this.refreshGuide();
  }

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.releaseTask) GameUtil.renewOrderUi(this.rc.get("orderNd"), this.buildingId);
  }

  /** Shows the hint until a needed item has been caught. */
  refreshGuide(): void {
    const hasOne = GameUtil.getTaskItemProgressArr().some(({ currItemNum, needItemNum }) => currItemNum >= needItemNum);
    if (!hasOne) Core.guide.addFingerClick(STAGE, this.rc.get("openOneBtn"));
  }

  openOneBtnEvent(): void {
    this.#fishOnce();
    Core.guide.removeFingerClick(STAGE);
  }

  openFiveBtnEvent(): void {
    GameUtil.watchAd("钓五下", () => {
      GameUtil.addTaskItemAdNum();
      this.#fishFive();
    });
    Core.guide.removeFingerClick(STAGE);
  }

  async #fishOnce(): Promise<void> {
    const page = await Core.ui.openPage<FishingPage>(LAYER.DIALOG_LAYER, UI_PATH.FishingPage);
    page?.init({ data: { poolId: 0 }, closeCb: () => this.node.isValid && this.refreshGuide() });
  }

  /** The fish are paid for, so the player gets them even if the page can't be opened. */
  async #fishFive(): Promise<void> {
    const fish = GameUtil.drawFish(1);
    const reward = Core.data.owe(fish.map(({ ItemId }) => ({ itemId: ItemId, itemNum: 1 })));
    const page = await Core.ui.openPage<FishingPage>(LAYER.DIALOG_LAYER, UI_PATH.FishingPage, { waits: true });
    if (page) page.init({ data: { poolId: 1, paid: { fish, reward } } });
    else GameUtil.showReward(reward);
  }
}
