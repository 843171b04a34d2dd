import { Label } from "#engine/draw";
import { tween } from "#engine/time";
import {
  COMMAND_TYPE,
  Core,
  Dao,
  type DialogueData,
  type DialogueRow,
  GAME_ID,
  LAYER,
  MESSAGE_TYPE,
  startWhenShown,
  UI_PATH,
} from "../../core";
import { applyLine, finishDialogue } from "./line-effects";
import { LinesPage } from "./lines-page";
import { Narration } from "./narration";
import { Speaker, STEP_BACK_SECONDS } from "./speaker";

/** Dialogues at a laid table. */
const FEASTS = [10039, 10168];
const LETTER_SECONDS = 0.1;
/** The skeleton of 大舅 is positioned lower than the others. */
const FIGURE_Y = -600;
const HIGHER: Record<number, number> = { 3002: -240, 3102: -240 };

/** Plays a dialogue of the story above the page where it takes place. Opened by `GameUtil.showDialogue`. */
export class DialoguePage2 extends LinesPage<{ dialogueData: DialogueData }, DialogueRow> {
  dialogueConfigArr: DialogueRow[] = [];
  bBoxingGame = false;
  #speaker!: Speaker;
  #narration!: Narration;

  override initNode(): void {
    super.initNode();
    this.#speaker = new Speaker(this);
    this.#narration = new Narration(this.rc.get("blackNd"), this.rc.get("blackLb", Label));
  }

  override initData(): void {
    const rows = Core.config.getDialogueConfig(this.data.dialogueData.dialogueId) ?? [];
    this.dialogueConfigArr = [...rows];
    // The page below hides who speaks here.
    const tell = () => Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.startDialogue, rows[0].BuildId);
    if (rows.length > 0) startWhenShown(tell);
  }

  override initView(): void {
    this.rc.get("feastNd").active = FEASTS.includes(this.data.dialogueData.dialogueId);
    this.#stepBack();
    this.refreshDialogue();
  }

  protected override get queue(): DialogueRow[] {
    return this.dialogueConfigArr;
  }

  override refreshDialogue(): void {
    if (!this.#narration.tap()) super.refreshDialogue();
  }

  protected override startLine(row: DialogueRow): void {
    const { TalkNpc, Emotion, Npc, Text, ValueResult, GameId } = row;
    this.rc.get("blackNd").active = false;
    this.rc.get("dialogLb", Label).text = "";
    this.rc.get("skipLb", Label).text = ValueResult === 1 ? "结束" : "跳过";
    this.#placeFigure(TalkNpc);
    this.#speaker.show({ npcId: TalkNpc, emotion: Emotion, picture: Npc });
    if (TalkNpc) this.#talk(Text ?? "");
    else this.#narrate(Text ?? "");
    if (GameId === GAME_ID.boxingPlot) this.bBoxingGame = true;
    applyLine(row, this.data.dialogueData);
  }

  /** Covers the background slowly, since the player has just seen a scene there. */
  #stepBack(): void {
    for (const cover of ["haze", "glow"].map((name) => this.findNode(this.node, name)!)) {
      cover.opacity = 0;
      tween(cover).to(STEP_BACK_SECONDS, { opacity: 255 }).start();
    }
  }

  protected override onWhole(): void {
    this.#speaker.hush();
    if (this.line?.TalkNpc) return;
    // Otherwise the figure's legs and the buttons of the page below would be visible until the next line.
    this.rc.get("dialogNd").active = Boolean(this.queue[0]?.TalkNpc);
    this.#narration.open(() => this.refreshDialogue());
  }

  /** The order matters: receivers of the final message look for the next script, and must not find this page open. */
  protected override finish(): void {
    finishDialogue(this.data.dialogueData);
    if (this.bBoxingGame) this.#fight();
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.endDialogue);
    Core.ui.closePage(UI_PATH.DownstairsPage);
    if (!this.bBoxingGame) this.closePage();
  }

  #fight(): void {
    Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.BoxingPage, { waits: true, retries: true, replaces: this });
  }

  /** While the player speaks, the last figure stays where it is. */
  #placeFigure(npcId: number | null): void {
    if (!npcId || npcId === Dao.selfNpcId || !Core.config.getNpcConfig(npcId)?.File) return;
    this.rc.get("npcSkel").y = HIGHER[npcId] ?? FIGURE_Y;
  }

  #talk(words: string): void {
    const [wordLb, dialogNode] = [this.rc.get("dialogLb", Label), this.rc.get("dialogNd")];
    this.prepare({ words, wordLb, dialogNode, bPlaySound: true });
    this.type();
    this.#speaker.say(words, words.length * LETTER_SECONDS);
  }

  #narrate(words: string): void {
    this.prepare({ words, wordLb: this.#narration.wordLb });
    this.#narration.close(words, () => {
      this.rc.get("dialogNd").active = false;
      this.#bringNext();
      this.type();
    });
  }

  /** Who speaks next is already there when the black screen opens, also if the player speaks first. */
  #bringNext(): void {
    const next = this.dialogueConfigArr.find(({ TalkNpc }) => TalkNpc && TalkNpc !== Dao.selfNpcId);
    const npc = next?.TalkNpc ? Core.config.getNpcConfig(next.TalkNpc) : undefined;
    if (!npc?.File) return;
    this.#placeFigure(npc.NpcId);
    this.#speaker.showFigure(npc, next?.Emotion);
  }
}
