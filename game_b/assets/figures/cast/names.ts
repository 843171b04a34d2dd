/** Characters who speak in the dialogue windows. */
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

/** Characters in other clothes, and people without a name. */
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

/** Characters who work for the player, or serve the player in a shop. */
export const STAFF = ["shopkeeper", "trainee", "secretary", "bookkeeper"] as const;

export const BEASTS = ["cat", "dog", "goat", "pig", "deer"] as const;
export const BIRDS = ["rooster", "goose", "crane"] as const;

export type PersonName = "hero" | (typeof SPEAKERS)[number] | (typeof OTHERS)[number] | (typeof STAFF)[number];
export type BeastName = (typeof BEASTS)[number];
export type BirdName = (typeof BIRDS)[number];
