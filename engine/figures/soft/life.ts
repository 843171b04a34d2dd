/** Involuntary movements: breathing, blinking, glancing around. */
export class Life {
  breath = 0;
  eyesShut = false;
  /** -1 to the left, 1 to the right. */
  glance = 0;

  #time: number;
  #untilBlink: number;
  #untilGlance: number;

  constructor(private readonly random: () => number) {
    this.#time = random() * 3;
    this.#untilBlink = 1 + random() * 3;
    this.#untilGlance = 1.5 + random() * 4;
  }

  advance(seconds: number): void {
    const { random } = this;
    this.#time += seconds;
    this.breath = Math.sin((this.#time * Math.PI * 2) / 3.2);
    this.#untilBlink -= seconds;
    if (this.#untilBlink < 0) this.#untilBlink = random() < 0.15 ? 0.28 : 2.4 + random() * 3;
    this.eyesShut = this.#untilBlink < 0.11;
    this.#untilGlance -= seconds;
    if (this.#untilGlance > 0) return;
    this.glance = this.glance || random() < 0.4 ? 0 : random() < 0.5 ? -1 : 1;
    this.#untilGlance = this.glance ? 0.5 + random() : 1.5 + random() * 3.5;
  }
}
