import { between, type Random, randomFrom, seedOf } from "./random";
import type { Sound } from "./sound";
import { CRIES, NASAL, ONSETS, RHYMES, TONES, VOWELS } from "./syllables";
import { type Aim, type Mouth, STEP, sing, type Throat } from "./throat";

export interface Speaker extends Throat {
  /** Range of the voice's pitch, in semitones. */
  lively: number;
  /** Seconds per character. */
  pace: number;
}

/** The intonation of a sentence: `x` goes from 0 to 1, the result is in semitones. `end` is the last tone. */
interface Melody {
  lead(x: number): number;
  end?: number;
}

const STATEMENT: Melody = { lead: (x) => 0.9 - 2.6 * x };
const QUESTION: Melody = { lead: (x) => 0.6 - 1.1 * x + 5 * Math.max(0, (x - 0.76) / 0.24) ** 1.5, end: 1 };
const CRY: Melody = { lead: (x) => 2.4 + 1.8 * Math.sin(Math.PI * x) - 4.6 * x, end: 3 };

/** In seconds. */
const PAUSES: Record<string, number> = {
  ...{ " ": 0.06, "、": 0.1, "，": 0.16, ",": 0.16, "…": 0.35 },
  ...{ "：": 0.2, "；": 0.2 },
  ...{ "。": 0.3, ".": 0.3, "！": 0.3, "!": 0.3, "？": 0.3, "?": 0.3 },
  ...{ "“": 0, "”": 0, "《": 0, "》": 0, "—": 0 },
};

/** Each dash lengthens the previous syllable by this many seconds. */
const DRAWL = 0.16;

/**
 * Synthesises babbling speech for a line of text. Each character always has the same syllable and tone, so names can be
 * recognised.
 */
export function babble(text: string, speaker: Speaker, rate: number): Sound {
  const random = randomFrom(seedOf(text) + Math.round(speaker.pitch));
  const aims: Aim[] = [];
  for (const sentence of text.match(/[^。！？.!?]+[。！？.!?]*/g) ?? []) sayInto(aims, sentence, speaker, random);
  hold(aims, 0.06);
  return sing(smoothed(aims), speaker, rate, random);
}

function sayInto(aims: Aim[], sentence: string, speaker: Speaker, random: Random): void {
  const letters = [...sentence];
  const spoken = letters.filter((letter) => !(letter in PAUSES)).length;
  const exclaims = /[！!]/.test(sentence);
  const melody = exclaims ? CRY : /[？?]/.test(sentence) ? QUESTION : STATEMENT;
  let said = 0;
  for (const [at, letter] of letters.entries()) {
    if (letter in PAUSES) {
      hold(aims, PAUSES[letter]);
      continue;
    }
    const isLast = at === letters.length - 1 || letters[at + 1] in PAUSES;
    const its = randomFrom(seedOf(letter));
    const [onset, rhyme] = CRIES[letter] ?? [pick(ONSETS, its), pick(RHYMES, its)];
    const ownTone = Math.floor(its() * 4);
    const dashes = /^—*/.exec(letters.slice(at + 1).join(""))![0].length;
    const seconds = speaker.pace * between(random, 0.88, 1.12) * (isLast ? 1.45 : 1) + DRAWL * dashes;
    const stress = between(random, 0.8, 1) * (exclaims ? 1.15 : 1);
    const begun = said++;
    const [from, to] = TONES[said === spoken ? (melody.end ?? ownTone) : ownTone];
    const pitch = (x: number) =>
      speaker.lively * ((from + (to - from) * x) * 0.6 + melody.lead((begun + x) / spoken) * 0.25);

    hold(aims, seconds * onset.share, (x) => {
      const { voiced, mouth, air = 0, hiss = 0, teeth = 4000, opens = 0.08 } = onset;
      const breath = x >= opens ? { air, hiss } : {};
      return { pitch: pitch(x * onset.share), voiced, mouth, teeth, ...breath };
    });
    const vowels = rhyme.replace(/n?g?$/, "");
    hold(aims, seconds * (1 - onset.share), (x) => {
      const closes = vowels !== rhyme && x > 0.68;
      const fall = isLast ? 1 - 0.75 * x * x : 1 - 0.65 * x ** 3;
      const vowel = vowels[Math.min(vowels.length - 1, Math.floor(x * vowels.length * 1.1))];
      return {
        pitch: pitch(onset.share + x * (1 - onset.share)),
        voiced: (closes ? 0.5 : 1) * stress * fall,
        mouth: closes ? NASAL : VOWELS[vowel],
      };
    });
  }
}

/** The shape of the mouth doesn't change by default. */
function hold(aims: Aim[], seconds: number, aim: (x: number) => Partial<Aim> = () => ({})): void {
  const count = Math.round(seconds / STEP);
  const { mouth, teeth } = aims.at(-1) ?? { mouth: VOWELS.e, teeth: 4000 };
  for (let i = 0; i < count; i++) aims.push({ pitch: 0, voiced: 0, air: 0, hiss: 0, mouth, teeth, ...aim(i / count) });
}

const pick = <T>(all: T[], random: Random): T => all[Math.floor(random() * all.length)];

/** Smooths all values, since a mouth can't move abruptly. This also connects the syllables. */
function smoothed(aims: Aim[]): Aim[] {
  let now = { ...aims[0], voiced: 0 };
  const toward = (from: number, to: number, seconds: number) => from + (to - from) * (1 - Math.exp(-STEP / seconds));
  return aims.map((aim) => {
    now = {
      pitch: toward(now.pitch, aim.pitch, 0.022),
      voiced: toward(now.voiced, aim.voiced, aim.voiced > now.voiced ? 0.009 : 0.016),
      air: toward(now.air, aim.air, 0.006),
      hiss: toward(now.hiss, aim.hiss, 0.008),
      teeth: toward(now.teeth, aim.teeth, 0.01),
      mouth: now.mouth.map((hz, f) => toward(hz, aim.mouth[f], 0.016)) as Mouth,
    };
    return now;
  });
}
