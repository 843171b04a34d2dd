import { Particles } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { clone } from "#engine/node";
import { ease, stopTweens, tween } from "#engine/time";
import { BUILDING_ID, COMMAND_TYPE, Core, GameUtil, GUIDE_STAGE, LAYER, type Message, UI_PATH, Util } from "../../core";
import { FindsPage, pickInTurn } from "../prefabs/finds/finds-page";
import { Sway } from "../prefabs/street/sway";

const { wish, hunt } = GUIDE_STAGE;
/** Steps of the tutorial: the first free wish, and the last one. */
const [FIRST_WISH, LAST_FREE_WISH] = [1, 4];
/** Position of the hint on the button for the hunt. */
const HINT = { x: -8, y: 62 };
const ROUNDS = { play1: 2, play2: 3 };
/** By the number of searches: colours of the falling leaves, and the sound. */
const LEAVES = [
  ["#ffffff", "#ffe98a", "#d8ffb0"],
  ["#ffb3c8", "#ffd9e4", "#ffffff"],
  ["#ffb03a", "#ff8a5c", "#ffe07a"],
  ["#b8f0ff", "#e2d4ff", "#ffffff"],
];
const SHAKES = ["shakes", "shakes-2", "shakes-3"];
/** Positions on the tree where ribbons are caught, relative to its foot. */
const BRANCHES = [
  { x: -64, y: 520 },
  { x: 118, y: 548 },
  { x: -176, y: 560 },
  { x: 28, y: 610 },
  { x: 206, y: 530 },
  { x: -90, y: 650 },
];

/** The wishing tree, where the player gets items. A button leads to the hunt. */
export class WishPage extends FindsPage {
  override buildingId = BUILDING_ID.wish;
  #blows = 0;

  override initBtnEvent(): void {
    this.onTap("huntBtn", this.huntBtnEvent);
    this.onTap("openFiveBtn", this.openFiveBtnEvent);
    this.onTap("openOneBtn", this.openOneBtnEvent);
    this.onTap("backBtn", this.closePage);
  }

  override initView(): void {
    GameUtil.addOrderUi(this.rc.get("orderNd"), this.buildingId);
    this.rc.get("treeSkel", Skeleton).attach(this.rc.get("hungNd"), "high");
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

  /** Shows an arrow on the button for the hunt, if the hint or an order refers to it. */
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
    if (!this.bFinishPlaySkel) return;
    Core.guide.removeFingerClick(wish);
    this.#wish(0);
  }

  openFiveBtnEvent(): void {
    if (!this.bFinishPlaySkel) return;
    Core.guide.removeFingerClick(wish);
    GameUtil.watchAd("翻个够", () => {
      GameUtil.addTaskItemAdNum();
      this.#wish(1);
    });
  }

  huntBtnEvent(): void {
    if (!GameUtil.isUnlockBuild(BUILDING_ID.hunt)) return;
    Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.HuntPage);
  }

  protected override onSearch(): void {
    this.rc.get("heroSkel", Skeleton).play("cheer", true);
    Core.audio2.playSound(`wish/audio/${pickInTurn(SHAKES, this.searches)}`);
    this.#throwRibbon();
    this.#blows = 0;
  }

  protected override onSearched(): void {
    this.rc.get("heroSkel", Skeleton).play("idle", true);
    this.rc.get("ribbonNd").active = true;
    Core.guide.removeFingerClick(wish);
  }

  protected override onSwing(): void {
    this.#dropLeaves(8);
  }

  protected override onBlow(isLast: boolean): void {
    this.#dropLeaves(isLast ? 30 : 10);
    if (isLast) Core.audio2.playSound("wish/audio/falls");
    else if (this.#blows++ === 0 && this.searches % 3 !== 1) this.#startle();
  }

  #dropLeaves(count: number): void {
    this.rc.get("leavesNd", Particles).emit(count, { colors: pickInTurn(LEAVES, this.searches) });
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

  /** Throws a ribbon onto the tree, which starts to shake. The ribbon stays there. */
  #throwRibbon(): void {
    const [held, tree] = [this.rc.get("ribbonNd"), this.rc.get("hungNd")];
    const from = Util.convertToNodeSpace(held, tree);
    const { x, y } = pickInTurn(BRANCHES, this.searches);
    if (tree.children.length >= BRANCHES.length) tree.children[0].destroy();
    const flying = tree.addChild(clone(held));
    flying.setPosition(from.x, from.y);
    held.active = false;
    tween(flying)
      .to(0.36, { x, angle: -360 })
      .call(() => {
        flying.addComponent(Sway).delay = this.searches;
      })
      .start();
    tween(flying).to(0.36, { y }, { easing: ease.quadOut }).start();
  }

  /** A bird flies out of the leaves, around the tree, and away. */
  #startle(): void {
    const dweller = pickInTurn(this.rc.get("dwellersNd").children, this.searches);
    const side = this.searches % 2 ? 1 : -1;
    stopTweens(dweller);
    Object.assign(dweller, { active: true, x: 60 * side, y: 0, opacity: 255, angle: 0 });
    dweller.setScale(0.5 * side, 0.5);
    Core.audio2.playSound("wish/audio/flutters");
    tween(dweller).to(0.2, { scaleX: side, scaleY: 1 }, { easing: ease.backOut }).start();
    tween(dweller)
      .to(0.8, { x: 260 * -side, angle: 12 * side }, { easing: ease.quadOut })
      .to(0.6, { x: 620 * -side }, { easing: ease.quadIn })
      .call(() => {
        dweller.active = false;
      })
      .start();
    tween(dweller).to(0.35, { y: 210 }, { easing: ease.quadOut }).to(0.3, { y: 170 }).to(0.75, { y: 420 }).start();
  }
}
