import { Label, Sprite } from "#engine/draw";
import type { Prefab } from "#engine/layout";
import type { Node } from "#engine/node";
import { ease, scaled, tween } from "#engine/time";
import { GAIN } from "../../../assets/pieces";
import { COMMAND_TYPE, ComponentBase, Core, Dao, GameUtil, type ItemPair, MESSAGE_TYPE, Util } from "../../core";
import { ChatDetailPage } from "./chat-detail-page";
import { type ChatLine, isTaken, sumOf, take } from "./chat-line";
import { fitText } from "./fit-text";
import { CHAT_DETAIL_ITEM } from "./prefab-paths";
import { RedPacket } from "./red-packet";
import { showGoods } from "./show-goods";
import { VoiceMessage } from "./voice-message";

const GROUP_NAME_HEIGHT = 27;
const MAX_WIDTHS = { dialog: 434, narration: 560, transcript: 420, goods: 500 };
const MIN_DIALOG_HEIGHT = 98;

const isGold = ([itemId]: ItemPair) => itemId === Dao.goldId;

/**
 * A row of the chat. Creating the row of a new line also applies its effects: it starts tasks, gives items, and
 * continues the chat.
 */
export class ChatDetailItem extends ComponentBase<ChatLine> {
  moneyCard!: Prefab;
  goodsCard!: Prefab;
  voiceCard!: Prefab;

  /** Whether the player is the speaker. */
  bSelf = false;
  bHaveMemory = false;

  override initView(): void {
    const { chatConfig, bRecover, bSelfAccepGold, bOtherAccepGold } = this.data;
    const isReceipt = Boolean(bSelfAccepGold || bOtherAccepGold);
    this.bSelf = bSelfAccepGold || (!bOtherAccepGold && chatConfig.TalkNpc === Dao.selfNpcId);
    this.bHaveMemory = !bRecover && !isReceipt && !!chatConfig.MemoryId;
    if (!bRecover) Core.audio.playSound("chatRoll");
    this.#makeRoomForName();

    if (isReceipt) this.#showReceipt();
    else this.#showLine();
    if (!bRecover) this.#pop();
    if (!isReceipt) this.#goOn();
    if (!bRecover || this.data.bLastRecover) this.scheduleOnce(() => this.completeCb?.());
  }

  nextChat(): void {
    if (!this.data.bRecover) Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.nextChat);
  }

  get #side(): "self" | "other" {
    return this.bSelf ? "self" : "other";
  }

  get #isInGroup(): boolean {
    return this.data.chatMainConfig?.GroupChat === 1;
  }

  #makeRoomForName(): void {
    if (!this.#isInGroup) return;
    this.node.height += GROUP_NAME_HEIGHT;
    for (const key of ["self", "other"]) {
      this.rc.get(`${key}Item`).y -= GROUP_NAME_HEIGHT;
      this.rc.get(`${key}NameLb`).active = true;
    }
  }

  #showLine(): void {
    const { chatConfig: line, chatData } = this.data;
    const { TaskId, GameId, SubmitId, ItemId, Voice, Text, TalkNpc } = line;
    if (TaskId) GameUtil.unlockTask(TaskId, { bFromDialogue: false });
    if (GameId) Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.releaseGameplay, { gameId: GameId });
    GameUtil.unlockChatOrDialogue({ chatData });

    if (SubmitId) this.submitTask(SubmitId);
    else if (ItemId?.length) {
      this.bSelf = false;
      if (isGold(ItemId[0])) this.#showRedPacket(ItemId[0][1]);
      else this.#showGift(ItemId);
    } else if (Voice) this.#showVoice(Voice);
    else if (Text && TalkNpc) this.#say(Text);
    else if (Text) this.#tell(Text);
  }

  #say(text: string): void {
    const label = this.rc.get(`${this.#side}DialogLb`, Label);
    const bubble = label.node.parent!;
    this.#showSide();
    bubble.active = true;
    fitText(label, text, MAX_WIDTHS.dialog, MIN_DIALOG_HEIGHT);
    if (this.bSelf) bubble.getChildByName("tail")!.x = 29;
    this.#fit(bubble.height);
  }

  #tell(text: string): void {
    const plate = this.rc.get("descNd");
    plate.active = true;
    fitText(this.rc.get("descLb", Label), text, MAX_WIDTHS.narration);
    this.node.height = plate.height;
  }

  /** Shows what was handed over. The items were already taken when the player selected the reply. */
  submitTask(taskId: number): void {
    const goods = Core.config.getTaskConfig(taskId)?.Requirement ?? [];
    if (goods.length === 0) return;
    if (!goods.every(isGold)) {
      this.#addGoods(goods, "selfSubmitItemNd", "提交物品");
      return;
    }
    this.#addMoney("selfSubmitGoldNd", sumOf(goods), "已被接收");
    this.#addReceipt({ bOtherAccepGold: true, otherAccepGoldNum: sumOf(goods) });
  }

  #showReceipt(): void {
    const { bSelfAccepGold, selfAccepGoldNum = 0, otherAccepGoldNum = 0, chatConfig } = this.data;
    if (bSelfAccepGold) {
      this.#addMoney("selfSubmitGoldNd", selfAccepGoldNum, "已收款", Dao.selfNpcId);
      return;
    }
    const receivers = Core.config.getTaskConfig(chatConfig.SubmitId ?? 0)?.Value;
    const [npcId] = [receivers ?? []].flat();
    this.#addMoney("otherAccepGoldNd", otherAccepGoldNum, "已收款", Number(npcId));
  }

  #showRedPacket(amount: number): void {
    const { chatConfig: line } = this.data;
    const receipt = { bSelfAccepGold: true, selfAccepGoldNum: amount };
    if (isTaken(line)) {
      this.#addMoney("otherAccepGoldNd", amount, "已被接收");
      this.#addReceipt(receipt);
      return;
    }
    const onPaid = () => this.#addReceipt({ ...receipt, bRecover: false }, true);
    this.#addMoney("otherAccepGoldNd", amount, "请收款").addComponent(RedPacket, { line, amount, onPaid });
  }

  #showGift(gifts: readonly ItemPair[]): void {
    const isNew = take(this.data.chatConfig);
    this.#addGoods(gifts, "otherSendItemLayer");
    if (isNew) for (const [itemId, itemNum] of gifts) Core.data.addItem(itemId, { itemNum });
  }

  #showVoice(voiceId: number): void {
    const card = this.#addCard(this.voiceCard, "otherVoiceNd");
    card.addComponent(VoiceMessage, { voiceId });
    const { Text } = this.data.chatConfig;
    if (!Text) return;
    const transcript = card.getChildByName("dialogNd")!;
    transcript.active = true;
    fitText(transcript.getComponentInChildren(Label)!, Text, MAX_WIDTHS.transcript);
    this.#fit(transcript.height + 105);
  }

  #addMoney(name: string, amount: number, caption: string, npcId?: number): Node {
    const card = this.#addCard(this.moneyCard, name, npcId);
    card.getChildByName("goldLb")!.getComponent(Label)!.text = Util.formatNumUnit(amount);
    card.getChildByName("descLb")!.getComponent(Label)!.text = caption;
    this.#place(card);
    return card;
  }

  #addGoods(pairs: readonly ItemPair[], name: string, caption = ""): void {
    const card = this.#addCard(this.goodsCard, name);
    const row = card.getChildByName("itemLayer")!;
    const { width, height } = showGoods(row, pairs, {
      most: MAX_WIDTHS.goods,
      colourOf: caption ? () => GAIN : undefined,
    });
    card.getChildByName("descLb")!.getComponent(Label)!.text = caption;
    const captionHeight = caption ? 34 : 0;
    row.y -= captionHeight;
    card.setSize(width + 44, height + 40 + captionHeight);
    this.#place(card);
  }

  /** Positions a card on the speaker's side, once its size is known. */
  #place(card: Node): void {
    if (this.bSelf) card.x = -card.width;
    this.#fit(card.height);
  }

  #addCard(prefab: Prefab, name: string, npcId?: number): Node {
    this.#showSide(npcId);
    const card = prefab.instantiate();
    card.name = name;
    return this.rc.get(`${this.#side}CardNd`).addChild(card);
  }

  #showSide(npcId = this.data.chatConfig.TalkNpc): void {
    this.rc.get(`${this.#side}Item`).active = true;
    const portrait = this.rc.get(`${this.#side}PortraitSp`, Sprite);
    portrait.node.parent!.active = !!npcId;
    if (npcId) GameUtil.loadNpcProfileSpFr(portrait, npcId);
    const { TalkNpc, NpcName } = this.data.chatConfig;
    const name = npcId === TalkNpc ? NpcName : Core.config.getNpcConfig(npcId ?? 0)?.Name;
    this.rc.get(`${this.#side}NameLb`, Label).text = name ?? "";
  }

  /** Sets the height of the row to that of its content. */
  #fit(height: number): void {
    this.node.height = Math.max(this.node.height, height + (this.#isInGroup ? GROUP_NAME_HEIGHT : 0) + 6);
  }

  /** Adds a row directly below this one, or at the end of the chat. */
  async #addReceipt(receipt: Partial<ChatLine>, isLast = false): Promise<void> {
    const { data, completeCb } = this;
    const history = this.node.parent;
    if (!history) return;
    const item = await Core.ui.addUI<ChatDetailItem>(history, CHAT_DETAIL_ITEM);
    if (!isLast && this.node.isValid) item.node.siblingIndex = this.node.siblingIndex + 1;
    item.init({ data: { ...data, ...receipt }, completeCb });
  }

  #pop(): void {
    const shown = [this.rc.get("selfItem"), this.rc.get("otherItem"), this.rc.get("descNd")].filter(
      ({ active }) => active,
    );
    for (const node of shown) {
      node.setScale(0.4);
      tween(node).to(0.28, scaled(1), { easing: ease.backOut }).start();
    }
  }

  /** Continues with the next line when this one is complete, or after its picture was closed. */
  #goOn(): void {
    if (this.bHaveMemory) ChatDetailPage.Ins.showMemory(this.data.chatConfig.MemoryId!);
    else this.nextChat();
  }
}
