/*
 * Checks that `Sound` reads and writes the stored mute settings, and that stopped music starts
 * again when the app is shown. The store and the fake host are set up before `Sound.init`, which
 * reads the settings and registers with the platform.
 */
import { expect, it, vi } from "vitest";
import { MemoryStore, storage } from "#engine/page";
import { music } from "#engine/sound";
import { openHost } from "./platform/fake-host";
import { Sound } from "./sound";

it("stores the player's settings, and resumes the music with the app", () => {
  // The sound files can't be loaded in this test, which logs errors.
  vi.spyOn(console, "error").mockImplementation(() => {});
  // Only the text 1 means muted, so 0 counts as heard.
  const store = new MemoryStore({ SOUND_MUTED: "1", MUSIC_MUTED: "0" });
  storage.use(store);
  const { host } = openHost("wx", {});
  const sound = Sound.I;
  sound.init({ bg: { url: "bg.mp3", type: "music" } });
  expect([sound.soundMuted, sound.musicMuted]).toEqual([true, false]);
  sound.muted = false;
  expect([...store.texts.values()]).toEqual(["2", "2"]);

  sound.playMusic("bg");
  sound.playMusic("unknown");
  expect(music.voice?.source).toBe("bg.mp3");
  sound.stopAll();
  expect(music.isPlaying).toBe(false);
  // Runs the first handler registered with the host, as if the app were shown again.
  host.onShow.mock.calls[0][0]();
  expect(music.isPlaying).toBe(true);
});
