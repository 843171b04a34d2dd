import { expect, it, vi } from "vitest";
import { assets } from "../assets";
import { Node } from "../node";
import { page } from "../page";
import { loop } from "../time";
import { AudioSource, Clip, music, SOUND, sound, speaker } from ".";
import { sampleRoom } from "./sample-room";

const clip = (name: string) => new Clip(name, { file: "", seconds: 1 }, "");
const tunes = SOUND.at({
  day: { file: "", seconds: 60 },
  night: { file: "", seconds: 60 },
  cry: { file: "", seconds: 1 },
});
assets.declare({ bundles: { main: async () => ({ default: [tunes] }) }, made: null });

it.each([
  ["pauses", (on: boolean) => (sound.paused = on)],
  ["the time in the background", (on: boolean) => page.report(on)],
])("ends after its last loop, not counting %s, even if sound is off", async (_, pause) => {
  const onEnd = vi.fn();
  const voice = sound.play(clip("saw"), { loops: 2, offset: 0.25, onEnd });
  await loop.step(1);
  pause(true);
  await loop.step(5);
  expect(voice.position).toBeCloseTo(0.25);
  pause(false);
  await loop.step(0.7);
  expect(onEnd).not.toHaveBeenCalled();
  await loop.step(0.1);
  expect([onEnd.mock.calls.length, voice.isPlaying]).toEqual([1, false]);
});

it("halves the music while there is speech", async () => {
  class Gain {
    gain = { value: 1, cancelScheduledValues() {}, setTargetAtTime: (to: number) => (this.gain.value = to) };
    connect() {}
  }
  vi.stubGlobal("GainNode", Gain);
  speaker.context = {} as AudioContext;
  const { gain } = sound.music.inlet as GainNode;
  const line = (seconds: number) => new Clip("line", { file: "", seconds, isSpeech: true }, "");
  sound.play(line(1));
  const longer = sound.play(line(2));
  sound.play(clip("saw"));
  expect(gain.value).toBe(0.5);
  await loop.step(1.5);
  expect(gain.value).toBe(0.5);
  longer.pause();
  expect(gain.value).toBe(1);
  longer.resume();
  expect(gain.value).toBe(0.5);
  await loop.step(1);
  expect(gain.value).toBe(1);
  speaker.context = null;
  vi.unstubAllGlobals();
});

it("completes if the clip is missing", async () => {
  vi.spyOn(console, "error").mockImplementationOnce(() => {});
  const onEnd = vi.fn();
  sound.play("nothing", { onEnd });
  await loop.step(0.1);
  expect(onEnd).toHaveBeenCalledOnce();
});

it("requests a missing file again when the clip is played next, or until its endless voice can start", async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  vi.stubGlobal(
    "OfflineAudioContext",
    class {
      decodeAudioData = async () => ({ length: 1, numberOfChannels: 1 });
    },
  );
  const answer = vi.spyOn(globalThis, "fetch").mockRejectedValue(new Error("offline"));
  const [cry, tune] = [clip("cry"), clip("tune")];
  sound.play(tune, { loops: 0 });
  await loop.step(8);
  answer.mockImplementation(async () => new Response("samples"));
  await loop.step(8);
  expect([cry.samples, tune.samples]).toEqual([null, expect.anything()]);
  sound.play(cry);
  await loop.step(0.1);
  expect(cry.samples).not.toBeNull();
  sound.stop();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

it("plays only the last requested music, doesn't stop it with effects, and remembers it", async () => {
  music.play("day");
  music.play("night");
  sound.play(clip("saw"), { loops: 0 });
  await loop.step(0.1);
  sound.stop();
  expect(sound.playing).toEqual(["night"]);
  music.stop();
  music.playAgain();
  expect(sound.playing).toEqual(["night"]);
  music.stop();
});

it("stops sounds that are playing, but not those whose clip is still loading", async () => {
  sound.play(clip("slap"), { loops: 0 });
  sound.play("cry");
  sound.hush();
  await loop.step(0.1);
  expect(sound.playing).toEqual(["cry"]);
  sound.stop();
});

it("unloads the least recently played samples first, and never those that are playing", () => {
  const sampled = (voices = 0) => {
    const one = { samples: { length: 2 ** 20, numberOfChannels: 2 } as AudioBuffer | null, voices };
    sampleRoom.noteUse(one);
    return one;
  };
  sampleRoom.megabytes = 24;
  const clips = [sampled(1), sampled(), sampled()];
  sampleRoom.noteUse(clips[1]);
  clips.push(sampled());
  expect(clips.map(({ samples }) => samples !== null)).toEqual([true, true, false, true]);
});

it("ends a source's loop with its parentless node", async () => {
  const source = new Node().addComponent(AudioSource, { clip: clip("scrape"), loop: true });
  source.play();
  await loop.step(3);
  expect(sound.playing).toEqual(["scrape"]);
  source.node.destroy();
  await loop.step(0.1);
  expect(sound.playing).toEqual([]);
});
