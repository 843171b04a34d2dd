// Plays each instrument over its range, and prints by how many cents it is out of tune.
import * as bars from "../../art/sound/bars";
import type { Instrument } from "../../art/sound/instrument";
import { pad } from "../../art/sound/pad";
import { hzOfKey, keyOf } from "../../art/sound/pitch";
import { pizzicato } from "../../art/sound/pizzicato";
import { randomFrom } from "../../art/sound/random";
import * as strings from "../../art/sound/strings";
import * as winds from "../../art/sound/winds";
import { pitchNear } from "./spectrum";

const RANGES: Record<string, [low: string, high: string]> = {
  guzheng: ["d2", "d6"],
  silkString: ["eb2", "c5"],
  pipa: ["a2", "e6"],
  ukulele: ["g3", "a5"],
  bass: ["e1", "g3"],
  pizzicato: ["f3", "d6"],
  clarinet: ["d3", "g6"],
  flute: ["c4", "c7"],
  softBrass: ["e2", "f5"],
  whistle: ["bb4", "g6"],
  pad: ["c3", "c6"],
  marimba: ["c2", "c7"],
  toyMarimba: ["f4", "d6"],
  vibraphone: ["f3", "f6"],
  chime: ["c4", "c7"],
  jadeChime: ["c4", "c7"],
  singingBowl: ["c3", "c5"],
  teacup: ["c5", "c7"],
};
const instruments: Record<string, Instrument> = { ...bars, ...strings, ...winds, pad, pizzicato };

const rate = 48000;
for (const [name, [low, high]] of Object.entries(RANGES)) {
  let worst = 0;
  let where = 0;
  for (let key = keyOf(low); key <= keyOf(high); key++) {
    const hz = hzOfKey(key);
    const sound = instruments[name]({ hz, seconds: 1.4, force: 0.6 }, rate, randomFrom(key));
    const cents = 1200 * Math.log2(pitchNear(hz, sound, rate) / hz);
    if (Math.abs(cents) > Math.abs(worst)) [worst, where] = [cents, key];
  }
  console.log(name.padEnd(12), `${worst.toFixed(1).padStart(6)} cents at the worst, key ${where}`);
}
