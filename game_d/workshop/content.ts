import { assets } from "#engine/assets";
import type { Point } from "#engine/math";
import { clone, Node } from "#engine/node";
import { MODEL } from "#engine/space";
import { ease, stopTweens } from "#engine/time";
import { litScene, ShiftLens } from "../assets/main/models";
import { BLOCK_DEPTH } from "./look/block";
import { move } from "./motion";
import { SCENE_FILES } from "./scene-files";

const STAGE = { width: 750, height: 1624 };

const FRAMINGS = {
  bench: { middle: 1.15, beside: 0, aside: 1.9, zoom: 1 },
  pair: { middle: 1.3, beside: 0, aside: 0.8, zoom: 0.77 },
  swing: { middle: 1.15, beside: 0, aside: 0, zoom: 0.92 },
  chest: { middle: 0.75, beside: -0.32, aside: 1.6, zoom: 1.1 },
};

/** The room with its lens, and fresh copies of whatever the two stores hold. */
export class Content {
  readonly #stores = Object.values(SCENE_FILES).flatMap((path) => assets.get(MODEL, path) ?? []);
  readonly #missed = new Set<string>();
  readonly scene = litScene(this.take("camera"), this.take("light"), this.take("bg"));

  /** What is missing is named on the console once, and stands in the scene unseen. */
  take(name: string, index?: number): Node {
    const stored = this.#stores.map((store) => store.getChildByName(name)).find(Boolean);
    const master = index === undefined ? stored : stored?.children[index];
    if (master) return clone(master);
    const missed = stored ? `${name}/${index}` : name;
    if (!this.#missed.has(missed)) console.error(`The workshop has no model "${missed}"`);
    this.#missed.add(missed);
    return new Node(name);
  }

  /** Where a place on the front of the wood is seen. */
  onStage({ x, y }: Point): Point {
    return this.scene.camera?.project({ x, y, z: -BLOCK_DEPTH / 2 }, STAGE) ?? { x: 0, y: 0 };
  }

  frame(framing: keyof typeof FRAMINGS, milliseconds: number): void {
    const lens = this.scene.getComponentInChildren(ShiftLens);
    if (!lens) return;
    stopTweens(lens);
    move(lens, FRAMINGS[framing], milliseconds, ease.sineInOut);
  }
}
