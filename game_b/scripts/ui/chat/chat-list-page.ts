import { ScrollView } from "#engine/widgets";
import { type ChatData, COMMAND_TYPE, ComponentBase, Core, DATA_NAME, type Message, Util } from "../../core";
import { makeRoom } from "./make-room";
import { lowerPhone, raisePhone } from "./phone-motion";
import { CHAT_LIST_ITEM } from "./prefab-paths";

/** The list of contacts on the phone. The one with the newest chat comes first. */
export class ChatListPage extends ComponentBase {
  static Ins?: ChatListPage;

  override bCoverScreen = true;

  override onLoad(): void {
    super.onLoad();
    ChatListPage.Ins = this;
  }

  override initBtnEvent(): void {
    this.onTap("closeBtn", this.closePage);
    this.onTap("putDownPhoneBtn", this.closePage);
  }

  override initView(): void {
    this.initChatListSv();
    this.hidePutDownPhoneBtn();
  }

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.exitChatDetail && !this.bOnClose) this.initChatListSv();
  }

  override openAction(): Promise<void> {
    return raisePhone(this.rc);
  }

  override closeAction(): Promise<void> {
    return lowerPhone(this.rc);
  }

  initChatListSv(): void {
    const { content } = this.rc.get("chatListSv", ScrollView);
    content!.destroyAllChildren();
    this.scheduleOnce(() => {
      content!.destroyAllChildren();
      const threads = Core.data.get(DATA_NAME.chatDataArr).toSorted((a, b) => newest(b) - newest(a));
      for (const chatData of threads) this.#addRow(chatData);
    });
  }

  showPutDownPhoneBtn(): void {
    this.#showFoot(true);
  }

  hidePutDownPhoneBtn(): void {
    this.#showFoot(false);
  }

  async #addRow(chatData: ChatData): Promise<void> {
    const row = await Core.ui.addUI(this.rc.get("chatListSv", ScrollView).content!, CHAT_LIST_ITEM);
    row.init({ data: { chatData } });
  }

  #showFoot(isShown: boolean): void {
    const button = this.rc.get("putDownPhoneBtn");
    const foot = button.parent!;
    foot.active = isShown;
    makeRoom(this.rc.get("chatListSv"), isShown ? foot.height : 0);
    if (isShown) Util.scaleAct(button, { delta: 0.05 });
  }
}

const newest = ({ chatRecordArr }: ChatData) => chatRecordArr.at(-1)?.chatId ?? 0;
