import { DATA_NAME } from "../../../game_b/scripts/core/save/data-name";
import { nextErrand, openTask } from "./errands";
import { game, isReady } from "./game";
import { gold } from "./money";
import { topPage } from "./screen";
import { now } from "./touch";

export interface Progress {
  chapter: number;
  tasks: number;
  scripts: number;
  gold: number;
  /** Seconds of the game's time. */
  seconds: number;
  /** Describes where the player is. */
  place: string;
  /** A value that changes whenever the story continues. */
  mark: string;
  isOver: boolean;
  /** Seconds that were only spent on earning gold. */
  workSeconds: number;
  /** The moment at which nothing on the screen shows what to do next. */
  unguided?: string;
  /** A page or scene that is visited for the first time. */
  visit?: string;
}

export const isStoryOpen = () => game.core.data.get(DATA_NAME.chatOrDialogueIdArr).length > 0;

/** Starts at 1. */
export const chapter = (): number =>
  1 +
  game.core.config.get("Section").filter(({ TaskId }) => (TaskId ? game.rules.isFinishTask(TaskId) : isStoryOpen()))
    .length;

/** True when the last task is finished. */
export const isOver = (): boolean =>
  game.rules.isFinishTask(game.core.config.get("Task").at(-1)!.TaskId) && !nextErrand();

export function progress(): Omit<Progress, "workSeconds"> {
  if (!isReady())
    return { chapter: 1, tasks: 0, scripts: 0, gold: 0, seconds: now(), place: "start", mark: "", isOver: false };
  const { data } = game.core;
  const tasks = data.get(DATA_NAME.taskDataArr).filter(({ bFinished }) => bFinished).length;
  const chats = data.get(DATA_NAME.chatDataArr).flatMap(({ chatRecordArr }) => chatRecordArr);
  const scripts = [...chats, ...data.get(DATA_NAME.dialogueDataArr)].filter(({ bFinished }) => bFinished).length;
  const lines = chats.reduce((sum, { sortArr }) => sum + sortArr.length, 0);
  const task = openTask();
  const errand = isStoryOpen() ? JSON.stringify(nextErrand()) : "";
  return {
    chapter: chapter(),
    tasks,
    scripts,
    gold: gold(),
    seconds: now(),
    place: `${topPage()?.name}, ${task ? `task ${task.TaskId} (${task.Title})` : "no task"}, next ${errand}`,
    mark: [tasks, scripts, lines, data.get(DATA_NAME.plotIdArr).length].join(),
    isOver: isOver(),
  };
}
