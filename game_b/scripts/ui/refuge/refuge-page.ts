import { Label } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import {
  AREA_TYPE,
  BUILDING_ID,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  GAME_ID,
  GameUtil,
  type Message,
  TASK_TYPE,
} from "../../core";

/** After this task, the power fails while the next dialogue begins. */
const LAST_WITH_POWER = 10135;

/** The refuge below a bridge, where the characters wait until the rain ends. */
export class RefugePage extends ComponentBase {
  override buildingId = BUILDING_ID.refuge;
  override bCoverScreen = true;

  override initNode(): void {
    this.rc.get("submitTaskBtn").active = false;
  }

  override initBtnEvent(): void {
    this.onTap("submitTaskBtn", this.submitTaskBtnEvent);
  }

  override initView(): void {
    GameUtil.addMenu(this.rc.get("uiLayer"), AREA_TYPE.refuge);
    this.showSubmitTaskNd();
    this.#showLights();
    GameUtil.showDialogue();
    if (GameUtil.isSomeGame(GAME_ID.goRefuge)) GameUtil.submitTask({ gameId: GAME_ID.goRefuge });
    this.schedule(GameUtil.refreshBuildEarningTime, 1);
  }

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.releaseTask) this.showSubmitTaskNd();
    if (command === COMMAND_TYPE.startDialogue) this.#showLights();
    if (command !== COMMAND_TYPE.backToRefuge) return;
    GameUtil.showDialogue();
    GameUtil.isFinishGoSomeBuildTask(BUILDING_ID.refuge);
  }

  /** Shows the button that hands over the task's items. It stays until it is tapped. */
  showSubmitTaskNd(): void {
    const task = GameUtil.getUnfinishedTask();
    const row = task && Core.config.getTaskConfig(task.taskId);
    if (row?.type !== TASK_TYPE.giveHxlItem || !row.Requirement?.length) return;
    this.rc.get("submitTaskBtn").active = true;
    this.rc.get("submitTaskLb", Label).text = Core.config.getGame(row.GameId)?.Text ?? "";
  }

  submitTaskBtnEvent(): void {
    const submitTaskNd = this.rc.get("submitTaskBtn");
    const isDone = GameUtil.submitTask({ submitTaskNd });
    submitTaskNd.active = false;
    if (isDone) for (const name of ["hero", "granny"]) this.rc.get(name, Skeleton).play("cheer", true);
  }

  #showLights(): void {
    const hasPower = !GameUtil.isFinishTask(LAST_WITH_POWER);
    for (const name of ["cityLights", "lampLight"]) this.rc.get(name).active = hasPower;
  }
}
