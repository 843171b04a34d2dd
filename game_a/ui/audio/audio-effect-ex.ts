import { sound, type Voice } from "#engine/sound";

/** Effects that play once. */
export class AudioEffectEx {
  readonly #voices = new Map<string, Voice[]>();

  /** Does nothing if the clip hasn't loaded yet, or is already playing `limit` times (0: no limit). */
  load(path: string, bundle: string, limit = 0): void {
    const address = `${bundle}://${path}`;
    const voices = this.#voices.get(address)?.filter(({ isPlaying }) => isPlaying) ?? [];
    if (voices.some(({ clip }) => !clip) || (limit > 0 && voices.length >= limit)) return;
    this.#voices.set(address, [...voices, sound.play(address)]);
  }

  stop(): void {
    for (const voice of [...this.#voices.values()].flat()) voice.stop();
    this.#voices.clear();
  }
}
