import { Label, Sprite } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { Color, type Size } from "#engine/math";
import type { Node } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { Button } from "#engine/widgets";
import { widthOf } from "../../../assets/pieces";
import {
  COIN_TYPE,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  Dao,
  GameUtil,
  GUIDE_STAGE,
  type IdentifyPoolRow,
  type IdentifyTalkRow,
  type ItemRow,
  JADE_TRAIL_TYPE,
  type JadeData,
  type JadeTrailData,
  LAYER,
  MESSAGE_TYPE,
  Util,
} from "../../core";
import type { JadeTableItem, PriceStep } from "./jade-table-item";

const FOLDERS = {
  [JADE_TRAIL_TYPE.jade]: "jade",
  [JADE_TRAIL_TYPE.flaw]: "flaw",
  [JADE_TRAIL_TYPE.crack]: "crack",
};
/** How much larger the red circle is than the mark inside. */
const ROUND = 22;
/** Half the duration of the animation that turns a stone round, and its width when it is seen from the edge. */
const TURN_SECONDS = 0.12;
const EDGE = 0.2;
/** Scale of the buy button before the bargaining is complete. */
const EARLY = 0.78;
/** Colours for a price that is lower or higher than the original one. */
const [FALLEN, RISEN] = ["#8dff9a", "#ff9a8a"];
const [SPEAK_SECONDS, FADE_SECONDS] = [1, 0.5];

type Speaker = "self" | "other";

/**
 * The player discusses marks on a stone to change its price, and buys it. The agreed changes are saved with the stone.
 */
export class JadeBargainPage extends ComponentBase<{ jadeData: JadeData }> {
  override bCoverScreen = true;
  jadeConfig!: IdentifyPoolRow;
  itemConfig!: ItemRow;
  readonly needBargainNum = 2;
  currPrice = 0;
  /** The visible side of the stone. 1: front, -1: back. */
  arrowDir = 1;
  /** Saves the result of the current dialogue. Returns whether the stone can now be bought. */
  dialogCompleteCb: (() => boolean) | null = null;
  dialogNdInitSize!: Size;
  dialogLbInitSize!: Size;
  readonly #marks = new Map<Node, JadeTrailData>();

  override initNode(): void {
    for (const key of ["dialogLayer", "optionBtn", "otherItem"]) this.rc.get(key).active = false;
    this.dialogNdInitSize = sizeOf(this.rc.get("selfDialogNd"));
    this.dialogLbInitSize = sizeOf(this.rc.get("selfDialogLb"));
  }

  override initBtnEvent(): void {
    this.onTap("backBtn", this.closePage);
    this.onTap("buyBtn", this.buyBtnEvent);
    for (const key of ["leftArrowBtn", "rightArrowBtn"]) this.onTap(key, this.arrowBtnEvent);
  }

  override initTouchEvent(): void {
    for (const slot of this.rc.get("trailLayer").children)
      Util.addTouchEvent(slot, { onTouchEnd: () => this.#tapMark(slot) });
  }

  override initData(): void {
    this.jadeConfig = Core.config.getJadeConfig(this.data.jadeData.jadeId)!;
    this.itemConfig = Core.config.getItem(this.jadeConfig.ItemId)!;
    this.currPrice = this.itemConfig.Cost;
  }

  override initView(): void {
    const { Name, Icon } = this.itemConfig;
    Util.loadBundleSpFr(this.rc.get("jadeSp", Sprite), `jade/img/jadeIcon/${Icon}`);
    const nameLb = this.rc.get("jadeNameLb", Label);
    nameLb.text = Name;
    this.rc.get("nameSp").width = widthOf(Name, nameLb.style.size) + 60;
    this.refreshTrail();
    this.recoverPriceTable();
    this.refreshBuyBtnShow();
    this.refreshbargainNumShow();
    this.refreshGuide();
  }

  /** A dialogue that is interrupted by closing the page has no effect. */
  override closePage(): void {
    this.#dropDialogue();
    super.closePage();
  }

  override afterClosePage(): void {
    Core.guide.removeFingerClick(GUIDE_STAGE.jade);
  }

  async recoverPriceTable(): Promise<void> {
    const steps = [...this.data.jadeData.priceCoefArr];
    this.#showPrice();
    for (const index of steps.keys()) await this.#addStep(steps.slice(0, index + 1));
  }

  /** Shows the marks on the visible side. */
  refreshTrail(): void {
    const { jadePos, flawPos, crackPos } = this.data.jadeData.trail;
    const face = this.arrowDir === 1 ? "frontDataArr" : "backDataArr";
    const marks = [jadePos, flawPos, crackPos].flatMap((faces) => faces[face]);
    this.#marks.clear();
    for (const slot of this.rc.get("trailLayer").children) {
      const mark = marks.find(({ posId }) => posId === Util.getNodeId(slot));
      slot.active = mark !== undefined;
      if (!mark) continue;
      this.#marks.set(slot, mark);
      this.#showMark(slot, mark);
    }
    this.#refreshHints();
  }

  /** Resizes the speech bubble to its text. */
  showDialog(item: Node, dialogNd: Node, label: Label, words: string): void {
    const margin = {
      x: this.dialogNdInitSize.width - this.dialogLbInitSize.width,
      y: this.dialogNdInitSize.height - this.dialogLbInitSize.height,
    };
    stopTweens(item);
    item.active = dialogNd.active = true;
    label.fit = "own";
    label.text = words;
    label.layOut();
    if (label.node.width > this.dialogLbInitSize.width) {
      label.fit = "wrap";
      label.node.width = this.dialogLbInitSize.width;
      label.layOut();
    }
    dialogNd.setSize(label.node.width + margin.x, label.node.height + margin.y);
    item.opacity = 255;
    dialogNd.setScale(0.6);
    tween(dialogNd).to(0.2, { scaleX: 1, scaleY: 1 }, { easing: ease.backOut }).start();
  }

  refreshBuyBtnShow(): void {
    const isReady = this.#bargainNum >= this.needBargainNum;
    this.rc.get("buyLb", Label).text = isReady ? "购买" : "提前购买";
    this.rc.get("buyAdIcon").active = !isReady;
    // Small at first, since new players should bargain before they buy.
    const button = this.rc.get("buyBtn");
    stopTweens(button);
    button.setScale(isReady ? 1 : EARLY);
    if (isReady) Util.scaleAct(button, { delta: 0.05 });
  }

  refreshbargainNumShow(): void {
    const missing = this.needBargainNum - this.#bargainNum;
    this.rc.get("descLayer").active = missing > 0;
    this.rc.get("bargainNumLb", Label).text = String(missing);
  }

  async refreshGuide(): Promise<void> {
    if (this.#bargainNum >= this.needBargainNum)
      return Core.guide.addFingerClick(GUIDE_STAGE.jade, this.rc.get("buyBtn"));
    if (!(await this.wait()) || this.bOnClose) return;
    const slot = this.rc.get("trailLayer").children.find((slot) => this.#marks.get(slot)?.bFinished === false);
    const layer = Core.ui.getLayer(LAYER.TOP_LAYER);
    if (!slot || !layer) return;
    const { x, y } = Util.convertToNodeSpace(slot, layer);
    Core.guide.addFingerClick(GUIDE_STAGE.jade, layer, { x: x + 10, y: y - 10 });
  }

  buyBtnEvent(): void {
    if (this.#bargainNum < this.needBargainNum) GameUtil.watchAd("提前购买", () => this.#buy(0));
    else if (Core.coin.isEnough(COIN_TYPE.gold, this.currPrice)) this.#buy(this.currPrice);
    else GameUtil.showMoreGold();
  }

  /** Turns the stone to its other side. */
  arrowBtnEvent(): void {
    this.arrowDir *= -1;
    Core.audio2.playSound("jade/audio/stone");
    const [stone, marks] = [this.rc.get("jadeSp"), this.rc.get("trailLayer")];
    for (const [node, side] of [
      [stone, this.arrowDir],
      [marks, 1],
    ] as const) {
      stopTweens(node);
      node.scaleX = -side;
      tween(node)
        .to(TURN_SECONDS, { scaleX: -side * EDGE }, { easing: ease.sineIn })
        .call(() => {
          node.scaleX = side * EDGE;
        })
        .to(2 * TURN_SECONDS, { scaleX: side }, { easing: ease.backOut })
        .start();
    }
    this.refreshTrail();
    this.refreshGuide();
  }

  get #bargainNum(): number {
    return this.data.jadeData.priceCoefArr.length;
  }

  #tapMark(slot: Node): void {
    const mark = this.#marks.get(slot);
    if (!mark || this.isForbidBtnClick()) return;
    if (this.#bargainNum >= this.needBargainNum) {
      Core.dialog.openToast("可以购买原石了");
      return;
    }
    if (this.#completeDialogue() || mark.bFinished) return;
    const row = Core.config.getJadeTalkConfig(mark.jadeTrailType);
    if (row) this.#haggle(slot, mark, row);
  }

  #haggle(slot: Node, mark: JadeTrailData, { Rise, Talk, NpcTalk }: IdentifyTalkRow): void {
    Core.guide.removeFingerClick(GUIDE_STAGE.jade);
    Core.audio2.playSound("jade/audio/tap");
    const amount = Util.formatNumUnit(Math.abs((this.itemConfig.Cost * Rise) / 100));
    const [layer, self, other] = ["dialogLayer", "selfItem", "otherItem"].map((key) => this.rc.get(key));
    for (const node of [layer, self, other]) stopTweens(node);
    layer.active = true;
    self.active = other.active = false;
    this.dialogCompleteCb = () => this.#record(slot, mark, Rise / 100);
    this.#say(
      "self",
      Talk.replace("%s", () => amount),
    );
    tween(layer)
      .delay(SPEAK_SECONDS)
      .call(() => Util.fadeOutAct(self, { time: FADE_SECONDS }))
      .delay(FADE_SECONDS)
      .call(() =>
        this.#say(
          "other",
          NpcTalk.replace("%s", () => amount),
        ),
      )
      .delay(SPEAK_SECONDS)
      .call(() => this.#completeDialogue())
      .start();
  }

  #say(who: Speaker, words: string): void {
    if (who === "other") this.#react("talk");
    const [item, dialogNd] = [this.rc.get(`${who}Item`), this.rc.get(`${who}DialogNd`)];
    this.showDialog(item, dialogNd, this.rc.get(`${who}DialogLb`, Label), words);
  }

  /** Returns true if the bargaining is now complete. */
  #completeDialogue(): boolean {
    const complete = this.dialogCompleteCb;
    this.dialogCompleteCb = null;
    return complete?.() ?? false;
  }

  #dropDialogue(): void {
    this.dialogCompleteCb = null;
    stopTweens(this.rc.get("dialogLayer"));
  }

  #record(slot: Node, mark: JadeTrailData, rise: number): boolean {
    const steps = this.data.jadeData.priceCoefArr;
    steps.push(rise);
    mark.bFinished = true;
    Core.data.save();
    this.#showPrice();
    this.#addStep([...steps]);
    this.#drawCircle(slot, mark);
    Core.audio2.playSound(`jade/audio/${rise > 0 ? "dearer" : "cheaper"}`);
    this.#react(rise > 0 ? "laugh" : "angry");
    this.refreshBuyBtnShow();
    this.refreshbargainNumShow();
    this.#refreshHints();
    this.refreshGuide();
    return steps.length >= this.needBargainNum;
  }

  /**
   * Marks what can still be discussed. Until the first stone has been bought, badges tell whether it will raise or
   * lower the price.
   */
  #refreshHints(): void {
    const isFirst = !GameUtil.isFinishTask(Dao.jadeGuideTaskId) && !Core.guide.isFinishGuide(GUIDE_STAGE.jade);
    for (const [slot, { bFinished, jadeTrailType }] of this.#marks) {
      const hint = slot.getChildByName("hint")!;
      hint.active = !bFinished && this.#bargainNum < this.needBargainNum;
      const isDearer = jadeTrailType === JADE_TRAIL_TYPE.jade;
      hint.getChildByName("dearer")!.active = isFirst && isDearer;
      hint.getChildByName("cheaper")!.active = isFirst && !isDearer;
      stopTweens(hint);
      hint.setScale(1);
      if (hint.active) Util.scaleAct(hint, { delta: isFirst && isDearer ? 0.06 : 0.16 });
    }
  }

  /** The shopkeeper plays this animation once. */
  #react(motion: string): void {
    const keeper = this.rc.get("keeper", Skeleton);
    keeper.play(motion);
    keeper.onComplete = () => keeper.play("idle", true);
  }

  #showPrice(): void {
    const share = 1 + sum(this.data.jadeData.priceCoefArr);
    this.currPrice = Math.max(0, this.itemConfig.Cost * share);
    const label = this.rc.get("goldLb", Label);
    label.text = Util.formatNumUnit(this.currPrice);
    label.color = Color.from(share < 1 ? FALLEN : share > 1 ? RISEN : "#ffffff");
    stopTweens(label.node);
    label.node.setScale(1.5);
    tween(label.node).to(0.35, scaled(1), { easing: ease.backOut }).start();
  }

  /** Adds the last step to the price chart. */
  async #addStep(steps: readonly number[]): Promise<void> {
    const before = steps.slice(0, -1);
    const data: PriceStep = {
      lastRise: before.at(-1),
      lastTotalRise: sum(before),
      lastDotPosIndex: levelOf(before),
      currRise: steps.at(-1)!,
      currTotalRise: sum(steps),
      currDotPosIndex: levelOf(steps),
      initPrice: this.itemConfig.Cost,
    };
    const item = await Core.ui.addUI<JadeTableItem>(this.rc.get("tableLayout"), "jade/prefab/JadeTableItem");
    item.init({ data });
  }

  async #showMark(slot: Node, { jadeTrailType, trailIconId, bFinished }: JadeTrailData): Promise<void> {
    const circle = slot.getChildByName("redCircle")!;
    circle.active = bFinished;
    circle.getComponent(Sprite)!.fillRange = 1;
    const path = `jade/img/jadeTrail/${FOLDERS[jadeTrailType]}/icon_${trailIconId}`;
    await Util.loadBundleSpFr(slot.getComponent(Sprite)!, path);
    if (!slot.isValid) return;
    const side = Math.max(slot.width, slot.height) + ROUND;
    circle.setSize(side, side);
  }

  #drawCircle(slot: Node, mark: JadeTrailData): void {
    // The stone may have been turned in the meantime.
    if (this.#marks.get(slot) !== mark) return;
    const circle = slot.getChildByName("redCircle")!;
    const sprite = circle.getComponent(Sprite)!;
    circle.active = true;
    sprite.fillRange = 0;
    tween(sprite).to(0.3, { fillRange: 1 }, { easing: ease.sineOut }).start();
  }

  #buy(gold: number): void {
    const { jadeData } = this.data;
    if (jadeData.jadeNum <= 0) return;
    const price = this.currPrice;
    // A late video may end when another page has taken the place of this one.
    if (this.node.isValid) {
      this.#dropDialogue();
      this.rc.get("buyBtn", Button).interactable = false;
    }
    Core.guide.removeFingerClick(GUIDE_STAGE.jade);
    jadeData.jadeNum--;
    Core.coin.modify(COIN_TYPE.gold, -gold);
    const reward = Core.data.owe([{ itemId: this.itemConfig.ItemId, itemNum: 1, itemPrice: price }]);
    Core.audio2.playSound("jade/audio/sold");
    GameUtil.showReward(reward, {
      closeCb: () => {
        if (this.node.isValid) this.closePage();
        Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.finishBuyJade);
      },
    });
  }
}

const sum = (steps: readonly number[]) => steps.reduce((total, step) => total + step, 0);
const levelOf = (steps: readonly number[]) => sum(steps.map((step) => (step > 0 ? 1 : -1)));
const sizeOf = ({ width, height }: Node): Size => ({ width, height });
