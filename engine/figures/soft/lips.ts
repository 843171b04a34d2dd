interface Beat {
  at: number;
  length: number;
  mouth: string;
}

const VOWELS = ["ah", "ee", "oh", "ah", "ee", "mm"];
const PAUSE = /[\s，。！？、；：…—,.!?;:]/;

/** Moves the lips to a text, with one movement per character and a pause at punctuation marks. */
export class Lips {
  readonly #beats: readonly Beat[];
  #time = 0;

  constructor(
    text: string,
    private readonly seconds: number,
  ) {
    const signs = [...text];
    const isLatin = [...text].every((sign) => sign < "\u0080");
    const beats = isLatin ? signs.filter((sign, i) => i % 3 === 0 || PAUSE.test(sign)) : signs;
    const length = seconds / Math.max(1, beats.length);
    this.#beats = beats.flatMap((sign, i) => {
      if (PAUSE.test(sign)) return [];
      const isLast = PAUSE.test(beats[i + 1] ?? "。");
      const mouth = VOWELS[(sign.codePointAt(0)! * 7) % VOWELS.length];
      return { at: i * length, length: length * (isLast ? 1.1 : 0.86), mouth };
    });
  }

  get isOver(): boolean {
    return this.#time >= this.seconds;
  }

  /**
   * Returns the current shape of the mouth. It closes before the next movement starts, and has its `own` shape in pauses.
   * A sad or tight mouth only opens a little, since the wide vowels look like a smile.
   */
  advance(seconds: number, own = "rest"): string {
    this.#time += seconds;
    const beat = this.#beats.find(({ at, length }) => this.#time >= at && this.#time < at + length);
    if (!beat) return own;
    const isClosing = this.#time - beat.at > beat.length * 0.74 && beat.length > 0.12;
    const mouth = isClosing ? "mm" : beat.mouth;
    if (own !== "sad" && own !== "mm") return mouth;
    return mouth === "mm" ? own : "oh";
  }
}
