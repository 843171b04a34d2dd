/*
 * Checks both sound managers together, because they share one music channel and one set of
 * switches. The bundles declared before each test hold clips with just a path and a length, so the
 * tests advance `loop` to let time pass and read `sound.playing` to learn what would be heard.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { assets } from "#engine/assets";
import { MemoryStore, storage } from "#engine/page";
import { SOUND, sound } from "#engine/sound";
import { loop } from "#engine/time";
import { AudioMgr } from "./audio-mgr";
import { AudioMgr2 } from "./audio-mgr2";

const clips = (paths: string[], seconds: number) => ({
  default: [SOUND.at(Object.fromEntries(paths.map((path) => [path, { file: "", seconds }])))],
});

let audio: AudioMgr;
let audio2: AudioMgr2;

// The switches live outside the managers, so new instances alone wouldn't reset them; `init` reads
// them again from the new, empty store. The step at the end gives the preload time to finish.
beforeEach(async () => {
  sound.stop();
  storage.use(new MemoryStore());
  const bundles = {
    audios: async () => clips(["bgm/bgm", "sfx/btn", "sfx/beat"], 5),
    slap: async () => clips(["audio/theme", "audio/line", "audio/next"], 2),
  };
  assets.declare({ bundles, made: null });
  [audio, audio2] = [new AudioMgr(), new AudioMgr2()];
  audio.init();
  audio.stopMusic();
  await loop.step(0.1);
});

it("plays no voices if sound is off, but shows the lines for the same time", async () => {
  audio.setMusicSwitch();
  audio.setSoundSwitch();
  const ended = vi.fn();
  audio2.playMusic("slap/audio/theme");
  audio.playSound("btn");
  // The line lasts 2 seconds: after 1.9 `ended` must not have been called, after 2.1 it must. The
  // promise gives the duration even though nothing sounds.
  const line = audio2.playSound("slap/audio/line", false, ended);
  await loop.step(1.9);
  expect([await line, sound.playing, ended.mock.calls.length]).toEqual([2, [], 0]);
  await loop.step(0.2);
  expect(ended).toHaveBeenCalledOnce();
  // A new manager reads what the other one stored: two switches were turned, the third keeps its
  // default.
  const later = new AudioMgr();
  later.init();
  expect([later.getMusicSwitch(), later.getSoundSwitch(), later.getShakeSwitch()]).toEqual([false, false, true]);
});

it("doesn't play an effect that is stopped while it loads; stopping all keeps later voices", async () => {
  audio2.playMusic("slap/audio/theme");
  audio2.playSound("slap/audio/line");
  audio2.playSound("slap/audio/next");
  audio2.stopMusic();
  // This removes the entry in `starting`, so the line finds itself unwanted once its clip is
  // loaded. `stopEffects` leaves those entries alone and silences just what is playing already, so
  // the other voice still starts.
  audio2.stopEffect("slap/audio/line");
  audio2.stopEffects();
  await loop.step(0.1);
  expect(sound.playing).toEqual(["audio/next"]);
});

it("continues the main music, and resumes it after that of a scene", async () => {
  const playing = async () => {
    await loop.step(0.1);
    return sound.playing;
  };
  audio.playMusic("bgm", true);
  await loop.step(3);
  audio.playMusic("bgm", true);
  expect(await playing()).toEqual(["bgm/bgm"]);
  audio2.playMusic("slap/audio/theme");
  expect(await playing()).toEqual(["audio/theme"]);
  audio2.stopMusic();
  audio.playMusic("bgm", true);
  expect(await playing()).toEqual(["bgm/bgm"]);
  // Turning the switch off stops the music but keeps its type, so turning it on again replays it
  // without another `playMusic`.
  audio.setMusicSwitch();
  expect(await playing()).toEqual([]);
  audio.setMusicSwitch();
  expect(await playing()).toEqual(["bgm/bgm"]);
});

it("returns 0 for a missing voice, and logs it once", async () => {
  const warned = vi.spyOn(console, "warn").mockImplementation(() => {});
  const ended = vi.fn();
  expect(await audio2.playSound("slap/audio/lost", false, ended)).toBe(0);
  await loop.step(1);
  expect(warned.mock.calls.map(([, path]) => path)).toEqual(["slap/audio/lost"]);
  expect(ended).not.toHaveBeenCalled();
});
