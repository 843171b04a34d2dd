/** The moods of a speaker. The column "Emotion" contains their numbers, which start at 1. */
export const MOODS = ["calm", "glad", "cross", "sad", "startled", "ill", "asleep"] as const;
export type Mood = (typeof MOODS)[number];
