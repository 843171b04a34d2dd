import { beforeEach, expect, it } from "vitest";
import { Label } from "#engine/draw";
import { input } from "#engine/input";
import type { Node } from "#engine/node";
import { ScrollView } from "#engine/widgets";
import { COIN_TYPE, Core, DATA_NAME, GameUtil, LAYER, UI_PATH } from "../../core";
import { holdVideos, openGame, pass } from "../../core/pages/test-pages";
import { goodsCard, moneyCard, voiceCard } from "./cards.layout";
import { chatDetailItem } from "./chat-detail-item.layout";
import { chatDetailPage } from "./chat-detail-page.layout";
import { chatListItem } from "./chat-list-item.layout";
import { chatListPage } from "./chat-list-page.layout";
import { chatMemoryPage } from "./chat-memory-page.layout";
import { chatOptionItem } from "./chat-option-item.layout";
import { CHAT_DETAIL_ITEM, CHAT_LIST_ITEM, CHAT_OPTION_ITEM } from "./prefab-paths";

const [CANDLES, RED_PACKET_CHAT, GIFT_CHAT, GROUP_CHAT, MEMORY_CHAT] = [9002, 10009, 10006, 10012, 10098];

beforeEach(async () => {
  await openGame(
    [UI_PATH.ChatListPage, chatListPage],
    [UI_PATH.ChatDetailPage, chatDetailPage],
    [UI_PATH.ChatMemoryPage, chatMemoryPage],
    [CHAT_DETAIL_ITEM, chatDetailItem],
    [CHAT_LIST_ITEM, chatListItem],
    [CHAT_OPTION_ITEM, chatOptionItem],
    ["chat/card/MoneyCard", moneyCard],
    ["chat/card/GoodsCard", goodsCard],
    ["chat/card/VoiceCard", voiceCard],
  );
  Core.adHost = undefined;
});

const page = (name: string, layer: keyof typeof LAYER = LAYER.WINDOW_LAYER) =>
  Core.ui.getLayer(layer)!.getChildByName(name);
const newest = () => Core.data.get(DATA_NAME.chatDataArr).at(-1)!.chatRecordArr.at(-1)!;

const shown = (root: Node, name: string) =>
  [...root.walk()].filter((node) => node.name === name && isShown(node, root)) as Node[];
const isShown = (node: Node, root: Node): boolean => node === root || (node.active && isShown(node.parent!, root));

/** Starts a chat in which `said` lines have already been shown. */
function startChat(chatId: number, said = 0): void {
  GameUtil.createChatData(chatId);
  newest().sortArr = Array.from({ length: said }, (_, at) => at + 1);
}

async function openChat(): Promise<Node> {
  const opened = await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.ChatDetailPage);
  opened!.init({ data: { chatData: Core.data.get(DATA_NAME.chatDataArr).at(-1) } });
  await pass(0.5);
  return opened!.node;
}

async function closeChat(): Promise<void> {
  await Promise.all([Core.ui.closePage(UI_PATH.ChatDetailPage), pass(0.5)]);
}

async function reply(chat: Node): Promise<void> {
  const [button] = ["$dialogBtn", "$submitMoneyBtn", "$submitBtn"].flatMap((name) => shown(chat, name));
  button?.emit("click");
  await pass(1.1);
}

it("continues at the same line after it was closed, and gives a gift only once", async () => {
  Core.coin.set(COIN_TYPE.gold, 8000);
  const lines = Core.config.getChatConfig(GIFT_CHAT)!;
  const gift = lines.findIndex(({ ItemId }) => ItemId) + 1;
  startChat(GIFT_CHAT);
  const record = newest();
  while (!record.bFinished) {
    const before = record.sortArr.length;
    const chat = await openChat();
    await pass(1);
    await reply(chat);
    await closeChat();
    expect(record.sortArr.length).toBeGreaterThan(before);
  }
  expect(record.sortArr).toEqual(lines.map(({ TalkSort }) => TalkSort));
  expect([Core.data.getItem(CANDLES).itemNum, Core.coin.get(COIN_TYPE.gold)]).toEqual([1, 0]);
  expect(record.awardArr[gift]).toBe(1);
});

it("plays no more lines while it closes", async () => {
  startChat(GIFT_CHAT, 10);
  await openChat();
  await pass(0.6);
  const said = newest().sortArr.length;
  await Promise.all([Core.ui.closePage(UI_PATH.ChatDetailPage), pass(1)]);
  expect(newest()).toMatchObject({ sortArr: { length: said }, bFinished: false });
});

it("takes no reply while it closes, and nothing for a task that was finished elsewhere", async () => {
  const RENT = 10006;
  startChat(GIFT_CHAT, 5);
  Core.coin.set(COIN_TYPE.gold, 8000);
  const chat = await openChat();
  await pass(1);
  const [transfer] = shown(chat, "$submitMoneyBtn");
  const closing = Core.ui.closePage(UI_PATH.ChatDetailPage);
  transfer.emit("click");
  await Promise.all([closing, pass(0.5)]);
  expect([GameUtil.isFinishTask(RENT), Core.coin.get(COIN_TYPE.gold)]).toEqual([false, 8000]);

  GameUtil.submitTask({ bFinish: true });
  Core.coin.set(COIN_TYPE.gold, 100);
  const said = newest().sortArr.length;
  await reply(await openChat());
  expect([newest().sortArr.length > said, Core.coin.get(COIN_TYPE.gold)]).toEqual([true, 100]);
});

it("a player who taps quickly for the next lines doesn't pay by mistake", async () => {
  startChat(GIFT_CHAT);
  Core.coin.set(COIN_TYPE.gold, 8000);
  const chat = await openChat();
  const place = { x: 0, y: 0 };
  const tap = async (pause: number) => {
    Object.assign(place, shown(chat, "$dialogBtn")[0]?.worldPosition);
    input.press(place);
    input.lift(place);
    await pass(pause);
  };
  while (shown(chat, "$submitMoneyBtn").length === 0) await tap(0.2);
  for (let taps = 0; taps < 4; taps++) await tap(0.2);
  expect([shown(chat, "$submitMoneyBtn").length, Core.coin.get(COIN_TYPE.gold)]).toEqual([1, 8000]);
  await pass(0.5);
  await tap(0.1);
  expect(Core.coin.get(COIN_TYPE.gold)).toBe(0);
});

it("pays a red packet once, after a video that was watched to its end", async () => {
  const closeVideo = holdVideos();
  Core.coin.set(COIN_TYPE.gold, 0);
  startChat(RED_PACKET_CHAT, 11);
  const tap = (chat: Node) => shown(chat, "otherAccepGoldNd").at(-1)!.emit("touch-end");
  const chat = await openChat();
  for (const [index, result] of (["closed", "watched"] as const).entries()) {
    tap(chat);
    closeVideo[index](result);
  }
  tap(chat);
  expect([closeVideo.length, Core.coin.get(COIN_TYPE.gold)]).toEqual([2, 2000]);
  await closeChat();
  const captions = shown(await openChat(), "descLb").map((node) => node.getComponent(Label)!.text);
  expect(captions).toEqual(["已被接收", "已收款", "已被接收", "已收款"]);
});

it("the last line of a group chat is stored immediately, and the next chat continues there", async () => {
  const lines = Core.config.getChatConfig(GROUP_CHAT)!;
  startChat(GROUP_CHAT, lines.length - 1);
  const group = newest();
  const chat = await openChat();
  await reply(chat);
  expect(group.bFinished).toBe(true);
  for (const dialogue of Core.data.get(DATA_NAME.dialogueDataArr)) dialogue.bFinished = true;
  GameUtil.createChatData(GIFT_CHAT);
  await pass(2.5);
  expect(page("ChatDetailPage")).toBe(chat);
  expect(shown(chat, "$titleLb")[0].getComponent(Label)!.text).toBe("陈婆婆");
  expect(newest().sortArr).toEqual([1]);
});

it("the chat waits until a memory card is closed", async () => {
  const at = Core.config.getChatConfig(MEMORY_CHAT)!.findIndex(({ MemoryId }) => MemoryId);
  startChat(MEMORY_CHAT, at);
  const chat = await openChat();
  await pass(3);
  expect(newest().sortArr.length).toBe(at + 1);
  page("ChatMemoryPage", LAYER.DIALOG_LAYER)!.getChildByPath("mainLayer/$sureBtn")!.emit("click");
  await pass(2);
  expect(page("ChatMemoryPage", LAYER.DIALOG_LAYER)).toBeNull();
  await reply(chat);
  expect(newest().sortArr.length).toBeGreaterThan(at + 1);
});

it("pulling down shows older chats, while a line waits for a reply", async () => {
  startChat(RED_PACKET_CHAT, 12);
  const thread = Core.data.get(DATA_NAME.chatDataArr).at(-1)!;
  newest().bFinished = true;
  thread.chatRecordArr.push({ chatId: GIFT_CHAT, sortArr: [1], bFinished: false, awardArr: [] });
  const chat = await openChat();
  const view = chat.getComponentInChildren(ScrollView)!;
  const pull = (distance: number) => {
    view.node.emit("touch-start", { delta: { x: 0, y: 0 } });
    view.node.emit("touch-move", { delta: { x: 0, y: -distance } });
    view.node.emit("touch-end", {});
    return pass(0.1);
  };
  const words = () => shown(chat, "$otherDialogLb").map((node) => node.getComponent(Label)!.text);
  const [newestWords, rest] = [words(), view.content!.y];
  await pull(49);
  expect([words(), view.content!.y]).toEqual([newestWords, rest]);
  await pull(50);
  expect(words().length).toBeGreaterThan(newestWords.length);
  expect([words()[0], words().at(-1)]).toEqual([Core.config.getChatConfig(RED_PACKET_CHAT)![0].Text, newestWords[0]]);
  expect(shown(chat, "$dialogBtn").length).toBe(1);
});
