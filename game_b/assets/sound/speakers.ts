import type { Speaker } from "#art/sound";

/**
 * The voices of all characters. Each has a different combination of pitch, throat and pace. `npm run sounds game_b`
 * lists them.
 */
export const SPEAKERS: Record<string, Speaker> = {
  // Young and calm, never in a hurry.
  林远: { pitch: 140, throat: 1.03, lively: 2.8, breath: 0.16, rough: 0.05, pace: 0.185 },
  // Bright and quick, and fiercer than she means.
  苗青禾: { pitch: 236, throat: 1.17, lively: 4.8, breath: 0.14, rough: 0.04, pace: 0.158, rings: [1900, 5] },
  // The father: deep, slow, a dry throat.
  老石: { pitch: 92, throat: 0.95, lively: 2.2, breath: 0.3, rough: 0.6, pace: 0.24, rings: [300, 5] },
  // A big belly and a big opinion of himself.
  大舅: { pitch: 108, throat: 0.86, lively: 4.4, breath: 0.04, rough: 0.32, pace: 0.2, rings: [950, 8] },
  // Shrill, between two melon seeds.
  大舅妈: { pitch: 262, throat: 1.04, lively: 6.4, breath: 0.03, rough: 0.4, pace: 0.15, rings: [3300, 12] },
  // Round and loud.
  二舅: { pitch: 124, throat: 0.9, lively: 5.8, breath: 0.1, rough: 0.25, pace: 0.172, rings: [1700, 7] },
  // Sweet as an opera.
  三舅: {
    pitch: 188,
    throat: 1.0,
    lively: 7.4,
    breath: 0.14,
    rough: 0.03,
    pace: 0.235,
    tremble: 0.7,
    rings: [2900, 13],
  },
  // Afraid of his own stick.
  小舅: { pitch: 166, throat: 1.09, lively: 3.2, breath: 0.5, rough: 0.3, pace: 0.175, tremble: 0.9, rings: [1500, 7] },
  // Boasts through his nose.
  钱多宝: { pitch: 158, throat: 0.92, lively: 5.6, breath: 0.02, rough: 0.12, pace: 0.162, rings: [1100, 12] },
  // Reports like a shopkeeper: even, clear, one word like the other.
  钱多珠: { pitch: 222, throat: 1.08, lively: 2.6, breath: 0.05, rough: 0.05, pace: 0.142, rings: [2300, 9] },
  // A hoarse boss in a cheap hat.
  胡大吉: { pitch: 116, throat: 1.0, lively: 5, breath: 0.2, rough: 0.95, pace: 0.168, rings: [2000, 12] },
  // Short and steady.
  白三娘: { pitch: 174, throat: 1.12, lively: 2.2, breath: 0.28, rough: 0.02, pace: 0.205, rings: [380, 8] },
  // Sells every word to the last row.
  唐八斗: { pitch: 172, throat: 0.88, lively: 7, breath: 0.03, rough: 0.18, pace: 0.132, rings: [1500, 11] },
  // Over eighty, and says so.
  陈婆婆: {
    pitch: 205,
    throat: 1.2,
    lively: 3.6,
    breath: 0.55,
    rough: 0.85,
    pace: 0.215,
    tremble: 0.35,
    rings: [1050, 9],
  },
  // Agrees with everyone.
  行商老郝: { pitch: 130, throat: 1.1, lively: 5.2, breath: 0.4, rough: 0.12, pace: 0.155, rings: [760, 9] },
  // Strong and plain.
  阿强: { pitch: 82, throat: 0.84, lively: 2, breath: 0.08, rough: 0.4, pace: 0.195, rings: [650, 6] },
  // Talks as he drums.
  阿布: { pitch: 196, throat: 1.02, lively: 4, breath: 0.1, rough: 0.1, pace: 0.14, rings: [620, 9] },
  // So slow that his patients recover.
  宋大夫: { pitch: 104, throat: 1.06, lively: 2.6, breath: 0.6, rough: 0.35, pace: 0.36, rings: [900, 5] },
  // The news, whatever they are.
  播音员: { pitch: 208, throat: 1.14, lively: 3, breath: 0.08, rough: 0.02, pace: 0.15, rings: [2800, 7] },
};
