import type { Button } from "#engine/widgets";
import {
  AREA_TYPE,
  BUILDING_ID,
  COMMAND_TYPE,
  Core,
  GAME_ID,
  GameUtil,
  GUIDE_STAGE,
  type Message,
  UI_PATH,
} from "../../core";
import { type BuildingPlace, type BuildingPlaces, StreetPage } from "../prefabs/street/street-page";

/** The right end of the sign that points up the hill. */
const ON_SIGN = { x: -48, y: 8 };
/** Hints for all places on the mountain are shown at its signpost. */
const MOUNTAIN: BuildingPlace = { node: "mountain", hint: { node: "mouseSign", isMirrored: true, x: -69, y: 15 } };

/** Tasks for which the player puts up a lamp or lanterns in the street. */
const LIGHTS = [10019, 10041];

export class SlumPage extends StreetPage {
  override buildingId = BUILDING_ID.slum;
  override readonly area = AREA_TYPE.slum;
  override readonly places: BuildingPlaces = {
    [BUILDING_ID.mountain]: { ...MOUNTAIN, buy: { x: 120, y: -150 } },
    [BUILDING_ID.wish]: MOUNTAIN,
    [BUILDING_ID.hunt]: MOUNTAIN,
    [BUILDING_ID.quarry]: { node: "quarry", hint: { isMirrored: true, x: -50, y: -70 }, buy: { x: -123, y: -55 } },
    [BUILDING_ID.farm]: {
      node: "farm",
      hint: { x: 40, y: 80 },
      buy: { x: -9, y: 60 },
      earnings: { x: -30, y: -84 },
    },
    [BUILDING_ID.shop]: { node: "shop", hint: { x: -100, y: 100 }, buy: { x: -172, y: 110 } },
    [BUILDING_ID.stall]: { node: "stall", hint: { isMirrored: true, x: 50, y: 75 }, buy: { x: 66, y: 30 } },
    [BUILDING_ID.fishery]: {
      node: "fishery",
      hint: { isMirrored: true, x: -100, y: 260 },
      buy: { x: -189, y: 226 },
      earnings: { x: -15, y: -5 },
    },
    [BUILDING_ID.refuge]: { node: "refugeBtn", hint: { x: 60, y: 15 } },
  };
  override readonly taps = {
    npc: this.npcClickEvent,
    mountain: this.mountainClickEvent,
    mouseSign: this.mountainClickEvent,
    quarry: this.quarryClickEvent,
    farm: this.farmClickEvent,
    shop: this.shopClickEvent,
    stall: this.stallClickEvent,
    fishery: this.fisheryClickEvent,
  };

  override initBtnEvent(): void {
    this.onTap("refugeBtn", this.refugeBtnEvent);
  }

  override receiveMessage(message: Message): void {
    super.receiveMessage(message);
    if (message.command === COMMAND_TYPE.backToSlumPage) this.comeBack();
  }

  override isClosed(buildingId: BUILDING_ID): boolean {
    if (buildingId === BUILDING_ID.refuge) return false;
    if (GameUtil.isShowRefuge()) return buildingId !== BUILDING_ID.shop;
    if (this.places[buildingId]?.node !== "mountain") return super.isClosed(buildingId);
    return !GameUtil.isSomeGame(GAME_ID.pickupBoard) && super.isClosed(BUILDING_ID.wish);
  }

  override refreshPlaces(): void {
    super.refreshPlaces();
    this.rc.get("refugeBtn").active = GameUtil.isShowRefuge();
    // With this task, the cat moves into the player's home.
    this.rc.get("roofCat").active = !GameUtil.isFinishTask(10045);
    for (const taskId of LIGHTS) this.rc.get(`gift_${taskId}`).active = GameUtil.isFinishTask(taskId);
  }

  override refreshGuide(): void {
    if (Core.ui.isExistWindowPage()) return;
    if (Core.guide.guideStep === 1) this.pointAt("stall", GUIDE_STAGE.stall, { isSpotlight: true });
    this.pointAt("shop", GUIDE_STAGE.shop, { isSpotlight: true });
    this.pointAt("mouseSign", GUIDE_STAGE.mountain, { pos: ON_SIGN });
    this.pointAt("quarry", GUIDE_STAGE.quarry, { pos: { x: -50, y: -100 } });
    this.pointAt("mouseSign", GUIDE_STAGE.wish, { pos: ON_SIGN });
    this.pointAt("mouseSign", GUIDE_STAGE.hunt, { pos: ON_SIGN });
    this.pointAt("fishery", GUIDE_STAGE.fish, { pos: { x: -75, y: 200 } });
    this.pointAt("farm", GUIDE_STAGE.farm, { pos: { x: 75, y: 50 } });
    const { bMoney, bEnough } = GameUtil.isTaskEnoughMoney();
    if (!bMoney || bEnough) return;
    this.pointAt("stall", GUIDE_STAGE.getMoney1, { isSpotlight: true });
    this.pointAt("stall", GUIDE_STAGE.getMoney2);
  }

  mountainClickEvent(): void {
    if (this.#isHeldByRefuge()) return;
    const picksBoards = GameUtil.isSomeGame(GAME_ID.pickupBoard);
    if (!picksBoards && !GameUtil.isUnlockBuild(BUILDING_ID.wish, true, true)) return;
    this.openWindow(picksBoards ? UI_PATH.MountainPage : UI_PATH.WishPage);
    Core.guide.removeFingerClick(GUIDE_STAGE.mountain);
  }

  quarryClickEvent(): void {
    if (!this.#isHeldByRefuge()) this.enter(BUILDING_ID.quarry, UI_PATH.QuarryPage);
  }

  farmClickEvent(): void {
    if (!this.#isHeldByRefuge()) this.enter(BUILDING_ID.farm, UI_PATH.FarmPage);
  }

  shopClickEvent(): void {
    this.enter(BUILDING_ID.shop, UI_PATH.ShopPage);
    Core.guide.closeGuidePage(GUIDE_STAGE.shop);
  }

  stallClickEvent(): void {
    if (!this.#isHeldByRefuge()) this.enter(BUILDING_ID.stall, UI_PATH.StallPage);
  }

  fisheryClickEvent(): void {
    if (!this.#isHeldByRefuge()) this.enter(BUILDING_ID.fishery, UI_PATH.FisheryPage);
  }

  refugeBtnEvent(_button: Button): void {
    GameUtil.openClearCarsGame();
  }

  #isHeldByRefuge(): boolean {
    const isHeld = GameUtil.isShowRefuge();
    if (isHeld) Core.dialog.openToast("请先完成避难所任务");
    return isHeld;
  }
}
