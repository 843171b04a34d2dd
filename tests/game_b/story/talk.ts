/*
 * Maps page names to functions that make one step of a conversation with the touch helpers. The
 * phone pages choose their tap from the game's red dots, unfinished chats and tasks, while the
 * other pages tap the middle or follow the scene's finger.
 */
import type { ChatData } from "../../../game_b/scripts/core/save/records";
import { openTask } from "./errands";
import { game, wantsVideo } from "./game";
import type { Hands } from "./hands";
import { dataOf } from "./screen";
import { followFinger, MIDDLE, sees, tap, tapAt, tapEntry, wait } from "./touch";
import { leave } from "./ways";

const readOn = async () => {
  await wait(0.6);
  await tapAt(MIDDLE);
};

/** What to do where characters speak: in dialogues, on the phone, and in the opening. */
export const TALK: Hands = {
  DialoguePage2: readOn,
  PlotDialoguePage: readOn,

  async ChatListPage() {
    if (!game.rules.isExistPhoneRedDot()) return leave("ChatListPage");
    const open = game.rules.getUnfinishedChat();
    const rows = dataOf<{ chatData: ChatData }>(this.node, "ChatListItem");
    const isWaiting = ({ chatData }: { chatData: ChatData }) =>
      chatData === open || game.rules.isExistCanSubmitChatTask(chatData);
    // When no row is waiting, findIndex gives -1, which the maximum turns into 0, so the first
    // chat is opened.
    return tapEntry(`ChatListPage/ChatListItem[${Math.max(0, rows.findIndex(isWaiting))}]`);
  },

  async ChatDetailPage() {
    const page = "ChatDetailPage";
    if (await tap(`${page}/dialogBtn`)) return true;
    if (wantsVideo() && (await tap(`${page}/RedPacket/packet`))) return true;
    // Without an open task, the goods were already handed over.
    if (game.rules.isExistCanSubmitChatTask() || !openTask())
      for (const button of ["submitMoneyBtn", "submitBtn"]) if (await tap(`${page}/${button}`)) return true;
    if (await tap(`${page}/finishChatBtn`)) return true;
    // Waits for the next line.
    await wait(1);
    // Stays on the page while a red dot or the dialogue button shows that more is to come; the way
    // back is tapped only when both are missing.
    return game.rules.isExistPhoneRedDot() || sees(`${page}/dialogBtn`) || tap(`${page}/backBtn`);
  },

  AuctionPlotPage: () => followFinger("AuctionPlotPage"),
  PlotPage: async () => (await tap("PlotPage/grabStickBtn")) || followFinger("PlotPage"),
};
