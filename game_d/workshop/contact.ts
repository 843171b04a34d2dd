import { clamp, lerp, type Point } from "#engine/math";
import { Node } from "#engine/node";
import { type Effect, Particles } from "#engine/space";
import { clock, seededRandom } from "#engine/time";
import { type Bite, SHAFT_HEIGHT, type StepGuide } from "../levels";
import { LatheSound } from "./lathe-sound";
import type { Level } from "./level";
import { Peel } from "./look/peel";
import { CRUMBS, CURLS, HEAT, KEEPSAKES, RED_SPARKS, SPARKS } from "./look/shavings";
import type { Workpiece } from "./workpiece";

const SPARK_SLOTS = 50;
const SPARK_REST = 100;
const BURST_CHANCE = 0.05;
const KEEPSAKE_CHANCE = 0.16;
/** The shaving breaks off after this many frames in which no wood was removed. */
const MAX_IDLE_FRAMES = 14;
/** If no wood is removed for so many frames, a stroke is over. */
const SHORT_PAUSE = 6;
/** Milliseconds without damage, after which new damage causes a new warning. */
const WARNING_REST = 350;
const FRONT = -0.17;

const chance = seededRandom(3);

/** Effects where head and wood touch: particles, sound and vibration. */
export class Contact {
  /** From 0 to 1, smoothed: how much wood the head removes. */
  depth = 0;

  readonly #emitter: Particles;
  readonly #busyUntil = new Array<number>(SPARK_SLOTS).fill(0);
  readonly #lathe: LatheSound;
  #peel: Peel | null = null;
  #idleFrames = 0;
  #woundedAt = -Infinity;
  #owedCurls = 0;

  constructor(
    private readonly level: Level,
    private readonly workpiece: Workpiece,
  ) {
    this.#emitter = level.root.addChild(new Node("huo")).addComponent(Particles);
    this.#lathe = new LatheSound(level.host);
  }

  /** Whether the head removes wood, or did so a moment ago. */
  get isCutting(): boolean {
    return this.#idleFrames < SHORT_PAUSE;
  }

  takeHold(): void {
    this.#lathe.start();
  }

  /** Call it for each frame of a drag. */
  feel(bitten: Bite, guide: StepGuide): void {
    const { contacts, cutThrough, fallen } = bitten;
    const { host } = this.level;
    const { blank } = this.workpiece;
    // Wood that a quick finger has already moved on was touched at the head, too.
    const touches = [...contacts.values()].map(({ x, y, removed, shaft }) => ({
      x: x - shaft.x,
      y: y - shaft.y + SHAFT_HEIGHT,
      removed,
    }));
    const cuts = touches.filter(({ removed }) => removed > 1e-4);
    const area = cuts.reduce((sum, { removed }) => sum + (removed * 2) / blank.count, 0);
    const bite = clamp(Math.sqrt(area) * 14, 0, 1);
    if (cutThrough || touches.length > 0) host.vibrate();
    if (touches.length > 0) this.#lathe.playsound();
    if (fallen.length > 0) host.playEffect("curl2", { speed: 0.55 });
    for (const touch of touches) this.#playhuo(touch);
    this.#warn(this.workpiece.woundsOf(bitten));

    if (cuts.length > 0) {
      const deepest = cuts.reduce((a, b) => (b.removed > a.removed ? b : a));
      this.#shave(deepest, bite);
      this.#growPeel(deepest, bite, guide);
    } else if (++this.#idleFrames > MAX_IDLE_FRAMES) this.#tearPeel();

    this.depth = lerp(this.depth, bite, 0.2);
    this.#lathe.bend(cuts.length > 0 ? 1 : 0.35 * Math.sign(touches.length), this.depth);
  }

  letGo(): void {
    this.depth = 0;
    this.#lathe.stop();
    this.#tearPeel();
  }

  /** Emits sparks at most every 100 ms for each section (0.04 wide) of the bench. */
  #playhuo(at: Point): void {
    const slot = Math.floor(25 * (at.x + 1));
    if (!(clock.now >= this.#busyUntil[slot])) return;
    this.#busyUntil[slot] = clock.now + SPARK_REST;
    this.#throw(SPARKS, 1, at);
    if (chance() < BURST_CHANCE) this.#throw(SPARKS, 5, at);
  }

  /** Red sparks as long as the blade is being damaged. The rest of the warning is for the first moment. */
  #warn(wounds: Point[]): void {
    if (wounds.length === 0) return;
    const { node } = this.workpiece;
    const { x, y } = wounds[wounds.length >> 1];
    const isNew = clock.now - this.#woundedAt > WARNING_REST;
    this.#woundedAt = clock.now;
    this.#throw(RED_SPARKS, isNew ? 14 : 2, { x: x + node.x, y: y + node.y });
    if (!isNew) return;
    this.workpiece.warn(x);
    this.level.content.jolt(0.025);
    this.level.host.playEffect("bladeHurt");
  }

  #shave(at: Point, bite: number): void {
    this.#throw(HEAT, 1, { x: at.x, y: at.y + 0.05 }, FRONT - 0.1);
    if (chance() < bite * 1.2) this.#throw(CRUMBS, 1, at);
    this.#owedCurls += bite * 0.45;
    if (this.#owedCurls < 1) return;
    this.#owedCurls--;
    this.#throw(chance() < KEEPSAKE_CHANCE ? KEEPSAKES : CURLS, 1, at);
  }

  /** The shaving grows away from the remaining wood, so that it doesn't hide the dashed line. */
  #growPeel(at: Point, bite: number, guide: StepGuide): void {
    this.#idleFrames = 0;
    this.#peel ??= Peel.sprout(this.level.root, at, -this.workpiece.sideOfWork(guide));
    this.#peel.grow(bite * 0.024, at);
    if (this.#peel.isFullGrown) this.#tearPeel();
  }

  #tearPeel(): void {
    if (!this.#peel) return;
    if (this.#peel.length > 0.25) this.level.host.playEffect(`curl${1 + Math.floor(chance() * 2)}`);
    this.#peel.snap();
    this.#peel = null;
  }

  #throw(effect: Effect, count: number, { x, y }: Point, z = FRONT): void {
    this.#emitter.node.setPosition(x, y, z);
    this.#emitter.effect = effect;
    this.#emitter.emit(count);
  }
}
