/*
 * Lays out the purchase page: a counter with drifting daylight, a slot for the normal goods, and a
 * cushion with a glow and sparkles. The parts around the cushion share one position and one way of
 * following the page, so they stay together on taller screens. Two transitions fade the glow and
 * the sparkles in or out together.
 */
import type { ParticleEffect } from "#engine/draw";
import { box, middle, particles, picture } from "#engine/layout";
import { ease } from "#engine/time";
import { component, timeline } from "#engine/ui";
import { PAGE, ui } from "../../pieces";

/** On taller pages, the wall takes this fraction of the additional height, and the counter the rest. */
const WALL = 0.45;
const COUNTER_TOP = 176;
const CUSHION = { x: 375, y: 984 };
/**
 * Shared by the cushion, its glow, its slot and the sparkles. A part with other values would drift
 * off the cushion on taller pages.
 */
const WITH_CUSHION = { x: 0.5, y: 0.94 };

function sparkle(x: number, y: number, size: number, wait: number) {
  // The loop lasts 2.6 and a twinkle ends at wait + 1, so wait must stay below 1.6. The longest
  // wait here, 1.5, ends at 2.5.
  const twinkle = timeline(
    {
      "": [
        [0, { scale: 0 }],
        [wait, { scale: 0, turn: 0 }],
        [wait + 0.5, { scale: 1, turn: 45 }, ease.sineOut],
        [wait + 1, { scale: 0, turn: 90 }, ease.sineIn],
        [2.6, { scale: 0 }],
      ],
    },
    { loops: true, plays: true },
  );
  return component("", { x, y, transitions: { twinkle } }, [ui("sparkle", middle(0, 0, size))]);
}

/**
 * Starts and ends at the same opacity, so the loop has no visible jump.
 */
const breathe = timeline(
  {
    "": [
      [0, { alpha: 0.5 }],
      [3.5, { alpha: 1 }, ease.sineInOut],
      [7, { alpha: 0.5 }, ease.sineInOut],
    ],
  },
  { loops: true, plays: true },
);

/**
 * At 3 per second and a life of at most 7, about 21 motes are alive at once, which stays below the
 * limit of 24.
 */
const MOTES: ParticleEffect = {
  rate: 3,
  most: 24,
  area: [520, 520],
  life: [4, 7],
  speed: [4, 14],
  size: [6, 13],
  alphaOverLife: [0, 0.5, 0.6, 0.4, 0],
  blend: "add",
};

export const daylight = component("", { x: 240, y: 220, transitions: { breathe } }, [
  ui("glow", { ...middle(0, 0, 800), alpha: 0.12, blend: "add" }),
  particles("", MOTES, { pictures: ["resources://ui/glow"] }),
]);

const fade = (alpha: number) => timeline({ _glow: [[0.3, { alpha }]], _sparkles: [[0.3, { alpha }]] });

/**
 * The counter picture starts 208 above the page and is 208 higher, so its lower edge meets the
 * page's. Its follow fractions for y and h add up to 1, which keeps that edge there on taller
 * pages.
 */
export const purchase = component("Purchase", { ...PAGE, transitions: { show_hand: fade(1), hide_hand: fade(0) } }, [
  picture("", "kelto://places/counter", {
    y: -208,
    w: PAGE.w,
    h: PAGE.h + 208,
    follow: { y: WALL, w: 1, h: 1 - WALL },
  }),
  box("_counter", { x: 70, y: COUNTER_TOP + 60, w: 610, h: 840, follow: { y: WALL, w: 1, h: 1 - WALL } }, [daylight]),
  box("_glow", { ...CUSHION, follow: WITH_CUSHION }, [ui("glow", { ...middle(0, -10, 720, 600), blend: "add" })]),
  picture("", "kelto://shop/cushion", { ...middle(CUSHION.x, CUSHION.y - 4, 420), follow: WITH_CUSHION }),
  box("normal_slot", { x: 10, y: COUNTER_TOP, w: 730, h: 650, follow: { x: 0.5, y: WALL, h: 0.42 } }),
  box("ad_slot", { x: CUSHION.x - 150, y: CUSHION.y - 150, w: 300, h: 300, follow: WITH_CUSHION }),
  box("_sparkles", { ...CUSHION, follow: WITH_CUSHION }, [
    sparkle(-165, -90, 44, 0.1),
    sparkle(160, -112, 52, 0.8),
    sparkle(182, 40, 32, 1.5),
    sparkle(-150, 84, 30, 1.1),
  ]),
  component("stones", { ...PAGE, follow: { x: 0.5, h: 1 } }),
]);
