import { Label, Particles, Sprite } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { ease, stopTweens, tween } from "#engine/time";
import { Button } from "#engine/widgets";
import {
  BAG_TYPE,
  BUILDING_ID,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  DATA_NAME,
  GameUtil,
  GUIDE_STAGE,
  ITEM_TYPE,
  LAYER,
  type Message,
  UI_PATH,
  Util,
} from "../../core";
import type { CutStone } from "./jade-slicing-result-page";

const { jadeSlicing, jadeSculpture } = GUIDE_STAGE;
/** Steps of the tutorial. */
const [CHOOSING, CUTTING] = [1, 2];
/** Number of saw sounds, which are played in turn. */
const SAWS = 3;

/** The workshop in which raw stones are cut. */
export class JadeSlicingPage extends ComponentBase {
  override buildingId = BUILDING_ID.jadeSlicing;
  override bCoverScreen = true;
  /** The stone on the workbench. */
  jadeData?: CutStone;
  bOnCuttint = false;

  override initNode(): void {
    this.rc.get("cutterbarSkel").active = true;
    this.#rest();
    this.#clearBench();
  }

  override initBtnEvent(): void {
    this.onTap("addBtn", this.addBtnEvent);
    this.onTap("sureBtn", this.sureBtnEvent);
    this.onTap("backBtn", this.closePage);
  }

  override initData(): void {
    this.initSlicingResidueNum();
  }

  override initView(): void {
    GameUtil.addOrderUi(this.rc.get("orderNd"), this.buildingId);
    GameUtil.initSecretaryItem(this.rc.get("SecretaryItem"), this.buildingId);
    Core.guide.setGuideStep(jadeSlicing, CHOOSING);
    this.refreshGuide();
  }

  override receiveMessage({ command, data }: Message): void {
    if (command === COMMAND_TYPE.refreshGuideStep) this.refreshGuide();
    if (command === COMMAND_TYPE.slicingAddItem) this.addItem(data);
    if (command === COMMAND_TYPE.releaseTask) GameUtil.renewOrderUi(this.rc.get("orderNd"), this.buildingId);
  }

  initSlicingResidueNum(): void {
    GameUtil.getTries(DATA_NAME.slicingNumData);
    this.refreshSureBtn();
  }

  refreshSureBtn(): void {
    const { currNum, maxNum } = GameUtil.getTries(DATA_NAME.slicingNumData);
    this.rc.get("sureLb", Label).text = currNum > 0 ? `切割(${currNum}/${maxNum})` : "补充次数";
    this.rc.get("adIcon").active = currNum <= 0 && !GameUtil.isFreeForTask(this.buildingId);
  }

  refreshGuide(): void {
    if (this.bOnClose) return;
    const { guideStep } = Core.guide;
    const hasStone = GameUtil.holdsType(ITEM_TYPE.jade);
    this.rc.get("sourceNd").active = !hasStone;
    // Without a stone, the tutorial leads out of the page to the market.
    if (guideStep === CHOOSING) Core.guide.addFingerClick(jadeSlicing, this.rc.get(hasStone ? "addBtn" : "backBtn"));
    if (guideStep === CUTTING) Core.guide.addFingerClick(jadeSlicing, this.rc.get("sureBtn"));
    Core.guide.addFingerClick(jadeSculpture, this.rc.get("backBtn"));
  }

  addBtnEvent(): void {
    this.#openBag();
    Core.guide.removeFingerClick(jadeSlicing);
  }

  addItem(data: CutStone): void {
    const { itemData, itemConfig } = data;
    itemData.itemPrice ||= itemConfig.Cost;
    this.jadeData = data;
    this.rc.get("addBtn").active = false;
    const stone = this.rc.get("jadeSp");
    Util.loadBundleSpFr(stone.getComponent(Sprite)!, `jade/img/jadeIcon/${itemConfig.Icon}`, () => this.#drop());
  }

  sureBtnEvent(): void {
    const { currNum } = GameUtil.getTries(DATA_NAME.slicingNumData);
    if (this.rc.get("adIcon").active) GameUtil.watchAd("补充切割次数", () => this.#refill());
    else if (currNum <= 0) this.#refill();
    else if (!this.jadeData) Core.dialog.openToast("请先添加要切割的原石");
    else if (!this.bOnCuttint) this.#cut(this.jadeData);
  }

  #refill(): void {
    GameUtil.refillTries(DATA_NAME.slicingNumData);
    this.refreshSureBtn();
  }

  async #openBag(): Promise<void> {
    const bag = await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.BagPage2);
    bag?.init({ data: { bagType: BAG_TYPE.jade }, closeCb: () => this.node.isValid && this.refreshGuide() });
  }

  #cut(jadeData: CutStone): void {
    this.bOnCuttint = true;
    this.rc.get("sureBtn", Button).interactable = false;
    const count = GameUtil.getTries(DATA_NAME.slicingNumData);
    count.currNum--;
    Core.data.save();
    this.refreshSureBtn();
    const cutter = this.rc.get("cutterbarSkel", Skeleton);
    cutter.onEvent = ({ name }) => (name === "bite" ? this.#bite() : this.#split());
    Util.playSkel(cutter, 0, "play", false, () => this.#showResult(jadeData));
    Core.audio2.playSound(`jadeSlicing/audio/saw-${1 + (count.currNum % SAWS)}`);
    if (Core.guide.guideStep === CUTTING) Core.guide.refreshGuideStep(jadeSlicing);
  }

  async #showResult(jadeData: CutStone): Promise<void> {
    this.#rest();
    if (this.bOnClose) return;
    const page = await Core.ui.openPage(LAYER.DIALOG_LAYER, UI_PATH.JadeSlicingResultPage);
    const closeCb = () => {
      if (!this.node.isValid) return;
      this.#clearBench();
      this.refreshSureBtn();
      this.refreshGuide();
    };
    if (page) page.init({ data: { jadeData }, closeCb });
    else closeCb();
  }

  #rest(): void {
    Util.playSkel(this.rc.get("cutterbarSkel", Skeleton), 0, "idle", true);
  }

  #clearBench(): void {
    this.jadeData = undefined;
    this.bOnCuttint = false;
    this.rc.get("addBtn").active = true;
    this.rc.get("jadeSp").active = this.rc.get("halvesNd").active = false;
    this.rc.get("sureBtn", Button).interactable = true;
  }

  /** The stone drops onto the workbench. */
  #drop(): void {
    if (!this.node.isValid) return;
    const stone = this.rc.get("jadeSp");
    stopTweens(stone);
    const { y } = this.rc.get("addBtn");
    stone.y = y + 90;
    tween(stone)
      .to(0.22, { y }, { easing: ease.quadIn })
      .call(() => Core.audio2.playSound("jadeSlicing/audio/lay"))
      .to(0.07, { scaleX: 1.06, scaleY: 0.93 })
      .to(0.12, { scaleX: 1, scaleY: 1 }, { easing: ease.backOut })
      .start();
  }

  #bite(): void {
    for (const key of ["sparksNd", "dustNd"]) this.rc.get(key, Particles).play();
    Util.shakeEffectAct(this.rc.get("jadeSp"), { duration: 0.6, shakeEffctCoef: 0.5 });
  }

  /** White light appears between the halves. Its colour would reveal the result. */
  #split(): void {
    const [stone, halves] = [this.rc.get("jadeSp"), this.rc.get("halvesNd")];
    const { frame } = stone.getComponent(Sprite)!;
    stone.active = false;
    halves.active = true;
    const [light, ...sides] = halves.children;
    light.setScale(0.2);
    tween(light).to(0.3, { scaleX: 1.5, scaleY: 1.5 }, { easing: ease.quadOut }).start();
    for (const [index, half] of sides.entries()) {
      const side = index === 0 ? -1 : 1;
      half.getComponent(Sprite)!.frame = frame;
      half.x = half.angle = 0;
      tween(half)
        .to(0.3, { x: side * 56, angle: -side * 9 }, { easing: ease.backOut })
        .start();
    }
    Util.shakeEffectAct(this.rc.get("stageNd"), { duration: 0.18, shakeEffctCoef: 0.9 });
  }
}
