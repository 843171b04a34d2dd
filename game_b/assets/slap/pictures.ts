/*
 * Draws the scene of the slapping contest: the hall with its lanterns and watchers, and the loose
 * pieces for a hit, a flying drop and a hand. The red band at the front is painted after the
 * watchers, so it can cover whatever of them reaches below its edge.
 */
import { fill, linear, type Markup } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, draw, form, glow, icon, line } from "../art/kit";
import { headshot, type Look } from "../art/people/headshot";
import { hall, lantern, SEEN, scene } from "../art/scenery";
import { piece, thing } from "../art/ui/drawing";
import { PEOPLE } from "../figures/cast/people";

const FLOOR = 960;

/**
 * The order is from left to right: the heads stand at x 35 to 715, 170 apart, with every second
 * one 34 lower. The turn goes from positive to negative, so that both sides face the middle.
 */
const WATCHERS: [keyof typeof PEOPLE, Look][] = [
  ["granny", { turn: 0.6, eyes: "wide", mouth: "oh", brow: 10 }],
  ["farmer", { turn: 0.5, eyes: "glad", mouth: "laugh", brow: 8 }],
  ["drummer", { turn: 0.2, mouth: "ah", eyes: "wide", brow: 12 }],
  ["merchant", { turn: -0.3, mouth: "grin", brow: 6 }],
  ["miner", { turn: -0.6, eyes: "tight", mouth: "grit", brow: 4 }],
];

/** The place in front of the market. */
const ring = (): Markup => [
  hall(SEEN.foot, FLOOR, "#7a4a6b"),
  glow(375, 640, 560, "#ffd98a", 200),
  [-1, 1].map((side) => lantern(375 + side * 270, 520, 120)),
  WATCHERS.map(([name, look], i) =>
    at(35 + i * 170, FLOOR - 190 + (i % 2) * 34, headshot(PEOPLE[name], look), 0, 0.62),
  ),
  fill(`M0,${FLOOR - 30}H750V${FLOOR + 60}H0Z`, linear("#c8384a #8f2440")),
  line(`M0,${FLOOR - 26}H750M0,${FLOOR + 54}H750`, "#ffcf5a", 7),
];

/** The mark of a hit. */
const bang = () => icon("collision", 0, 0, 240, { ring: 7, turn: 10 });

/** A drop that flies off after a hit. */
const drop = () => draw(form("M0,-18Q18,4 10,14Q0,20 -10,14Q-18,4 0,-18Z", "#8fd4f5", { w: 3.5, by: [-2, -3] }));

export default {
  "scene/ring": { ...scene(1, ring), alone: true },
  "scene/bang": thing(290, 290, bang),
  "scene/drop": thing(44, 44, drop),
  "scene/hand": piece(110, 110, () => icon("raised-hand-light", 55, 55, 92, { ring: 4.5 })),
} satisfies Pictures;
