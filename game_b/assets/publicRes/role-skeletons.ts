import { type PersonName, person } from "../figures/skeletons";

/** Those who speak in the dialogue windows. */
const SPEAKERS: readonly PersonName[] = [
  "actor",
  "auctioneer",
  "aunt",
  "banker",
  "beggar",
  "boss",
  "boy",
  "bruiser",
  "cook",
  "cousin",
  "drummer",
  "farmer",
  "fisherman",
  "girl",
  "granny",
  "heiress",
  "madam",
  "merchant",
  "miner",
  "officer",
  "sage",
  "squire",
  "tot",
  "uncle",
];

export const roleSkeletons = Object.fromEntries(SPEAKERS.map((name) => [`skel/roleSkel/${name}`, person(name)]));
