import { assets } from "#engine/assets";
import { clone, Node } from "#engine/node";
import { MODEL } from "#engine/space";
import { ease, stopTweens } from "#engine/time";
import { litScene, ShiftLens } from "../assets/main/models";
import { move } from "./motion";
import { SCENE_FILES } from "./scene-files";

const FRAMINGS = {
  bench: { middle: 1.15, beside: 0, aside: 1.9, zoom: 1 },
  pair: { middle: 1.3, beside: 0, aside: 0.8, zoom: 0.77 },
  swing: { middle: 1.15, beside: 0, aside: 0, zoom: 0.92 },
  chest: { middle: 0.75, beside: -0.32, aside: 1.6, zoom: 1.1 },
};

/** The room with its lens, and fresh copies of whatever the two stores hold. */
export class Content {
  readonly #stores = Object.values(SCENE_FILES).flatMap((path) => assets.get(MODEL, path) ?? []);
  readonly scene = litScene(this.take("camera"), this.take("light"), this.take("bg"));

  /** What is missing is named on the console, and stands in the scene unseen. */
  take(name: string, index?: number): Node {
    const stored = this.#stores.map((store) => store.getChildByName(name)).find(Boolean);
    const master = index === undefined ? stored : stored?.children[index];
    if (!master) console.error(`The workshop has no model "${name}" ${index ?? ""}`);
    return master ? clone(master) : new Node(name);
  }

  frame(framing: keyof typeof FRAMINGS, milliseconds: number): void {
    const lens = this.scene.getComponentInChildren(ShiftLens);
    if (!lens) return;
    stopTweens(lens);
    move(lens, FRAMINGS[framing], milliseconds, ease.sineInOut);
  }
}
