/*
 * Opens and folds the bar by tweening the horizontal scale of its plate. The fold state is static,
 * so a new bar starts as the last one was left; while it is undefined, further turns are ignored.
 * A bar that starts or turns also broadcasts a message on which other bars destroy themselves.
 */
import { stopTweens, tween } from "#engine/time";
import { COMMAND_TYPE, Core, GameUtil, MESSAGE_TYPE, type Message } from "../../../core";
import { FOLD_SECONDS, TaskBar } from "./task-bar";

enum FOLD {
  folded = -1,
  open = 1,
}

const AUTO_FOLD_SECONDS = 1;

/**
 * The open task. A tap unfolds it, and it folds again by itself. For a new task it stays unfolded until it is tapped.
 */
export class TaskBtnUI extends TaskBar {
  /** Shared by all task bars; undefined while one is folding or unfolding. */
  static taskBtnState?: FOLD = FOLD.open;

  /**
   * Target of the turn in progress, undefined at rest.
   */
  #wanted?: FOLD;

  override initBtnEvent(): void {
    this.onTap("taskBtn", this.taskBtnEvent);
    this.onTap("foldBtn", this.foldBtnEvent);
  }

  override initView(): void {
    const task = GameUtil.getUnfinishedTask();
    const row = task && Core.config.getTaskConfig(task.taskId);
    if (!row) return void this.node.destroy();
    // If this was requested twice before the prefab had loaded, remove the other one.
    this.#removeOthers();
    this.rc.get("taskBar").scaleX = TaskBtnUI.taskBtnState === FOLD.open ? 1 : 0;
    this.showTitle(row);
    if (task.bFinishShow) return void this.#foldLater();
    task.bFinishShow = true;
    Core.data.save();
    this.#turnTo(FOLD.open);
  }

  override receiveMessage({ command, data }: Message): void {
    switch (command) {
      case COMMAND_TYPE.removeTaskBtnUI:
      case COMMAND_TYPE.finishTask:
        // Cleared first, so that `onDestroy` can't overwrite the open state in which the next bar
        // is to start.
        this.#wanted = undefined;
        TaskBtnUI.taskBtnState = FOLD.open;
        this.node.destroy();
        break;
      case COMMAND_TYPE.removeNeedlessTaskBtnUI:
        // The sender passes itself as data and so survives its own broadcast.
        if (data !== this) this.node.destroy();
    }
  }

  override onDestroy(): void {
    super.onDestroy();
    // If the bar goes in mid-turn, this settles the shared state. Left undefined, it would make
    // later bars ignore every tap.
    if (this.#wanted) TaskBtnUI.taskBtnState = this.#wanted;
  }

  taskBtnEvent(): void {
    this.#turnTo(TaskBtnUI.taskBtnState === FOLD.open ? FOLD.folded : FOLD.open);
  }

  foldBtnEvent(): void {
    this.#turnTo(FOLD.folded);
  }

  #turnTo(wanted: FOLD): void {
    const { taskBtnState } = TaskBtnUI;
    if (taskBtnState === undefined || taskBtnState === wanted) return;
    this.unschedule(this.#fold);
    this.#wanted = wanted;
    TaskBtnUI.taskBtnState = undefined;
    const plate = this.rc.get("taskBar");
    stopTweens(plate);
    tween(plate)
      .to(FOLD_SECONDS, { scaleX: wanted === FOLD.open ? 1 : 0 })
      .call(() => {
        this.#wanted = undefined;
        TaskBtnUI.taskBtnState = wanted;
        // Also runs after folding; the timer then has no effect, because the wanted state is
        // already reached.
        this.#foldLater();
      })
      .start();
    this.#removeOthers();
  }

  #foldLater(): void {
    this.unschedule(this.#fold);
    this.scheduleOnce(this.#fold, AUTO_FOLD_SECONDS);
  }

  /**
   * Kept in a field because `unschedule` needs the same function object that was scheduled.
   */
  readonly #fold = () => this.#turnTo(FOLD.folded);

  #removeOthers(): void {
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.removeNeedlessTaskBtnUI, this);
  }
}
