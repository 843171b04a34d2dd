import { expect, playThrough } from "#tests/play";
import { openPage } from "./open-page";

const LIST = "chat/page/ChatListPage";
const OLDER_CHATS = 4;

playThrough("game_b", "a thread with every kind of line, left in the middle by a reload", async (game) => {
  const record = async () => JSON.parse((await game.storage()).pebko_localData);
  const current = async () => (await record()).chatDataArr[0].chatRecordArr.at(-1);
  const waitForReply = async () => {
    await game.until("dialogBtn");
    await game.step(0.5);
  };
  const pullDown = async () => {
    const way = [
      { x: 195, y: 200 },
      { x: 195, y: 780 },
    ];
    for (let i = 0; i < 7; i++) await game.drag(way, 0.15);
    await game.step(1);
  };

  await openPage(game, LIST, { save: "end" });
  await game.shot("contacts");
  await openPage(game, LIST, { save: "phone" });
  await game.tap("ChatListItem");
  await game.until("ChatMemoryPage");
  await game.step(0.5);
  await game.shot("memory");
  await game.tap("sureBtn");
  await waitForReply();
  await game.tap("dialogBtn");
  await game.step(0.6);
  await game.shot("writing");
  const { sortArr } = await current();

  await game.reload();
  await openPage(game, LIST);
  expect((await current()).sortArr).toEqual(sortArr);
  await game.tap("ChatListItem");
  await waitForReply();
  expect((await current()).sortArr).toEqual([...sortArr, sortArr.length + 1]);

  for (let older = 0; older < OLDER_CHATS; older++) await pullDown();
  const { coinData, bagData } = await record();
  for (const card of ["otherVoiceNd", "otherSendItemLayer", "otherAccepGoldNd"]) {
    await game.tap(card);
    await game.step(0.25);
    await game.shot(card);
  }
  await game.step(1);
  const paid = await record();
  expect([paid.coinData.goldNum - coinData.goldNum, paid.bagData]).toEqual([2000, bagData]);
});

playThrough("game_b", "the phone is put down after a chat", async (game) => {
  await openPage(game, LIST, { save: "10057" });
  await game.tap("ChatListItem");
  await game.until("submitBtn");
  await game.step(0.5);
  await game.shot("goods");
  await game.tap("backBtn");
  await game.step(0.15);
  await game.shot("put-away");
  await game.until(async () => !(await game.find("ChatListPage")));

  await openPage(game, LIST, { save: "middle" });
  await game.tap("ChatListItem");
  await game.until("finishChatBtn");
  await game.step(0.5);
  await game.shot("finished");
  await game.tap("finishChatBtn");
  await game.until("putDownPhoneBtn");
  await game.step(0.5);
  await game.shot("put-down");
  await game.tap("putDownPhoneBtn");
  await game.until(async () => !(await game.find("ChatListPage")));
});
