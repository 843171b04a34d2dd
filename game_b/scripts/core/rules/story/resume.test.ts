import { beforeEach, expect, test, vi } from "vitest";
import { Core } from "../../core";
import { DATA_NAME, type DataKey } from "../../save/data-name";
import { isUnlockBuild } from "../buildings/unlocking";
import { submitTask, unlockTask } from "../tasks/task-flow";
import { getUnfinishedTask, isFinishTask } from "../tasks/task-records";
import { callLog, startGame } from "../test-game";
import { initDialogueData, unlockChatOrDialogue } from "./next-script";
import { resumeStory } from "./resume";
import { getUnfinishedChat, waitingDialogue } from "./story-records";

const { taskDataArr, chatDataArr, dialogueDataArr, chatOrDialogueIdArr } = DATA_NAME;
const [STALL, NOISE] = [6, { unknown: true }];

beforeEach(() => startGame());

const openChat = () => getUnfinishedChat()?.chatRecordArr.at(-1);

/** What is open, for example "task 10017" and "chat 10020". */
function open(): string[] {
  const ids = { task: getUnfinishedTask()?.taskId, chat: openChat()?.chatId, scene: waitingDialogue()?.dialogueId };
  return Object.entries(ids).flatMap(([kind, id]) => (id ? [`${kind} ${id}`] : []));
}

/** Plays the story until this is open. */
function playUntil(goal: string): void {
  initDialogueData();
  while (!open().includes(goal)) {
    const chat = openChat();
    const scene = waitingDialogue();
    const lines = chat ? Core.config.getChatConfig(chat.chatId) : Core.config.getDialogueConfig(scene!.dialogueId);
    for (const { TalkSort, TaskId } of lines!) {
      chat?.sortArr.push(TalkSort);
      (chat ?? scene)!.bFinished = TalkSort === lines!.length;
      if (TaskId) unlockTask(TaskId);
      while (getUnfinishedTask()) {
        if (open().includes(goal)) return;
        submitTask({ bFinish: true });
      }
    }
    unlockChatOrDialogue();
  }
}

/** Starts the game again, after a list of the save record was changed. */
function restart(key: DataKey<unknown>, change: (list: unknown[]) => unknown): void {
  const keys = Object.values<DataKey<unknown>>(DATA_NAME);
  const record = JSON.parse(JSON.stringify(Object.fromEntries(keys.map((each) => [each.k, Core.data.get(each)]))));
  record[key.k] = change(record[key.k]);
  Core.data.initData(record);
  resumeStory();
}

const damageLast = (list: unknown[]) => [...list.slice(0, -1), NOISE];
const loseAll = () => undefined;

test.each<[what: string, goal: string, key: DataKey<unknown>, opened: string[]]>([
  ["task of a scene", "task 10003", taskDataArr, ["task 10003"]],
  ["task that follows another", "task 10011", taskDataArr, ["task 10011"]],
  ["scene", "scene 10013", dialogueDataArr, ["scene 10013"]],
  ["chat", "chat 10020", chatDataArr, ["chat 10020"]],
  ["chat that waits for the task's items", "task 10024", chatDataArr, ["task 10024", "chat 10025"]],
])("the open %s is opened again if it was lost (%s)", (_, goal, key, opened) => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  playUntil(goal);
  expect(open()).toEqual(opened);
  for (const damage of [damageLast, loseAll]) {
    restart(key, damage);
    expect(open()).toEqual(opened);
  }
  vi.restoreAllMocks();
});

test("finished tasks stay finished, and the story goes on, after a whole list was lost", () => {
  playUntil("chat 10041");
  restart(taskDataArr, loseAll);
  expect([isFinishTask(10036), isUnlockBuild(STALL), open()]).toEqual([true, true, ["chat 10041"]]);
  restart(chatOrDialogueIdArr, loseAll);
  playUntil("chat 10042");
});

test("the task of a chat's last line is opened if that line was only stored", () => {
  playUntil("task 10005");
  restart(taskDataArr, (tasks) => tasks.slice(0, -1));
  expect(open()).toEqual(["task 10005"]);
});

test("an intact record isn't changed, and a new game has no story yet", () => {
  resumeStory();
  expect(open()).toEqual([]);
  playUntil("task 10010");
  callLog.length = 0;
  resumeStory();
  expect([callLog, open()]).toEqual([[], ["task 10010"]]);
});
