import type { Node } from "#engine/node";
import { Fw } from "../../../framework";
import type { Bench } from "../bench";
import { noise } from "../noises";

/** Where in its recording the last crust gives way. */
const CRACK_AT = 0.39;

/** A saw in stone: sparks, their light, the shaking and the din. */
export class Bite {
  #sparks: Node[] = [];

  constructor(
    private readonly bench: Bench,
    /** A smaller blade sounds higher. */
    private readonly pitch: number,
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

  stop(): void {
    for (const sparks of this.#sparks.splice(0)) {
      Fw.d3.stopParticle3D(sparks);
      sparks.active = false;
    }
    this.bench.staging.sparks = null;
    Fw.sound.stopSound("ju");
  }

  breakThrough(): void {
    this.stop();
    this.bench.staging.knock(12 / this.pitch);
    noise("sawBreaksThrough", { offset: CRACK_AT, speed: Math.sqrt(this.pitch), volume: 1 / this.pitch });
  }
}
