import { type ChatRecord, Core, DATA_NAME } from "../scripts/core";

/** The group chat 石巷热心群. In groups, each line shows its sender. */
const CONTACT = 9102;

/**
 * Chats with a payment and a red packet, with a gift, with a voice message, and of a group. The last has a memory card.
 */
const CHATS = [10009, 10114, 10139, 10170, 10098];

/** Replaces all contacts by one whose chat contains every kind of line. The red packets are unopened. */
export function oneOfEachLine(): void {
  const chatRecordArr = CHATS.map((chatId): ChatRecord => {
    const lines = Core.config.getChatConfig(chatId)!;
    const isLast = chatId === CHATS.at(-1);
    // The last chat continues after the submitted task, with its memory card.
    const next = isLast ? lines.findIndex(({ SubmitId }) => SubmitId) + 1 : lines.length;
    const sortArr = lines.slice(0, next).map(({ TalkSort }) => TalkSort);
    return { chatId, sortArr, bFinished: !isLast, awardArr: [] };
  });
  Core.data.set(DATA_NAME.chatDataArr, { value: [{ humanId: CONTACT, chatRecordArr }] });
}
