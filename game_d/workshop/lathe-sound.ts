import type { Voice } from "#engine/sound";
import { clock } from "#engine/time";
import { Sound } from "../global";
import type { WorkshopHost } from "./host";

const GRINDING_PAUSE = 300;

/** The head purrs while a finger holds the blank, and growls as it bites. */
export class LatheSound {
  #idle: Voice | null = null;
  #biting: Voice | null = null;
  #groundAt = -Infinity;

  constructor(private readonly host: WorkshopHost) {}

  start(): void {
    this.#idle = this.host.playEffect("latheIdle", { loops: 0, volume: 0 });
    this.#biting = this.host.playEffect("latheBiting", { loops: 0, volume: 0 });
  }

  /** `touch` fades one loop into the other, and `depth` speeds both up by half; each runs from 0 to 1. */
  bend(touch: number, depth: number): void {
    this.#idle?.glideVolume(1 - 0.8 * touch, 0.08);
    this.#biting?.glideVolume(touch * (0.7 + 0.3 * depth), 0.06);
    for (const voice of [this.#idle, this.#biting]) voice?.glideSpeed(1 + 0.5 * depth, 0.08);
  }

  /** The snap of a shaving: at most once in 300 ms, however many slices are touched. */
  playsound(): void {
    if (clock.now - this.#groundAt < GRINDING_PAUSE) return;
    this.#groundAt = clock.now;
    this.host.soundManage(Sound.grinding);
  }

  stop(): void {
    this.#idle?.stop(0.25);
    this.#biting?.stop(0.08);
    this.#idle = this.#biting = null;
  }
}
