import { Particles } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { BUILDING_ID, Core, GameUtil, GUIDE_STAGE, UI_PATH, UiMessageMgr, Util } from "../../core";
import { FindsPage } from "../prefabs/finds/finds-page";

const STAGE = GUIDE_STAGE.quarry;
/** Steps of the tutorial. */
const [FIRST_PICK, NOT_FOUND] = [1, 3];
/** The hero wonders where the notebook is. */
const ADVICE = 44;
const ROUNDS = 3;

/** A heap of stones to rummage through. */
export class QuarryPage extends FindsPage {
  override buildingId = BUILDING_ID.quarry;

  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.QuarryPage);
    this.setCenterManager(UiMessageMgr.Ins);
  }

  override initBtnEvent(): void {
    this.rc.get("openOneBtn").on("click", this.openOneBtnEvent, this);
    this.rc.get("openFiveBtn").on("click", this.openFiveBtnEvent, this);
    this.rc.get("closeBtn").on("click", this.closeBtnEvent, this);
  }

  override initView(): void {
    GameUtil.addOrderUi(this.rc.get("orderNd"), this.buildingId);
    Util.playSkel(this.rc.get("pickSkel", Skeleton), 0, "idle", true);
    Core.guide.setGuideStep(STAGE, FIRST_PICK);
    this.refreshGuide();
  }

  refreshGuide(): void {
    const { guide } = Core;
    if (!guide.isSomeGuide(STAGE) || guide.isFinishGuide(STAGE)) return;
    const hasOne = GameUtil.getTaskItemProgressArr().some(({ currItemNum, needItemNum }) => currItemNum >= needItemNum);
    if (guide.guideStep === FIRST_PICK && !hasOne) guide.openGuidePage(STAGE, this.rc.get("openOneBtn"));
    if (guide.guideStep === NOT_FOUND) guide.openGuideDialogue([ADVICE], () => this.#offerFreePick());
  }

  openOneBtnEvent(): void {
    if (this.isForbidBtnClick() || !this.bFinishPlaySkel) return;
    this.#dig(0);
    Core.guide.refreshGuideStep(STAGE);
  }

  openFiveBtnEvent(): void {
    if (this.isForbidBtnClick() || !this.bFinishPlaySkel) return;
    const dig = () => {
      if (this.node.isValid) this.rc.get("adIcon").active = true;
      GameUtil.addTaskItemAdNum();
      this.#dig(1);
      Core.guide.finishGuide(STAGE);
    };
    if (this.rc.get("adIcon").active) GameUtil.watchAd("翻个够", dig);
    else dig();
    Core.guide.refreshGuideStep(STAGE);
  }

  protected override onSwing(): void {
    Core.audio2.playSound("quarry/audio/swings");
  }

  protected override onBlow(isLast: boolean): void {
    Core.audio2.playSound(isLast ? "quarry/audio/bursts" : "quarry/audio/bites");
    this.rc.get("chipsNd", Particles).emit(isLast ? 34 : 9);
    this.rc.get("dustNd", Particles).emit(isLast ? 22 : 7);
    if (isLast) this.rc.get("stonesNd", Particles).emit(12);
    Util.shakeEffectAct(this.rc.get("sceneNd"), { duration: 0.16, shakeEffctCoef: isLast ? 1 : 0.35 });
  }

  #dig(pool: 0 | 1): void {
    this.search({
      rows: GameUtil.drawQuarryFinds(pool),
      skel: "pickSkel",
      animation: pool === 0 ? "play1" : "play2",
      rounds: ROUNDS,
      closeCb: () => this.refreshGuide(),
    });
  }

  /** Once, without a video. The reward dialog may still be closing, or just have opened. */
  #offerFreePick(): void {
    if (!this.node.isValid) return;
    const closeReward = () => Core.ui.closePage(UI_PATH.GetItemPage);
    this.rc.get("adIcon").active = false;
    closeReward();
    this.scheduleOnce(closeReward, 1);
    Core.guide.openGuidePage(STAGE, this.rc.get("openFiveBtn"), undefined, closeReward);
  }
}
