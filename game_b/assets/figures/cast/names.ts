/** Those who speak in the dialogue windows. */
export const SPEAKERS = [
  "heiress",
  "aunt",
  "uncle",
  "cousin",
  "bruiser",
  "merchant",
  "granny",
  "beggar",
  "fisherman",
  "miner",
  "farmer",
  "drummer",
  "sage",
  "actor",
  "banker",
  "madam",
  "boss",
  "auctioneer",
  "officer",
  "cook",
  "squire",
  "girl",
  "boy",
  "tot",
] as const;

/** The cast in other clothes, and people without a name. */
export const OTHERS = [
  "father",
  "digger",
  "waitress",
  "youngUncle",
  "fighter",
  "noodleCook",
  "housewife",
  "porter",
  "oldMan",
  "student",
  "walker",
] as const;

/** Those who serve the player. */
export const STAFF = ["shopkeeper", "trainee", "secretary", "bookkeeper"] as const;

export const BEASTS = ["cat", "dog", "goat", "pig", "deer"] as const;
export const BIRDS = ["rooster", "goose", "crane"] as const;

export type PersonName = "hero" | (typeof SPEAKERS)[number] | (typeof OTHERS)[number] | (typeof STAFF)[number];
export type BeastName = (typeof BEASTS)[number];
export type BirdName = (typeof BIRDS)[number];
