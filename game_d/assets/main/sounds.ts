import { layers, type SoundRecipes } from "#art/sound";
import { effects } from "../sound/effects";
import { tunes } from "../sound/tunes";

const { press, curl0, handleFits, win, swing, ...others } = effects;

export default {
  // The game plays it 8 dB softer. Any louder, the limiter would distort the file.
  "bgm.mp3": { ...tunes.workshop, loudness: -17 },
  "button.mp3": press,
  // The game plays these two from an offset of 1.7 and 0.15 seconds, so the sound starts there.
  "damo.mp3": { ...curl0, make: (rate) => layers(rate, [1.7, curl0.make(rate)]) },
  "wave.mp3": { ...swing, make: (rate) => layers(rate, [0.15, swing.make(rate)]) },
  "zuzhuang.mp3": handleFits,
  "win.mp3": win,
  ...Object.fromEntries(Object.entries(others).map(([name, effect]) => [`sounds/${name}.mp3`, effect])),
} satisfies SoundRecipes;
