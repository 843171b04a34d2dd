import { Particles } from "#engine/draw";
import { capturing, type Touch } from "#engine/input";
import { clamp, type Point } from "#engine/math";
import type { Node } from "#engine/node";
import { ease, stopTweens, tween } from "#engine/time";
import {
  type AREA_TYPE,
  BGM_TYPE,
  type BUILDING_ID,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  DATA_NAME,
  GAME_ID,
  GameUtil,
  GUIDE_STAGE,
  type ItemData,
  LAYER,
  MESSAGE_TYPE,
  type Message,
  SFX_TYPE,
  TASK_TYPE,
  UI_PATH,
  Util,
} from "../../../core";
import { celebrate, showClosed } from "./building-look";
import { Daylight } from "./daylight";
import { Throw } from "./throw";

/** Positions of hints and bubbles, relative to the anchor of a node with this key. */
export interface BuildingPlace {
  node: string;
  hint: Point & { node?: string; isMirrored?: boolean };
  buy?: Point;
  earnings?: Point;
}

export type BuildingPlaces = Partial<Record<BUILDING_ID, BuildingPlace>>;

const TAP_REACH = 5;
const GLIDE_SECONDS = 0.45;
/** If the story has sent the player here, the camera shows the whole street in this time. */
const REVEAL_SECONDS = 3.2;
/** Minimum distance of hints from the sides of the screen; buildings are scrolled in completely. */
const SIDE_ROOM = 130;
const MERCHANT_HINT = { x: 25, y: 170 };

/** The base of districts: a street that can be scrolled, with buildings that open their pages. */
export abstract class StreetPage extends ComponentBase {
  override bCoverScreen = true;
  abstract readonly area: AREA_TYPE;
  abstract readonly places: BuildingPlaces;
  /** What happens when the player taps these nodes of the street. */
  abstract readonly taps: Readonly<Record<string, () => unknown>>;

  /** How far the finger has moved since it touched a building. */
  touchDelta = { x: 0, y: 0 };
  /** Whether the street scrolls to the next hint. */
  #followsHint = true;
  readonly #goals = new Set<string>();
  #hasLooked = false;
  #isAwaited = false;

  override initNode(): void {
    Core.audio.playMusic(BGM_TYPE.bgm, true);
    Core.audio.stopEffect(SFX_TYPE.wind);
    // Looked up first, since arriving here finishes the task.
    this.#isAwaited = this.#task?.type === TASK_TYPE.goSomeBuild && this.#task.BuildId === this.buildingId;
  }

  override initTouchEvent(): void {
    const handlers = {
      onTouchStart: this.#press,
      onTouchMove: this.#drag,
      onTouchEnd: this.#lift,
      onTouchCancel: ({ currentTarget }: Touch) => Util.btnUpAct(currentTarget),
    };
    const signs = new Set(this.#allPlaces.flatMap(([, { hint }]) => hint.node ?? []));
    const buildings = [...this.rc.get("buildingLayer").children, ...[...signs].map((key) => this.rc.get(key))];
    for (const building of buildings) Util.addTouchEvent(building, handlers, this);
    this.rc.get("map").on(capturing("touch-start"), () => stopTweens(this.rc.get("street")), this);
  }

  override initData(): void {
    Core.data.set(DATA_NAME.goOutArea, { value: this.area });
  }

  override initView(): void {
    this.node.getComponent(Daylight)!.onChange = () => this.refreshPlaces();
    GameUtil.addMenu(this.node, this.area);
    this.showGameplay();
    GameUtil.showDialogue();
    this.refreshNpcShow();
    this.refreshPlaces();
    this.addBuildEarningItem();
    this.schedule(GameUtil.refreshBuildEarningTime, 1);
    this.refreshGuide();
  }

  override update(dt: number): void {
    super.update(dt);
    GameUtil.cloudMoveAct(this.rc.get("cloudLayer"));
  }

  override receiveMessage({ command, data }: Message): void {
    if (!this.bFinishInit) return;
    switch (command) {
      case COMMAND_TYPE.refreshGuideStep:
        this.refreshGuide();
        break;
      case COMMAND_TYPE.releaseGameplay:
        this.showGameplay(data);
        break;
      case COMMAND_TYPE.refreshBuildingHint:
        this.refreshPlaces();
        this.refreshBuildHint(data.buildingId);
        break;
      case COMMAND_TYPE.finishContract:
        this.#open(data);
        break;
    }
  }

  /** Called when the street becomes visible. */
  comeBack(): void {
    this.#followsHint = true;
    this.refreshNpcShow();
    GameUtil.showDialogue();
    GameUtil.isFinishGoSomeBuildTask(this.buildingId);
    this.refreshPlaces();
    this.refreshGuide();
  }

  abstract refreshGuide(): void;

  isClosed(buildingId: BUILDING_ID): boolean {
    return !GameUtil.isUnlockBuild(buildingId, false) && !this.#isForSale(buildingId);
  }

  /** Override it to show which buildings are closed. */
  refreshPlaces(): void {
    const { color } = this.node.getComponent(Daylight)!;
    for (const [id, { node }] of this.#allPlaces) showClosed(this.rc.get(node), this.isClosed(id), color);
  }

  refreshNpcShow(): void {
    const hasOrder = GameUtil.isExistUnfinishedMerchantIndent() || GameUtil.isUnlockRandomIndent();
    this.rc.get("npc").active = hasOrder && !GameUtil.isShowRefuge();
  }

  /** Marks the building where the story continues, the merchant if he has an order, and buildings with needed items. */
  refreshBuildHint(buildingId?: BUILDING_ID): void {
    const order = this.#order;
    if (order) {
      GameUtil.showBuildHintUi(this.rc.get("npc"), order.buildingId, { pos: MERCHANT_HINT });
      const lacks = order.items.some(({ itemId, itemNum }) => Core.data.getItem(itemId).itemNum < itemNum);
      if (lacks && order.buildingId !== buildingId) this.#hintAt(order.buildingId);
    }
    const hinted = this.#hintAt(buildingId);
    if (this.#followsHint) this.#follow(hinted);
    this.#followsHint = false;
  }

  /** Opens the contract for a building, if the open task is to buy it. */
  showGameplay({ gameId }: { gameId?: GAME_ID } = { gameId: this.#task?.GameId }): void {
    if (gameId !== GAME_ID.buyBuild) return;
    const buildingId = this.#task?.BuildId as BUILDING_ID;
    const place = this.places[buildingId];
    if (place?.buy) GameUtil.showBuyHintUi(this.rc.get(place.node), buildingId, { pos: place.buy });
    else Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.removeBuyHintUI);
  }

  /** Adds the bubble with earned gold to one building, or to all. */
  addBuildEarningItem(buildingId?: BUILDING_ID): void {
    const earning = this.#allPlaces.filter(([, { earnings }]) => earnings);
    const one = earning.filter(([id]) => id === buildingId);
    for (const [id, { node, earnings }] of one.length > 0 ? one : earning)
      GameUtil.addBuildEarningItem(this.rc.get(node), id, earnings);
  }

  npcClickEvent(): void {
    const isStory = GameUtil.isExistUnfinishedMerchantIndent();
    this.openWindow(isStory ? UI_PATH.MerchantPage : UI_PATH.MerchantPage2);
  }

  openWindow(path: string): void {
    Core.ui.openPage(LAYER.WINDOW_LAYER, path);
  }

  /** Opens the page of a building if that is unlocked. */
  enter(buildingId: BUILDING_ID, path: string): void {
    if (GameUtil.isUnlockBuild(buildingId, true, true)) this.openWindow(path);
  }

  /** Shows the tutorial's finger or spotlight on a node, and scrolls to it. */
  pointAt(key: string, stage: GUIDE_STAGE, { pos, isSpotlight = false }: { pos?: Point; isSpotlight?: boolean } = {}) {
    if (!Core.guide.isSomeGuide(stage) || Core.guide.isFinishGuide(stage)) return;
    // The sign at a building that is for sale leads the player then.
    if (this.#forSale && !isSpotlight) return;
    const node = this.rc.get(key);
    const frame = node.getChildByName("frame");
    if (isSpotlight || this.#isNewGoal(GUIDE_STAGE[stage])) this.lookAt(frame ?? node);
    if (isSpotlight) Core.guide.openGuidePage(stage, frame ?? node, frame ?? undefined);
    else Core.guide.addFingerClick(stage, node, pos);
  }

  /**
   * Scrolls until the node, or a point of it, is clearly visible. When the page opens, the street is there from the
   * start.
   */
  lookAt(node: Node, spot: Point = { x: 0, y: 0 }): void {
    const street = this.rc.get("street");
    const screenWidth = this.rc.get("map").width;
    const { x } = street.toLocal(spot, node);
    const reach = Math.max(0, screenWidth / 2 - Math.max(SIDE_ROOM, node.width / 2 + 20));
    const limit = (street.width - screenWidth) / 2;
    const target = clamp(clamp(street.x, -x - reach, -x + reach), -limit, limit);
    stopTweens(street);
    this.rc.get("map", Throw).halt();
    const isReveal = this.#isAwaited && !this.#hasLooked;
    if (isReveal) street.x = target > 0 ? -limit : limit;
    const seconds = isReveal ? REVEAL_SECONDS : GLIDE_SECONDS;
    if (isReveal || this.#hasLooked) tween(street).to(seconds, { x: target }, { easing: ease.sineInOut }).start();
    else street.x = target;
    this.#hasLooked = true;
  }

  get #task() {
    const task = GameUtil.getUnfinishedTask();
    return task && Core.config.getTaskConfig(task.taskId);
  }

  get #allPlaces(): [BUILDING_ID, BuildingPlace][] {
    return Object.entries(this.places).map(([id, place]) => [Number(id) as BUILDING_ID, place]);
  }

  /** The items that the merchant wants, and their building. */
  get #order(): { buildingId: BUILDING_ID; items: ItemData[] } | undefined {
    const story = GameUtil.getUnfinishedMerchantIndent();
    const row = story && Core.config.getMerchantIndentConfig(story.indentId);
    if (row) return { buildingId: row.BuildId, items: row.Request.map(([itemId, itemNum]) => ({ itemId, itemNum })) };
    const random = GameUtil.isExistRandomIndent() ? GameUtil.getRandomIndent() : null;
    return random ? { buildingId: random.buildingId, items: random.itemDataArr } : undefined;
  }

  #isForSale(buildingId: BUILDING_ID): boolean {
    return this.#task?.GameId === GAME_ID.buyBuild && this.#task.BuildId === buildingId;
  }

  get #forSale(): BuildingPlace | undefined {
    return this.#allPlaces.find(([id]) => this.#isForSale(id))?.[1];
  }

  /** Scrolls to the building that is for sale, or to the hint. */
  #follow(hinted?: Node): void {
    const forSale = this.#forSale;
    const goal = forSale ? this.rc.get(forSale.node) : hinted;
    if (goal && this.#isNewGoal(goal.name)) this.lookAt(goal, forSale?.buy);
    else if (!this.#hasLooked) this.lookAt(this.rc.get("street"));
  }

  /** The street scrolls only once for each task. After that it stays where the player left it. */
  #isNewGoal(name: string): boolean {
    const goal = `${GameUtil.getUnfinishedTask()?.taskId} ${name}`;
    if (this.#goals.has(goal)) return false;
    this.#goals.add(goal);
    return true;
  }

  #hintAt(buildingId?: BUILDING_ID): Node | undefined {
    const place = buildingId && this.places[buildingId];
    if (!buildingId || !place) return;
    const { node = place.node, isMirrored, x, y } = place.hint;
    const anchor = this.rc.get(node);
    GameUtil.showBuildHintUi(anchor, buildingId, { bRightDirHint: !isMirrored, pos: { x, y } });
    return anchor;
  }

  /** Called when the building's contract has been signed. */
  #open(buildingId: BUILDING_ID): void {
    this.addBuildEarningItem(buildingId);
    this.refreshPlaces();
    const place = this.places[buildingId];
    if (!place) return;
    const building = this.rc.get(place.node);
    celebrate(building);
    this.lookAt(building, place.earnings);
    building.getChildByName("sparks")?.getComponent(Particles)?.play();
  }

  #press({ currentTarget }: Touch): void {
    this.touchDelta = { x: 0, y: 0 };
    Util.btnDownAct(currentTarget);
  }

  #drag({ delta }: Touch): void {
    this.touchDelta.x += delta.x;
    this.touchDelta.y += delta.y;
  }

  #lift({ currentTarget }: Touch): void {
    Util.btnUpAct(currentTarget);
    const { x, y } = this.touchDelta;
    if (Math.abs(x) > TAP_REACH || Math.abs(y) > TAP_REACH || this.isForbidBtnClick()) return;
    this.taps[currentTarget.name.replace("$", "")].call(this);
  }
}
