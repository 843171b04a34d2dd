import type { Label } from "#engine/draw";
import { guard } from "#engine/events";
import type { Node } from "#engine/node";
import { clock, type PageTimer } from "#engine/time";
import { Core } from "./core";

export interface PrinterOptions {
  words: string;
  wordLb?: Label | null;
  /** The speech bubble or box around the label. */
  dialogNode?: Node | null;
  bAutoHide?: boolean;
  bPlaySound?: boolean;
  /** Seconds between two letters. */
  printIntervalTime?: number;
  startCb?: () => unknown;
  /** Called once, when the whole text is visible or the text was cancelled. */
  completeCb?: () => unknown;
}

const INTERVAL = 0.1;
const HIDE_DELAY = 1;

/** The typewriter effect for everything that characters say. There is only one: a new text ends the previous one. */
export class PrinterMgr {
  static readonly Ins = new PrinterMgr();

  #text: PrinterOptions = { words: "" };
  #completeCb?: () => unknown;
  #letterTimer?: PageTimer;
  #hideTimer?: PageTimer;
  #isReplacing = false;

  init(options: PrinterOptions): void {
    if (this.#isReplacing) {
      skipText(options);
      return;
    }
    this.#cancelTimers();
    this.#isReplacing = true;
    this.#complete();
    this.#isReplacing = false;
    if (options.bPlaySound) Core.audio.playSound("printer", true);
    this.#hidePrevious(options);
    this.#text = options;
    this.#completeCb = options.completeCb;
    const { dialogNode, wordLb, startCb } = options;
    if (wordLb) Object.assign(wordLb, { text: "" }).node.active = true;
    if (dialogNode) dialogNode.active = true;
    if (startCb) guard(startCb);
    if (this.#text === options) this.#print(1);
  }

  /** Shows the whole text at once, or hides text and box if `clear` is set. */
  stop(clear = false): void {
    const { words, wordLb, dialogNode } = this.#text;
    this.#cancelTimers();
    Core.audio.stopEffect("printer");
    if (clear && dialogNode) dialogNode.active = false;
    if (wordLb) wordLb.text = clear ? "" : words;
    // Don't keep a reference to a page that was destroyed.
    if (wordLb?.node.isValid === false) this.#text = { words: "" };
    this.#complete();
  }

  /** Called whenever a component is destroyed: ends the text if its label is gone. */
  endDestroyed(): void {
    if (this.#text.wordLb?.node.isValid === false) this.stop(true);
  }

  /** Releases a finished text, so that it stays visible when the next text starts or the typewriter is cleared. */
  release(): void {
    this.#text = { words: "" };
  }

  #print(count: number): void {
    const { words, wordLb, printIntervalTime = INTERVAL } = this.#text;
    if (wordLb && count <= words.length) {
      wordLb.text = words.slice(0, count);
      const next = () => this.#print(wordLb.isFrozen ? count : count + 1);
      this.#letterTimer = clock.after(printIntervalTime * 1000, next);
      return;
    }
    Core.audio.stopEffect("printer");
    const { dialogNode, bAutoHide } = this.#text;
    if (bAutoHide && dialogNode)
      this.#hideTimer = clock.after(HIDE_DELAY * 1000, () => {
        dialogNode.active = false;
      });
    this.#complete();
  }

  /** Resets the callback before calling it, since it may start the next text. */
  #complete(): void {
    const callback = this.#completeCb;
    this.#completeCb = undefined;
    if (callback) guard(callback);
  }

  /** Hides the previous text's box and label, unless the new text uses them too. */
  #hidePrevious(next: PrinterOptions): void {
    const { words, wordLb, dialogNode } = this.#text;
    if (dialogNode && dialogNode !== next.dialogNode) dialogNode.active = false;
    if (!wordLb || wordLb === next.wordLb) return;
    wordLb.text = words;
    wordLb.node.active = false;
  }

  #cancelTimers(): void {
    clock.cancel(this.#letterTimer);
    clock.cancel(this.#hideTimer);
  }
}

/**
 * Handles a text that is started by the end of a replaced text, while the newer text is already being set up: it is
 * skipped, but its callbacks are called.
 */
function skipText({ words, printIntervalTime = INTERVAL, startCb, completeCb }: PrinterOptions): void {
  if (startCb) guard(startCb);
  clock.after(words.length * printIntervalTime * 1000, () => completeCb?.());
}
