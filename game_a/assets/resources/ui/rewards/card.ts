/*
 * Builds the card that presents one daily reward, with a phone picture on the left and the icon,
 * amount and button on the right. Two controllers work independently: _screen picks which phone is
 * drawn, and state picks one of three buttons that share the place ACTION. The band of the claimed
 * state is timed against WINDFALL_SECONDS, so it lands just after the coin animation is over.
 */
import { middle, picture, text } from "#engine/layout";
import { ease } from "#engine/time";
import { button, label, loader, timeline } from "#engine/ui";
import { GOLDEN, goldButton, ON_RED, ON_WOOD, sized, slate, ui } from "../../../pieces";
import { PHONE, phone, SPOT } from "./phone";
import { WINDFALL_SECONDS } from "./windfall";

export const CARD = { w: 496, h: 304 };

const SCREENS = ["sidebar", "notice", "home"] as const;
const PHONE_SCALE = 0.84;
/**
 * The scaled phone is 272 * 0.84 = 228.48 high, so y = 304 - 6 - 228.48 = 69.52 leaves 6 units
 * below it.
 */
const PHONE_AT = { x: 24, y: CARD.h - 6 - PHONE.h * PHONE_SCALE, scale: PHONE_SCALE };
const COLUMN = 354;
const ACTION = middle(COLUMN, 230, 220, 96);

const dimmedOnceClaimed = { looks: { state: { claimed: { alpha: 0.5 } } } };

/**
 * The icon is a child of the phone, so SPOT applies without an offset and the icon shrinks along
 * with the phone.
 */
const favours = SCREENS.map((screen) =>
  phone(screen, { ...PHONE_AT, shownOn: { _screen: screen } }, [
    picture("", "resources://icon", middle(SPOT[screen].x, SPOT[screen].y, 80)),
  ]),
);

const beckon = timeline(
  {
    btnStart: [
      [0, { scale: 1 }],
      [0.5, { scale: 1.06 }, ease.sineInOut],
      [1, { scale: 1 }, ease.sineInOut],
    ],
  },
  { loops: true, plays: true },
);

/** The band appears with a stamping motion when the reward animation ends. */
const stamp = timeline({
  btnStartG: [
    [0, { alpha: 0, scale: 2.2 }],
    [WINDFALL_SECONDS - 0.05, { alpha: 0, scale: 2.2 }],
    [WINDFALL_SECONDS + 0.12, { alpha: 1, scale: 1 }, ease.cubicIn],
  ],
  "": [
    [WINDFALL_SECONDS + 0.12, { dy: 0 }],
    [WINDFALL_SECONDS + 0.17, { dy: 7 }, ease.quadOut],
    [WINDFALL_SECONDS + 0.32, { dy: 0 }, ease.backOut],
  ],
});

/**
 * The buttons' shownOn states must stay distinct, because all three occupy the same place.
 */
export const rewardCard = label(
  "itemDailyReward",
  {
    ...CARD,
    controllers: { state: ["offer", "claimable", "claimed"], _screen: SCREENS },
    transitions: { _beckon: beckon, _stamp: stamp },
  },
  [
    slate(CARD, [ui("glow", { ...middle(COLUMN - 76, 136, 130), alpha: 0.7 }), favours]),
    goldButton("btnStart", "领取", { ...ACTION, shownOn: { state: "claimable" } }),
    loader("icon", { ...middle(COLUMN - 76, 136, 72, 72), ...dimmedOnceClaimed }),
    text("txt_lv", "", sized(GOLDEN, 46), { ...middle(COLUMN + 36, 134, 144, 60), ...dimmedOnceClaimed }),
    text("title", "", sized(ON_WOOD, 40), middle(COLUMN, 60, 230, 56)),
    goldButton("btnGuide", "前往", { ...ACTION, shownOn: { state: "offer" } }),
    button("btnStartG", { ...ACTION, h: 80, turn: -7, touchable: false, shownOn: { state: "claimed" } }, [
      picture("", "resources://rewards/band"),
      text("title", "已领取", sized(ON_RED, 44), middle(110, 38)),
    ]),
  ],
);
