import { Label, Particles } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { clamp } from "#engine/math";
import { clone, type Node } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { ProgressBar } from "#engine/widgets";
import {
  BUILDING_ID,
  COMMAND_TYPE,
  CONSTANT_NAME,
  ComponentBase,
  Core,
  GameUtil,
  GUIDE_STAGE,
  LAYER,
  type Message,
  type OwedReward,
  UI_PATH,
  Util,
} from "../../core";
import { Finds } from "../prefabs/finds/finds";
import { HINTS } from "./hints";
import type { HuntItem } from "./hunt-item";
import { caughtBy, drawPeople, ROADS, roadOf } from "./roads";

export enum HUNT_STAGE {
  selectRopeNum = 1,
  readyThrowRope,
  startThrowRope,
  startDragRope,
  endDragRope,
}

const RUNNERS = 10;
/** The height to which the rope flies for each road: the position of the hand's bone "p". */
const REACH = [100, 290, 480];
const PEOPLE_SECONDS = 10;
/** Scale of the caught runners, by their number: the more there are, the less space each has. */
const GROWS = { 1: 1.65, 5: 1.2 };
/** How far the hand and the roads move down while the rope is pulled in. */
const SINKS = 200;
const BELOW_ORDER = 50;
/** The hint to pull reappears when the bar falls below this. */
const SLOW = 0.1;
const RESULT_SECONDS = 1;
/** Seconds from the tearing of the rope until it lands. */
const FALLS = 0.35;
/** Seconds until the items appear, if part of the catch runs away first. */
const FLEES = 0.4;
/** Opacity of a road's highlight if the charge doesn't reach it. */
const DIM = 140;
/** Animations for pulling, by the number of items won. */
const PULLS = ["shou", "", "la4", "la3", "la5"];

/** A hunt: the player charges a throw, which determines the road that is hit, then pulls in the catch. */
export class HuntPage extends ComponentBase {
  override buildingId = BUILDING_ID.hunt;
  override bCoverScreen = true;

  huntStage = HUNT_STAGE.selectRopeNum;
  ropeNum: 1 | 5 = 1;
  bIronChain = false;
  bHoldScreen = false;

  #rise = 0;
  #gain = 0;
  #loss = 0;
  #chargeDir = 1;
  #charge = 0;
  #pull = 0;
  #peopleNum = 0;
  #handY = 0;
  #layerY = 0;
  #runners: HuntItem[][] = [];
  #caught: HuntItem[] = [];
  #reward?: OwedReward;

  override initNode(): void {
    for (const key of ["hintNd", "throwProgressNd", "dragProgressNd"]) this.rc.get(key).active = false;
    this.#handY = this.rc.get("handSkel").y;
    this.#layerY = this.rc.get("huntLayer").y;
  }

  override initBtnEvent(): void {
    this.onTap("useIronChainBtn", this.useIronChainBtnEvent);
    this.onTap("openFiveBtn", this.openFiveBtnEvent);
    this.onTap("openOneBtn", this.openOneBtnEvent);
    this.onTap("backBtn", this.closePage);
  }

  override initTouchEvent(): void {
    Util.addTouchEvent(
      this.node,
      { onTouchStart: this.#touchStart, onTouchEnd: this.#touchEnd, bSetEndToCancel: true },
      this,
    );
  }

  override initData(): void {
    this.#rise = Core.config.getConstantConfig(CONSTANT_NAME.HuntStrengthRise);
    [this.#gain, this.#loss] = Core.config
      .getConstantConfig(CONSTANT_NAME.HuntProgressBars)
      .map((hundredths) => hundredths / 100);
  }

  override initView(): void {
    GameUtil.addOrderUi(this.rc.get("orderNd"), this.buildingId);
    Util.playSkel(this.#hand, 0, "idle1", true);
    this.#addRunners();
    this.schedule(() => this.#changePeople(), PEOPLE_SECONDS);
    Core.guide.addFingerClick(GUIDE_STAGE.hunt, this.rc.get("openOneBtn"));
    Util.scaleAct(this.rc.get("useIronChainBtn"), { delta: 0.05, bAutoShow: false });
  }

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.releaseTask) GameUtil.renewOrderUi(this.rc.get("orderNd"), this.buildingId);
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.huntStage === HUNT_STAGE.readyThrowRope && this.bHoldScreen) this.#chargeOn(dt);
    if (this.huntStage === HUNT_STAGE.startDragRope) this.#slacken(dt);
    if (this.huntStage >= HUNT_STAGE.startDragRope) this.#sink(dt);
  }

  override afterClosePage(): void {
    GameUtil.isShowBuildHint();
  }

  /** If the page is closed after the catch was pulled in, the items are paid at once. */
  override onDestroy(): void {
    if (this.#reward) GameUtil.payReward(this.#reward);
    super.onDestroy();
  }

  openOneBtnEvent(): void {
    this.#ready(1);
  }

  openFiveBtnEvent(): void {
    GameUtil.watchAd("五条绳子", () => this.#ready(5));
  }

  useIronChainBtnEvent(): void {
    GameUtil.watchAd("铁链", () => this.#takeChain());
  }

  get #hand(): Skeleton {
    return this.rc.get("handSkel", Skeleton);
  }

  #takeChain(): void {
    this.bIronChain = true;
    this.rc.get("useIronChainBtn").active = false;
    this.#hand.skin = "tielian";
    this.#swing();
  }

  async #addRunners(): Promise<void> {
    const isPerson = drawPeople();
    for (let road = 0; road < ROADS; road++) {
      const ground = this.findNode(this.rc.get("huntLayer"), `huntLayer_${road + 1}`)!;
      const slots = Array.from({ length: RUNNERS }, () => Core.ui.addUI<HuntItem>(ground, "hunt/prefab/HuntItem"));
      const runners = await Promise.all(slots);
      for (const [slot, runner] of runners.entries()) {
        const { width } = runner.node;
        runner.node.setPosition(width * (slot + 0.5) - ground.width / 2, -25);
        runner.init({ data: { bPeople: isPerson(road, slot) } });
      }
      this.#runners[road] = runners;
    }
  }

  #changePeople(): void {
    if (this.huntStage > HUNT_STAGE.readyThrowRope) return;
    const isPerson = drawPeople();
    for (const [road, runners] of this.#runners.entries())
      for (const [slot, runner] of runners.entries()) runner.change(isPerson(road, slot));
  }

  #ready(ropeNum: 1 | 5): void {
    this.ropeNum = ropeNum;
    this.rc.get("btnLayer").active = this.rc.get("useIronChainBtn").active = false;
    this.#showHint(HINTS.charge);
    this.rc.get("throwProgressNd").active = true;
    this.#lightRoads(true);
    this.#showCharge(0);
    this.huntStage = HUNT_STAGE.readyThrowRope;
    this.#swing();
  }

  #swing(): void {
    Util.playSkel(this.#hand, 0, this.ropeNum === 5 ? "idle2" : "idle1", true);
  }

  #showHint(words: string): void {
    this.rc.get("hintNd").active = true;
    this.findComp(this.rc.get("hintNd"), "hint/words", Label)!.text = words;
  }

  #touchStart(): void {
    this.bHoldScreen = true;
  }

  #touchEnd(): void {
    this.bHoldScreen = false;
    if (this.bOnClose) return;
    if (this.huntStage === HUNT_STAGE.readyThrowRope) this.#throw();
    else if (this.huntStage === HUNT_STAGE.startDragRope) this.#drag();
  }

  #chargeOn(dt: number): void {
    const charge = clamp(this.#charge + this.#chargeDir * this.#rise * dt, 0, 1);
    if (charge === 1) this.#chargeDir = -1;
    if (charge === 0) this.#chargeDir = 1;
    this.#showCharge(charge);
  }

  #showCharge(charge: number): void {
    this.#charge = charge;
    this.rc.get("throwProgressSp", ProgressBar).progress = charge;
    const aimed = this.bHoldScreen ? roadOf(charge) : -1;
    for (let road = 0; road < ROADS; road++) this.#lane(road).opacity = road === aimed ? 255 : DIM;
    if (aimed >= 0) this.rc.get("aimNd").y = this.#lane(aimed).y;
    this.rc.get("aimNd").active = aimed >= 0 && this.ropeNum === 1;
  }

  #lane(road: number): Node {
    return this.rc.get(`lane_${road + 1}`);
  }

  #lightRoads(isLit: boolean): void {
    for (let road = 0; road < ROADS; road++) this.#lane(road).active = isLit;
    this.rc.get("aimNd").active = false;
  }

  /** Stops all runners, so that the rope's targets are known, then throws the rope. */
  #throw(): void {
    const road = roadOf(this.#charge);
    this.huntStage = HUNT_STAGE.startThrowRope;
    this.rc.get("hintNd").active = false;
    for (const runner of this.#runners.flat()) runner.stopRun();
    const reach = this.#hand.bone("p");
    if (reach) reach.y = REACH[road];
    this.#caught = caughtBy(this.ropeNum, this.#runners[road] ?? []);
    for (const [index, runner] of this.#caught.entries()) runner.draws(this.#hand, `${this.#endOf(index)}`);
    Core.audio2.playSound(this.bIronChain ? "hunt/audio/chainFlies" : "hunt/audio/ropeFlies");
    Util.playSkel(this.#hand, 0, this.ropeNum === 5 ? "play2" : "play1", false, () => this.#catch());
  }

  /** A single rope uses the middle one of the skeleton's five ends. */
  #endOf(index: number): number {
    return this.ropeNum === 5 ? index + 1 : 3;
  }

  #catch(): void {
    this.rc.get("throwProgressNd").active = false;
    this.#lightRoads(false);
    this.#placePullBar();
    for (const runner of this.#runners.flat()) runner.node.active = this.#caught.includes(runner);
    const distance = REACH[roadOf(this.#charge)] - REACH[0];
    const people = this.#caught.filter((runner, index) =>
      runner.becomeUpright(this.#endOf(index) - 3, this.bIronChain, distance, GROWS[this.ropeNum]),
    );
    this.#peopleNum = people.length;
    this.huntStage = HUNT_STAGE.startDragRope;
    this.#showHint(HINTS.pull);
    Core.audio2.playSound(this.bIronChain ? "hunt/audio/chainCatches" : "hunt/audio/ropeCatches");
    Util.shakeEffectAct(this.findNode("scene")!, { duration: 0.16, shakeEffctCoef: 0.5 });
    this.rc.get("dustNd", Particles).emit(14);
  }

  /** Places the bar below the list of needed items, if there is one. */
  #placePullBar(): void {
    const bar = this.rc.get("dragProgressNd");
    const [order] = this.rc.get("orderNd").children;
    bar.active = true;
    if (order) bar.y = bar.parent!.toLocal(order, order.parent!).y - order.height - BELOW_ORDER;
  }

  #drag(): void {
    this.#showPull(Math.min(1, this.#pull + this.#gain));
    this.rc.get("dustNd", Particles).emit(3);
    Core.audio2.playSound("hunt/audio/tugs");
    const hand = this.rc.get("handSkel");
    stopTweens(hand);
    tween(hand).to(0.04, { scaleX: 1.05, scaleY: 0.95 }).to(0.12, scaled(1), { easing: ease.backOut }).start();
    if (this.#pull < 1) return;
    this.huntStage = HUNT_STAGE.endDragRope;
    this.#getItem();
  }

  #slacken(dt: number): void {
    this.#showPull(Math.max(0, this.#pull - this.#loss * dt));
    this.rc.get("hintNd").active = this.#pull <= SLOW;
  }

  #showPull(pull: number): void {
    this.#pull = pull;
    this.rc.get("dragProgressSp", ProgressBar).progress = pull;
  }

  /** Moves the hand down with each tap. */
  #sink(dt: number): void {
    const hand = this.rc.get("handSkel");
    const sunk = this.#handY - hand.y;
    const by = (SINKS * this.#pull - sunk) * Math.min(1, 14 * dt);
    hand.y -= by;
    this.rc.get("huntLayer").y = this.#layerY - sunk - by;
  }

  #getItem(): void {
    const { ropeNum: ropes, bIronChain } = this;
    const rows = GameUtil.drawHuntCatch({ ropes, bIronChain, peopleNum: this.#peopleNum });
    const isPlain = !bIronChain && this.#peopleNum === 0;
    const pull = isPlain || rows.length === 0 ? PULLS[rows.length] : "";
    if (pull) Util.playSkel(this.#hand, 0, pull, true);
    Core.guide.removeFingerClick(GUIDE_STAGE.hunt);
    this.rc.get("hintNd").active = false;
    if (rows.length > 0) this.#reward = Core.data.owe(rows.map(({ ItemId }) => ({ itemId: ItemId, itemNum: 1 })));
    this.#reveal();
    this.scheduleOnce(() => this.#settle(), RESULT_SECONDS);
  }

  /** Shows the items that were won. Whoever doesn't bring one runs away, people first. */
  #reveal(): void {
    const won = this.#reward?.itemDataArr.length ?? 0;
    const caught = this.#caught.toSorted((one, other) => Number(other.data.bPeople) - Number(one.data.bPeople));
    const fled = caught.slice(0, Math.max(0, caught.length - won));
    this.#release(fled);
    if (!this.#reward) {
      // Still readable in the next hunt, which starts at once.
      const person = fled.find(({ data }) => data.bPeople);
      if (person) Core.dialog.openToast(person.protest);
      this.scheduleOnce(() => Core.audio2.playSound("hunt/audio/misses"), FALLS);
      return;
    }
    const finds = this.rc.get("findsNd", Finds);
    finds.hide(this.#reward.itemDataArr);
    this.scheduleOnce(() => finds.leap(), fled.length > 0 ? FLEES : 0);
  }

  /** Their ropes tear, and they run away. */
  #release(runners: readonly HuntItem[]): void {
    if (runners.length === 0) return;
    Core.audio2.playSound("hunt/audio/snaps");
    Util.shakeEffectAct(this.findNode("scene")!, { duration: 0.25 });
    this.rc.get("dustNd", Particles).emit(30);
    for (const runner of runners) {
      this.#tear(runner.cordPoint);
      runner.escape();
    }
  }

  #tear(knot: Node): void {
    const scraps = this.rc.get("scrapsNd");
    const { x, y } = Util.convertToNodeSpace(knot, scraps.parent!);
    scraps.setPosition(x, y);
    scraps.getComponent(Particles)!.emit(7);
    const star = scraps.parent!.addChild(clone(this.rc.get("snapNd")));
    star.active = true;
    star.setPosition(x, y);
    star.setScale(0.4);
    tween(star)
      .to(0.1, scaled(1.6), { easing: ease.backOut })
      .delay(0.12)
      .to(0.16, { opacity: 0 })
      .call(() => star.destroy())
      .start();
  }

  #settle(): void {
    const reward = this.#reward;
    this.#reward = undefined;
    const restart = () => this.node.isValid && this.#restart();
    if (reward) GameUtil.showReward(reward, { goneCb: restart });
    else restart();
  }

  /** Opens a new page for the next hunt. */
  #restart(): void {
    Core.guide.finishGuide(GUIDE_STAGE.hunt);
    Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.HuntPage, { waits: true, replaces: this });
  }
}
