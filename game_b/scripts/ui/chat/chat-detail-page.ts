import { Label, Sprite } from "#engine/draw";
import type { Touch } from "#engine/input";
import type { Node } from "#engine/node";
import { AutoLayout, ScrollView } from "#engine/widgets";
import {
  type ChatData,
  type ChatMainRow,
  type ChatRecord,
  type ChatRow,
  COMMAND_TYPE,
  CONFIG_NAME,
  ComponentBase,
  Core,
  Dao,
  GameUtil,
  GUIDE_STAGE,
  LAYER,
  MESSAGE_TYPE,
  type Message,
  UI_PATH,
  Util,
} from "../../core";
import type { ChatLine } from "./chat-line";
import { ChatListPage } from "./chat-list-page";
import { makeRoom } from "./make-room";
import { lowerPhone, raisePhone, slideApp } from "./phone-motion";
import { CHAT_DETAIL_ITEM, CHAT_OPTION_ITEM } from "./prefab-paths";

const TEST_INTERVAL = 0.01;
const GROUP_PAUSE = 2;
const MEMORY_DELAY = 0.75;
/** Older chats are loaded if a short chat is pulled down by this many pixels. */
const PULL = 50;
const FINGER_STAGES = [GUIDE_STAGE.fish, GUIDE_STAGE.farm, GUIDE_STAGE.toPub];

interface Thread {
  chatData: ChatData;
  /** Unless false, buttons and the first line appear after a short delay. */
  bShowUiDelayTime?: boolean;
}

interface RowOptions {
  /** The line is from an earlier time, so its effects aren't applied again. */
  bRecover?: boolean;
  bLastRecover?: boolean;
  /** The new row is inserted above this one. */
  below?: Node;
}

/** The chat with a contact: shows earlier messages, and plays the lines of the current chat one by one. */
export class ChatDetailPage extends ComponentBase<Thread> {
  static Ins: ChatDetailPage;

  override bCoverScreen = true;
  showUiDelayTime = 0.3;
  chatInterval = 1;
  bFirstChat = true;
  chatMainConfig?: ChatMainRow;
  /** The remaining lines of the current chat. */
  residueChatConfigArr: ChatRow[] = [];
  /** Number of earlier chats that are shown, starting with the newest. */
  recoverNum = 1;

  #option: Node | null = null;
  #pulled = 0;
  #hasPullHandlers = false;
  #isPutAway = false;

  override onLoad(): void {
    super.onLoad();
    ChatDetailPage.Ins = this;
  }

  override initBtnEvent(): void {
    this.onTap("finishChatBtn", this.finishChatBtnEvent);
    this.onTap("backBtn", this.backBtnEvent);
  }

  override initData(): void {
    this.bFirstChat = true;
    const { humanId } = this.data.chatData;
    this.chatMainConfig = Core.config.get(CONFIG_NAME.chatMainConfig).find((row) => row.HumanId === humanId);
    const chat = this.#chat;
    if (chat && !chat.bFinished) this.residueChatConfigArr = linesOf(chat, false);
  }

  override initView(): void {
    this.#option?.destroy();
    this.rc.get("titleLb", Label).text = this.chatMainConfig?.name ?? "";
    this.#hideFoot();
    this.recoverChatRecord();
    this.#list?.hidePutDownPhoneBtn();
    this.#reveal();
    this.#addPullHandlers();
    this.refreshGuide();
  }

  override receiveMessage({ command, data }: Message): void {
    if (command === COMMAND_TYPE.nextChat) this.nextChat();
    if (command === COMMAND_TYPE.finishChatOption) {
      this.#hideFoot();
      this.addChat(data.chatConfig);
    }
    if (command === COMMAND_TYPE.refreshGuideStep) this.refreshGuide(1.5 * this.chatInterval);
  }

  override async openAction(): Promise<void> {
    if (!this.#list) return raisePhone(this.rc);
    this.#showBody(false);
    await slideApp(this.rc.get("appNd"), true);
    this.#showBody(true);
  }

  override async closeAction(): Promise<void> {
    if (this.#isPutAway || !this.#list) return lowerPhone(this.rc);
    this.#showBody(false);
    await slideApp(this.rc.get("appNd"), false);
  }

  override afterClosePage(): void {
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.exitChatDetail);
    Core.guide.closeGuidePage(GUIDE_STAGE.stall);
  }

  finishChatBtnEvent(): void {
    this.#list?.showPutDownPhoneBtn();
    this.closePage();
  }

  backBtnEvent(): void {
    this.#isPutAway = true;
    this.closePage();
    const list = this.#list;
    if (!list) return;
    list.closePage();
    // Only this page's phone is shown moving down.
    list.node.visible = false;
  }

  /** Plays the next line, unless the page closes. If it is the player's, it is offered as a reply. */
  nextChat(): void {
    if (Dao.bTest) this.chatInterval = TEST_INTERVAL;
    const delay = this.bFirstChat ? 0 : this.chatInterval;
    this.bFirstChat = false;
    if (delay > 0) this.#showTyping(this.residueChatConfigArr[0]);
    this.scheduleOnce(() => {
      if (this.bOnClose) return;
      const line = this.residueChatConfigArr.shift();
      if (line?.TalkNpc === Dao.selfNpcId) this.addOption(line);
      else if (line) this.addChat(line);
    }, delay);
  }

  /**
   * Saves the line before its row is created, so that the chat is already complete when the row continues the story.
   */
  addChat(line: ChatRow, { bRecover = false, bLastRecover = false, below }: RowOptions = {}): void {
    this.#addRow({ bRecover, bLastRecover, chatConfig: line }, below);
    const chat = this.#chat;
    if (bRecover || !chat) return;
    chat.sortArr.push(line.TalkSort);
    if (line.ValueResult === 1) {
      chat.bFinished = true;
      if (line.GroupChat === 1) this.scheduleOnce(() => this.#followGroup(), GROUP_PAUSE);
      else this.showFinishChatBtn();
    }
    Core.data.save();
  }

  async addOption(line: ChatRow): Promise<void> {
    const option = await Core.ui.addUI(this.rc.get("optionsNd"), CHAT_OPTION_ITEM);
    this.#option = option.node;
    option.init({ data: { chatConfig: line } });
    this.#makeRoom(option.node.height);
  }

  /** Creates rows for the earlier lines of the newest chats. */
  recoverChatRecord(): void {
    this.#clearHistory();
    this.scheduleOnce(() => {
      this.#clearHistory();
      this.#recover(this.data.chatData.chatRecordArr.slice(-this.recoverNum));
    });
  }

  /** Scrolls to the newest line. */
  refreshChatDetailSv(bRecover: boolean): void {
    const view = this.rc.get("chatDetailSv", ScrollView);
    this.#history.getComponent(AutoLayout)!.updateLayout();
    if (view.maxOffset > 0) view.scrollToEnd(bRecover ? 0 : 0.1);
    this.#history.opacity = 255;
  }

  showFinishChatBtn(): void {
    const foot = this.rc.get("finishChatBtn").parent!;
    foot.active = true;
    this.#makeRoom(foot.height);
  }

  /**
   * Opens a picture from the past; the chat continues when it is closed. Not shown if the player has left in the
   * meantime.
   */
  showMemory(memoryId: number): void {
    this.scheduleOnce(async () => {
      const isWanted = () => this.node.isValid && !this.bOnClose;
      const page = await Core.ui.openPage(LAYER.DIALOG_LAYER, UI_PATH.ChatMemoryPage, { about: memoryId, isWanted });
      const closeCb = () => this.node.isValid && this.nextChat();
      if (page) page.init({ data: { memoryId }, closeCb });
      else closeCb();
    }, MEMORY_DELAY);
  }

  /** Points at the back button in the stages of the tutorial that lead out of the phone. */
  refreshGuide(delay = 0): void {
    const backBtn = this.rc.get("backBtn");
    const light = (stage: GUIDE_STAGE) => Core.guide.openGuidePage(stage, backBtn, undefined, undefined, true);
    light(GUIDE_STAGE.stall);
    const point = () => {
      for (const stage of FINGER_STAGES) Core.guide.addFingerClick(stage, backBtn);
      const { bMoney, bEnough } = GameUtil.isTaskEnoughMoney();
      if (!bMoney || bEnough) return;
      light(GUIDE_STAGE.getMoney1);
      Core.guide.addFingerClick(GUIDE_STAGE.getMoney2, backBtn);
    };
    if (delay > 0) this.scheduleOnce(point, delay);
    else point();
  }

  get #list(): ChatListPage | null {
    return ChatListPage.Ins?.node.isValid ? ChatListPage.Ins : null;
  }

  get #chat(): ChatRecord | undefined {
    return this.data.chatData.chatRecordArr.at(-1);
  }

  get #history(): Node {
    return this.rc.get("chatDetailSv", ScrollView).content!;
  }

  #reveal(): void {
    const buttons = [this.rc.get("MenuGold"), this.rc.get("backBtn")];
    const show = (isShown: boolean) => {
      for (const button of buttons) button.active = isShown;
    };
    const begin = () => {
      show(true);
      this.nextChat();
      if (this.residueChatConfigArr.length === 0) this.showFinishChatBtn();
    };
    show(false);
    if (this.data.bShowUiDelayTime === false) begin();
    else this.scheduleOnce(begin, this.showUiDelayTime);
  }

  /** After a group chat, opens the chat that continues the story. */
  async #followGroup(): Promise<void> {
    GameUtil.unlockChatOrDialogue({ chatData: this.data.chatData });
    Core.data.save();
    const chatData = GameUtil.getUnfinishedChat();
    if (!chatData) return;
    const page = await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.ChatDetailPage, { waits: true });
    page?.init({ data: { chatData, bShowUiDelayTime: false } });
  }

  async #addRow(line: Pick<ChatLine, "bRecover" | "bLastRecover" | "chatConfig">, below?: Node): Promise<void> {
    const { chatMainConfig } = this;
    const { chatData } = this.data;
    const row = await Core.ui.addUI(this.#history, CHAT_DETAIL_ITEM);
    if (!line.bRecover) this.rc.get("typingNd").active = false;
    if (below) row.node.siblingIndex = below.siblingIndex;
    const completeCb = () => this.refreshChatDetailSv(line.bRecover);
    row.init({ data: { chatData, chatMainConfig, ...line }, completeCb });
  }

  /** Adds the earlier lines of these chats above the row `below`. */
  #recover(chats: readonly ChatRecord[], below?: Node): void {
    const lines = chats.flatMap((chat) => linesOf(chat, true));
    if (lines.length > 0) this.#history.opacity = 1;
    for (const line of lines) this.addChat(line, { bRecover: true, bLastRecover: line === lines.at(-1), below });
  }

  #clearHistory(): void {
    const typing = this.rc.get("typingNd");
    for (const row of this.#history.children) if (row !== typing) row.destroy();
  }

  #showTyping(line?: ChatRow): void {
    if (!line?.TalkNpc || line.TalkNpc === Dao.selfNpcId) return;
    GameUtil.loadNpcProfileSpFr(this.rc.get("typingSp", Sprite), line.TalkNpc);
    this.rc.get("typingNd").active = true;
    this.scheduleOnce(() => this.refreshChatDetailSv(false));
  }

  /** Reduces the list's height, and keeps the newest line visible. */
  #makeRoom(height: number): void {
    makeRoom(this.rc.get("chatDetailSv"), height);
    this.scheduleOnce(() => this.refreshChatDetailSv(false));
  }

  #hideFoot(): void {
    this.rc.get("finishChatBtn").parent!.active = false;
    makeRoom(this.rc.get("chatDetailSv"), 0);
  }

  /** While this page slides over the contact list, only that page's phone is visible. */
  #showBody(isShown: boolean): void {
    for (const key of ["groundNd", "bodyNd"]) this.rc.get(key).active = isShown;
  }

  #showOlder(): boolean {
    this.recoverNum++;
    const older = this.data.chatData.chatRecordArr.at(-this.recoverNum);
    if (older) this.#recover([older], this.#history.children[0]);
    return older !== undefined;
  }

  /** A long list bounces at its top. A short one can be pulled down with the finger. */
  #addPullHandlers(): void {
    if (this.#hasPullHandlers) return;
    this.#hasPullHandlers = true;
    const view = this.rc.get("chatDetailSv", ScrollView);
    let rest = 0;
    const isShort = () => view.maxOffset === 0;
    view.node.on("bounce-top", () => !isShort() && this.#showOlder(), this);
    Util.addTouchEvent(view.node, {
      bRemoveTouchEvent: false,
      bSetEndToCancel: true,
      onTouchStart: () => {
        this.#pulled = 0;
        rest = this.#history.y;
      },
      onTouchMove: ({ delta }: Touch) => {
        this.#pulled -= delta.y;
        if (isShort() && this.#pulled > 0 && this.#pulled < PULL) this.#history.y = rest - this.#pulled;
      },
      onTouchEnd: () => {
        if (!isShort() || this.#pulled <= 0) return;
        if (this.#pulled < PULL || !this.#showOlder()) this.#history.y = rest;
      },
    });
  }
}

/** The lines of a chat that were shown, or those that weren't. */
function linesOf({ chatId, sortArr }: ChatRecord, isSaid: boolean): ChatRow[] {
  const lines = Core.config.getChatConfig(chatId) ?? [];
  return lines.filter(({ TalkSort }) => sortArr.includes(TalkSort) === isSaid);
}
