import { clipped, fill, linear, type Markup, oval } from "#art/kit";
import type { PersonRecipe } from "../../figures/drawing/recipe";
import { at, lit } from "../kit";
import { headshot, type Look } from "./headshot";

export interface RoundFaceOptions {
  look?: Look;
  /** Of the face; smaller shows more of the clothes. */
  scale?: number;
  /** Drawn over the chest. */
  onTop?: Markup;
}

/** A face in a round window 100 wide, round 0, 0. Tall hats and hair are cut off at its edge. */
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
