import type { AudioSource } from "#engine/sound";
import type { SoundName } from "../assets/kelto/tables";
import { Vq } from "../framework";

const loops = new Map<SoundName, AudioSource>();

/** A loop goes on until `stopAudio`, and is not started a second time meanwhile. */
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
