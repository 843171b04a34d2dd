import type { Voice } from "#engine/sound";
import { clock } from "#engine/time";
import { Sound } from "../global";
import type { WorkshopHost } from "./host";

const GRINDING_PAUSE = 300;

/** The sound of the rotating head: quiet while the player holds the wood, and rougher as it cuts. */
export class LatheSound {
  #idle: Voice | null = null;
  #biting: Voice | null = null;
  #groundAt = -Infinity;

  constructor(private readonly host: WorkshopHost) {}

  start(): void {
    this.#idle = this.host.playEffect("latheIdle", { loops: 0, volume: 0 });
    this.#biting = this.host.playEffect("latheBiting", { loops: 0, volume: 0 });
  }

  /** `touch` crossfades the two loops, `depth` speeds both up by half. Both go from 0 to 1. */
  bend(touch: number, depth: number): void {
    this.#idle?.glideVolume(1 - 0.8 * touch, 0.08);
    this.#biting?.glideVolume(touch * (0.7 + 0.3 * depth), 0.06);
    for (const voice of [this.#idle, this.#biting]) voice?.glideSpeed(1 + 0.5 * depth, 0.08);
  }

  /** The sound of a breaking shaving. Played at most once in 300 ms, whatever the number of slices. */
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
