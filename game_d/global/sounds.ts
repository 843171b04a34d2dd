import { music, sound, type Voice, type VoiceOptions } from "#engine/sound";
import { wechat } from "../hosts/wechat";
import { Sound } from "./codes";
import { state } from "./state";

const EFFECTS: Record<number, [path: string, offset?: number]> = {
  [Sound.button]: ["button.mp3"],
  [Sound.grinding]: ["damo.mp3", 1.7],
  [Sound.handle]: ["zuzhuang.mp3"],
  [Sound.win]: ["win.mp3"],
  [Sound.swing]: ["wave.mp3", 0.15],
};

export function soundManage(row: number): void {
  if (!state.data.sound) return;
  if (row === Sound.musicOff) music.stop();
  else if (row === Sound.music) music.play("bgm.mp3", { volume: 0.1 });
  else if (row in EFFECTS) sound.play(EFFECTS[row][0], { offset: EFFECTS[row][1] ?? 0 });
}

/** Plays a sound that isn't in the table. It is off when sound is off. */
export function playEffect(name: string, options?: VoiceOptions): Voice | null {
  return state.data.sound ? sound.play(`sounds/${name}.mp3`, options) : null;
}

export function openonshow(): void {
  wechat()?.onShow(() => soundManage(Sound.music));
}
