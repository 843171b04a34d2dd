import type { PersonRecipe } from "../../figures/drawing/recipe";

/** People who only appear in chats. */
export const CHATTERS = {
  cooksWife: {
    role: "person",
    body: "plump",
    skull: "round",
    skin: "#ffdfc4",
    hair: "curly",
    hairColour: "#7a3a2a",
    eyes: "lady",
    brow: "thin",
    wear: "blazer",
    colour: "#6cab55",
    shirt: "#fff0d2",
  },
  balloonMother: {
    role: "person",
    body: "lady",
    skull: "heart",
    hair: "tail",
    hairColour: "#b9733a",
    eyes: "lady",
    iris: "#4a5a7a",
    mouth: "smile",
    wear: "dress",
    colour: "#58aca4",
    trim: "#ffd75e",
  },
} satisfies Record<string, PersonRecipe>;

/** A rich old man who is mistaken for a doorman. */
export const SQUIRE: PersonRecipe = {
  role: "person",
  body: "stout",
  stance: "carry",
  spirit: 0.8,
  old: true,
  skull: "square",
  skin: "#ffd9b8",
  hair: "crop",
  hairColour: "#eee8f0",
  hat: "cap",
  hatColour: "#7a5a4a",
  brow: "bushy",
  nose: "round",
  beard: "tache",
  wear: "vest",
  colour: "#4a5578",
  shirt: "#dfe6f2",
  pants: "#3b3f5c",
};
