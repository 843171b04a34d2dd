/*
 * Puts together a cat's head from separate pictures and lets it sigh in an endless loop. The
 * pictures sit in one box named "head", which the timeline moves as a whole, so they keep their
 * places relative to one another.
 */
import { box, middle, type Place, picture } from "#engine/layout";
import { ease } from "#engine/time";
import { component, timeline } from "#engine/ui";

/**
 * Position is the picture's middle; more comes last and can override it.
 */
const limb = (name: string, x: number, y: number, more: Place = {}) =>
  picture("", `kelto://cat/${name}`, { ...middle(x, y), ...more });

/**
 * The last key repeats the first, so the loop closes without a jump.
 */
const sigh = timeline(
  {
    head: [
      [0, { dy: 0, turn: -4 }],
      [1.2, { dy: -12, turn: -2 }, ease.sineInOut],
      [2, { dy: 14, turn: -8 }, ease.sineInOut],
      [3.4, { dy: 0, turn: -4 }, ease.sineInOut],
    ],
  },
  { loops: true, plays: true },
);

/** The shopkeeper's head with lowered ears, looking to the left. Its position is the chin. */
export const worriedCat = (place: Place) =>
  component("", { ...place, transitions: { sigh } }, [
    box("head", {}, [
      [limb("earL", -196, -296, { turn: -62 }), limb("earR", 204, -294, { turn: 62 })],
      [limb("eyeL", -124, -160), limb("pupilL", -136, -144), limb("lidL", -128, -202, { turn: -16 })],
      [limb("eyeR", 146, -170), limb("pupilR", 118, -150), limb("lidR", 150, -216, { turn: 18 })],
      limb("face", 0, -170),
      limb("smile", 0, -6, { scale: [0.75, -0.8] }),
      limb("browL", -120, -268, { turn: -32 }),
      limb("loupe", 146, -170),
      limb("browR", 146, -316, { turn: 30 }),
      limb("cap", 14, -360, { turn: 9 }),
    ]),
  ]);
