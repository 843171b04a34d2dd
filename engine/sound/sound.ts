import { channels } from "./channel";
import type { Clip } from "./clip";
import { choir, type Playable, Voice, type VoiceOptions } from "./voice";

/** Effects, and the switches over all that sounds. Each of the three channels has `volume` and `muted`. */
export const sound = {
  ...channels,

  /** A clip that isn't loaded yet starts when it is. */
  play(source: Playable, options?: VoiceOptions): Voice {
    return new Voice(source, channels.effects, options);
  },

  /** Stops the effects that sound now. One that still waits for its clip starts all the same. */
  hush(): void {
    for (const voice of choir.voices) if (voice.clip && voice.channel === channels.effects) voice.stop();
  },

  /** Stops the effects of one clip; without one, all effects. Those that wait for their clip never start. */
  stop(source?: Playable): void {
    for (const voice of choir.voices) {
      const isMeant = source === undefined || voice.source === source || voice.clip === source;
      if (isMeant && voice.channel === channels.effects) voice.stop();
    }
  },

  /** Holds music and effects where they are: a plain switch, no counter. */
  get paused(): boolean {
    return choir.held;
  },

  set paused(paused: boolean) {
    choir.held = paused;
    for (const voice of choir.voices) voice.refresh();
  },

  /** Names of the clips that play now, heard or not. */
  get playing(): string[] {
    return [...choir.voices].flatMap((voice) => (voice.isPlaying && voice.clip ? voice.clip.name : []));
  },

  onStart(listener: (clip: Clip) => unknown): void {
    choir.on("started", listener);
  },
};
