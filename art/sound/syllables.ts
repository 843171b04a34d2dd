import type { Mouth } from "./throat";

/** The resonances for nasal sounds, with the mouth closed. */
export const NASAL: Mouth = [280, 1500, 2500];

export const VOWELS: Record<string, Mouth> = {
  a: [760, 1250, 2550],
  o: [520, 900, 2450],
  e: [480, 1180, 2450],
  i: [300, 2150, 2900],
  u: [340, 780, 2300],
  v: [310, 1820, 2300],
  E: [520, 1780, 2500],
};

/** The finals of syllables. Their letters refer to vowels; n or ng at the end closes the mouth. */
export const RHYMES = ["a", "o", "e", "i", "u", "ai", "ao", "Ei", "ou", "ia", "uo", "iE", "an", "en", "in", "ang", "v"];

interface Onset {
  mouth: Mouth;
  voiced: number;
  /** Noise through the mouth, and hissing noise at the teeth around `teeth` Hz. */
  air?: number;
  hiss?: number;
  teeth?: number;
  /** The fraction of the onset after which the noise starts. */
  opens?: number;
  /** Length as a fraction of the syllable. */
  share: number;
}

const Y: Onset = { mouth: [290, 2150, 2900], voiced: 0.4, share: 0.22 };
const W: Onset = { mouth: [310, 700, 2200], voiced: 0.36, share: 0.24 };
const D: Onset = {
  mouth: [300, 1700, 2600],
  voiced: 0.04,
  air: 0.12,
  hiss: 0.1,
  teeth: 4200,
  opens: 0.65,
  share: 0.18,
};
const T: Onset = { mouth: [420, 1700, 2600], voiced: 0, air: 0.3, hiss: 0.17, teeth: 4600, opens: 0.4, share: 0.3 };
const H: Onset = { mouth: [600, 1200, 2500], voiced: 0.02, air: 0.36, share: 0.28 };

export const ONSETS: Onset[] = [
  /* m */ { mouth: [270, 950, 2200], voiced: 0.2, share: 0.3 },
  /* n */ { mouth: NASAL, voiced: 0.2, share: 0.28 },
  /* l */ { mouth: [360, 1250, 2600], voiced: 0.32, share: 0.24 },
  Y,
  W,
  /* b */ { mouth: [300, 800, 2200], voiced: 0.04, air: 0.12, opens: 0.6, share: 0.2 },
  D,
  /* g */ { mouth: [300, 1900, 2300], voiced: 0.03, air: 0.18, opens: 0.6, share: 0.22 },
  T,
  H,
  /* s */ { mouth: [330, 1500, 2600], voiced: 0, hiss: 0.2, teeth: 6000, share: 0.34 },
  /* x */ { mouth: [290, 2100, 2900], voiced: 0, hiss: 0.24, teeth: 3700, share: 0.34 },
  /* j */ { mouth: [290, 2100, 2900], voiced: 0.02, hiss: 0.2, teeth: 3900, opens: 0.45, share: 0.22 },
];

/** The four Mandarin tones: start and end, as fractions of the voice's range. */
export const TONES = [
  [0.75, 0.75],
  [-0.2, 0.8],
  [-0.55, -0.95],
  [1, -0.6],
];

/** Onomatopoeic words. */
export const CRIES: Record<string, [Onset, string]> = {
  哈: [H, "a"],
  呀: [Y, "a"],
  哟: [Y, "o"],
  哎: [Y, "ai"],
  喂: [W, "Ei"],
  呸: [T, "Ei"],
  咚: [D, "ong"],
};
