import { assets } from "#engine/assets";
import { type Frame, PICTURE, type Sprite } from "#engine/draw";
import { tween } from "#engine/time";
import { Dao, Util } from "../../core";

const PORTRAITS = "publicRes/img/portrait";
/** Mouth shapes while speaking, repeated in this order. */
const LIPS = ["ah", "", "oh", "ah", "", "oh", "", "ah", "oh", ""] as const;
const BEAT = 0.11;
const BEATS_TO_BLINK = 29;

type Face = "ah" | "oh" | "blink" | "";

/** The player's portrait, which speaks and blinks. It isn't animated until the pictures for that have loaded. */
export class Portrait {
  #faces = new Map<Face, Frame | null>();
  #emotion = 0;
  #beat = 0;
  #lastBeat = 0;

  constructor(private readonly sprite: Sprite) {
    tween(sprite.node)
      .delay(BEAT)
      .call(() => this.#live())
      .forever()
      .start();
  }

  show(emotion: number): void {
    if (emotion === this.#emotion && this.#faces.has("")) return;
    this.#emotion = emotion;
    const faces = new Map<Face, Frame | null>();
    this.#faces = faces;
    Util.loadBundleSpFr(this.sprite, `${PORTRAITS}/${Dao.selfNpcId}_${emotion}`, () => {
      if (this.#faces === faces) faces.set("", this.sprite.frame);
    });
    for (const face of ["ah", "oh", "blink"] as const)
      assets.load(PICTURE, `dialogue://hero/${emotion}-${face}`).then((frame) => faces.set(face, frame));
  }

  say(seconds: number): void {
    this.#beat = 0;
    this.#lastBeat = seconds / BEAT;
  }

  #live(): void {
    this.#beat++;
    const isBlinking = this.#beat % BEATS_TO_BLINK === 0;
    const lips = this.#beat < this.#lastBeat ? LIPS[this.#beat % LIPS.length] : "";
    const frame = this.#faces.get(isBlinking ? "blink" : lips) ?? this.#faces.get("");
    if (frame) this.sprite.frame = frame;
  }
}
