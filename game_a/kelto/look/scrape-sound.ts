import { lerp } from "#engine/math";
import { addressOfSound, playVoice } from "../audio";

const GRIT = "kaichuang";
const JADE = "scrapeJade";

/** All sounds that a stone makes while it is scraped. */
export const STONE_SOUNDS = ([GRIT, JADE, "greenShows", "chips", "priceLeaps"] as const).map(addressOfSound);

const GLIDE_SECONDS = 0.04;
const FADE_SECONDS = 0.08;

/** The scraping sound of one stroke: a crossfade from grit on skin to the finer hiss on jade. */
export class ScrapeSound {
  readonly #grit = playVoice(GRIT, { loops: 0, volume: 0 });
  readonly #jade = playVoice(JADE, { loops: 0, volume: 0 });

  /** Both from 0 to 1: how hard the tool works, and how much of the surface under it is jade. */
  bend(effort: number, jade: number): void {
    const pace = lerp(-0.06, 0.06, effort);
    this.#grit.glideVolume(effort * Math.cos((jade * Math.PI) / 2), GLIDE_SECONDS);
    this.#jade.glideVolume(effort * Math.sin((jade * Math.PI) / 2), GLIDE_SECONDS);
    this.#grit.glideSpeed(0.9 + 0.3 * jade + pace, GLIDE_SECONDS);
    this.#jade.glideSpeed(0.85 + 0.35 * jade + pace, GLIDE_SECONDS);
  }

  stop(): void {
    this.#grit.stop(FADE_SECONDS);
    this.#jade.stop(FADE_SECONDS);
  }
}
