import type { PersonRecipe } from "../figures/drawing/recipe";

/** The owner of the jade stall. */
export const KEEPER: PersonRecipe = {
  role: "person",
  body: "stout",
  stance: "easy",
  old: true,
  skull: "square",
  skin: "#ffd3ae",
  hair: "bald",
  hairColour: "#a8a0b3",
  nose: "round",
  glasses: "clear",
  beard: "goatee",
  wear: "vest",
  colour: "#7a4a86",
  shirt: "#ffe8c2",
  pants: "#3d3550",
};
