import { assets } from "#engine/assets";
import { Particles, PICTURE } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { ease, stopTweens, tween } from "#engine/time";
import { BUILDING_ID, Core, GameUtil, GUIDE_STAGE, UI_PATH, Util, windowAround } from "../../core";
import { FindsPage, pickInTurn } from "../prefabs/finds/finds-page";

const STAGE = GUIDE_STAGE.quarry;
/** Steps of the tutorial. */
const [FIRST_PICK, NOT_FOUND] = [1, 3];
/** The text in which the hero wonders where the notebook is. */
const ADVICE = 44;
const ROUNDS = 3;
/** The heap changes with each search: its largest stones, and the colours of the fragments. */
const HEAPS = [
  { stones: ["1", "4"], colors: ["#ffffff"] },
  { stones: ["1-sand", "4-sand"], colors: ["#ffe0a8", "#ffffff"] },
  { stones: ["1-slate", "4-slate"], colors: ["#b4d2f2", "#ffffff"] },
  { stones: ["1-moss", "4-moss"], colors: ["#c4e89a", "#ffffff"] },
];
const TURNED = [1, 4];
const BITES = ["bites", "bites-2", "bites-3"];
const BURSTS = ["bursts", "bursts-2"];
/** How far an animal looks out from behind the heap. */
const PEEPS = 118;

/** A heap of stones in which the player searches for items. */
export class QuarryPage extends FindsPage {
  override buildingId = BUILDING_ID.quarry;
  #blows = 0;
  #startled = 0;

  override initBtnEvent(): void {
    this.onTap("openOneBtn", this.openOneBtnEvent);
    this.onTap("openFiveBtn", this.openFiveBtnEvent);
    this.onTap("closeBtn", this.closePage);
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
    const button = this.rc.get("openOneBtn");
    if (guide.guideStep === FIRST_PICK && !hasOne) guide.openGuidePage(STAGE, button, windowAround(button));
    // Later, if the player has refused a video.
    if (guide.guideStep >= NOT_FOUND) guide.openGuideDialogue([ADVICE], () => this.#offerFreePick());
  }

  openOneBtnEvent(): void {
    if (!this.bFinishPlaySkel) return;
    this.#dig(0);
    Core.guide.refreshGuideStep(STAGE);
  }

  openFiveBtnEvent(): void {
    if (!this.bFinishPlaySkel) return;
    const dig = () => {
      this.rc.get("adIcon").active = true;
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
    this.#blows++;
    const { colors } = pickInTurn(HEAPS, this.searches);
    Core.audio2.playSound(
      `quarry/audio/${isLast ? pickInTurn(BURSTS, this.searches) : pickInTurn(BITES, this.#blows)}`,
    );
    // Some blows are stronger.
    const force = this.#blows % 4 === 2 ? 2 : 1;
    this.rc.get("chipsNd", Particles).emit(isLast ? 34 : 9 * force, { colors });
    this.rc.get("dustNd", Particles).emit(isLast ? 22 : 7 * force);
    if (isLast || force > 1) this.rc.get("stonesNd", Particles).emit(isLast ? 12 : 2);
    Util.shakeEffectAct(this.rc.get("sceneNd"), { duration: 0.16, shakeEffctCoef: isLast ? 1 : 0.35 * force });
    if (!isLast && this.#blows % 5 === 4) this.#startle();
  }

  /** Shows the next layer of the heap. */
  protected override async onSearched(): Promise<void> {
    const { stones } = pickInTurn(HEAPS, this.searches);
    const skel = this.rc.get("pickSkel", Skeleton);
    for (const [index, path] of stones.entries()) {
      const frame = await assets.load(PICTURE, `quarry://stone/${path}`);
      if (frame && this.node.isValid) Util.changeSlot({ skel, name: `stone${TURNED[index]}` }, frame);
    }
  }

  /** An animal appears because of the noise. */
  #startle(): void {
    const dweller = pickInTurn(this.rc.get("dwellersNd").children, this.#startled++);
    stopTweens(dweller);
    Object.assign(dweller, { active: true, y: 0 });
    Core.audio2.playSound("quarry/audio/peeps");
    tween(dweller)
      .to(0.18, { y: PEEPS }, { easing: ease.backOut })
      .delay(0.4)
      .to(0.12, { y: 0 })
      .call(() => {
        dweller.active = false;
      })
      .start();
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

  /** Offers one search without a video. The reward dialog may still be open at that time. */
  #offerFreePick(): void {
    if (!this.node.isValid) return;
    const closeReward = () => Core.ui.closePage(UI_PATH.GetItemPage);
    this.rc.get("adIcon").active = false;
    closeReward();
    this.scheduleOnce(closeReward, 1);
    const button = this.rc.get("openFiveBtn");
    Core.guide.openGuidePage(STAGE, button, windowAround(button), closeReward);
  }
}
