import { Label } from "#engine/draw";
import type { Node } from "#engine/node";
import { ComponentBase, Core, Util } from "../../core";

interface TypingOptions {
  words: string;
  wordLb: Label;
  dialogNode?: Node;
  bPlaySound?: boolean;
  /** Seconds between two letters. */
  printIntervalTime?: number;
}

/** The base of pages that play lines of text. A tap completes the current line, the next tap continues. */
export abstract class LinesPage<Data, Line> extends ComponentBase<Data> {
  /** Whether the current line is completely visible. */
  bFinishedCurrDialogue = true;
  /** The current line. Compare it after waiting for sounds or effects, since the player may have continued. */
  protected line?: Line;
  #typing?: TypingOptions;

  override initNode(): void {
    for (const key of ["dialogNd", "skipNd"]) this.rc.get(key).active = false;
    this.rc.get("dialogLb", Label).text = "";
  }

  override initTouchEvent(): void {
    Util.addTouchEvent(this.node, { onTouchEnd: () => this.bOnClose || this.refreshDialogue() });
  }

  /** The remaining lines. */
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
    this.#showWhole();
  }

  /** Clears the label and stores the text. The player may show the whole line by a tap before `type` is called. */
  protected prepare(typing: TypingOptions): void {
    typing.wordLb.text = "";
    this.#typing = typing;
  }

  protected type(printIntervalTime?: number): void {
    const typing = this.#typing;
    if (!typing || this.bFinishedCurrDialogue) return;
    const completeCb = () => this.node.isValid && this.#typing === typing && this.#showWhole();
    Core.printer.init({ ...typing, printIntervalTime, completeCb });
  }

  /** Override it to react when a line is complete. Called once per line. */
  protected onWhole(): void {}

  #startNext(): void {
    this.bFinishedCurrDialogue = false;
    this.rc.get("skipNd").active = false;
    this.line = this.queue.shift()!;
    this.startLine(this.line);
  }

  /** Shows the whole text, and releases it from the typewriter, which would otherwise clear it with the next text. */
  #showWhole(): void {
    if (this.bFinishedCurrDialogue || !this.#typing) return;
    const { words, wordLb, dialogNode } = this.#typing;
    Core.printer.release();
    wordLb.text = words;
    if (dialogNode) dialogNode.active = true;
    this.bFinishedCurrDialogue = true;
    this.rc.get("skipNd").active = true;
    this.onWhole();
  }
}
