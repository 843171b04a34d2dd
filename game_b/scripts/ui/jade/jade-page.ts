import { Label } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import {
  BUILDING_ID,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  DATA_NAME,
  GameUtil,
  GUIDE_STAGE,
  type IdentifyPoolRow,
  type JadeData,
  LAYER,
  type Message,
  UI_PATH,
  Util,
} from "../../core";
import type { JadeItem } from "./jade-item";
import { createStone, openOffer, renewFree, renewPaid, replenish } from "./offer";

/** The jade stall with three raw stones, which the player can buy. */
export class JadePage extends ComponentBase {
  static Ins: JadePage;

  override buildingId = BUILDING_ID.jade;
  override bCoverScreen = true;
  /** By card. */
  jadeItemTsArr: JadeItem[] = [];
  /** The data of the selected stone. */
  currJadeData: JadeData | null = null;

  override onLoad(): void {
    JadePage.Ins = this;
    super.onLoad();
  }

  override initNode(): void {
    this.rc.get("goodHintLayer").active = false;
  }

  override initBtnEvent(): void {
    this.onTap("backBtn", this.closePage);
    this.onTap("refreshBtn", this.refreshBtnEvent);
    this.onTap("bargainBtn", this.bargainBtnEvent);
  }

  override initData(): void {
    this.initJadeData();
  }

  override initView(): void {
    this.refreshJadeView();
    GameUtil.addOrderUi(this.rc.get("orderNd"), this.buildingId);
    GameUtil.initSecretaryItem(this.rc.get("SecretaryItem"), this.buildingId);
    this.refreshGuide();
  }

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.releaseTask) GameUtil.renewOrderUi(this.rc.get("orderNd"), this.buildingId);
    if (command !== COMMAND_TYPE.finishBuyJade) return;
    if (replenish()) this.#showNewStones();
    this.#react("laugh");
  }

  initJadeData(): void {
    openOffer();
  }

  freeRefreshJadeData(): void {
    renewFree();
  }

  refreshJadeData(): void {
    this.isGoodJade(renewPaid());
  }

  createJadeData(row: IdentifyPoolRow): JadeData {
    return createStone(row);
  }

  refreshJadeView(): void {
    // Stones that aren't in the tables any more are skipped.
    const stones = Core.data.get(DATA_NAME.jadeDataArr).filter(({ jadeId }) => Core.config.getJadeConfig(jadeId));
    for (const [index, card] of this.rc.get("jageItemLayer").children.entries()) {
      card.active = index < stones.length;
      if (!card.active) continue;
      const item = card.getComponent<JadeItem>("JadeItem")!;
      this.jadeItemTsArr[index] = item;
      item.init({ data: { posId: index + 1, jadeData: stones[index] } });
    }
  }

  refreshJadeChecked(posId: number, jadeData: JadeData, row: IdentifyPoolRow): void {
    for (const item of this.jadeItemTsArr) item.refreshJadeChecked(posId);
    this.currJadeData = jadeData;
    this.rc.get("dialogLb", Label).text = row.Text;
    this.#react("talk");
  }

  /** Shows the hint if one of the stones is good. */
  isGoodJade(rows: readonly IdentifyPoolRow[]): void {
    const hint = this.rc.get("goodHintLayer");
    if (rows.some(({ Goods }) => Goods === 1)) Util.fadeInOutAct(hint);
    else hint.active = false;
  }

  refreshGuide(): void {
    Core.guide.addFingerClick(GUIDE_STAGE.jade, this.rc.get("bargainBtn"));
  }

  refreshBtnEvent(): void {
    GameUtil.watchAd("换一批", () => {
      GameUtil.addTaskItemAdNum();
      this.refreshJadeData();
      this.#showNewStones();
    });
  }

  bargainBtnEvent(): void {
    const jadeData = this.currJadeData;
    if (!jadeData) Core.dialog.openToast("请先选择玉石!");
    else if (jadeData.jadeNum <= 0) Core.dialog.openToast("已售罄!");
    else this.#bargain(jadeData);
  }

  #showNewStones(): void {
    Core.audio2.playSound("jade/audio/stones");
    this.refreshJadeView();
    Util.popAct(
      this.jadeItemTsArr.map(({ node }) => node),
      { delay: 0 },
    );
  }

  async #bargain(jadeData: JadeData): Promise<void> {
    Core.guide.removeFingerClick(GUIDE_STAGE.jade);
    const page = await Core.ui.openPage(LAYER.DIALOG_LAYER, UI_PATH.JadeBargainPage);
    const closeCb = () => this.node.isValid && this.refreshGuide();
    if (page) page.init({ data: { jadeData }, closeCb });
    else closeCb();
  }

  /** The shopkeeper plays this animation once. */
  #react(motion: string): void {
    const keeper = this.rc.get("keeper", Skeleton);
    keeper.play(motion);
    keeper.onComplete = () => keeper.play("idle", true);
  }
}
