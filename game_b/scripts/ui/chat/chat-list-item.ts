import { Label, Sprite } from "#engine/draw";
import { Color } from "#engine/math";
import {
  type ChatData,
  type ChatRow,
  CONFIG_NAME,
  ComponentBase,
  Core,
  Dao,
  GameUtil,
  LAYER,
  UI_PATH,
  Util,
} from "../../core";
import { shortened } from "./shortened";

const MAX_LETTERS = 10;
const WAITING = Color.from("#ffe08a");

/** A contact in the phone's list. */
export class ChatListItem extends ComponentBase<{ chatData: ChatData }> {
  lastChatConfig?: ChatRow;
  bExistNewChat = false;
  /** Number of lines at the start of a new chat, before the player's first one. */
  unreadChatNum = 0;

  override initBtnEvent(): void {
    this.onTap(this.node, this.itemEvent);
  }

  override initData(): void {
    const chat = this.data.chatData.chatRecordArr.at(-1);
    const lines = (chat && Core.config.getChatConfig(chat.chatId)) ?? [];
    const sort = chat?.sortArr.at(-1) ?? 1;
    this.lastChatConfig = lines.find(({ TalkSort }) => TalkSort === sort);
    this.bExistNewChat = !!chat && !chat.bFinished;
    const reply = lines.findIndex(({ TalkNpc }) => TalkNpc === Dao.selfNpcId);
    this.unreadChatNum = reply < 0 ? lines.length : reply;
  }

  override initView(): void {
    const { chatData } = this.data;
    const { bExistNewChat, unreadChatNum } = this;
    const contact = Core.config.get(CONFIG_NAME.chatMainConfig).find(({ HumanId }) => HumanId === chatData.humanId);
    this.rc.get("nameLb", Label).text = contact?.name ?? "";
    this.rc.get("lastChatLb", Label).text = shortened(this.lastChatConfig?.Text ?? "", MAX_LETTERS);
    GameUtil.loadNpcProfileSpFr(this.rc.get("portraitSp", Sprite), contact?.icon ?? 0);

    this.node.zIndex = bExistNewChat ? -1 : 0;
    if (bExistNewChat) this.rc.get("cardSp", Sprite).color = WAITING;
    const [dot, sign] = [this.rc.get("redDotNd"), this.rc.get("redSignNd")];
    dot.active = bExistNewChat && unreadChatNum > 0;
    sign.active = (bExistNewChat && !dot.active) || GameUtil.isExistCanSubmitChatTask(chatData);
    this.rc.get("numLb", Label).text = String(unreadChatNum);
    if (!dot.active) sign.x = dot.x;
    for (const mark of [dot, sign]) if (mark.active) Util.scaleAct(mark, { delta: 0.12 });
  }

  async itemEvent(): Promise<void> {
    const { chatData } = this.data;
    const page = await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.ChatDetailPage);
    page?.init({ data: { chatData } });
  }
}
