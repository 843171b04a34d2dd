import { channels } from "./channel";
import type { Clip } from "./clip";
import { choir, type Playable, Voice, type VoiceOptions } from "./voice";

/** Plays effects, and controls all sounds. Each of the three channels has `volume` and `muted`. */
export const sound = {
  ...channels,

  /** If the clip isn't loaded yet, it starts when it is. */
  play(source: Playable, options?: VoiceOptions): Voice {
    return new Voice(source, channels.effects, options);
  },

  /** Stops the effects that are audible now. Effects whose clip is still being loaded will start. */
  hush(): void {
    for (const voice of choir.voices) if (voice.clip && voice.channel === channels.effects) voice.stop();
  },

  /**
   * Stops all effects with this clip, or all effects if there is none. Those whose clip is still being loaded will not
   * start.
   */
  stop(source?: Playable): void {
    for (const voice of choir.voices) {
      const isMeant = source === undefined || voice.source === source || voice.clip === source;
      if (isMeant && voice.channel === channels.effects) voice.stop();
    }
  },

  /** Pauses music and effects. Calls aren't counted: one `false` continues them. */
  get paused(): boolean {
    return choir.held;
  },

  set paused(paused: boolean) {
    choir.held = paused;
    for (const voice of choir.voices) voice.refresh();
  },

  /** The names of all clips that are playing, even if they are muted. None while all sounds are paused. */
  get playing(): string[] {
    if (choir.held) return [];
    return [...choir.voices].flatMap((voice) => (voice.isPlaying && voice.clip ? voice.clip.name : []));
  },

  onStart(listener: (clip: Clip) => unknown): void {
    choir.on("started", listener);
  },
};
