/*
 * Turns a person's recipe into named pieces of art and the data for the rig. `drawPerson` first
 * fills in defaults and looks up body, clothes, hair and held thing, because the pieces share
 * these results. It then draws the trunk and limbs, takes the face from `features`, and adds
 * optional pieces when the recipe asks for them. The names given to the pieces are the link to the
 * rig, so they must stay stable.
 */
import type { Piece } from "#art/pieces";
import { ANKLE, armsOf, type PersonBuild } from "#engine/figures";
import { BEARD, overMouth } from "./beards";
import { BUILDS } from "./builds";
import { WEAR, type Wear } from "./clothes";
import { brow, EYES, eye, GLASSES } from "./eyes";
import { HAIR, type Hair } from "./hair";
import { head } from "./head";
import { arm, foot, HANDS, type LegCut, leg, SIGNS } from "./limbs";
import { MARKS, WRAPS } from "./marks";
import { MOUTHS, mouth } from "./mouths";
import { nose } from "./noses";
import { at, draw, INK } from "./paint";
import type { FigureDrawing, PersonRecipe } from "./recipe";
import { shadow } from "./shadow";
import { skirt } from "./skirts";
import { BACK, HELD, type Held } from "./things";
import { trunk } from "./trunk";

/** Faces have a higher resolution than other pieces. */
const FINE = 1.3;
/**
 * Under these skirts the legs are bare unless the recipe sets `legs`. With "coat", "rags", "apron"
 * or no skirt, the default is trousers.
 */
const BARE_LEGGED = ["flare", "slim", "gown", "robe"];

export function drawPerson(recipe: PersonRecipe): FigureDrawing {
  const { skin = "#ffcfa5", hairColour = "#4a3038", pants = "#4a5578", trim = "#f3b63f" } = recipe;
  const { shoeColour = "#7a4a35", shirt = "#fff0d2", colour, grip = "L" } = recipe;
  const build: PersonBuild = typeof recipe.body === "string" ? BUILDS[recipe.body] : recipe.body;
  const wear: Wear = WEAR[recipe.wear]({ colour, skin, shirt, trim, pants });
  const hair: Hair = HAIR[recipe.hair](hairColour);
  // The entry is called once and used twice: its art becomes the "held" piece, and its `hangs`
  // flag goes to the rig.
  const held: Held | undefined = recipe.held && HELD[recipe.held]();
  const { upper, fore } = armsOf(build);
  const legCut: LegCut = recipe.legs ?? (BARE_LEGGED.includes(wear.skirt ?? "") ? "bare" : "trousers");

  const pieces: Record<string, Piece> = {
    shadow: shadow(),
    head: { art: head(recipe, skin, hair) },
    trunk: { art: trunk(build, wear, skin) },
    armL: { art: draw(arm(-1, upper + fore, build.thick, wear, skin)) },
    armR: { art: draw(arm(1, upper + fore, build.thick, wear, skin)) },
    leg: { art: draw(leg(legCut, build.legs - ANKLE, build.thick, pants, skin, shoeColour)) },
    foot: { art: draw(foot(recipe.shoes ?? "shoe", shoeColour, skin)) },
    ...features(recipe, skin, hairColour),
  };
  // Missing or empty art creates no key at all, so an optional part can be passed as undefined.
  const add = (name: string, art: string | undefined) => {
    if (art) pieces[name] = { art };
  };
  add("back", recipe.back && BACK[recipe.back]());
  add("hair", hair.back && draw(hair.back));
  const skirtOf = (cut: NonNullable<Wear["skirt"]>) =>
    draw(...skirt(cut, build.waist, build.hips, build.legs, wear.skirtColour ?? colour, trim));
  add("skirt", wear.skirt && skirtOf(wear.skirt));
  add("held", held?.art);
  // Half the width that a rope has to span: the wider of chest and waist, plus room for the arms.
  // A chest of 60, a waist of 70 and a thickness of 1 give 100.
  const half = Math.max(build.chest, build.waist) + 30 * build.thick;
  add("wrap", recipe.wrap && at(0, -build.trunk * 0.5, WRAPS[recipe.wrap](half)));
  // All hands and signs are added whatever the recipe says. Signs get no prefix, so a sign named
  // like an earlier piece would replace it.
  for (const [name, hand] of Object.entries(HANDS)) add(`hand.${name}`, draw(hand(skin)));
  for (const [name, sign] of Object.entries(SIGNS)) add(name, draw(sign()));

  const { stance = "easy", spirit = 1 } = recipe;
  return { pieces, rig: { role: "person", build, stance, spirit, hangs: held?.hangs ?? false, grip } };
}

/** The movable parts of the face. */
function features(recipe: PersonRecipe, skin: string, hairColour: string): Record<string, Piece> {
  const isLady = recipe.eyes === "lady";
  const { beard, glasses, mark } = recipe;
  // Lady eyes change the default mouth, and the default brow below, but a value in the recipe
  // wins.
  const own = recipe.mouth ?? (isLady ? "lady" : "smile");
  const look = { kind: recipe.eyes ?? "plain", iris: recipe.iris ?? "#7a4a2c", skin } as const;
  // The key of the beard depends on its shape, so a person has either "moustache" or "beard", not
  // both. Without a beard the key is "beard" with an undefined value, which is dropped further
  // down.
  const drawn: Record<string, string | undefined> = {
    brow: brow(recipe.brow ?? (isLady ? "thin" : "plain"), hairColour),
    nose: nose(recipe.nose ?? "dot", skin),
    glasses: glasses && GLASSES[glasses](INK),
    mark: mark && MARKS[mark](skin),
    [beard && overMouth(beard) ? "moustache" : "beard"]: beard && BEARD[beard](hairColour),
  };
  for (const name of EYES) drawn[`eye.${name}`] = eye(name, look);
  for (const name of MOUTHS) drawn[`mouth.${name}`] = mouth(name, own, skin);
  // Absent features are removed here, and the finer detail is set on all that remain.
  const pieces = Object.entries(drawn).flatMap(([name, art]): [string, Piece][] =>
    art ? [[name, { art, detail: FINE }]] : [],
  );
  return Object.fromEntries(pieces);
}
