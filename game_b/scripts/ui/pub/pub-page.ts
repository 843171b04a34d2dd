import { Label, Particles, Sprite } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { Color } from "#engine/math";
import { clone, type Node } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { widthOf } from "../../../assets/pieces";
import {
  BUILDING_ID,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  GameUtil,
  GUIDE_STAGE,
  type ItemRow,
  type Message,
  type OwedReward,
  type PubRow,
  Util,
} from "../../core";
import { type Bout, MAX_TOTAL, throwAgainst } from "./bout";

const STAGE = GUIDE_STAGE.pub;
/** The first host is thrown out just before this task. */
const TASK_OF_SECOND_HOST = 10087;
/**
 * The host's throw in seconds, the number of shakes of the cup, and the seconds from lifting the cup to the result, and
 * from there to the reward.
 */
const [HOST_THROWS, SHAKES, LIFTS, PAYS] = [1, 5, 0.1, 0.5];
/** Nodes that are only visible at certain times. */
const MOMENTS = [
  "btnLayer1",
  "btnLayer2",
  "sureBtn",
  "bankerDiceLayer",
  "selfDiceLayer",
  "diceBase",
  "diceLidSkel",
] as const;
/** Random offset of the player's dice from their positions. */
const SCATTER = 15;
/** Look of the dice before the throw: dark, so that nobody counts them. */
const WAITING = { color: Color.from("#a58bb4"), size: 0.84 };

/** A game of dice against the pub's host for a prize. Both have six dice. */
export class PubPage extends ComponentBase {
  override buildingId = BUILDING_ID.pub;
  override bCoverScreen = true;
  currPubConfigArr: PubRow[] = [];
  itemConfig?: ItemRow;
  bankerTotalCount = 0;
  currSelfDiceLayer?: Node;
  /** Whether the cup covers the player's dice. */
  bOnSelfPlay = false;
  /** A prize that was won, but not shown yet. */
  #reward?: OwedReward;

  override initBtnEvent(): void {
    this.onTap("sureBtn", this.sureBtnEvent);
    this.onTap("play3Btn", this.play3BtnEvent);
    this.onTap("play2Btn", this.play2BtnEvent);
    this.onTap("changeBtn", this.changeBtnEvent);
    this.onTap("playBtn", this.playBtnEvent);
    this.onTap("backBtn", this.closePage);
  }

  override initView(): void {
    this.isShowSomeUI();
    this.initGame();
    GameUtil.addOrderUi(this.rc.get("orderNd"), this.buildingId);
    this.refreshGuide();
  }

  override receiveMessage({ command }: Message): void {
    if (!this.bFinishInit) return;
    if (command === COMMAND_TYPE.refreshGuideStep) this.refreshGuide();
    if (command === COMMAND_TYPE.startDialogue) this.#showAll(false);
    if (command === COMMAND_TYPE.endDialogue) this.#showAll(true);
    if (command !== COMMAND_TYPE.releaseTask) return;
    this.isShowSomeUI();
    this.initItem("any");
    GameUtil.renewOrderUi(this.rc.get("orderNd"), this.buildingId);
  }

  /** If the page is closed after a winning throw, the prize is paid at once. */
  override onDestroy(): void {
    if (this.#reward) GameUtil.payReward(this.#reward);
    super.onDestroy();
  }

  /** Shows the host of the current part of the story. */
  isShowSomeUI(): void {
    const isGone = GameUtil.isUnlockTask(TASK_OF_SECOND_HOST);
    this.rc.get("roleSkel_1").active = !isGone;
    this.rc.get("roleSkel_2").active = isGone;
  }

  /** Starts a new game. The prize stays the same unless `draw` requests another one. */
  initGame(draw?: "any" | "needed"): void {
    this.currSelfDiceLayer?.destroy();
    this.#say("如果你赢了我，我就把这个给你");
    this.#show("btnLayer1");
    this.initItem(draw);
  }

  initItem(draw?: "any" | "needed"): void {
    const before = this.itemConfig;
    this.currPubConfigArr = [GameUtil.offeredPrize(draw)];
    this.itemConfig = Core.config.getItem(this.currPubConfigArr[0].ItemId)!;
    const { ItemId, Name } = this.itemConfig;
    this.rc.get("itemNameLb", Label).text = Name;
    this.rc.get("itemPlateNd").width = widthOf(Name, 28) + 40;
    GameUtil.loadBagItemSpFr(this.rc.get("itemIconSp", Sprite), ItemId);
    this.rc.get("taskSignNd").active = GameUtil.isLacking(ItemId);
    if (before && before !== this.itemConfig) Util.popAct([this.rc.get("itemNd")]);
  }

  refreshGuide(): void {
    const { guide } = Core;
    if (this.rc.get("btnLayer1").active) guide.addFingerClick(STAGE, this.rc.get("playBtn"));
    if (!this.rc.get("btnLayer2").active) return;
    guide.addFingerClick(STAGE, this.rc.get("play3Btn"));
    // The first change of the prize is free.
    if (guide.isSomeGuide(STAGE) && !guide.isFinishGuide(STAGE)) this.rc.get("play3BtnAdIcon").active = false;
  }

  playBtnEvent(): void {
    if (!this.rc.get("btnLayer1").active) return;
    this.#show("btnLayer2", "bankerDiceLayer");
    const [least, most] = Core.config.getConstantConfig("PubBossDiceRoll");
    this.bankerTotalCount = Util.randomInt(least, most);
    for (const die of this.rc.get("bankerDiceLayer").children) {
      this.findNode(die, "diceSp")!.active = false;
      Util.playSkel(this.findComp(die, "diceSkel", Skeleton)!, 0, "play", true);
    }
    Core.audio2.playSound("pub/audio/dieRolls");
    this.refreshGuide();
    this.scheduleOnce(() => this.#showHostThrow(), HOST_THROWS);
  }

  play2BtnEvent(): void {
    if (this.#mayShake) this.selfPlay();
  }

  play3BtnEvent(): void {
    if (!this.#mayShake) return;
    const mark = this.rc.get("play3BtnAdIcon");
    const shake = () => {
      mark.active = true;
      this.selfPlay(true);
      Core.guide.finishGuide(STAGE);
    };
    if (mark.active) GameUtil.watchAd("摇最大", shake);
    else shake();
  }

  /** Replaces the prize by one that the player needs. */
  changeBtnEvent(): void {
    GameUtil.watchAd("换一个", () => {
      GameUtil.addTaskItemAdNum();
      this.initItem("needed");
    });
  }

  sureBtnEvent(): void {
    this.initGame();
    this.refreshGuide();
  }

  /** The result is determined when the throw starts. A prize is recorded as an owed reward at that moment. */
  async selfPlay(isForMost = false): Promise<void> {
    const bout = throwAgainst(this.bankerTotalCount, isForMost);
    if (bout.isWon) this.#reward = this.#owePrize();
    this.rc.get("btnLayer2").active = false;
    if (!(await this.#moveCup("gaishang"))) return;
    Core.audio2.playSound("pub/audio/rattles");
    this.currSelfDiceLayer?.destroy();
    this.bOnSelfPlay = true;
    this.rc.get("diceBase").active = false;
    if (!(await this.#moveCup("play", SHAKES))) return;
    Core.audio2.playSound("pub/audio/cupLifts");
    this.bOnSelfPlay = false;
    this.selfRandomDice(bout.total);
    this.#moveCup("dakai");
    if (await this.wait(LIFTS)) this.refreshSelfDice(bout);
  }

  refreshSelfDice({ isWon, total }: Bout): void {
    Core.dialog.openToast(`${total}点，你${isWon ? "赢" : "输"}了`);
    this.#host.play(isWon ? "surprised" : "laugh", !isWon);
    if (isWon) {
      this.#celebrate();
      this.scheduleOnce(() => this.getItem(), PAYS);
    } else {
      Core.audio2.playSound(this.rc.get("roleSkel_1").active ? "pub/audio/laughs-1" : "pub/audio/laughs-2");
      this.rc.get("sureBtn").active = true;
    }
  }

  /** Shows dice with this total. Their positions vary, and one of the places stays empty. */
  selfRandomDice(total: number, isWaiting = false): void {
    this.currSelfDiceLayer?.destroy();
    const model = this.rc.get("selfDiceLayer");
    const layer = model.parent!.addChild(clone(model), model.siblingIndex + 1);
    this.currSelfDiceLayer = layer;
    layer.active = this.rc.get("diceBase").active = !this.bOnSelfPlay;
    const dice = [...layer.children];
    dice.splice(Util.randomInt(0, dice.length - 1), 1)[0].active = false;
    for (const die of dice) {
      die.x += Util.randomInt(-SCATTER, SCATTER);
      die.y += Util.randomInt(-SCATTER, SCATTER);
      if (!isWaiting) continue;
      die.getComponent(Sprite)!.color = WAITING.color;
      die.setScale(WAITING.size);
    }
    this.#showValues(dice, total);
  }

  getItem(): void {
    const reward = this.#reward!;
    this.#reward = undefined;
    const closeCb = () => {
      if (!this.node.isValid) return;
      this.initGame("needed");
      this.refreshGuide();
    };
    GameUtil.showReward(reward, { closeCb });
  }

  get #host(): Skeleton {
    return this.rc.get(this.rc.get("roleSkel_1").active ? "roleSkel_1" : "roleSkel_2", Skeleton);
  }

  get #mayShake(): boolean {
    return this.rc.get("btnLayer2").active;
  }

  #owePrize(): OwedReward {
    return Core.data.owe([{ itemId: this.itemConfig!.ItemId, itemNum: 1 }]);
  }

  #show(...shown: (typeof MOMENTS)[number][]): void {
    for (const key of MOMENTS) this.rc.get(key).active = shown.includes(key);
  }

  /** During dialogues the pub is hidden, and the district below is visible. */
  #showAll(isShown: boolean): void {
    this.rc.get("view").visible = this.rc.get("ui").visible = isShown;
    this.bCoverScreen = isShown;
    Core.ui.refreshCovered();
  }

  #say(words: string): void {
    const bubble = this.rc.get("dialogNd");
    this.rc.get("dialogLb", Label).text = words;
    stopTweens(bubble);
    bubble.setScale(0.7);
    tween(bubble).to(0.2, scaled(1), { easing: ease.backOut }).start();
    this.#host.play("idle", true);
    this.#host.say(words, 1.2);
  }

  #showHostThrow(): void {
    const dice = this.rc.get("bankerDiceLayer").children;
    for (const die of dice) this.findNode(die, "diceSkel")!.active = false;
    this.#showValues(
      dice.map((die) => this.findNode(die, "diceSp")!),
      this.bankerTotalCount,
    );
    Core.audio2.playSound("pub/audio/dieRolls");
    this.#say(`我${this.bankerTotalCount}点，看你了~`);
    this.selfRandomDice(Util.randomInt(6, MAX_TOTAL), true);
  }

  #showValues(dice: readonly Node[], total: number): void {
    for (const [index, value] of Util.getRandomDiceArr(total).entries()) {
      const die = dice[index];
      const { scaleX } = die;
      Util.loadBundleSpFr(die.getComponent(Sprite)!, `pub/img/dice/icon_${value}`);
      die.active = true;
      die.setScale(scaleX * 1.18);
      tween(die).to(0.16, scaled(scaleX), { easing: ease.backOut }).start();
    }
  }

  #moveCup(animation: string, rounds = 1): Promise<boolean> {
    const cup = this.rc.get("diceLidSkel", Skeleton);
    cup.onEvent = () => Core.audio2.playSound("pub/audio/cupLands");
    const { time } = Util.playSkel(cup, 0, animation, rounds > 1);
    return this.wait(time * rounds);
  }

  /** The prize flies from the bar; then the reward dialog opens. */
  #celebrate(): void {
    this.rc.get("sparksNd", Particles).emit(16 + 10 * (this.itemConfig?.Quality ?? 0));
    const layer = this.rc.get("flyLayer");
    const icon = this.rc.get("itemIconSp");
    const { x, y } = Util.convertToNodeSpace(icon, layer);
    const flying = layer.addChild(clone(icon));
    flying.setPosition(x, y);
    icon.active = false;
    tween(flying)
      .to(PAYS, { x: 0, y: y - 240, scaleX: 1.7, scaleY: 1.7, angle: 360 }, { easing: ease.quadInOut })
      .delay(0.3)
      .call(() => {
        flying.destroy();
        icon.active = true;
      })
      .start();
  }
}
