import { Label } from "#engine/draw";
import { ease, stopTweens, tween } from "#engine/time";
import { CONSTANT_NAME, Core, Dao, type DialogueData, type DialogueRow } from "../../core";
import { finishDialogue, release } from "./line-effects";
import { LinesPage } from "./lines-page";

const FAR = 375;
const SLIDE_SECONDS = 0.5;

/** A simpler page for dialogues, without figures. Currently unused. */
export class DialoguePage extends LinesPage<{ dialogueData: DialogueData }, DialogueRow> {
  dialogueConfigArr: DialogueRow[] = [];

  override initData(): void {
    this.dialogueConfigArr = [...(Core.config.getDialogueConfig(this.data.dialogueData.dialogueId) ?? [])];
  }

  override initView(): void {
    this.refreshDialogue();
  }

  protected override get queue(): DialogueRow[] {
    return this.dialogueConfigArr;
  }

  /** The last line can be skipped before it is completely typed. */
  override refreshDialogue(): void {
    if (this.queue.length > 0) super.refreshDialogue();
    else this.finish();
  }

  protected override startLine(row: DialogueRow): void {
    const { TalkNpc, Text, ValueResult } = row;
    const dialogNode = this.rc.get("dialogNd");
    dialogNode.active = true;
    this.rc.get("skipLb", Label).text = ValueResult === 1 ? "结束" : "跳过";
    this.rc.get("nameLb", Label).text = (TalkNpc && Core.config.getNpcConfig(TalkNpc)?.Name) || "";
    this.#takeSides(TalkNpc === Dao.selfNpcId);
    this.prepare({ words: Text ?? "", wordLb: this.rc.get("dialogLb", Label), dialogNode, bPlaySound: true });
    this.type();
    release(row);
  }

  protected override finish(): void {
    finishDialogue(this.data.dialogueData);
    this.closePage();
  }

  /** Puts the portrait on the speaker's side, and the text on the other. */
  #takeSides(isPlayer: boolean): void {
    const isMirrored = Core.config.getConstantConfig(CONSTANT_NAME.PortraitPos) === 1;
    const side = isPlayer === isMirrored ? 1 : -1;
    const [box, portrait] = [this.rc.get("dialogNd"), this.rc.get("npcNd")];
    stopTweens(box);
    box.x = side * FAR;
    tween(box).to(SLIDE_SECONDS, { x: 0 }, { easing: ease.backOut }).start();
    portrait.x = side * Math.abs(portrait.x);
    for (const key of ["dialogLb", "skipNd"]) {
      const node = this.rc.get(key);
      node.x = -side * Math.abs(node.x);
    }
  }
}
