import type { Label } from "#engine/draw";
import type { Node } from "#engine/node";
import { stopTweens, tween } from "#engine/time";
import { widthOf } from "../../../assets/pieces";
import { Util } from "../../core";

const READING_SECONDS = 1;
const OPENING_SECONDS = 1;
const MAX_ROW_WIDTH = 600;

/** A black screen with a text, which fades in and out. */
export class Narration {
  /** Set while the screen turns black, which a tap can skip. */
  #next?: () => void;
  /** Whether the text is complete. Taps are ignored then, so that it can be read. */
  #isOpening = false;

  constructor(
    private readonly cover: Node,
    readonly wordLb: Label,
  ) {}

  close(words: string, blackCb: () => void): void {
    const { cover, wordLb } = this;
    // Sets the final width in advance, so that the text is centred without moving while it is typed.
    wordLb.node.width = Math.min(MAX_ROW_WIDTH, widthOf(words, wordLb.style.size) + 4);
    const isBlack = () => {
      stopTweens(cover);
      cover.opacity = 255;
      this.#next = undefined;
      blackCb();
    };
    this.#next = isBlack;
    Util.blackInterlude(cover, { bHideBlack: false, completeCb: isBlack });
  }

  open(openCb: () => void): void {
    const { cover } = this;
    this.#isOpening = true;
    const completeCb = () => {
      this.#isOpening = false;
      openCb();
    };
    const open = () => Util.fadeOutAct(cover, { time: OPENING_SECONDS, completeCb });
    tween(cover).delay(READING_SECONDS).call(open).start();
  }

  /** Returns false while the text is typed: the caller then handles the tap. */
  tap(): boolean {
    const isMoving = this.#next !== undefined || this.#isOpening;
    this.#next?.();
    return isMoving;
  }
}
