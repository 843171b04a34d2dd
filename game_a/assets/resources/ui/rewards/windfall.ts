/*
 * Plays a burst of coins from a chest over a dark veil, then fades out as a whole. One timeline
 * moves the stage's children by path, so the names in the timeline and in the component must
 * agree. The component starts hidden and burst does not play by itself, so its user has to show
 * and start it.
 */
import { box, FILL, middle, picture, text } from "#engine/layout";
import { ease } from "#engine/time";
import { component, type Key, timeline } from "#engine/ui";
import { CENTRED, GOLDEN, PAGE, sized, ui, veil } from "../../../pieces";

/**
 * The card's stamp is timed from this value too, so changing it moves both animations.
 */
export const WINDFALL_SECONDS = 1.9;

const COINS = Array.from({ length: 22 }, (_, at) => `coin${at}`);
/**
 * At 1.65 the whole view begins to fade, shortly before the last coin lands at 0.16 + 21 * 0.028 +
 * 0.95 = 1.698.
 */
const FADES_AT = WINDFALL_SECONDS - 0.25;
const GOLDEN_RATIO = 0.618;

/** The path of a coin that flies out of the chest and falls down beside it. */
function toss(at: number): Key[] {
  // Multiples of the ratio modulo 1 scatter neighbouring coins without randomness: coins 0, 1 and
  // 2 get -1, 0.236 and -0.528.
  const spread = ((at * GOLDEN_RATIO) % 1) * 2 - 1;
  const start = 0.16 + at * 0.028;
  // The two keys at end are separate so that the fall accelerates while the sideways drift and
  // turn stay linear.
  const [top, end] = [start + 0.38, start + 0.95];
  return [
    [0, { alpha: 0, dx: 0, dy: 0, turn: 0, scaleX: 1 }],
    [start, { alpha: 0, dx: spread * 50, dy: 0, turn: 0, scaleX: 1 }],
    [start + 0.05, { alpha: 1 }],
    [top, { dy: -430 + Math.abs(spread) * 150 + (at % 3) * 45, scaleX: 0.4 + (at % 3) * 0.3 }, ease.quadOut],
    [end - 0.15, { alpha: 1 }],
    [end, { dy: 260, scaleX: 1 }, ease.quadIn],
    [end, { alpha: 0, dx: spread * 400, turn: spread * 400 }],
  ];
}

const burst = timeline({
  "": [
    [0, { alpha: 0 }],
    [0.1, { alpha: 1 }],
    [FADES_AT, { alpha: 1 }],
    [WINDFALL_SECONDS, { alpha: 0 }],
  ],
  "stage/rays": [
    [0, { scale: 0.2, turn: 0 }],
    [0.45, { scale: 1 }, ease.cubicOut],
    [WINDFALL_SECONDS, { turn: 36 }],
  ],
  "stage/chest": [
    [0, { scaleX: 0.4, scaleY: 0.2 }],
    [0.18, { scaleX: 0.94, scaleY: 1.12 }, ease.quadOut],
    [0.42, { scale: 1 }, ease.backOut],
  ],
  "stage/amount": [
    [0, { scale: 0 }],
    [0.25, { scale: 0 }],
    [0.55, { scale: 1 }, ease.backOut],
  ],
  ...Object.fromEntries(COINS.map((coin, at) => [`stage/${coin}`, toss(at)])),
});

/** An animation above the whole view when a reward is paid. */
export const windfall = component(
  "_windfall",
  { ...PAGE, follow: FILL, hidden: true, touchable: false, transitions: { burst } },
  [
    veil("", { fill: "#120703ea" }),
    box("stage", CENTRED, [
      picture("rays", "resources://rewards/rays", { ...middle(0, -60, 1000), blend: "add" }),
      ui("glow", middle(0, -60, 680)),
      picture("chest", "resources://rewards/chest", { y: 170, pivot: [0.5, 0.95] }),
      COINS.map((coin, at) => picture(coin, "resources://gold", { ...middle(0, -70, 64 + (at % 4) * 10), alpha: 0 })),
      text("amount", "", sized(GOLDEN, 110), middle(0, 260)),
    ]),
  ],
);
