import type { Label } from "#engine/draw";
import { guard } from "#engine/events";
import type { Node } from "#engine/node";
import { clock, type PageTimer } from "#engine/time";
import { Core } from "./core";

export interface PrinterOptions {
  words: string;
  wordLb?: Label | null;
  /** The box around the label. */
  dialogNode?: Node | null;
  bAutoHide?: boolean;
  bPlaySound?: boolean;
  /** Seconds from letter to letter. */
  printIntervalTime?: number;
  startCb?: () => unknown;
  /** Once, when the whole text stands, or nothing more will come of it. */
  completeCb?: () => unknown;
}

const INTERVAL = 0.1;
const HIDE_DELAY = 1;

/** Types the lines of all speakers, letter by letter. There is one typewriter: a new text ends the one before. */
export class PrinterMgr {
  static readonly Ins = new PrinterMgr();

  #text: PrinterOptions = { words: "" };
  #completeCb?: () => unknown;
  #letterTimer?: PageTimer;
  #hideTimer?: PageTimer;
  #isReplacing = false;

  init(options: PrinterOptions): void {
    if (this.#isReplacing) {
      passOver(options);
      return;
    }
    this.#cancelTimers();
    this.#isReplacing = true;
    this.#complete();
    this.#isReplacing = false;
    if (options.bPlaySound) Core.audio.playSound("printer", true);
    this.#retire(options);
    this.#text = options;
    this.#completeCb = options.completeCb;
    const { dialogNode, wordLb, startCb } = options;
    if (wordLb) Object.assign(wordLb, { text: "" }).node.active = true;
    if (dialogNode) dialogNode.active = true;
    if (startCb) guard(startCb);
    if (this.#text === options) this.#print(1);
  }

  /** Shows the whole text at once, or with `clear` takes the box and the text away. */
  stop(clear = false): void {
    const { words, wordLb, dialogNode } = this.#text;
    this.#cancelTimers();
    Core.audio.stopEffect("printer");
    if (clear && dialogNode) dialogNode.active = false;
    if (wordLb) wordLb.text = clear ? "" : words;
    // A page that has gone must not be held in memory.
    if (wordLb?.node.isValid === false) this.#text = { words: "" };
    this.#complete();
  }

  /** For a text that has ended: it stays as it stands, whoever speaks next or clears the typewriter. */
  letGo(): void {
    this.#text = { words: "" };
  }

  #print(count: number): void {
    const { words, wordLb, printIntervalTime = INTERVAL } = this.#text;
    if (wordLb && count <= words.length) {
      wordLb.text = words.slice(0, count);
      this.#letterTimer = clock.after(printIntervalTime * 1000, () => this.#print(count + 1));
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

  /** Forgets the callback first, since it may start the next text. */
  #complete(): void {
    const callback = this.#completeCb;
    this.#completeCb = undefined;
    if (callback) guard(callback);
  }

  /** What the new text doesn't use is hidden. */
  #retire(next: PrinterOptions): void {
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

/** A replaced text's end asks for a next line, while a newer text takes the typewriter: it goes by unseen. */
function passOver({ words, printIntervalTime = INTERVAL, startCb, completeCb }: PrinterOptions): void {
  if (startCb) guard(startCb);
  clock.after(words.length * printIntervalTime * 1000, () => completeCb?.());
}
