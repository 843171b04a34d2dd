import { loudnessOf, playVoice, RATE, type Tune } from "#art/sound";

const INAUDIBLE = -60;

/** A line for each part of a tune, with the loudness of each voice before mastering. */
export function balance(tune: Tune): string[] {
  const voices = Object.keys(tune.voices).map((name) => ({ name, sound: playVoice(tune, name, RATE) }));
  const bar = (60 / tune.pace) * tune.slotsInBar * RATE;
  let end = 0;
  return tune.form.map(([part]) => {
    const start = end;
    end += Object.values(tune.parts[part])[0].split("|").length * bar;
    const levels = voices
      .map(({ name, sound }) => ({
        name,
        lufs: loudnessOf([sound.subarray(Math.round(start), Math.round(end))], RATE),
      }))
      .filter(({ lufs }) => lufs > INAUDIBLE);
    return `  ${part.padEnd(12)} ${levels.map(({ name, lufs }) => `${name} ${lufs.toFixed(0)}`).join("  ")}`;
  });
}
