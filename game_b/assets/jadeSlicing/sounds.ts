import {
  bandpass,
  drawnTone,
  even,
  faded,
  grinding,
  highpass,
  layers,
  lowpass,
  noise,
  randomFrom,
  type Sound,
  type SoundRecipes,
  shaped,
  silence,
  steel,
  stone,
  through,
  warm,
  waveOf,
  wood,
} from "#art/sound";
import { shine } from "../sound/shine";

const random = randomFrom(97);

/** The times at which the blade touches the stone, has cut it, and stops, as in the animation. */
const [BITE, THROUGH, END] = [0.31, 0.96, 1.5];

/** The motor's pitch in Hz over time. It speeds up, is slowed down by the stone, and speeds up again. */
function pitchAt(second: number): number {
  if (second < BITE) return 90 + 520 * (second / BITE) ** 1.6;
  if (second < THROUGH)
    return 500 - 70 * Math.sin(((second - BITE) / (THROUGH - BITE)) * Math.PI) + 14 * Math.sin(second * 61);
  return Math.max(60, 600 - 1100 * (second - THROUGH));
}

/** Each stone sounds different. `hardness` is normally 1; harder stones have a higher pitch. */
const saw =
  (hardness: number) =>
  (rate: number): Sound => {
    const pitch = (times: number) => silence(END, rate).map((_, i) => pitchAt(i / rate) * times * hardness);
    const motor = shaped(drawnTone(waveOf([1, 0.6, 0.45, 0.3, 0.24, 0.2, 0.12]), pitch(0.5), rate), rate, [
      [0, 0],
      [0.1, 0.5],
      [BITE, 0.6],
      [THROUGH, 0.6],
      [END, 0],
    ]);
    const scream = shaped(drawnTone(waveOf([1, 0.35, 0.5, 0.12]), pitch(3.7), rate), rate, [
      [BITE - 0.02, 0],
      [BITE + 0.04, 1],
      [0.7, 0.75],
      [THROUGH - 0.03, 1],
      [THROUGH + 0.04, 0],
    ]);
    const bite = THROUGH - BITE;
    const grit = layers(
      rate,
      [0, even(noise(bite, rate, random, bandpass(3100, rate, 0.8), highpass(900, rate)))],
      [0, grinding(bite, 1300, 260, rate, random), 0.7],
    );
    return layers(
      rate,
      [0, through(motor, lowpass(2600, rate)), 0.42],
      [0, through(scream, lowpass(5200, rate)), 0.3],
      [BITE, faded(grit, rate, 0.03, 0.05), 0.5],
      [THROUGH, stone(210, rate, random), 1.1],
      [THROUGH + 0.05, stone(330, rate, random), 0.6],
      [THROUGH, steel(900, 0.5, rate, random), 0.22],
    );
  };

/** Played when the jade becomes visible. Rarer jades have longer melodies. */
const SHINES = ["c6 f6", "f5 a5 c6", "f5 a5 c6 f6", "c5 f5 a5 c6 f6 a6 c7"];

export default {
  ...Object.fromEntries(
    [0.92, 1, 1.09].map((hardness, index) => [`audio/saw-${index + 1}`, { make: saw(hardness), loudness: -18 }]),
  ),
  "audio/lay": {
    make: (rate) =>
      warm(
        layers(
          rate,
          [0, stone(260, rate, random)],
          [0, steel(420, 0.25, rate, random), 0.3],
          [0.01, wood(150, 0.3, rate, random), 0.5],
        ),
        3,
      ),
    loudness: -20,
  },
  ...Object.fromEntries(SHINES.map((notes, quality) => [`audio/shine-${quality}`, shine(notes, quality, 0.075)])),
} satisfies SoundRecipes;
