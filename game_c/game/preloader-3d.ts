import { timer } from "#engine/stage";
import { STONE_NUMBERS } from "../assets/main/models/paths";
import { Fw } from "../framework";

const STONES = STONE_NUMBERS.map((number) => `ST${number}`);
export const TOOL_MODELS = ["juda", "juxiao", "paoguang", "FxDiaoke", "FxWancheng"];
const FRAME_INTERVAL = 2;

/** Loads the models of the play screen in the background, one after the other, so that no frame takes too long. */
export class Preloader3D {
  static readonly I = new Preloader3D();

  #hasAskedForStones = false;
  #hasAskedForTools = false;

  load1(): void {
    if (this.#hasAskedForStones) return;
    this.#hasAskedForStones = true;
    this.#stagger(STONES);
    timer.afterFrames(STONES.length * FRAME_INTERVAL, this, this.load2);
  }

  load2(): void {
    if (this.#hasAskedForTools) return;
    this.#hasAskedForTools = true;
    this.#stagger(TOOL_MODELS);
  }

  #stagger(names: string[]): void {
    for (const [index, name] of names.entries())
      timer.afterFrames(index * FRAME_INTERVAL, this, () => Fw.d3.loadSprite3dCache(name));
  }
}
