import { babble, type SoundRecipes, type Speaker } from "#art/sound";
import { voice } from "../../data/tables/voice";

/** By the number of the voice message. */
const SPEAKERS: Record<number, Speaker> = {
  // 二舅, round and loud, with his mouth full
  1: { pitch: 132, throat: 0.92, lively: 5.6, breath: 0.1, rough: 0.28, pace: 0.175 },
  // 三舅, who sings like an opera
  2: { pitch: 176, throat: 1.02, lively: 7.5, breath: 0.16, rough: 0.04, pace: 0.24 },
  // 老石, deep and slow
  3: { pitch: 98, throat: 0.95, lively: 2.4, breath: 0.3, rough: 0.6, pace: 0.23 },
};

export default Object.fromEntries(
  voice.map(({ VoiceId, Text }) => [
    `audio/${VoiceId}`,
    { make: (rate: number) => babble(Text, SPEAKERS[VoiceId], rate), loudness: -20 },
  ]),
) satisfies SoundRecipes;
