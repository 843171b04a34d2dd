import { Label, Particles, Sprite } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import type { Prefab } from "#engine/layout";
import type { Node } from "#engine/node";
import { ease, scaled, tween } from "#engine/time";
import { GAIN } from "../../../assets/pieces";
import {
  COIN_TYPE,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  Dao,
  GameUtil,
  type ItemPair,
  MESSAGE_TYPE,
  Util,
} from "../../core";
import { ChatDetailPage } from "./chat-detail-page";
import { type ChatLine, isTaken, sumOf, take } from "./chat-line";
import { fitText } from "./fit-text";
import { CHAT_DETAIL_ITEM } from "./prefab-paths";
import { showGoods } from "./show-goods";

const GROUP_NAME_HEIGHT = 27;
const MOST = { dialog: 400, narration: 560, transcript: 420 };
const LEAST_DIALOG_HEIGHT = 98;

const isGold = ([itemId]: ItemPair) => itemId === Dao.goldId;

/** One row of a chat's history. A line acts on the game while its row is built: it opens tasks, gives, and goes on. */
export class ChatDetailItem extends ComponentBase<ChatLine> {
  moneyCard!: Prefab;
  goodsCard!: Prefab;
  voiceCard!: Prefab;

  /** The player says it. */
  bSelf = false;
  bHaveMemory = false;
  #isAskingForVideo = false;
  /** How often the voice message was started. */
  #voiceRound = 0;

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

  /** A voice message ends with its row. A row that goes doesn't end what somebody else says. */
  override onDestroy(): void {
    Core.audio2.stopEffects();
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
      this.rc.get(`${key}NameLb`, Label).text = this.data.chatConfig.NpcName ?? "";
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
    fitText(label, text, MOST.dialog, LEAST_DIALOG_HEIGHT);
    if (this.bSelf) bubble.getChildByName("tail")!.x = 29;
    this.#fit(bubble.height);
  }

  #tell(text: string): void {
    const plate = this.rc.get("descNd");
    plate.active = true;
    fitText(this.rc.get("descLb", Label), text, MOST.narration);
    this.node.height = plate.height;
  }

  /** Shows what was handed over; the reply option has done it. */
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

  /** Waits in the history until it is taken. */
  #showRedPacket(amount: number): void {
    const { chatConfig: line } = this.data;
    const wasTaken = isTaken(line);
    const card = this.#addMoney("otherAccepGoldNd", amount, wasTaken ? "已被接收" : "请收款");
    if (wasTaken) {
      this.#addReceipt({ bSelfAccepGold: true, selfAccepGoldNum: amount });
      return;
    }
    const cover = card.getChildByName("maskNd")!;
    cover.active = true;
    Util.shakeAct(cover.getChildByName("packet")!);
    Util.addTouchEvent(card, {
      onTouchStart: () => !isTaken(line) && Util.btnDownAct(card),
      onTouchCancel: () => Util.btnUpAct(card),
      onTouchEnd: () => {
        Util.btnUpAct(card);
        this.#askForMoney(card, amount);
      },
    });
  }

  #askForMoney(card: Node, amount: number): void {
    const { chatConfig: line } = this.data;
    if (this.#isAskingForVideo || isTaken(line)) return;
    this.#isAskingForVideo = true;
    const free = () => {
      this.#isAskingForVideo = false;
    };
    const pay = () => {
      free();
      if (!take(line)) return;
      const isSeen = card.isValid;
      Core.coin.modify(
        COIN_TYPE.gold,
        amount,
        isSeen ? { flyFromNode: card.getChildByName("maskNd")!, flyNum: 10 } : {},
      );
      if (isSeen) this.#openPacket(card, amount);
      else if (ChatDetailPage.Ins.isValid) ChatDetailPage.Ins.recoverChatRecord();
    };
    GameUtil.watchAd("收取npc的红包", pay, free);
  }

  #openPacket(card: Node, amount: number): void {
    card.getChildByName("descLb")!.getComponent(Label)!.text = "已被接收";
    card.getChildByName("sparks")!.getComponent(Particles)!.play();
    const packet = card.getChildByPath("maskNd/packet")!;
    tween(packet).to(0.16, scaled(1.7), { easing: ease.backOut }).start();
    Util.fadeOutAct(card.getChildByName("maskNd")!, { time: 0.3 });
    this.#addReceipt({ bSelfAccepGold: true, selfAccepGoldNum: amount, bRecover: false }, true);
  }

  #showGift(gifts: readonly ItemPair[]): void {
    const isNew = take(this.data.chatConfig);
    this.#addGoods(gifts, "otherSendItemLayer");
    if (isNew) for (const [itemId, itemNum] of gifts) Core.data.addItem(itemId, { itemNum });
  }

  #showVoice(voiceId: number): void {
    const card = this.#addCard(this.voiceCard, "otherVoiceNd");
    const title = card.getChildByName("deseLb")!.getComponent(Label)!;
    title.text = Core.config.getChatVoice(voiceId)?.Name ?? "";
    const { Text } = this.data.chatConfig;
    const transcript = card.getChildByName("dialogNd")!;
    if (Text) {
      transcript.active = true;
      fitText(transcript.getChildByName("dialogLb")!.getComponent(Label)!, Text, MOST.transcript);
      this.#fit(transcript.height + 105);
    }
    const skel = card.getChildByName("voiceSkel")!.getComponent(Skeleton)!;
    Util.addTouchEvent(card, {
      onTouchStart: () => Util.btnDownAct(card),
      onTouchCancel: () => Util.btnUpAct(card),
      onTouchEnd: () => {
        Util.btnUpAct(card);
        this.#playVoice(skel, voiceId);
      },
    });
  }

  /** The bars come to rest when the voice has ended. */
  async #playVoice(skel: Skeleton, voiceId: number): Promise<void> {
    const round = ++this.#voiceRound;
    skel.play("play", true);
    const seconds = await Core.audio2.playSound(`chat/audio/${voiceId}`);
    if ((await this.wait(seconds)) && round === this.#voiceRound) skel.play("play");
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
    showGoods(row, pairs, caption ? () => GAIN : undefined);
    card.getChildByName("descLb")!.getComponent(Label)!.text = caption;
    const captionHeight = caption ? 34 : 0;
    row.y -= captionHeight;
    card.setSize(row.width + 44, row.height + 40 + captionHeight);
    this.#place(card);
  }

  /** On the speaker's side, once its size is known. */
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
  }

  /** The row is as high as what it shows. */
  #fit(height: number): void {
    this.node.height = Math.max(this.node.height, height + (this.#isInGroup ? GROUP_NAME_HEIGHT : 0) + 6);
  }

  /** Right after this row, or at the end of the history. */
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

  /** The next line comes once this one is built, or when its memory card is closed. */
  #goOn(): void {
    if (this.bHaveMemory) ChatDetailPage.Ins.showMemory(this.data.chatConfig.MemoryId!);
    else this.nextChat();
  }
}
