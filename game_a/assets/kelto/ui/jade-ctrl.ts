import { box, middle, picture } from "#engine/layout";
import { ease } from "#engine/time";
import { component, loader, timeline } from "#engine/ui";
import { JADE_SIZE } from "../../../kelto/jade/jade-rows";
import { knobButton, POPS_IN } from "../../pieces";

/** Horizontal and vertical distance of the handles from the middle at scale 1. */
const FAR = 150;
const KNOB = 64;

const handle = (name: string, sign: string, right: number, down: number) =>
  knobButton(name, `resources://ui/sign-${sign}`, {
    ...middle(right * FAR, down * FAR, KNOB, KNOB),
    share: 0.56,
    parts: POPS_IN,
  });

const throb = timeline(
  {
    ring: [
      [0, { scale: 0.8 }],
      [0.4, { scale: 1.1 }, ease.sineInOut],
      [0.8, { scale: 0.8 }, ease.sineInOut],
    ],
  },
  { loops: true, plays: true },
);

/** Marks a place where a carving doesn't fit. */
export const clash = component("clash", { bound: false, touchable: false, transitions: { throb } }, [
  picture("", "kelto://shop/price-glow", { ...middle(0, 0, 130, 130), tint: "#ff2810", alpha: 0.3 }),
  picture("ring", "kelto://shop/brush-ring", { ...middle(0, 0, 60, 60), tint: "#ff7a5c" }),
]);

/** Its position is the middle of a preview. */
export const fitHint = component("fit_hint", { bound: false, touchable: false }, [
  loader("twin", middle(0, 0, JADE_SIZE, JADE_SIZE)),
  box("paw", { turn: -35 }, [picture("", "kelto://shop/paw", { pivot: [0.5, 0.06] })]),
]);

/** Its size is 0, and its position is the middle of the picture. */
export const jadeCtrl = component("jade_ctrl", { w: 0, h: 0 }, [
  handle("rotate", "turn", 1, -1),
  handle("scale", "stretch", 1, 1),
  handle("close", "cross", -1, -1),
  loader("preview", middle(0, 0, JADE_SIZE, JADE_SIZE)),
]);
