import { Label } from "#engine/draw";
import { type ChapterRow, COMMAND_TYPE, Core, Dao, MESSAGE_TYPE } from "../../core";
import { LinesPage } from "./lines-page";
import { Speaker } from "./speaker";

const VOICES = "jadePlot/audio/plot";
const LETTER_SECONDS = 0.1;

/** Plays voiced lines above another page. Opened by `GameUtil.showPlotDialogue`. */
export class PlotDialoguePage extends LinesPage<{ plotConfigArr: ChapterRow[] } | undefined, ChapterRow> {
  plotAudioPathArr: string[] = [];
  #speaker!: Speaker;

  override initNode(): void {
    super.initNode();
    this.#speaker = new Speaker(this);
  }

  override initView(): void {
    this.refreshDialogue();
  }

  /** The list of the caller, which is empty at the end. */
  protected override get queue(): ChapterRow[] {
    return this.data?.plotConfigArr ?? [];
  }

  protected override startLine(row: ChapterRow): void {
    this.#stopVoices();
    const { NpcId, Emotion, DialogNpc, Text } = row;
    this.#speaker.show({ npcId: NpcId, emotion: Emotion, picture: DialogNpc, isPictureAlone: true });
    this.prepare({
      words: Text,
      wordLb: this.rc.get("dialogLb", Label),
      dialogNode: this.rc.get("dialogNd"),
      bPlaySound: true,
    });
    this.#speak(row);
  }

  /** Starts to close before it sends the message, since the receivers check that. */
  protected override finish(): void {
    this.#stopVoices();
    this.completeCb?.();
    this.closePage();
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.finishPlotDialogue);
  }

  /** The text is typed at the speed of the voice. Without a voice it has a fixed speed. */
  async #speak(row: ChapterRow): Promise<void> {
    const seconds = row.Dub ? await this.#playVoice(row) : 0;
    if (this.line !== row || !this.node.isValid) return;
    this.#speaker.say(row.Text, seconds || row.Text.length * LETTER_SECONDS);
    this.type(seconds / row.Text.length || undefined);
  }

  #playVoice(row: ChapterRow): Promise<number> {
    const path = `${VOICES}/${row.Dub}`;
    this.plotAudioPathArr.push(path);
    return Core.audio2.playSound(path, false, () => this.#showNext(row));
  }

  /** Shows the next speaker when the voice has ended, unless the player has already continued. */
  #showNext(row: ChapterRow): void {
    const npc = row.Complete ? Core.config.getNpcConfig(row.Complete) : undefined;
    if (npc?.File && row.NpcId !== Dao.selfNpcId && this.line === row && this.node.isValid && !this.bOnClose)
      this.#speaker.showFigure(npc);
  }

  #stopVoices(): void {
    for (const path of this.plotAudioPathArr.splice(0)) Core.audio2.stopEffect(path);
  }
}
