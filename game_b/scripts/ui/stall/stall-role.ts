import { type Frame, Sprite } from "#engine/draw";
import { SKELETON, Skeleton } from "#engine/figures";
import { clone } from "#engine/node";
import { pick, tween } from "#engine/time";
import {
  COMMAND_TYPE,
  ComponentBase,
  Core,
  GameUtil,
  GUIDE_STAGE,
  type ItemData,
  type ItemRow,
  MESSAGE_TYPE,
  type Message,
  UI_PATH,
  Util,
} from "../../core";
import { StallPage } from "./stall-page";

const SCREEN = 750;
const LANES = 50;
const SIDE = 292;
/** Where customers stop, relative to the middle. Their bubbles have space beside each other there. */
const PLACES = [-SIDE, -146, 0, 146, SIDE];
/** Height of the bubble's middle above the head. */
const BUBBLE_HEIGHT = 74;
/** Below this fraction of the time left, the ring changes its colour. */
const HURRY_FRACTION = 0.3;
/** Speed of the walking animation that matches the movement. */
const PACE = 1.33;

interface RoleData {
  /** 1: from left to right, 2: from right to left. */
  startDir: number;
  itemData: ItemData | null;
  itemConfig: ItemRow | null;
}

/** A passer-by. Customers stop for a while, and buy when they are tapped. */
export class StallRole extends ComponentBase<RoleData> {
  static override stored = ["progressSpFrArr"];
  /** The customer whose bubble is the target of the tutorial's spotlight. */
  static #spotlit: StallRole | null = null;
  static #count = 0;

  /** Pictures of the ring: normal, and when time runs out. */
  progressSpFrArr: Frame[] = [];
  /** Pixels per second. */
  roleMoveSpeed = 300;
  /** Seconds. */
  maxCountDown = 5;
  currCountDown: number | null = null;
  endX = 0;
  /** The position at which the customer stops; infinite after leaving it. */
  stopX = Number.POSITIVE_INFINITY;
  #wasSpotlit = false;
  /** Tells who came first. */
  readonly #number = ++StallRole.#count;

  override initTouchEvent(): void {
    const bubble = this.rc.get("dialogNd");
    Util.addPressEvent(bubble, () => this.#buy());
  }

  override async initView(): Promise<void> {
    this.node.opacity = 0;
    this.rc.get("dialogNd").active = false;
    if (!(await this.initRole())) return;
    this.node.opacity = 255;
    this.#enter();
  }

  override update(dt: number): void {
    super.update(dt);
    this.refreshCountDown(dt);
  }

  override onDestroy(): void {
    if (StallRole.#spotlit === this) StallRole.#spotlit = null;
    super.onDestroy();
  }

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.refreshGuideStep) this.refreshGuide();
  }

  /** Becomes a random customer. Returns false if there are none, or the page was closed. */
  async initRole(): Promise<boolean> {
    const customers = await Util.loadBundleResDir("stall", "skel/role", SKELETON);
    if (!this.node.isValid || !customers?.length) return false;
    const { node } = this.#skel;
    // One who isn't in the street. If all are, the one who came first is the most likely to have left the screen.
    const cameAt = (customer: unknown) =>
      Math.max(0, ...this.#others.filter((other) => other.#skel.data === customer).map((other) => other.#number));
    const first = Math.min(...customers.map(cameAt));
    this.#skel.data = pick(customers.filter((customer) => cameAt(customer) === first));
    const scale = StallPage.Ins.customerScale;
    node.setScale(scale);
    this.node.setSize(node.width * scale, node.height * scale);
    this.rc.get("dialogNd").y = this.node.height + BUBBLE_HEIGHT;
    return true;
  }

  refreshCountDown(dt: number): void {
    if (this.currCountDown === null || this.#isLesson) return;
    // Somebody else may have bought the last one.
    this.currCountDown = this.data.itemData?.itemNum ? this.currCountDown - dt : -1;
    const left = Math.max(0, this.currCountDown / this.maxCountDown);
    const ring = this.rc.get("frameSp", Sprite);
    ring.fillRange = -left;
    if (left < HURRY_FRACTION) ring.frame = this.progressSpFrArr[1];
    if (this.currCountDown >= 0) return;
    if (StallRole.#spotlit === this) {
      StallRole.#spotlit = null;
      Core.guide.closeGuidePage(GUIDE_STAGE.stall);
    }
    this.moveExist();
  }

  /** Walks on until it is outside the screen. */
  moveExist(): void {
    this.currCountDown = null;
    this.stopX = Number.POSITIVE_INFINITY;
    this.rc.get("dialogNd").active = false;
    Util.removeTouchEvent(this.#skel.node);
    this.#walk(this.endX, () => this.node.destroy());
  }

  refreshGuide(): void {
    const bubble = this.rc.get("dialogNd");
    if (StallRole.#spotlit || this.#wasSpotlit || !bubble.active) return;
    StallRole.#spotlit = this;
    this.#wasSpotlit = true;
    const { guide } = Core;
    guide.openGuidePage(GUIDE_STAGE.stall, bubble);
    if (this.#isLesson) Core.ui.closePage(UI_PATH.BagPage2);
  }

  /** The customer in the tutorial's spotlight waits until the player has sold something. */
  get #isLesson(): boolean {
    const { guide } = Core;
    const isTaught = guide.isSomeGuide(GUIDE_STAGE.stall) && !guide.isFinishGuide(GUIDE_STAGE.stall);
    return isTaught && StallRole.#spotlit === this;
  }

  get #others(): StallRole[] {
    const roles = this.node.parent!.children.map((node) => node.getComponent(StallRole)!);
    return roles.filter((role) => role !== this);
  }

  get #skel(): Skeleton {
    return this.rc.get("roleSkel", Skeleton);
  }

  #enter(): void {
    const { startDir, itemData } = this.data;
    const way = startDir === 1 ? 1 : -1;
    const y = Util.randomInt(0, LANES);
    const beyond = () => (SCREEN + this.node.width) / 2 + Util.randomInt(0, SCREEN);
    this.endX = way * beyond();
    this.node.setPosition(-way * beyond(), y);
    this.node.zIndex = 999 - y;
    this.#skel.node.scaleX *= way;
    if (itemData) this.#walk(this.#freePlace(-way), () => this.#stop(itemData));
    else this.#walk(this.endX, () => this.node.destroy());
  }

  /** A free place, in the left (-1) or right half (1) of the screen if possible; or one that will soon be free. */
  #freePlace(half: number): number {
    const busyFor = (place: number) => {
      const there = this.#others.filter(({ stopX }) => stopX === place);
      return Math.max(0, ...there.map(({ currCountDown, maxCountDown }) => currCountDown ?? 2 * maxCountDown));
    };
    const soonest = Math.min(...PLACES.map(busyFor));
    const free = PLACES.filter((place) => busyFor(place) === soonest);
    // The tutorial's spotlight would be cut off at the sides of the screen.
    const inner = free.filter((place) => Math.abs(place) < SIDE);
    const own = inner.filter((place) => place * half >= 0);
    this.stopX = pick([own, inner, free].find((places) => places.length > 0)!);
    return this.stopX;
  }

  #walk(x: number, arrive: () => void): void {
    this.#skel.timeScale = PACE;
    this.#skel.play("walk", true);
    const seconds = Math.abs(x - this.node.x) / this.roleMoveSpeed;
    tween(this.node).to(seconds, { x }).call(arrive).start();
  }

  #stop({ itemId }: ItemData): void {
    this.#skel.timeScale = 1;
    this.#skel.play("idle", true);
    GameUtil.loadBagItemSpFr(this.rc.get("iconSp", Sprite), itemId);
    const bubble = this.rc.get("dialogNd");
    bubble.active = true;
    Util.popAct([bubble], { delay: 0 });
    // Only now, since passers-by in front of customers must not take their touches.
    Util.addPressEvent(this.#skel.node, () => this.#buy(), bubble);
    Core.audio2.playSound("stall/audio/calls");
    this.currCountDown = this.maxCountDown;
    this.refreshGuide();
  }

  #buy(): void {
    const { itemData } = this.data;
    if (this.currCountDown === null || !itemData) return;
    const { itemId, itemUUID } = itemData;
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.stallSubItem, {
      itemdata: { itemId, itemUUID, itemNum: 1 },
      goldFlyFromNode: this.rc.get("dialogNd"),
      succCb: () => {
        this.#carryAway();
        this.moveExist();
      },
    });
    Core.guide.finishGuide(GUIDE_STAGE.stall);
  }

  /** The customer carries the bought item. */
  #carryAway(): void {
    const bought = clone(this.rc.get("iconSp"));
    bought.setScale(0.8);
    this.#skel.node.addChild(bought);
    this.#skel.attach(bought, "handR");
  }
}
