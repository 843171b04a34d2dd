export type GrainName = "sand" | "pitted" | "wax";

export interface Skin {
  grain: GrainName;
  /** From the hollows to the ridges of the surface. */
  colours: [string, string, string, string];
  stain: string;
  /** Height of the surface's grain. */
  roughness: number;
  gloss: number;
}

const YELLOW: Skin = {
  grain: "sand",
  colours: ["#2b1c14", "#6d4d35", "#a27c55", "#dcc096"],
  stain: "#84482a",
  roughness: 1,
  gloss: 0.08,
};
const SALT: Skin = {
  grain: "sand",
  colours: ["#6b5f50", "#a99b85", "#d8ccb5", "#fbf4e4"],
  stain: "#a87f55",
  roughness: 1.1,
  gloss: 0.12,
};
const RUST: Skin = {
  grain: "pitted",
  colours: ["#1f0f0b", "#55291a", "#8c4b2a", "#c08a5c"],
  stain: "#4a4038",
  roughness: 1,
  gloss: 0.1,
};
const SLATE: Skin = {
  grain: "pitted",
  colours: ["#17181a", "#3c3f40", "#6f706a", "#aaa594"],
  stain: "#6a4a30",
  roughness: 0.8,
  gloss: 0.22,
};
const WAX: Skin = {
  grain: "wax",
  colours: ["#0d0a09", "#221a15", "#3d2e22", "#7a5a36"],
  stain: "#5a3418",
  roughness: 0.6,
  gloss: 0.34,
};

/** Two different skins are mixed in patches; the second then uses the grain of the first. */
const HIDES: [Skin, Skin][] = [
  [YELLOW, YELLOW],
  [SALT, SALT],
  [RUST, RUST],
  [WAX, WAX],
  [SLATE, SLATE],
  [SALT, YELLOW],
  [WAX, YELLOW],
  [RUST, SLATE],
];

/** The skin is independent of the stone's contents, so that it can't be used to guess them. */
export function skinsOf(seed: number): [Skin, Skin] {
  return HIDES[seed % HIDES.length];
}
