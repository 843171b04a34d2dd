import type { Node } from "#engine/node";
import type { Blade } from "../../../assets/main/models/stones/kerf";
import { Fw } from "../../../framework";
import type { Bench } from "../bench";
import { noise } from "../noises";

/** Time in the recording at which the last of the crust breaks. */
const CRACK_AT = 0.39;

/** Effects of a saw that cuts stone: sparks, their light, shaking and sound. */
export class Bite {
  #sparks: Node[] = [];

  constructor(
    private readonly bench: Bench,
    /** Smaller blades have a higher pitch. */
    private readonly pitch: number,
    /** `raised` is the height of the blade's middle above the saw's origin. */
    private readonly blade: Omit<Blade, "middle"> & { raised: number },
  ) {}

  start(saw: Node, ...sparkNames: string[]): void {
    if (this.#sparks.length > 0) return;
    this.#sparks = sparkNames.map((name) => Fw.d3.findChild(saw, name)!);
    for (const sparks of this.#sparks) {
      sparks.active = true;
      Fw.d3.playParticle3D(sparks);
    }
    this.bench.staging.sparks = this.#sparks.toSorted((a, b) => b.worldPosition.z - a.worldPosition.z)[0];
    Fw.sound.playSound("ju", 0)?.glideSpeed(this.pitch, 0.02);
  }

  /** Extends the slot to the blade's position, and moves the sparks to its end. */
  deepen(saw: Node): void {
    const head = this.bench.stone?.sawInto({
      ...this.blade,
      middle: saw.position.plus({ x: 0, y: this.blade.raised, z: 0 }),
    });
    if (head && this.bench.staging.sparks) this.bench.staging.sparks.worldPosition = head;
  }

  stop(): void {
    if (this.#sparks.length > 0) this.bench.stone?.coolDown();
    for (const sparks of this.#sparks.splice(0)) {
      Fw.d3.stopParticle3D(sparks);
      sparks.active = false;
    }
    this.bench.staging.sparks = null;
    Fw.sound.stopSound("ju");
  }

  breakThrough(): void {
    this.stop();
    this.bench.staging.shake(12 / this.pitch);
    noise("sawBreaksThrough", { offset: CRACK_AT, speed: Math.sqrt(this.pitch), volume: 1 / this.pitch });
  }
}
