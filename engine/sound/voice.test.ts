import { expect, it, vi } from "vitest";
import { assets } from "../assets";
import { Node } from "../node";
import { loop } from "../time";
import { AudioSource, Clip, music, SOUND, sound } from ".";

const clip = (name: string) => new Clip(name, { file: "", seconds: 1 }, "");
const tunes = SOUND.at({ day: { file: "", seconds: 60 }, night: { file: "", seconds: 60 } });
assets.declare({ bundles: { main: async () => ({ default: [tunes] }) }, made: null });

it("ends after its last loop, without the time that it was held, although nothing is heard", async () => {
  const onEnd = vi.fn();
  const voice = sound.play(clip("saw"), { loops: 2, offset: 0.25, onEnd });
  await loop.step(1);
  sound.paused = true;
  await loop.step(5);
  expect(voice.position).toBeCloseTo(0.25);
  sound.paused = false;
  await loop.step(0.7);
  expect(onEnd).not.toHaveBeenCalled();
  await loop.step(0.1);
  expect([onEnd.mock.calls.length, voice.isPlaying]).toEqual([1, false]);
});

it("never hangs on a missing clip", async () => {
  vi.spyOn(console, "error").mockImplementationOnce(() => {});
  const onEnd = vi.fn();
  sound.play("nothing", { onEnd });
  await loop.step(0.1);
  expect(onEnd).toHaveBeenCalledOnce();
});

it("plays only the last tune asked for, leaves it on when effects stop, and remembers it", async () => {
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

it("ends a source's loop with its parentless node", async () => {
  const source = new Node().addComponent(AudioSource, { clip: clip("scrape"), loop: true });
  source.play();
  await loop.step(3);
  expect(sound.playing).toEqual(["scrape"]);
  source.node.destroy();
  await loop.step(0.1);
  expect(sound.playing).toEqual([]);
});
