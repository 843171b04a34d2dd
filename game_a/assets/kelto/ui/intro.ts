/*
 * Lays out the opening page: the shopfront behind, two loaders to be filled, and three buttons at
 * the foot. On taller pages the buttons move down with the lower edge, while the loaders take only
 * part of the additional height.
 */
import { box, FILL, middle } from "#engine/layout";
import { ease } from "#engine/time";
import { component, loader, timeline } from "#engine/ui";
import { goldButton, knobButton, PAGE, shopfront } from "../../pieces";

const AT_FOOT = { follow: { x: 0.5, y: 1 } };
/**
 * The middle line of all three buttons, so their different heights stay aligned.
 */
const BUTTONS_Y = PAGE.h - 112;

/**
 * Created once and split below: all pieces but the last go into the box that fills the page.
 */
const front = shopfront();

const invite = timeline(
  {
    start: [
      [0, { scale: 1 }],
      [0.9, { scale: 1.04 }, ease.sineInOut],
      [1.8, { scale: 1 }, ease.sineInOut],
    ],
  },
  { loops: true, plays: true },
);

export const intro = component("Intro", { ...PAGE, opaque: true, transitions: { _invite: invite } }, [
  box("", { ...PAGE, follow: FILL }, front.slice(0, -1)),
  front.at(-1),
  loader("light_slot", { ...middle(93, 270, 400, 400), follow: { x: 0.5, y: 0.4 } }),
  box("side"),
  goldButton("start", "开张", { ...middle(375, BUTTONS_Y, 400, 136), ...AT_FOOT }),
  loader("slot", { x: 25, y: 340, w: 700, h: 800, follow: { x: 0.5, y: 0.5, h: 0.36 }, verticalAlign: "bottom" }),
  knobButton("chest", "resources://ui/chest", { ...middle(84, BUTTONS_Y, 108), share: 0.7, ...AT_FOOT }),
  knobButton("rank", "resources://ui/sign-ranks", { ...middle(666, BUTTONS_Y, 108), share: 0.54, ...AT_FOOT }),
]);
