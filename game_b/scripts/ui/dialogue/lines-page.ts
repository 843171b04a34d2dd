import { Label } from "#engine/draw";
import type { Node } from "#engine/node";
import { ComponentBase, Core, Util } from "../../core";

interface TypingOptions {
  words: string;
  wordLb: Label;
  dialogNode?: Node;
  bPlaySound?: boolean;
  /** Seconds from letter to letter. */
  printIntervalTime?: number;
}

/** Plays lines one after another. A tap shows a line whole, and the next tap goes on. */
export abstract class LinesPage<Data, Line> extends ComponentBase<Data> {
  /** The current line stands whole. */
  bFinishedCurrDialogue = true;
  /** The line that is heard or typed. Whatever waits for a clip or an effect asks whether it still is. */
  protected line?: Line;
  #typing?: TypingOptions;

  override initNode(): void {
    for (const key of ["dialogNd", "skipNd"]) this.rc.get(key).active = false;
    this.rc.get("dialogLb", Label).text = "";
  }

  override initTouchEvent(): void {
    Util.addTouchEvent(this.node, { onTouchEnd: () => this.bOnClose || this.refreshDialogue() });
  }

  /** The lines still to come. */
  protected abstract get queue(): Line[];
  protected abstract startLine(line: Line): void;
  protected abstract finish(): void;

  refreshDialogue(): void {
    if (!this.bFinishedCurrDialogue) this.showWholeLine();
    else if (this.queue.length > 0) this.#startNext();
    else this.finish();
  }

  showWholeLine(): void {
    Core.printer.stop();
    this.#stand();
  }

  /** The label that a line goes into is empty until `type`, which a tap may forestall. */
  protected prepare(typing: TypingOptions): void {
    typing.wordLb.text = "";
    this.#typing = typing;
  }

  protected type(printIntervalTime?: number): void {
    const typing = this.#typing;
    if (!typing || this.bFinishedCurrDialogue) return;
    const completeCb = () => this.node.isValid && this.#typing === typing && this.#stand();
    Core.printer.init({ ...typing, printIntervalTime, completeCb });
  }

  /** For pages to fill: once for each line. */
  protected onWhole(): void {}

  #startNext(): void {
    this.bFinishedCurrDialogue = false;
    this.rc.get("skipNd").active = false;
    this.line = this.queue.shift()!;
    this.startLine(this.line);
  }

  /** The typewriter must let go of the text, or whatever is destroyed or speaks next would clear it. */
  #stand(): void {
    if (this.bFinishedCurrDialogue || !this.#typing) return;
    const { words, wordLb, dialogNode } = this.#typing;
    Core.printer.letGo();
    wordLb.text = words;
    if (dialogNode) dialogNode.active = true;
    this.bFinishedCurrDialogue = true;
    this.rc.get("skipNd").active = true;
    this.onWhole();
  }
}
