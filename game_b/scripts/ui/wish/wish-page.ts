import { Particles } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { clone } from "#engine/node";
import { ease, tween } from "#engine/time";
import {
  BUILDING_ID,
  COMMAND_TYPE,
  Core,
  GameUtil,
  GUIDE_STAGE,
  LAYER,
  type Message,
  UI_PATH,
  UiMessageMgr,
  Util,
} from "../../core";
import { FindsPage } from "../prefabs/finds/finds-page";

const { wish, hunt } = GUIDE_STAGE;
/** Steps of the tutorial: the first free wish, and the last one. */
const [FIRST_WISH, LAST_FREE_WISH] = [1, 4];
/** On the hunt's button. */
const HINT = { x: -8, y: 62 };
const ROUNDS = { play1: 2, play2: 3 };

/** A tree that fulfils wishes. Behind it one goes hunting. */
export class WishPage extends FindsPage {
  override buildingId = BUILDING_ID.wish;

  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.WishPage);
    this.setCenterManager(UiMessageMgr.Ins);
  }

  override initBtnEvent(): void {
    this.rc.get("huntBtn").on("click", this.huntBtnEvent, this);
    this.rc.get("openFiveBtn").on("click", this.openFiveBtnEvent, this);
    this.rc.get("openOneBtn").on("click", this.openOneBtnEvent, this);
    this.rc.get("backBtn").on("click", this.closeBtnEvent, this);
  }

  override initView(): void {
    GameUtil.addOrderUi(this.rc.get("orderNd"), this.buildingId);
    Util.playSkel(this.rc.get("treeSkel", Skeleton), 0, "idle", true);
    GameUtil.isShowBuildHint();
    Core.guide.setGuideStep(wish, FIRST_WISH);
    this.refreshGuide();
  }

  override receiveMessage(message: Message): void {
    super.receiveMessage(message);
    if (message.command === COMMAND_TYPE.refreshGuideStep) this.refreshGuide();
    if (message.command === COMMAND_TYPE.refreshBuildingHint) this.refreshBuildHint(message.data);
  }

  /** The hunt gets an arrow if it is told, and one if an order sits there. */
  refreshBuildHint({ buildingId }: { buildingId?: BUILDING_ID }): void {
    for (const id of [this.#orderedFrom, buildingId]) {
      if (id !== BUILDING_ID.hunt) continue;
      GameUtil.showBuildHintUi(this.rc.get("huntBtn"), id, { bRightDirHint: false, pos: HINT });
    }
  }

  refreshGuide(): void {
    const { guide } = Core;
    if (guide.isSomeGuide(wish) && !guide.isFinishGuide(wish)) this.#guideWish();
    else guide.addFingerClick(hunt, this.rc.get("huntBtn"));
  }

  openOneBtnEvent(): void {
    if (this.isForbidBtnClick() || !this.bFinishPlaySkel) return;
    Core.guide.removeFingerClick(wish);
    this.#wish(0);
  }

  openFiveBtnEvent(): void {
    if (this.isForbidBtnClick() || !this.bFinishPlaySkel) return;
    Core.guide.removeFingerClick(wish);
    GameUtil.watchAd("翻个够", () => {
      GameUtil.addTaskItemAdNum();
      this.#wish(1);
    });
  }

  huntBtnEvent(): void {
    if (this.isForbidBtnClick() || !GameUtil.isUnlockBuild(BUILDING_ID.hunt)) return;
    Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.HuntPage);
  }

  protected override onSearch(): void {
    this.rc.get("heroSkel", Skeleton).play("cheer", true);
    Core.audio2.playSound("wish/audio/shakes");
    this.#throwRibbon();
  }

  protected override onSearched(): void {
    this.rc.get("heroSkel", Skeleton).play("idle", true);
    this.rc.get("ribbonNd").active = true;
    Core.guide.removeFingerClick(wish);
  }

  protected override onSwing(): void {
    this.rc.get("leavesNd", Particles).emit(8);
  }

  protected override onBlow(isLast: boolean): void {
    this.rc.get("leavesNd", Particles).emit(isLast ? 26 : 8);
    if (isLast) Core.audio2.playSound("wish/audio/falls");
  }

  get #orderedFrom(): BUILDING_ID | undefined {
    const order = GameUtil.getUnfinishedMerchantIndent();
    if (order) return Core.config.getMerchantIndentConfig(order.indentId)?.BuildId;
    return GameUtil.isExistRandomIndent() ? GameUtil.getRandomIndent()?.buildingId : undefined;
  }

  #guideWish(): void {
    const { guide } = Core;
    if (!GameUtil.isExistUnfinishedTaskItem(this.buildingId)) guide.finishGuide(wish);
    const hasOne = GameUtil.getTaskItemProgressArr().some(({ currItemNum, needItemNum }) => currItemNum >= needItemNum);
    if (guide.guideStep === FIRST_WISH && !hasOne) guide.addFingerClick(wish, this.rc.get("openOneBtn"));
    if (guide.guideStep > LAST_FREE_WISH) guide.addFingerClick(wish, this.rc.get("openFiveBtn"));
  }

  #wish(pool: 0 | 1): void {
    const animation = pool === 0 ? "play1" : "play2";
    this.search({
      rows: GameUtil.drawWishes(pool),
      skel: "treeSkel",
      animation,
      rounds: ROUNDS[animation],
      closeCb: () => Core.guide.refreshGuideStep(wish),
    });
  }

  /** Onto the tree, which begins to shake as it arrives. */
  #throwRibbon(): void {
    const [held, layer] = [this.rc.get("ribbonNd"), this.rc.get("flyLayer")];
    const { x, y } = Util.convertToNodeSpace(held, layer);
    const flying = layer.addChild(clone(held));
    flying.setPosition(x, y);
    held.active = false;
    tween(flying)
      .to(0.36, { x: x + 210, angle: -330 })
      .start();
    tween(flying)
      .to(0.36, { y: y + 430 }, { easing: ease.quadOut })
      .call(() => flying.destroy())
      .start();
  }
}
