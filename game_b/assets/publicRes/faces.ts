/*
 * Makes the round portraits and the dialogue busts from recipes of people. `face` yields small
 * round pictures on a coloured sky, and `bust` yields larger ones of the hero, one for each mood.
 * `facePictures` assigns them paths made of a table number or a running number, so the order of
 * the lists decides which picture a path shows.
 */
import { svg } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";
import { at, draw, form } from "../art/kit";
import { headshot, type Look } from "../art/people/headshot";
import { CHATTERS, SQUIRE } from "../art/people/others";
import { type RoundFaceOptions, roundFace } from "../art/people/round-face";
import { thing } from "../art/ui/drawing";
import { PEOPLE } from "../figures/cast/people";
import type { PersonRecipe } from "../figures/drawing/recipe";

/**
 * The hero has the first colour in all his clothes, and the other portraits take turns through the
 * list, starting with the second.
 */
const SKIES = ["#5fb9cf", "#8fc7a0", "#e9b56a", "#a99ad6", "#e59aa8"];

/** Portraits for chats and calls, by their numbers in the tables. */
const CHATS: Record<number, PersonRecipe> = {
  1101: PEOPLE.auctioneer,
  2001: PEOPLE.heiress,
  2003: PEOPLE.boss,
  2004: PEOPLE.sage,
  3001: PEOPLE.aunt,
  3002: PEOPLE.uncle,
  3003: PEOPLE.cousin,
  3101: PEOPLE.cook,
  3102: CHATTERS.cooksWife,
  3201: PEOPLE.actor,
  3401: PEOPLE.madam,
  3501: PEOPLE.beggar,
  5001: PEOPLE.granny,
  5002: PEOPLE.bruiser,
  5003: PEOPLE.miner,
  5004: PEOPLE.fisherman,
  5005: PEOPLE.farmer,
  5006: PEOPLE.drummer,
  5007: PEOPLE.merchant,
  5008: PEOPLE.officer,
  5009: PEOPLE.girl,
  5010: PEOPLE.boy,
  5011: CHATTERS.balloonMother,
  6001: SQUIRE,
  9001: PEOPLE.heiress,
};

/**
 * Lies over the finished face, since the recipe of the suit contains no tie. The knot comes after
 * the wings, so it covers their inner ends.
 */
const bowTie = draw(
  form("M-4,130L-36,110L-32,154ZM4,132L34,118L36,160Z", "#d8394b", { w: 4, by: [-3, -4] }),
  form("M-9,121H9V143H-9Z", "#b5303f", { w: 4, by: [-2, -2] }),
);

/** The clothes between which the player can choose. */
const HEROES: { recipe: PersonRecipe; onTop?: string }[] = [
  { recipe: PEOPLE.hero },
  { recipe: { ...PEOPLE.hero, hat: "straw", wear: "vest", colour: "#6cab55" } },
  { recipe: { ...PEOPLE.hero, hat: "goggles", hatColour: "#f3b63f", wear: "apron", colour: "#b8573f" } },
  { recipe: { ...PEOPLE.hero, wear: "suit", colour: "#6b5f75", trim: "#ffffff" }, onTop: bowTie },
];

/** He is never angry, so "cross" looks determined. */
export const MOODS: readonly Look[] = [
  { turn: 0.3 },
  { turn: 0.3, nod: 4, eyes: "glad", mouth: "grin", brow: 6 },
  { turn: 0.3, nod: 3, mouth: "mm", brow: -4, frown: 12 },
  { turn: -0.25, nod: 9, mouth: "sad", frown: -24 },
  { turn: 0.1, nod: -4, eyes: "wide", mouth: "oh", brow: 14 },
];

/** The portrait beside the lines of a dialogue. It stands on the picture's lower edge. */
export const bust = (look: Look): PictureRecipe => ({
  draw: () => svg(300, 340, at(150, 156, headshot(PEOPLE.hero, look), 0, 0.92)),
  density: 1.5,
  trim: true,
  atlas: "faces/busts",
  late: true,
});

/**
 * `atlas` follows the spread, so it overrides whatever `thing` may set.
 */
const face = (recipe: PersonRecipe, sky: string, atlas: string, options?: RoundFaceOptions): PictureRecipe => ({
  ...thing(100, 100, () => roundFace(recipe, sky, options)),
  atlas,
});

/** With small faces, so that the clothes are visible. */
const heroes = (atlas: string) =>
  HEROES.map(({ recipe, onTop }) => face(recipe, SKIES[0], atlas, { scale: 0.28, onTop }));

/** Smaller for children, who have large heads. */
const scaleOf = ({ body }: PersonRecipe) => (body === "kid" ? 0.28 : undefined);

/**
 * Counts from 1: the first recipe for `img/profile/1001` becomes `img/profile/1001_1`. Inserting
 * one in the middle renumbers all that follow.
 */
const numbered = (path: string, list: PictureRecipe[]): Pictures =>
  Object.fromEntries(list.map((recipe, i) => [`${path}_${i + 1}`, recipe]));

/**
 * The hero's clothes are listed twice, because the icons belong to the `hud` atlas and the
 * profiles to `faces`. Number-like keys of `CHATS` are visited in ascending order, not as written,
 * so a new low number shifts the sky colours of all higher ones.
 */
export const facePictures: Pictures = {
  ...numbered("img/portraitIcon/icon", heroes("hud")),
  ...numbered("img/profile/1001", heroes("faces")),
  ...numbered("img/portrait/1001", MOODS.map(bust)),
  ...Object.fromEntries(
    Object.entries(CHATS).map(([id, recipe], i) => [
      `img/profile/${id}`,
      face(recipe, SKIES[(i + 1) % SKIES.length], "faces", { scale: scaleOf(recipe) }),
    ]),
  ),
};
