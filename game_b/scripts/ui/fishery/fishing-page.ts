import { Particles, Sprite } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { clone, type Node } from "#engine/node";
import { clock, ease, type PageTimer, scaled, stopTweens, tween } from "#engine/time";
import {
  BUILDING_ID,
  ComponentBase,
  Core,
  type FishRow,
  GameUtil,
  GUIDE_STAGE,
  type OwedReward,
  Util,
} from "../../core";
import { Finds } from "../prefabs/finds/finds";
import { Sway } from "../prefabs/street/sway";
import { type Arc, arcsOf, beyondHeart, isWithin } from "./dial";

const BITE_AFTER = 0.5;
/** Degrees between two items on the hook. */
const FAN = 42;
/** Scale of the items on the hook if there are several. */
const IN_BUNCH = 0.8;
const REEL_SECONDS = 0.3;
/** How far the fish dives when the player misses. */
const DIVE = 130;
/** Height of the fish and half of the dial. */
const ABOVE_DIAL = 430;
/** In automatic play, the pointer first turns by this angle. */
const FIRST_LOOK = 90;

interface Fishing {
  /** 1 after a video. */
  poolId: 0 | 1;
  /** What the video has brought. */
  paid?: { fish: readonly FishRow[]; reward: OwedReward };
}

/**
 * A game of timing: a pointer rotates on a dial. Three taps while it is on a target catch the fish, two misses lose it.
 * After a video it is played automatically.
 */
export class FishingPage extends ComponentBase<Fishing> {
  override buildingId = BUILDING_ID.fishery;
  override bCoverScreen = true;

  needSuccNum = 3;
  currSuccNum = 0;
  needFailNum = 2;
  currFailNum = 0;
  bGameOver = false;
  turnSpeed = 0;
  lineInitHeight = 0;
  nextClickAreaIndex = 0;
  currFishConfigArr: readonly FishRow[] = [];

  #arcs: readonly Arc[] = [];
  #reward?: OwedReward;
  #flash?: PageTimer;

  override initNode(): void {
    this.rc.get("lightSkel").active = false;
    this.lineInitHeight = this.rc.get("lineNd").height;
  }

  /** Reacts when the finger touches the screen, not when it is lifted, since timing matters. */
  override initBtnEvent(): void {
    this.rc.get("sureBtn").on("touch-start", this.sureBtnEvent, this);
  }

  override initData(): void {
    const { poolId, paid } = this.data;
    this.currFishConfigArr = paid?.fish ?? GameUtil.drawFish(poolId);
    this.#reward = paid?.reward;
    this.nextClickAreaIndex = Util.randomInt(0, 3);
  }

  override initView(): void {
    if (this.currFishConfigArr.length === 0) {
      this.closePage();
      return;
    }
    this.rc.get("sureBtn").active = !this.#isPaid;
    this.#layTargets();
    this.#hang();
    this.#cast();
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.bGameOver) return;
    const turn = this.turnSpeed * dt;
    this.rc.get("boatAnchorNd").angle += turn;
    if (this.#isPaid) this.#playItself(turn);
  }

  /** Attaches the line to the rod's tip, and the fish to the line. */
  override lateUpdate(): void {
    const line = this.rc.get("lineNd");
    const tip = this.rc.get("rodSkel", Skeleton).bone("tip");
    if (tip) line.position = line.parent!.toLocal({ x: tip.x, y: tip.y, z: 0 }, tip.space);
    if (!this.#hasEscaped) this.rc.get("fishNd").setPosition(line.x, line.y - line.height);
  }

  /** If the page is closed after the fish was caught, the items are paid at once. */
  override onDestroy(): void {
    Core.audio2.stopEffect("fishery/audio/pulls");
    if (this.#reward) GameUtil.payReward(this.#reward);
    super.onDestroy();
  }

  sureBtnEvent(): void {
    if (!this.isForbidBtnClick()) this.clickSure();
  }

  clickSure(): void {
    if (this.bGameOver) return;
    const { angle } = this.rc.get("boatAnchorNd");
    const arc = this.#arcs.findLastIndex((one) => isWithin(one, angle));
    this.#judge(arc < 0 ? "missNd" : "hitNd", angle);
    if (arc < 0) this.#miss();
    else this.#hit(arc);
  }

  get #isPaid(): boolean {
    return this.data?.poolId === 1;
  }

  get #hasEscaped(): boolean {
    return this.currFailNum >= this.needFailNum;
  }

  #owe(): OwedReward {
    return Core.data.owe(this.currFishConfigArr.map(({ ItemId }) => ({ itemId: ItemId, itemNum: 1 })));
  }

  /** The rarest item determines the size of the targets and the speed. */
  #layTargets(): void {
    const qualityOf = ({ ItemId }: FishRow) => Core.config.getItem(ItemId)?.Quality ?? 0;
    const best = Math.max(...this.currFishConfigArr.map(qualityOf));
    const hardest = this.currFishConfigArr.findLast((row) => qualityOf(row) === best);
    const { Area = 0, Speed = 0 } = hardest ?? {};
    this.turnSpeed = Speed;
    this.#arcs = arcsOf(Area);
    const share = Area / 4 / 360;
    show(this.rc.get("targetAreaLayer"), share);
    show(this.rc.get("edgesNd"), share + EDGE);
  }

  /** Shows the catch on the hook. Several items are spread like a fan. */
  #hang(): void {
    const bunch = this.rc.get("catchNd");
    const [model] = bunch.children;
    const middle = (this.currFishConfigArr.length - 1) / 2;
    for (const [index, { ItemId }] of this.currFishConfigArr.entries()) {
      const caught = bunch.addChild(Object.assign(clone(model), { active: true }));
      caught.angle += FAN * (index - middle);
      if (middle > 0) caught.setScale(IN_BUNCH);
      const icon = caught.getComponentInChildren(Sprite)!;
      icon.getComponent(Sway)!.delay = index * 0.3;
      GameUtil.loadBagItemSpFr(icon, ItemId);
    }
  }

  #cast(): void {
    const line = this.rc.get("lineNd");
    line.height = 0.3 * this.lineInitHeight;
    tween(line).to(BITE_AFTER, { height: this.lineInitHeight }, { easing: ease.quadOut }).start();
    Core.audio2.playSound("fishery/audio/casts");
    this.scheduleOnce(() => this.#bite(), BITE_AFTER);
  }

  #bite(): void {
    if (this.bGameOver) return;
    Core.audio2.playSound("fishery/audio/bites");
    Core.audio2.playSound("fishery/audio/pulls", true);
  }

  #playItself(turn: number): void {
    const pointer = this.rc.get("boatAnchorNd");
    const beyond = beyondHeart(this.#arcs[this.nextClickAreaIndex], pointer.angle, turn);
    if (pointer.angle <= FIRST_LOOK || beyond === null) return;
    pointer.angle -= beyond;
    this.clickSure();
  }

  #hit(arc: number): void {
    this.currSuccNum++;
    const isWon = this.currSuccNum === this.needSuccNum;
    if (isWon) {
      this.#end("鱼锚上了");
      this.#reward ??= this.#owe();
    }
    Core.audio2.playSound(`fishery/audio/hit-${this.currSuccNum}`);
    this.#shine("green", 1.2);
    this.nextClickAreaIndex = [0, 1, 2, 3].filter((other) => other !== arc)[Util.randomInt(0, 2)];
    this.#pull();
    const line = this.rc.get("lineNd");
    stopTweens(line);
    tween(line)
      .to(
        REEL_SECONDS,
        { height: (this.lineInitHeight * (this.needSuccNum - this.currSuccNum)) / this.needSuccNum },
        { easing: ease.backOut },
      )
      .call(() => isWon && this.#land())
      .start();
  }

  #miss(): void {
    this.currFailNum++;
    const isLost = this.#hasEscaped;
    if (isLost) this.#end("鱼跑掉了");
    Core.audio2.playSound(`fishery/audio/${isLost ? "escapes" : "slips"}`);
    Util.shakeEffectAct(this.rc.get("dialNd"), { duration: 0.2, shakeEffctCoef: 0.8 });
    this.#shine("red", 1.1, () => isLost && this.closePage());
    if (isLost) this.#escape();
    else this.#dive();
  }

  /** Marks the position at which the player tapped, since the pointer continues to rotate. */
  #judge(shown: "hitNd" | "missNd", angle: number): void {
    this.rc.get("verdictNd").angle = angle;
    for (const key of ["hitNd", "missNd"]) {
      const mark = this.rc.get(key);
      stopTweens(mark);
      mark.active = key === shown;
      if (!mark.active) continue;
      Object.assign(mark, { angle: -angle, opacity: 255 });
      mark.setScale(0.3);
      tween(mark).to(0.14, scaled(1), { easing: ease.backOut }).delay(0.5).to(0.2, { opacity: 0 }).start();
    }
  }

  /** The fish pulls out some line, then returns to its depth. */
  #dive(): void {
    const line = this.rc.get("lineNd");
    const height = (this.lineInitHeight * (this.needSuccNum - this.currSuccNum)) / this.needSuccNum;
    // On short phones the fish is close above the dial, and must not dive behind it.
    const deepest = line.y - Util.convertToNodeSpace(this.rc.get("dialNd"), line.parent!).y - ABOVE_DIAL;
    stopTweens(line);
    tween(line)
      .to(0.2, { height: Math.max(height, Math.min(height + DIVE, deepest)) }, { easing: ease.quadOut })
      .to(0.5, { height }, { easing: ease.quadInOut })
      .start();
    const fish = this.rc.get("fishNd");
    stopTweens(fish);
    tween(fish).to(0.08, { angle: 30 }).to(0.12, { angle: -26 }).to(0.12, { angle: 18 }).to(0.16, { angle: 0 }).start();
    const rod = this.rc.get("rodSkel", Skeleton);
    const { time } = Util.playSkel(rod, 0, "dips", false);
    this.scheduleOnce(() => rod.animation === "dips" && Util.playSkel(rod, 0, "play1", true), time);
    this.rc.get("bubblesNd", Particles).emit(14);
  }

  #end(words: string): void {
    this.bGameOver = true;
    Core.audio2.stopEffect("fishery/audio/pulls");
    Core.dialog.openToast(words);
  }

  #shine(animation: "green" | "red", scale: number, endCb?: () => unknown): void {
    clock.cancel(this.#flash);
    const light = this.rc.get("lightSkel", Skeleton);
    light.node.setScale(scale);
    this.#flash = Util.playSkel(light, 0, animation, false, () => {
      light.node.active = false;
      endCb?.();
    }).setTimeoutId;
  }

  #pull(): void {
    const rod = this.rc.get("rodSkel", Skeleton);
    const { time } = Util.playSkel(rod, 0, "tug", false);
    this.scheduleOnce(() => rod.animation === "tug" && Util.playSkel(rod, 0, "play1", true), time);
    this.rc.get("bubblesNd", Particles).emit(8);
  }

  /** Shows the caught items when they come out of the water. */
  #land(): void {
    const reward = this.#reward;
    if (!reward) return;
    this.rc.get("fishNd").active = false;
    this.rc.get("splashNd", Particles).emit(40);
    Core.audio2.playSound("fishery/audio/lands");
    const finds = this.rc.get("findsNd", Finds);
    finds.hide(reward.itemDataArr);
    finds.leap();
    Util.playSkel(this.rc.get("rodSkel", Skeleton), 0, "play2", false, () => {
      this.#reward = undefined;
      GameUtil.showReward(reward, { goneCb: () => this.node.isValid && this.closePage() });
      Core.guide.finishGuide(GUIDE_STAGE.fish);
    });
  }

  #escape(): void {
    const fish = this.rc.get("fishNd");
    stopTweens(fish);
    tween(fish).by(0.55, { x: -420, y: -260, angle: -70 }, { easing: ease.quadIn }).start();
    const line = this.rc.get("lineNd");
    stopTweens(line);
    tween(line)
      .to(0.3, { height: 0.25 * this.lineInitHeight }, { easing: ease.backOut })
      .start();
    Util.playSkel(this.rc.get("rodSkel", Skeleton), 0, "slack", false);
    this.rc.get("bubblesNd", Particles).emit(16);
  }
}

/** Width of a target's outline, at both ends together, as a fraction of the dial. */
const EDGE = 0.01;

/** Sets the size of all targets. Fill positions start at the right and increase counter-clockwise. */
function show({ children }: Node, share: number): void {
  for (const [index, arc] of children.entries()) {
    const sprite = arc.getComponent(Sprite)!;
    sprite.fillStart = 0.25 * (index + 1) - share / 2;
    sprite.fillRange = share;
  }
}
