import { timer } from "#engine/stage";
import { Fw } from "../framework";

const STONES = Array.from({ length: 9 }, (_, index) => `ST${index + 1}`);
const TOOLS = ["juda", "juxiao", "paoguang", "FxDiaoke", "FxWancheng"];
const FRAMES_APART = 2;

/** Fetches the models of a play in the background, one after the other, so that no frame is long. */
export class Preloader3D {
  static readonly I = new Preloader3D();

  #hasAskedForStones = false;
  #hasAskedForTools = false;

  load1(): void {
    if (this.#hasAskedForStones) return;
    this.#hasAskedForStones = true;
    this.#stagger(STONES);
    timer.afterFrames(STONES.length * FRAMES_APART, this, this.load2);
  }

  load2(): void {
    if (this.#hasAskedForTools) return;
    this.#hasAskedForTools = true;
    this.#stagger(TOOLS);
  }

  #stagger(names: string[]): void {
    for (const [index, name] of names.entries())
      timer.afterFrames(index * FRAMES_APART, this, () => Fw.d3.loadSprite3dCache(name));
  }
}
