import { clamp, lerp, type Point } from "#engine/math";
import type { Node } from "#engine/node";
import { type Effect, holder, Particles } from "#engine/space";
import { clock, seededRandom } from "#engine/time";
import type { Bite } from "../levels";
import type { Level } from "./level";
import { Peel } from "./look/peel";
import { CRUMBS, CURLS, HEAT, KEEPSAKES, SPARKS } from "./look/shavings";

const SPARK_SLOTS = 50;
const SPARK_REST = 100;
const BURST_CHANCE = 0.05;
/** The peel tears after so many frames without new wood. */
const PATIENCE = 14;
const FRONT = -0.17;

const chance = seededRandom(3);

/** What is seen, heard and felt where head and wood meet. */
export class Contact {
  /** 0 to 1, smoothed: how much wood the head takes. */
  depth = 0;

  readonly #emitter: Particles;
  readonly #busyUntil = new Array<number>(SPARK_SLOTS).fill(0);
  #touch = 0;
  #peel: Peel | null = null;
  #idleFrames = 0;
  #owedCurls = 0;

  constructor(
    private readonly level: Level,
    private readonly sliceWidth: number,
  ) {
    this.#emitter = level.root.addChild(holder("huo", Particles)).getComponent(Particles)!;
  }

  /** One frame of a drag; `blank` is the node that the bite's places are measured in. */
  feel({ contacts, cutThrough, fallen }: Bite, blank: Node): void {
    const { host, sounds } = this.level;
    const touches = contacts.map(({ x, y, removed }) => ({ x: x + blank.x, y: y + blank.y, removed }));
    const cuts = touches.filter(({ removed }) => removed > 1e-4);
    const area = cuts.reduce((sum, { removed }) => sum + removed * this.sliceWidth, 0);
    if (cutThrough || touches.length > 0) host.vibrate();
    if (touches.length > 0) sounds.playsound();
    if (fallen.length > 0) sounds.play("curl2", { speed: 0.55 });
    for (const touch of touches) this.#playhuo(touch);

    if (cuts.length > 0)
      this.#shave(
        cuts.reduce((a, b) => (b.removed > a.removed ? b : a)),
        area,
      );
    else if (++this.#idleFrames > PATIENCE) this.#tearPeel();

    this.#touch = lerp(this.#touch, cuts.length > 0 ? 1 : 0.35 * Math.sign(touches.length), 0.3);
    this.depth = lerp(this.depth, clamp(Math.sqrt(area) * 14, 0, 1), 0.2);
    sounds.bite(this.#touch, this.depth);
  }

  letGo(): void {
    this.#touch = this.depth = 0;
    this.#tearPeel();
  }

  /** Each 0.04 of the bench's width sparks at most every 100 ms. */
  #playhuo(at: Point): void {
    const slot = Math.floor(25 * (at.x + 1));
    if (!(clock.now >= this.#busyUntil[slot])) return;
    this.#busyUntil[slot] = clock.now + SPARK_REST;
    this.#throw(SPARKS, 1, at);
    if (chance() < BURST_CHANCE) this.#throw(SPARKS, 5, at);
  }

  #shave(at: Point, area: number): void {
    const amount = Math.min(0.03, Math.sqrt(area) * 0.24);
    this.#idleFrames = 0;
    this.#throw(HEAT, 1, { x: at.x, y: at.y + 0.05 }, FRONT - 0.1);
    this.#throw(CRUMBS, chance() < amount * 70 ? 1 : 0, at);
    for (this.#owedCurls += amount * 26; this.#owedCurls >= 1; this.#owedCurls--)
      this.#throw(chance() < 0.16 ? KEEPSAKES : CURLS, 1, at);

    // It winds away from the wood that is still to come.
    this.#peel ??= Peel.sprout(at, at.x > 0 ? -1 : 1);
    this.#peel.node.parent = this.level.root;
    this.#peel.grow(amount * 1.35, at);
    if (this.#peel.isFullGrown) this.#tearPeel();
  }

  #tearPeel(): void {
    if (!this.#peel) return;
    if (this.#peel.length > 0.25) this.level.sounds.play(`curl${1 + Math.floor(chance() * 2)}`);
    this.#peel.snap();
    this.#peel = null;
  }

  #throw(effect: Effect, count: number, { x, y }: Point, z = FRONT): void {
    this.#emitter.node.setPosition(x, y, z);
    this.#emitter.effect = effect;
    this.#emitter.emit(count);
  }
}
