import { type ChatRecord, Core, DATA_NAME } from "../scripts/core";

/** 石巷热心群: in a group, each line tells who says it. */
const CONTACT = 9102;

/** Chats with sent gold and a red packet, with a gift, with a voice message, and of a group; the last one holds a memory. */
const CHATS = [10009, 10114, 10139, 10170, 10098];

/** Leaves one contact in the phone, whose thread holds every kind of line. The red packets wait. */
export function oneOfEachLine(): void {
  const chatRecordArr = CHATS.map((chatId): ChatRecord => {
    const lines = Core.config.getChatConfig(chatId)!;
    const isLast = chatId === CHATS.at(-1);
    // The last one goes on after what was handed over, some lines before its memory card.
    const next = isLast ? lines.findIndex(({ SubmitId }) => SubmitId) + 1 : lines.length;
    const sortArr = lines.slice(0, next).map(({ TalkSort }) => TalkSort);
    return { chatId, sortArr, bFinished: !isLast, awardArr: [] };
  });
  Core.data.set(DATA_NAME.chatDataArr, { value: [{ humanId: CONTACT, chatRecordArr }] });
}
