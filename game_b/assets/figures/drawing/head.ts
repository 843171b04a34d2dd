/*
 * Builds the still part of a person's head as one drawing. head lists the pieces from back to
 * front, from the under hair and ears to the hat, and draw turns the joined list into markup; face
 * shades the skin and lets the hair throw a shadow on it.
 */
import { group } from "#art/kit";
import type { Hair } from "./hair";
import { HAT } from "./hats";
import {
  at,
  clipped,
  type Drawn,
  disc,
  dot,
  draw,
  fill,
  form,
  glowing,
  INK,
  join,
  line,
  NOTHING,
  painted,
  put,
  skinShade,
} from "./paint";
import type { PersonRecipe } from "./recipe";
import { earPlace, skull, wrinkles } from "./skull";

/** A head without eyes, eyebrows and mouth, which are separate pieces. */
export function head(recipe: PersonRecipe, skin: string, hair: Hair): string {
  const shape = recipe.skull ?? "soft";
  const isLady = recipe.eyes === "lady";
  const ears = [-1, 1].map((side) => put(side * earPlace(shape), 16, side * -8, ear(skin), side, 1));
  const rings = [-1, 1].map((side) =>
    dot(side * (earPlace(shape) + 4), 48, 8, "#ffc93c", { stroke: INK, strokeWidth: 3 }),
  );
  const hat = recipe.hat ? put(0, -9, 0, HAT[recipe.hat](recipe.hatColour ?? "#e8574a")) : NOTHING;
  return draw(
    join(
      hair.under ?? NOTHING,
      ...ears,
      face(skull(shape), skin, hair),
      recipe.old ? wrinkles(skin) : NOTHING,
      isLady ? painted(rings.join("")) : NOTHING,
      hair.top ?? NOTHING,
      hair.over ?? NOTHING,
      hat,
    ),
  );
}

const ear = (skin: string) =>
  form("M0,-24C26,-34 30,10 2,24C-8,14 -8,-14 0,-24Z", skin, {
    sh: 0.3,
    inside: line("M8,-12Q18,-8 8,8", skinShade(skin), 4),
  });

function face(outline: string, skin: string, hair: Hair): Drawn {
  const dark = skinShade(skin);
  const blush = glowing(["#ff6f6a", 0, 0.5], ["#ff6f6a", 1, 0]);
  // The outline of the top hair, recoloured and moved 4 right and 13 down. The ink must contain
  // INK literally, or the replacement finds nothing.
  const hairShadow =
    hair.top && group({ opacity: 0.5 }, group({ blend: "multiply" }, at(4, 13, hair.top.ink.replaceAll(INK, dark))));
  // The skin lies 9 up and left of the dark tone, which leaves a dark rim at the lower right.
  const body = clipped(
    outline,
    fill(outline, dark),
    fill(outline, skin, { transform: "translate(-9 -9)" }),
    disc(-52, 44, 25, 16, blush),
    disc(56, 44, 25, 16, blush),
    hairShadow,
  );
  return { ink: form(outline, skin).ink, body };
}
