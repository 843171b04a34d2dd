import { beforeEach, expect, test, vi } from "vitest";
import { fastForward, fastForwardToScene } from "../../../../trial/fast-forward";
import { Core } from "../../core";
import { DATA_NAME, type DataKey } from "../../save/data-name";
import { isUnlockBuild } from "../buildings/unlocking";
import { getUnfinishedMerchantIndent } from "../orders/story-order";
import { submitTask } from "../tasks/task-flow";
import { getUnfinishedTask, isFinishTask } from "../tasks/task-records";
import { callLog, startGame } from "../test-game";
import { resumeStory } from "./resume";
import { getUnfinishedChat, isFinishDialogue, waitingDialogue } from "./story-records";

const { taskDataArr, chatDataArr, dialogueDataArr, chatOrDialogueIdArr, merchantIndentDataArr } = DATA_NAME;
const STALL = 6;

beforeEach(async () => {
  await startGame();
  vi.spyOn(console, "error").mockImplementation(() => {});
});

const openChat = () => getUnfinishedChat()?.chatRecordArr.at(-1);
const finishTask = () => submitTask({ bFinish: true });

/** What is open, for example "task 10017" and "chat 10020". */
function open(): string[] {
  const ids = { task: getUnfinishedTask()?.taskId, chat: openChat()?.chatId, scene: waitingDialogue()?.dialogueId };
  return Object.entries(ids).flatMap(([kind, id]) => (id ? [`${kind} ${id}`] : []));
}

/** Starts the game again, after a list of the save record was changed. */
function restart(key: DataKey<unknown>, change: (list: unknown[]) => unknown): void {
  const keys = Object.values<DataKey<unknown>>(DATA_NAME);
  const record = JSON.parse(JSON.stringify(Object.fromEntries(keys.map((each) => [each.k, Core.data.get(each)]))));
  record[key.k] = change(record[key.k]);
  Core.data.initData(record);
  resumeStory();
}

const damageLast = (list: unknown[]) => [...list.slice(0, -1), {}];
const loseAll = () => undefined;

test.each<[what: string, play: () => unknown, key: DataKey<unknown>, opened: string[]]>([
  ["task of a scene", () => fastForward(10003), taskDataArr, ["task 10003"]],
  ["task that follows another", () => fastForward(10011), taskDataArr, ["task 10011"]],
  ["task whose items a chat waits for", () => fastForward(10037), taskDataArr, ["task 10037", "chat 10036"]],
  ["chat that waits for the task's items", () => fastForward(10024), chatDataArr, ["task 10024", "chat 10025"]],
  ["chat", () => fastForward(10016) ?? finishTask(), chatDataArr, ["chat 10020"]],
  ["scene", () => fastForwardToScene(10013), dialogueDataArr, ["scene 10013"]],
])("the open %s is opened again if it was lost", (_, play, key, opened) => {
  play();
  expect(open()).toEqual(opened);
  for (const damage of [damageLast, loseAll]) {
    restart(key, damage);
    expect(open()).toEqual(opened);
  }
});

test("what was finished stays so, and the story goes on, after a whole list was lost", () => {
  fastForward(10037);
  restart(dialogueDataArr, loseAll);
  expect([isFinishDialogue(10003), open()]).toEqual([true, ["task 10037", "chat 10036"]]);
  restart(taskDataArr, loseAll);
  expect([isFinishTask(10036), isUnlockBuild(STALL)]).toEqual([true, true]);
  restart(chatOrDialogueIdArr, loseAll);
  openChat()!.bFinished = true;
  finishTask();
  expect(open()).toEqual(["chat 10037"]);
});

test("the order of the open task comes back if it was lost", () => {
  fastForward(10016);
  restart(merchantIndentDataArr, damageLast);
  expect(getUnfinishedMerchantIndent()?.indentId).toBe(1);
});

test("the task of a chat's last line is opened if that line was only stored", () => {
  fastForward(10005);
  restart(taskDataArr, (tasks) => tasks.slice(0, -1));
  expect(open()).toEqual(["task 10005"]);
});

test("an intact record isn't changed, and a new game has no story yet", () => {
  resumeStory();
  expect(open()).toEqual([]);
  fastForward(10010);
  callLog.length = 0;
  resumeStory();
  expect([callLog, open()]).toEqual([[], ["task 10010"]]);
});
