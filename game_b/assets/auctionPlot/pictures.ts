/*
 * Draws the pictures for the story scene at the auction: the stage, the dramatic backgrounds, the
 * props and the face tiles. Full backgrounds go through the shared "scene" helper, while props and
 * strips are made with "thing" or "piece". The helpers only return markup, and where they return a
 * list, its later shapes cover the earlier ones.
 */
import { fill, linear, type Markup, oval, radial } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, draw, form, glow, icon, line } from "../art/kit";
import { face, faceGone } from "../art/people/face-tile";
import { auctionHall, crowd, EVERYWHERE, SEEN, scene, tiedDrape, valance } from "../art/scenery";
import { piece, thing } from "../art/ui/drawing";
import { finger } from "../art/ui/marks";
import { EXTRAS } from "../figures/cast/extras";
import { PEOPLE } from "../figures/cast/people";

/** The y position at which the wall ends. */
const FLOOR = 980;
/**
 * The length of both tied drapes. The right one is the left one mirrored at x = 750, so they stay
 * symmetrical.
 */
const DRAPE = 1090;

/** The old stage. The account book is hidden below its boards. */
const stage = (): Markup => [
  auctionHall(SEEN.foot, FLOOR),
  fill(`M0,${FLOOR + 100}H750V${SEEN.foot}H0Z`, linear("#b8704a #8a4b3f@.5 #5a2f42")),
  line(
    [150, 300, 450, 600].map((x) => `M${x},${FLOOR + 100}L${375 + (x - 375) * 1.7},${SEEN.foot}`).join(""),
    "#5a2f42",
    4,
    {
      opacity: 0.4,
    },
  ),
  fill(oval(375, FLOOR + 260, 360, 110), "#ffe2a0", { opacity: 0.2 }),
  tiedDrape(DRAPE),
  at(750, 0, tiedDrape(DRAPE), 0, -1, 1),
];

/** A tranquiliser gun for boars. He holds it the wrong way round. */
const gun = () => [
  draw(
    form("M-92,-16H60V12H-92Z", "#8f97ad", { by: [-2, -5], inside: line("M-80,-2H50", "#5b6078", 4) }),
    form("M20,-20H104L116,14Q112,46 86,44L66,14H20Z", "#a9713a", { by: [-3, -5] }),
    form("M18,10H44L38,54H14Z", "#8a5a3a"),
  ),
  draw(form("M-92,-10L-140,-3L-92,6Z", "#dfe6f2", { w: 4 })),
  draw(form("M-108,-20L-88,-12V8L-108,16Z", "#ee5a5f", { w: 4 })),
];

/**
 * One ray as a long triangle that points at the centre (375, 800), where the glow of the flight
 * scene lies as well. Ray 0 becomes "M615,800L1673,735L1673,865Z".
 */
const ray = (i: number) => {
  // 22 rays are about 0.286 radians apart. The half width is 0.05, 0.07 or 0.09, so neighbours
  // never touch. The 22 must match the number of rays that the flight scene creates.
  const [turn, half] = [(i / 22) * 2 * Math.PI, 0.05 + (i % 3) * 0.02];
  // The outer corners lie on a circle of radius 1300 around the same centre.
  const end = (angle: number) =>
    `${(375 + Math.cos(angle) * 1300).toFixed(0)},${(800 + Math.sin(angle) * 1300).toFixed(0)}`;
  // The tips begin at 240, 300, 360 or 420 from the centre in turn, which leaves the middle free
  // and gives it a ragged edge.
  const start = 240 + (i % 4) * 60;
  return `M${(375 + Math.cos(turn) * start).toFixed(0)},${(800 + Math.sin(turn) * start).toFixed(0)}L${end(turn - half)}L${end(turn + half)}Z`;
};

/** The background while he flies through the air. */
const flight = (): Markup => [
  fill(EVERYWHERE, linear("#ff8a4a #ee4a5f@.5 #8f2457")),
  glow(375, 800, 620, "#ffe98a", 230),
  fill(Array.from({ length: 22 }, (_, i) => ray(i)).join(""), "#fff3c4", { opacity: 0.5 }),
];

/** Darkens everything except the two of them. */
const hush = (): Markup => fill(EVERYWHERE, radial("#1b1030@.3@0 #1b1030@.6@.5 #1b1030@1@.86"));

/**
 * The casing and its foot come first, then the dark screen, then the green curve, which spans
 * exactly the width of the screen from -56 to 56.
 */
const monitor = () => [
  draw(form("M-70,-64H70V44H-70Z", "#dfe6f2", { by: [-4, -6] }), form("M-26,44H26L34,66H-34Z", "#8f97ad", { w: 4 })),
  fill("M-56,-50H56V30H-56Z", "#1f3b3a"),
  line("M-56,-8H-26L-16,-34L-2,20L10,-8H56", "#6cf59a", 5),
];

/**
 * Settings written after a spread replace those from the helper, so the order inside these entries
 * matters. The guests are moved down by 210, the height of their strip, which puts the origin of
 * the crowd on its lower edge.
 */
export default {
  "scene/stage": { ...scene(1, stage), alone: true },
  "scene/hush": { ...scene(0.4, hush), alone: true },
  "scene/flight": { ...scene(0.8, flight), alone: true },
  "scene/valance": { ...piece(750, 110, () => valance()), density: 1.2, late: true },
  "scene/guests": { ...piece(750, 210, () => at(0, 210, crowd())), density: 1.2, late: true },
  "scene/gun": thing(280, 130, gun),
  "scene/monitor": thing(170, 170, monitor),
  "scene/finger": piece(130, 140, () => at(30, 10, finger())),
  "scene/hit": thing(240, 240, () => icon("collision", 0, 0, 200, { ring: 6, turn: 10 })),
  "face/1": face(PEOPLE.actor, { turn: 0.3, eyes: "half", mouth: "grin", frown: 8 }, "#e59a8a"),
  "face/2": face(PEOPLE.hero, { turn: 0.3, mouth: "mm", frown: 10 }, "#5fb9cf"),
  "face/3": face(EXTRAS.noodleCook, { turn: -0.3, eyes: "glad", mouth: "grin", brow: 6 }, "#f0c46a"),
  "face/gone": faceGone,
} satisfies Pictures;
