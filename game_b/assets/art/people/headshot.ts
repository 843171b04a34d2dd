import type { Markup } from "#art/kit";
import { shoulderOf } from "#engine/figures";
import { drawPerson } from "../../figures/drawing/person";
import type { PersonRecipe } from "../../figures/drawing/recipe";
import { at } from "../kit";

export interface Look {
  /** Direction in which the head is turned: -1 is left, 1 is right. */
  turn?: number;
  /** Rotation of the head in degrees, clockwise. */
  nod?: number;
  eyes?: string;
  mouth?: string;
  /** How far the eyebrows are raised and frowning. */
  brow?: number;
  frown?: number;
}

/** A still picture of a person: a head about 230 high, centred at 0, 0, with the upper body below it. */
export function headshot(recipe: PersonRecipe, look: Look = {}): string {
  const { turn = 0.35, nod = 0, eyes = "open", mouth = "rest", brow = 0, frown = 0 } = look;
  const { pieces, rig } = drawPerson(recipe);
  if (rig.role !== "person") throw new Error("Only people have portraits");
  const { build } = rig;
  const art = (name: string): Markup => pieces[name]?.art;
  const put = (name: string, x: number, y: number, angle = 0, scaleX = 1, scaleY = 1) =>
    at(x, y, art(name), angle, scaleX, scaleY);
  const way = turn < 0 ? -1 : 1;

  const features = [
    put("mark", turn * 20, 14),
    [-1, 1].map((side) => {
      const thin = 1 - Math.max(0, turn * side) * 0.16;
      return put(`eye.${eyes}`, side * 43 * thin + turn * 20, 14, 0, side * thin * 1.2, 1.2);
    }),
    put("nose", turn * 31, 38, 0, way, 1),
    put(`mouth.${mouth}`, turn * 24, 73, 0, way, 1),
    put("beard", turn * 20, 73),
    put("moustache", turn * 26, 62),
    put("glasses", turn * 21, 14),
    [-1, 1].map((side) => {
      const thin = 1 - Math.max(0, turn * side) * 0.16;
      return put("brow", side * 43 * thin + turn * 20, -27 - brow, -frown * side, side * thin, 1);
    }),
  ];
  const joint = shoulderOf(build);
  const hip = 104 * build.head + build.trunk * 1.02 + build.neck;
  const arms = [-1, 1].map((side) => put(side < 0 ? "armL" : "armR", side * joint.x, joint.y, -side * 8));
  return [
    at(0, 0, art("hair"), nod, build.head),
    at(0, hip, [art("back"), art("trunk"), arms].flat() as Markup),
    at(0, 0, [art("head"), features], nod, build.head),
  ].join("");
}
