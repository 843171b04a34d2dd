import type { CharacterName, Paints } from "./features";

export interface Kind {
  characters: readonly CharacterName[];
  paints: Paints;
  /** Average colour of the picture. */
  meanColor: `#${string}`;
  /** The coolest and the warmest tint of the grade: how much more red and less blue there is than in its picture. */
  warmth: readonly [number, number];
}

/** What stones may look like inside, by grade. The first has no jade. */
export const KINDS: readonly Kind[] = [
  {
    characters: ["river", "halves", "broken", "bands", "snow", "moss", "twins"],
    paints: { milk: "#cfcbc2", deep: "#2b2b2d", pure: "#85827b", other: "#8b6f4e", rust: "#5f3c20" },
    meanColor: "#86847f",
    warmth: [-0.2, 0.2],
  },
  {
    characters: ["river", "halves", "broken", "bands", "snow", "moss", "twins", "root", "flower"],
    paints: { milk: "#e4ecd9", deep: "#3c7350", pure: "#86c07a", other: "#c3b78a", rust: "#7d5426" },
    meanColor: "#84af8d",
    warmth: [-0.12, 0.2],
  },
  {
    characters: ["river", "halves", "broken", "bands", "snow", "twins", "root", "flower", "heart"],
    paints: { milk: "#dff0e4", deep: "#14633f", pure: "#3fae6c", other: "#b7a5cf", rust: "#7d5426" },
    meanColor: "#62a680",
    warmth: [-0.15, 0.2],
  },
  {
    characters: ["river", "halves", "broken", "bands", "snow", "twins", "root", "flower", "heart"],
    paints: { milk: "#aeeadd", deep: "#06443f", pure: "#1fa98c", other: "#3c9ca0", rust: "#7f5a2a" },
    meanColor: "#4da18e",
    warmth: [-0.2, 0.1],
  },
  {
    characters: ["river", "halves", "broken", "bands", "moss", "twins", "root", "flower", "heart"],
    paints: { milk: "#84dfb4", deep: "#013022", pure: "#16b873", other: "#0a7f7c", rust: "#86602a" },
    meanColor: "#2b895f",
    warmth: [-0.32, -0.02],
  },
  {
    characters: ["river", "halves", "broken", "bands", "moss", "twins", "root", "heart", "flower"],
    paints: { milk: "#2fc06a", deep: "#012a17", pure: "#0ae070", other: "#2f9a1e", rust: "#8f6a24" },
    meanColor: "#0b7846",
    warmth: [0.08, 0.42],
  },
];

/** A trace of jade in an end face. */
export const TRACE: Kind = {
  characters: ["streak", "spots", "smear"],
  paints: { milk: "#8fd0a8", deep: "#0d5a3a", pure: "#22a566", other: "#3f8f74", rust: "#5f3c20" },
  meanColor: "#1f8257",
  warmth: [-0.1, 0.1],
};
