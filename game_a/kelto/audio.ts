import { type AudioSource, sound, type Voice, type VoiceOptions } from "#engine/sound";
import type sounds from "../assets/kelto/sounds";
import type { SoundName } from "../assets/kelto/tables";
import { Vq } from "../framework";

/** Every sound of the bundle, also those that the sound table doesn't list. */
export type ShopSound = keyof typeof sounds extends infer Path
  ? Path extends `audio/${infer Name}`
    ? Name
    : never
  : never;

const loops = new Map<SoundName, AudioSource>();

export const addressOfSound = (name: ShopSound): string => `kelto://audio/${name}`;

/** Plays a sound with the settings of the sound table. A looping sound plays until `stopAudio`; it can't run twice. */
export function playAudio(name: SoundName): void {
  console.log("播放音频", name);
  if (loops.get(name)?.node.isValid) return;
  const loop = Vq.audio?.play(name);
  if (!loop) return;
  console.log("播放音频持续", name);
  loops.set(name, loop);
}

export function stopAudio(name: SoundName): void {
  console.log("停止音频", name);
  const loop = loops.get(name);
  loops.delete(name);
  if (!loop?.node.isValid) return;
  loop.stop();
  loop.node.destroy();
}

/** For sounds whose volume or speed changes while they play, or that aren't in the sound table. */
export function playVoice(name: ShopSound, options?: VoiceOptions): Voice {
  return sound.play(addressOfSound(name), options);
}
