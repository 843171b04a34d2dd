import { clamp } from "#engine/math";
import { sound, type Voice, type VoiceOptions } from "#engine/sound";
import { clock } from "#engine/time";
import { SOUNDS, type WorkshopHost } from "./host";

const GRINDING_PAUSE = 300;
const pathOf = (name: string) => `sounds/${name}.mp3`;

/** The voice of the workshop. It is silent while the player has turned sound off. */
export class Sounds {
  #lathe: { idle: Voice; biting: Voice } | null = null;
  #groundAt = -Infinity;

  constructor(private readonly host: WorkshopHost) {}

  play(name: string, options?: VoiceOptions): void {
    if (this.host.saved().sound) sound.play(pathOf(name), options);
  }

  /** At most once in 300 ms, however many slices are touched. */
  playsound(): void {
    if (clock.now - this.#groundAt < GRINDING_PAUSE) return;
    this.#groundAt = clock.now;
    this.host.soundManage(SOUNDS.grinding);
  }

  startLathe(): void {
    if (!this.host.saved().sound) return;
    const loop = (name: string) => sound.play(pathOf(name), { loops: 0, volume: 0 });
    this.#lathe ??= { idle: loop("latheIdle"), biting: loop("latheBiting") };
  }

  /** `touch` fades the idle purr into the biting one, and `depth` speeds both up; each runs from 0 to 1. */
  bite(touch: number, depth: number): void {
    if (!this.#lathe) return;
    const { idle, biting } = this.#lathe;
    idle.glideVolume(1 - 0.8 * touch, 0.06);
    biting.glideVolume(touch * (0.7 + 0.3 * depth), 0.04);
    for (const voice of [idle, biting]) voice.glideSpeed(1 + 0.5 * clamp(depth, 0, 1), 0.08);
  }

  stopLathe(): void {
    this.#lathe?.idle.stop(0.25);
    this.#lathe?.biting.stop(0.08);
    this.#lathe = null;
  }
}
