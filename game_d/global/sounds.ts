import { music, sound, type Voice, type VoiceOptions } from "#engine/sound";
import { seededRandom } from "#engine/time";
import { wechat } from "../hosts/wechat";
import { Sound } from "./codes";
import { state } from "./state";

const EFFECTS: Record<number, [path: string, offset?: number]> = {
  [Sound.button]: ["button.mp3"],
  [Sound.handle]: ["zuzhuang.mp3"],
  [Sound.win]: ["win.mp3"],
  [Sound.swing]: ["wave.mp3", 0.15],
};

/** At a tenth of its volume, the music alone would be too soft, and its file can't be louder without distortion. */
sound.music.volume = 4;

const chance = seededRandom(1);

export function soundManage(row: number): void {
  if (!state.data.sound) return;
  if (row === Sound.musicOff) music.stop();
  else if (row === Sound.music) music.play("bgm.mp3", { volume: 0.1 });
  else if (row === Sound.grinding) snap();
  else if (row in EFFECTS) sound.play(EFFECTS[row][0], { offset: EFFECTS[row][1] ?? 0 });
}

/**
 * A shaving breaks off. As this happens three times a second, each snap is a different mix of two clips, and differs in
 * speed and volume.
 */
function snap(): void {
  const share = chance();
  const speed = 0.86 + 0.3 * chance();
  const volume = 0.5 + 0.6 * chance();
  sound.play("damo.mp3", { offset: 1.7, speed, volume: volume * (0.2 + 0.8 * share) });
  playEffect(chance() < 0.5 ? "curl1" : "curl2", { speed, volume: volume * (1 - share) });
}

/** Plays a sound that isn't in the table. It is off when sound is off. */
export function playEffect(name: string, options?: VoiceOptions): Voice | null {
  return state.data.sound ? sound.play(`sounds/${name}.mp3`, options) : null;
}

export function openonshow(): void {
  wechat()?.onShow(() => soundManage(Sound.music));
}
