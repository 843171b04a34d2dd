import type { ChatData } from "../../../game_b/scripts/core/save/records";
import { driver, game } from "./game";
import type { Hands } from "./hands";
import { dataOf } from "./screen";
import { MIDDLE, sees, tap, tapAt, tapEntry, wait } from "./touch";
import { leave } from "./ways";

const readOn = async () => {
  await wait(0.6);
  await tapAt(MIDDLE);
};

/** Where people speak: dialogues, the phone, the opening. */
export const TALK: Hands = {
  DialoguePage2: readOn,
  PlotDialoguePage: readOn,

  async ChatListPage() {
    if (!game.rules.isExistPhoneRedDot()) return leave("ChatListPage");
    const open = game.rules.getUnfinishedChat();
    const rows = dataOf<{ chatData: ChatData }>(this.node, "ChatListItem");
    const isWaiting = ({ chatData }: { chatData: ChatData }) =>
      chatData === open || game.rules.isExistCanSubmitChatTask(chatData);
    return tapEntry(`ChatListPage/ChatListItem[${Math.max(0, rows.findIndex(isWaiting))}]`);
  },

  async ChatDetailPage() {
    const page = "ChatDetailPage";
    if (await tap(`${page}/dialogBtn`)) return true;
    if (game.rules.isExistCanSubmitChatTask())
      for (const button of ["submitMoneyBtn", "submitBtn"]) if (await tap(`${page}/${button}`)) return true;
    if (await tap(`${page}/finishChatBtn`)) return true;
    // The next line is on its way.
    await wait(1);
    return game.rules.isExistPhoneRedDot() || sees(`${page}/dialogBtn`) || tap(`${page}/backBtn`);
  },

  /** The finger tells whom to tap. */
  async PlotPage() {
    if (await tap("PlotPage/grabStickBtn")) return;
    const finger = driver.find("PlotPage/fingerNd");
    if (finger?.visible) await tapAt({ x: finger.x + 0.23 * finger.width, y: finger.y + 0.08 * finger.height });
    await wait(0.3);
  },
};
