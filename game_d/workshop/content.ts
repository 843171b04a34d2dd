/*
 * Builds the room once from the loaded model files, then serves the workshop in two ways. `take`
 * hands out clones, so the stored models remain unchanged for later calls. The other methods steer
 * the camera lens and the limelight found in the scene, and do nothing if these are absent.
 */
import { assets } from "#engine/assets";
import type { Point } from "#engine/math";
import { clone, Node } from "#engine/node";
import { MODEL } from "#engine/space";
import { ease, stopTweens } from "#engine/time";
import { Limelight, litScene, ShiftLens } from "../assets/main/models";
import { STAGE_SIZE } from "../stage-size";
import { BLOCK_DEPTH } from "./look/block";
import { move } from "./motion";
import { SCENE_FILES } from "./scene-files";

/**
 * `frame` moves the lens to all four values of an entry. An entry without one of them would keep
 * that value from the framing before.
 */
const FRAMINGS = {
  bench: { middle: 1.15, beside: 0, aside: 1.9, zoom: 1 },
  blade: { middle: 1.55, beside: 0, aside: 1.9, zoom: 1 },
  pair: { middle: 1.3, beside: 0, aside: 0.8, zoom: 0.73 },
  swing: { middle: 1.15, beside: -0.08, aside: 0, zoom: 0.8 },
  slash: { middle: 1.3, beside: 0, aside: 0, zoom: 0.84 },
  cheers: { middle: 0.45, beside: -0.6, aside: 0, zoom: 1.3 },
  chest: { middle: 0.2, beside: -0.1, aside: -1.6, zoom: 0.94 },
};

const LIGHTS = {
  day: { dusk: 0, rays: 0 },
  spot: { dusk: 1, rays: 0 },
  prize: { dusk: 1, rays: 1 },
};

/** Provides the room with its camera and light, and new instances of the 3D models. */
export class Content {
  /**
   * Read only once, so the model files must be loaded before a `Content` is created. Files that
   * aren't loaded are skipped.
   */
  readonly #stores = Object.values(SCENE_FILES).flatMap((path) => assets.get(MODEL, path) ?? []);
  readonly #missed = new Set<string>();
  /**
   * Has to stay below `#stores` and `#missed`: `take` uses both, and fields are initialized from
   * top to bottom.
   */
  readonly scene = litScene(this.take("camera"), this.take("light"), this.take("bg"));
  readonly #lens = this.scene.getComponentInChildren(ShiftLens);
  readonly #limelight = this.scene.getComponentInChildren(Limelight);

  /** A missing model is logged once, and replaced by an empty node. */
  take(name: string, index?: number): Node {
    // The first store that has the name wins, so a name used in two files hides the later model.
    const stored = this.#stores.map((store) => store.getChildByName(name)).find(Boolean);
    const master = index === undefined ? stored : stored?.children[index];
    if (master) return clone(master);
    const missed = stored ? `${name}/${index}` : name;
    if (!this.#missed.has(missed)) console.error(`The workshop has no model "${missed}"`);
    this.#missed.add(missed);
    return new Node(name);
  }

  /** The stage position at which a point on the front of the wood appears. */
  onStage({ x, y }: Point): Point {
    return this.scene.camera?.project({ x, y, z: -BLOCK_DEPTH / 2 }, STAGE_SIZE) ?? { x: 0, y: 0 };
  }

  frame(framing: keyof typeof FRAMINGS, milliseconds: number): void {
    if (!this.#lens) return;
    // Otherwise an unfinished move would go on changing the same values as the new one.
    stopTweens(this.#lens);
    move(this.#lens, FRAMINGS[framing], milliseconds, ease.sineInOut);
  }

  lean(x: number, y: number, zoom = 1): void {
    if (this.#lens) this.#lens.lean = { x, y, zoom };
  }

  jolt(units: number): void {
    if (this.#lens) this.#lens.jolt = units;
  }

  /** `spot` is a point in the plane in which the player works. */
  light(light: keyof typeof LIGHTS, milliseconds: number, spot?: Point): void {
    if (!this.#limelight) return;
    stopTweens(this.#limelight);
    // Without `spot` no position is passed on, so the light changes but stays where it was aimed.
    const place = spot && { spotX: spot.x, spotY: spot.y };
    move(this.#limelight, { ...LIGHTS[light], ...place }, milliseconds, ease.sineInOut);
  }
}
