import { Label, Sprite } from "#engine/draw";
import { TouchArea } from "#engine/input";
import { Alignment } from "#engine/layout";
import type { Node } from "#engine/node";
import { stopTweens } from "#engine/time";
import { AutoLayout, Button } from "#engine/widgets";
import {
  AREA_TYPE,
  BUILDING_ID,
  COIN_TYPE,
  COMMAND_TYPE,
  CONSTANT_NAME,
  ComponentBase,
  Core,
  DATA_NAME,
  Dao,
  GameUtil,
  LAYER,
  MESSAGE_TYPE,
  type Message,
  UI_PATH,
  Util,
} from "../../../core";
import { buttonHint } from "./button-hint";
import { flyFromPurse, showBalance } from "./gold-label";
import { PhoneBell } from "./phone-bell";
import { checkSidebar } from "./sidebar";
import { tutorialPointers } from "./tutorial-pointers";

/** The elements that each district shows in addition to the settings. */
const SHOWN: Record<AREA_TYPE, readonly string[]> = {
  [AREA_TYPE.house]: ["infoFrame", "gamePlanBtn", "phoneBtn", "bagBtn", "goOutBtn", "housePropertyBtn", "begBtn"],
  [AREA_TYPE.slum]: ["infoFrame", "gamePlanBtn", "phoneBtn", "bagBtn", "houseBtn", "richAreaBtn", "begBtn"],
  [AREA_TYPE.richArea]: ["infoFrame", "gamePlanBtn", "phoneBtn", "bagBtn", "houseBtn", "slumBtn", "begBtn"],
  [AREA_TYPE.refuge]: ["infoFrame", "phoneBtn", "bagBtn", "goOutBtn"],
};

/** Relative to the anchor of the upper part. */
const ROADMAP_AT = { x: 87, y: -72 };
const ROADMAP_AT_HOME = { x: -278, y: -235 };

/** Height of the area at the top that is kept free for the mini-game host's own buttons. */
const HOST_BAR = 100;

const WINDOWS = {
  gamePlanBtn: UI_PATH.GamePlanPage,
  phoneBtn: UI_PATH.ChatListPage,
  bagBtn: UI_PATH.BagPage,
  setBtn: UI_PATH.SetPage,
  housePropertyBtn: UI_PATH.HousePropertyPage,
  begBtn: UI_PATH.BegPage,
};

const BEG_TASKS = [10022, 10055];
const FIRST_ESTATE_TASK = 10013;
const TEST_GIFT = 10_000;

/** The HUD of a district: information about the player, the current task, and buttons that lead to other places. */
export class MenuItem extends ComponentBase<{ areaType: AREA_TYPE }> {
  #estateFinger?: Node;

  override onDestroy(): void {
    super.onDestroy();
    this.#estateFinger?.destroy();
  }

  override initBtnEvent(): void {
    for (const [key, path] of Object.entries(WINDOWS))
      this.onTap(key, () => Core.ui.openPage(LAYER.WINDOW_LAYER, path));
    this.onTap("sidebarBtn", this.#openSidebarPage);
    this.onTap("blowBtn", this.#openBlowGame);
    this.onTap("goOutBtn", this.#goOut);
    this.onTap("houseBtn", this.#goHome);
    this.onTap("slumBtn", () => Core.ui.openPage(LAYER.MAIN_LAYER, UI_PATH.SlumPage));
    this.onTap("richAreaBtn", this.#goToRichArea);
  }

  override initTouchEvent(): void {
    if (!Dao.bTest) return;
    const frame = this.rc.get("infoFrame");
    frame.addComponent(TouchArea);
    Util.addTouchEvent(frame, { onTouchEnd: () => Core.coin.modify(COIN_TYPE.gold, TEST_GIFT) });
  }

  override initView(): void {
    const band = this.rc.get("topUi", Alignment);
    band.top = Util.isH5Link() ? 0 : HOST_BAR;
    band.realign();
    this.#showButtons();
    this.#showPortrait();
    this.#phone.refresh();
    GameUtil.addTaskBtnUi(this.rc.get("bottomUi"));
    Core.coin.refreshCoinShow(COIN_TYPE.gold, this.rc.get("goldLb", Label));
    this.#showDay();
    this.schedule(this.#showDay, Core.config.getConstantConfig(CONSTANT_NAME.TimeCycle) || 1);
    this.schedule(this.#callMerchant, 1);
    this.#tellNextBuilding();
    checkSidebar(() => {
      if (!this.node.isValid) return;
      this.rc.get("sidebarBtn").active = true;
      this.#pointAtSidebar();
    });
    this.#showTutorial();
  }

  override receiveMessage({ command, data }: Message): void {
    if (!this.data) return;
    switch (command) {
      case COMMAND_TYPE.refreshBuildingHint:
        this.#showHint(data);
        break;
      case COMMAND_TYPE.refreshPortrait:
        this.#showPortrait();
        break;
      case COMMAND_TYPE.closePage:
      case COMMAND_TYPE.exitChatDetail:
      case COMMAND_TYPE.unlockNewChat:
        this.#phone.refresh();
        break;
      case COMMAND_TYPE.refreshCoin:
        showBalance(this.rc.get("goldLb", Label), data);
        this.#checkPhone();
        break;
      case COMMAND_TYPE.coinFlyAct:
        Core.coin.coinFlyAct(data.coinType, this.rc.get("goldLb"), data);
        break;
      case COMMAND_TYPE.coinFlyToOther:
        flyFromPurse(this.rc.get("goldLb"), data);
        break;
      case COMMAND_TYPE.backToHouse:
        this.#comeBack(AREA_TYPE.house);
        break;
      case COMMAND_TYPE.backToSlumPage:
        this.scheduleOnce(() => this.#comeBack(AREA_TYPE.slum));
        break;
      case COMMAND_TYPE.backToRichArea:
        this.#comeBack(AREA_TYPE.richArea);
        break;
      case COMMAND_TYPE.backToRefuge:
        this.#comeBack(AREA_TYPE.refuge);
        break;
    }
  }

  get #phone(): PhoneBell {
    return this.rc.get("phoneBtn", PhoneBell);
  }

  /** The phone may have waited for this gold. Then the story continues there. */
  #checkPhone(): void {
    if (GameUtil.isExistPhoneRedDot() === this.#phone.dot.active) return;
    this.#phone.refresh();
    this.#tellNextBuilding();
  }

  /** Called when the last window was closed and the district is visible again. */
  #comeBack(area: AREA_TYPE): void {
    if (area === this.data.areaType) GameUtil.addTaskBtnUi(this.rc.get("bottomUi"));
    this.#tellNextBuilding();
    this.#showStoryButtons();
    this.#showTutorial();
  }

  #showButtons(): void {
    const { areaType } = this.data;
    for (const key of new Set(Object.values(SHOWN).flat())) this.rc.get(key).active = SHOWN[areaType].includes(key);
    const { x, y } = areaType === AREA_TYPE.house ? ROADMAP_AT_HOME : ROADMAP_AT;
    this.rc.get("gamePlanBtn").setPosition(x, y);
    this.rc.get("sidebarBtn").active = false;
    this.rc.get("blowBtn").active = Util.isLocalHost() || Util.isTestLink();
    this.rc.get("blowAdIcon").active = !Core.data.get(DATA_NAME.bUnlockBlow);
    this.#showStoryButtons();
    // In the first frame, which may be a long one, the buttons would still have the places of all.
    for (const row of this.node.getComponentsInChildren(AutoLayout)) row.updateLayout();
  }

  /** Shows the buttons that the story has unlocked. */
  #showStoryButtons(): void {
    if (this.data.areaType !== AREA_TYPE.refuge) this.rc.get("begBtn").active = BEG_TASKS.some(GameUtil.isUnlockTask);
    this.#pointAtEstates();
  }

  async #pointAtEstates(): Promise<void> {
    this.#estateFinger?.destroy();
    this.#estateFinger = undefined;
    const isWanted = () => GameUtil.getUnfinishedTask()?.taskId === FIRST_ESTATE_TASK;
    if (!isWanted()) return;
    const finger = await GameUtil.showFingerClick(this.rc.get("housePropertyBtn"), { pos: { x: 40, y: -4 } });
    if (this.#estateFinger || !isWanted()) finger.destroy();
    else this.#estateFinger = finger;
  }

  #showPortrait(): void {
    const portrait = this.rc.get("portraitSp", Sprite);
    Util.loadBundleSpFr(portrait, `publicRes/img/portraitIcon/icon_${Core.data.get(DATA_NAME.currPortraitId)}`);
  }

  readonly #showDay = () => {
    this.rc.get("dateLb", Label).text = Core.calendar.date;
    this.rc.get("timeLb", Label).text = Core.calendar.time;
  };

  /** Creates a new random order if one is due. */
  readonly #callMerchant = () => {
    if (!GameUtil.isRandomIndentDue()) return;
    GameUtil.addRandomIndent(false);
    this.#tellNextBuilding();
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.refreshRandomIndent);
  };

  #tellNextBuilding(): void {
    const hint = GameUtil.nextBuilding(this.data.areaType);
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.refreshBuildingHint, hint);
  }

  #showHint(to: GameUtil.BuildingHint): void {
    for (const key of ["begBtn", "houseBtn", "goOutBtn"]) {
      const button = this.rc.get(key);
      stopTweens(button);
      button.angle = 0;
    }
    const hint = buttonHint(this.data.areaType, to);
    if (hint) {
      const button = this.rc.get(hint.button);
      GameUtil.showBuildHintUi(button, BUILDING_ID.house, { pos: hint.pos });
      if (hint.wiggles && button.active) Util.shakeAct(button);
    }
    if (this.rc.get("sidebarBtn").active) this.#pointAtSidebar();
  }

  #pointAtSidebar(): void {
    GameUtil.showBuildHintUi(this.rc.get("sidebarBtn"), BUILDING_ID.house, { pos: { x: 30, y: 15 } });
  }

  #showTutorial(): void {
    if (Core.ui.isExistWindowPage()) return;
    for (const { stage, button, isSpotlight } of tutorialPointers(this.data.areaType)) {
      if (isSpotlight) Core.guide.openGuidePage(stage, this.rc.get(button));
      else Core.guide.addFingerClick(stage, this.rc.get(button));
    }
  }

  async #openSidebarPage(): Promise<void> {
    const page = await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.SidebarPage);
    page?.init({ data: { sidebarBtn: this.rc.get("sidebarBtn", Button) } });
  }

  #openBlowGame(): void {
    const open = () => Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.BlowGamePage);
    if (Core.data.get(DATA_NAME.bUnlockBlow)) return void open();
    GameUtil.watchAd("解锁吹气玩法", () => {
      Core.data.set(DATA_NAME.bUnlockBlow, { value: true });
      this.rc.get("blowAdIcon").active = false;
      open();
    });
  }

  #goOut(): void {
    if (this.data.areaType === AREA_TYPE.refuge) return void GameUtil.openClearCarsGame();
    const isToRichArea = Core.data.get(DATA_NAME.goOutArea) === AREA_TYPE.richArea;
    Core.ui.openPage(LAYER.MAIN_LAYER, isToRichArea ? UI_PATH.RichAreaPage : UI_PATH.SlumPage);
  }

  #goHome(): void {
    if (this.#isHeldByRefuge()) return;
    Core.ui.openPage(LAYER.MAIN_LAYER, UI_PATH.HousePage);
  }

  #goToRichArea(): void {
    if (this.#isHeldByRefuge()) return;
    // Checked before the tap counts for the task, since that may open the district: it can be entered from the next tap
    // on.
    const isOpen = GameUtil.isUnlockBuild(BUILDING_ID.richArea);
    GameUtil.isFinishClickBuildTask(BUILDING_ID.richArea);
    if (isOpen) Core.ui.openPage(LAYER.MAIN_LAYER, UI_PATH.RichAreaPage);
  }

  #isHeldByRefuge(): boolean {
    const isHeld = GameUtil.isShowRefuge();
    if (isHeld) Core.dialog.openToast("请先完成避难所任务");
    return isHeld;
  }
}
