import { Label, Particles, Sprite } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import {
  AREA_TYPE,
  BGM_TYPE,
  BUILDING_ID,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  DATA_NAME,
  Dao,
  GAME_ID,
  GameUtil,
  LAYER,
  type Message,
  TASK_TYPE,
  UI_PATH,
  Util,
} from "../../core";
import { beGlad, isHeroineHealed, isHeroineSpeaking, isMedicineDue } from "./heroine";
import { HouseBg1 } from "./house-bg1";
import { logStory } from "./log-story";

/** Hidden by default; shown depending on the story. */
const HIDDEN = ["submitTaskBtn", "goDownstairsBtn", "blackNd", "heroineSkel", "bearNd", "catSkel"];

/** The player's home. Everything it shows is derived from the save record. */
export class HousePage extends ComponentBase {
  override buildingId = BUILDING_ID.house;
  override bCoverScreen = true;

  override onLoad(): void {
    super.onLoad();
    logStory();
  }

  override initNode(): void {
    Core.audio.playMusic(BGM_TYPE.bgm, true);
    for (const name of HIDDEN) this.rc.get(name).active = false;
    for (const name of ["submitTaskBtn", "goDownstairsBtn"]) {
      const button = this.rc.get(name);
      button.setScale(1);
      Util.scaleAct(button, { bAutoShow: false });
    }
  }

  override initBtnEvent(): void {
    this.onTap("submitTaskBtn", this.submitTaskBtnEvent);
    this.onTap("goDownstairsBtn", this.goDownstairsBtnEvent);
  }

  override initData(): void {
    GameUtil.initDialogueData();
  }

  override initView(): void {
    GameUtil.addMenu(this.rc.get("uiLayer"), AREA_TYPE.house);
    this.showGameplay();
    this.showSubmitTaskNd();
    this.refreshHouseProperty();
    GameUtil.showDialogue();
    this.isShowDownstairsBtn();
    this.refreshBuildEarningTime();
    this.isShowSomeUI();
  }

  override update(dt: number): void {
    super.update(dt);
    GameUtil.cloudMoveAct(this.rc.get("cloudLayer"), -0.3);
  }

  override receiveMessage({ command, data }: Message): void {
    if (command === COMMAND_TYPE.startDialogue) this.rc.get("heroineSkel").visible = !isHeroineSpeaking();
    if (command === COMMAND_TYPE.endDialogue) this.rc.get("heroineSkel").visible = true;
    if (command === COMMAND_TYPE.refreshHouseProperty) this.moveIn();
    else if (command === COMMAND_TYPE.backToHouse) this.comeBack();
    else if (command === COMMAND_TYPE.releaseGameplay) this.showGameplay(data);
    else if (command === COMMAND_TYPE.releaseTask) this.showSubmitTaskNd();
    else if (command === COMMAND_TYPE.finishTask || command === COMMAND_TYPE.endDialogue) this.isShowSomeUI();
  }

  moveIn(): void {
    this.refreshHouseProperty();
    Core.audio2.playSound("house/audio/welcome");
    this.rc.get("sparksNd", Particles).play();
  }

  comeBack(): void {
    GameUtil.showDialogue();
    GameUtil.isFinishGoSomeBuildTask(BUILDING_ID.house);
    this.isShowDownstairsBtn();
  }

  showGameplay(data?: { gameId: GAME_ID }): void {
    const isAsked = data ? data.gameId === GAME_ID.goDownstairs : GameUtil.isSomeGame(GAME_ID.goDownstairs);
    if (isAsked) this.rc.get("goDownstairsBtn").active = true;
  }

  showSubmitTaskNd(): void {
    const row = this.#openTask;
    if (row?.type !== TASK_TYPE.giveHxlItem || !row.Requirement?.length) return;
    this.rc.get("submitTaskBtn").active = true;
    this.rc.get("submitTaskLb", Label).text = Core.config.getGame(row.GameId)?.Text ?? "";
  }

  refreshHouseProperty(): void {
    const id = Core.data.get(DATA_NAME.currHousePropertyId);
    const isFirst = id === 1;
    this.rc.get("bg1").active = isFirst;
    const bgSp = this.rc.get("bgSp", Sprite);
    bgSp.node.active = !isFirst;
    if (!isFirst) Util.loadBundleSpFr(bgSp, `house/img/_bg/bg_${id}`);
    for (const things of this.rc.get("thingsLayer").children) things.active = Util.getNodeId(things) === id;
  }

  isShowDownstairsBtn(): void {
    const newest = GameUtil.latestStoryId();
    const isStaged =
      newest !== undefined &&
      Core.data.get(DATA_NAME.dialogueDataArr).some((data) => data.dialogueId === newest && !data.bFinished) &&
      GameUtil.buildingOfDialogue(newest) === BUILDING_ID.downstairs;
    this.rc.get("goDownstairsBtn").active = isStaged || GameUtil.isSomeGame(GAME_ID.goDownstairs);
  }

  /** Shows what the story has brought into the home: people, animals and gifts. */
  isShowSomeUI(): void {
    for (const gift of this.rc.get("giftsLayer").children) gift.active = GameUtil.isFinishTask(Util.getNodeId(gift));
    this.rc.get("doorNd").active = GameUtil.isFinishTask(10139);
    this.rc.get("catSkel").active = GameUtil.isFinishTask(10045);
    this.rc.get("bearNd").active = GameUtil.isFinishTask(10067);
    this.rc.get("heroineSkel").active = isHeroineHealed();
    if (!GameUtil.isFinishedPlayingMethod(GAME_ID.repairHouse)) Core.audio.playSound("wind", true);
    if (Dao.bTest || !Core.data.get(DATA_NAME.bFirstEnterGame)) return;
    Core.data.set(DATA_NAME.bFirstEnterGame, { value: false });
    const black = this.rc.get("blackNd");
    Object.assign(black, { active: true, opacity: 255 });
    this.#leaveFor(UI_PATH.GamePlanPage);
  }

  refreshBuildEarningTime(): void {
    this.schedule(() => GameUtil.refreshBuildEarningTime(), 1);
  }

  /** Takes the items that the task needs, if the player has them, and leaves the house in any case. */
  goDownstairsBtnEvent(): void {
    for (const [itemId, itemNum] of this.#openTask?.Requirement || [])
      if (Core.data.getItem(itemId).itemNum >= itemNum) Core.data.subItem(itemId, { itemNum });
    GameUtil.submitTask({ gameId: GAME_ID.goDownstairs });
    this.rc.get("goDownstairsBtn").active = false;
    Util.blackInterlude(this.rc.get("blackNd"), {
      bHideBlack: false,
      blackCb: () => this.#leaveFor(UI_PATH.DownstairsPage),
    });
  }

  /** Plays the medicine scene first, since finishing the task continues the story at once. */
  async submitTaskBtnEvent(): Promise<void> {
    const submitTaskNd = this.rc.get("submitTaskBtn");
    if (isMedicineDue()) {
      submitTaskNd.active = false;
      if (!(await this.rc.get("bg1", HouseBg1).giveMedicine())) return;
    }
    const task = GameUtil.getUnfinishedTask();
    GameUtil.submitTask({ submitTaskNd });
    if (task?.bFinished) this.#thank();
  }

  /** Opens a page out of the black that covers the room. If it can't be loaded yet, the player is in the room until then. */
  async #leaveFor(path: string): Promise<void> {
    const isWanted = () => GameUtil.isOnBuilding(BUILDING_ID.house);
    Core.ui.openPage(LAYER.WINDOW_LAYER, path, { waits: true, retries: true, isWanted });
    await Core.ui.settled();
    if (this.node.isValid) Util.fadeOutAct(this.rc.get("blackNd"));
  }

  /** The heroine is pleased, and what she got sparkles. */
  #thank(): void {
    this.rc.get("sparksNd", Particles).play();
    beGlad(this.rc.get("heroineSkel", Skeleton));
  }

  get #openTask() {
    const task = GameUtil.getUnfinishedTask();
    return task && Core.config.getTaskConfig(task.taskId);
  }
}
