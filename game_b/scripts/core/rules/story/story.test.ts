import { beforeEach, expect, test } from "vitest";
import { loop } from "#engine/time";
import { Core } from "../../core";
import { DATA_NAME } from "../../save/data-name";
import { UI_PATH } from "../../ui-path";
import { unlockTask } from "../tasks/task-flow";
import { createTaskData, getUnfinishedTask } from "../tasks/task-records";
import { callLog, openPages, startGame } from "../test-game";
import { createChatOrDialogue, initDialogueData, unlockChatOrDialogue } from "./next-script";
import { isExistCanSubmitChatTask, isExistPhoneRedDot } from "./phone";
import { showDialogue } from "./show-dialogue";
import { getUnfinishedChat, waitingDialogue } from "./story-records";

beforeEach(() => startGame());

const readChat = () => {
  const chat = getUnfinishedChat()!;
  chat.chatRecordArr.at(-1)!.bFinished = true;
  return chat;
};

test("the first chat rings once; the next script opens only if no other is open", async () => {
  initDialogueData();
  initDialogueData();
  expect(callLog).toEqual(["♪ newChat", "unlockNewChat"]);
  const chatData = readChat();
  createTaskData(10001);
  unlockChatOrDialogue({ chatData });
  expect(waitingDialogue()).toBeUndefined();
  getUnfinishedTask()!.bFinished = true;
  unlockChatOrDialogue();
  expect(waitingDialogue()).toEqual({ dialogueId: 10001, bFinished: false });
  expect(Core.data.get(DATA_NAME.chatOrDialogueIdArr)).toEqual([10000, 10001]);
});

test("a dialogue is shown if the player is at its building, and only once for several calls", async () => {
  createChatOrDialogue(10001);
  const ask = async () => {
    callLog.length = 0;
    showDialogue();
    showDialogue();
    await loop.step(0.6);
    return callLog;
  };
  expect(await ask()).toEqual([]);
  openPages.add(UI_PATH.HousePage);
  expect(await ask()).toEqual(["> DialoguePage2"]);
  openPages.add(UI_PATH.ShopPage);
  expect(await ask()).toEqual([]);
});

test("scripts that aren't in the tables are skipped, and an unknown id is logged", () => {
  Core.data
    .get(DATA_NAME.chatDataArr)
    .push({ humanId: 1, chatRecordArr: [{ chatId: 1, sortArr: [], bFinished: false, awardArr: [] }] });
  Core.data.get(DATA_NAME.dialogueDataArr).push({ dialogueId: 1, bFinished: false });
  createTaskData(1);
  const found: boolean[] = [];
  for (const id of [99999, 10001]) createChatOrDialogue(id, (bExist) => found.push(bExist));
  expect(found).toEqual([false, true]);
  expect(waitingDialogue()?.dialogueId).toBe(10001);
});

test("the phone rings if a chat continues or items can be submitted, but not if a task is open", () => {
  createChatOrDialogue(10008);
  const chatData = getUnfinishedChat()!;
  expect(isExistPhoneRedDot()).toBe(true);
  chatData.chatRecordArr[0].sortArr.push(1, 2, 3, 4, 5);
  unlockTask(11008);
  expect([isExistPhoneRedDot(), isExistCanSubmitChatTask(chatData)]).toEqual([false, false]);
  Core.data.addItem(40005);
  expect([isExistPhoneRedDot(), isExistCanSubmitChatTask(chatData)]).toEqual([true, true]);
  expect(isExistCanSubmitChatTask({ humanId: 1, chatRecordArr: [] })).toBe(false);
});
