import { Label } from "#engine/draw";
import { ease, stopTweens, tween } from "#engine/time";
import { CONSTANT_NAME, Core, Dao, type DialogueData, type DialogueRow, UI_PATH, UiMessageMgr } from "../../core";
import { finishDialogue, release } from "./line-effects";
import { LinesPage } from "./lines-page";

const FAR = 375;
const SLIDE_SECONDS = 0.5;

/** A plainer player of dialogues, without figures: the box comes from the side of whoever speaks. Nothing opens it. */
export class DialoguePage extends LinesPage<{ dialogueData: DialogueData }, DialogueRow> {
  dialogueConfigArr: DialogueRow[] = [];

  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.DialoguePage);
    this.setCenterManager(UiMessageMgr.Ins);
  }

  override initData(): void {
    this.dialogueConfigArr = [...(Core.config.getDialogueConfig(this.data.dialogueData.dialogueId) ?? [])];
  }

  override initView(): void {
    this.refreshDialogue();
  }

  protected override get queue(): DialogueRow[] {
    return this.dialogueConfigArr;
  }

  /** The last line needn't be typed to its end. */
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

  /** The portrait stands on the speaker's side, the words on the other. */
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
