import { music, sound } from "#engine/sound";

/** The framework's own sound player, with a separate setting. The game uses it for the sounds of skeletons. */
export class SoundMgr {
  static readonly soundResPath_vabri = "Sound/";
  static readonly soundSkelResPath_vabri = "Skel/";
  static musicPath = "";
  static enabled_vabri = true;

  static isSoundEnabled_vabri(): boolean {
    return SoundMgr.enabled_vabri;
  }

  static setSoundEnabled_vabri(on: boolean): void {
    SoundMgr.enabled_vabri = on;
    if (on) SoundMgr.autoPlayMusic_vabri();
    else SoundMgr.autoStopMusic_vabri();
  }

  static playMusic_vabri(name: string): void {
    SoundMgr.musicPath = name;
    if (SoundMgr.enabled_vabri) music.play(SoundMgr.getSoundUrl_vabri(name));
  }

  static autoPlayMusic_vabri(): void {
    if (SoundMgr.musicPath) SoundMgr.playMusic_vabri(SoundMgr.musicPath);
  }

  /** Stops the music, but remembers it. */
  static autoStopMusic_vabri(): void {
    music.stop();
  }

  static stopMusic_vabri(): void {
    SoundMgr.musicPath = "";
    music.stop();
  }

  static playSound_vabri(name: string): void {
    if (SoundMgr.enabled_vabri) sound.play(SoundMgr.getSoundUrl_vabri(name));
  }

  /** The sound depends on the animation, not on the value of the event. */
  static playSkelSound_vabri(_value: string, animation: string): void {
    if (SoundMgr.enabled_vabri) sound.play(SoundMgr.soundSkelResPath_vabri + animation);
  }

  static getSoundUrl_vabri(name: string): string {
    return SoundMgr.soundResPath_vabri + name;
  }
}
