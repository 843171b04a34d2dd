import { expect, it, vi } from "vitest";
import { loop } from "../time";
import { Clip, sound, speaker } from ".";

const RATE = 44100;

/** Its samples rise from 0 to 1, so each of them tells its position. */
function rising(seconds: number): Clip {
  const clip = new Clip("rising", { file: "", seconds, loop: { start: 0, end: seconds } }, "");
  const length = seconds * RATE;
  clip.samples = new AudioBuffer({ length, sampleRate: RATE });
  clip.samples.copyToChannel(
    Float32Array.from({ length }, (_, at) => at / length),
    0,
  );
  return clip;
}

it("doesn't make up for what was missed before the output is restarted", async () => {
  // The clips have no files.
  vi.spyOn(console, "error").mockImplementation(() => {});
  // Its clock stands still until it renders.
  const output = new OfflineAudioContext(1, RATE, RATE);
  speaker.context = output as BaseAudioContext as AudioContext;
  sound.play(rising(1));
  sound.play(rising(4));
  await loop.step(2);
  speaker.emit("restarted");
  const heard = (await output.startRendering()).getChannelData(0);
  expect(heard[RATE / 4]).toBeCloseTo(2.25 / 4, 2);
});
