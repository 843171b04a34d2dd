import { clipped, fill, linear, type Markup, oval } from "#art/kit";
import type { PersonRecipe } from "../../figures/drawing/recipe";
import { at, lit } from "../kit";
import { headshot, type Look } from "./headshot";

export interface RoundFaceOptions {
  look?: Look;
  /** Size of the face. Smaller faces leave more space for the clothes. */
  scale?: number;
  /** Drawn above the chest. */
  onTop?: Markup;
}

/** A portrait in a circle 100 wide, centred at 0, 0. Tall hats and hair are clipped. */
export function roundFace(recipe: PersonRecipe, sky: string, options: RoundFaceOptions = {}): string {
  const { look, scale = 0.34, onTop } = options;
  const edge = oval(0, 0, 50);
  const y = 4 - (0.34 - scale) * 220;
  return clipped(
    edge,
    fill(edge, linear(`${lit(sky, 0.5)} ${sky}`)),
    at(-1, y, [headshot(recipe, look), onTop], 0, scale),
  );
}
