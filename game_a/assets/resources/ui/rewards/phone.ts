import { type Child, middle, picture } from "#engine/layout";
import { ease } from "#engine/time";
import { component, timeline } from "#engine/ui";

export type Screen = "feed" | "sidebar" | "shop" | "home" | "notice";

export const PHONE = { w: 232, h: 272 };

/** The relevant position on each screen, relative to the phone: the menu, or the game's icon. */
export const SPOT = {
  feed: { x: 46, y: 65 },
  sidebar: { x: 100, y: 142 },
  shop: { x: 116, y: 150 },
  home: { x: 116, y: 142 },
  notice: { x: 116, y: 170 },
};

export const phone = (screen: Screen, options: Parameters<typeof picture>[2], children?: readonly Child[]) =>
  picture("", `resources://rewards/phone-${screen}`, options, children);

const tap = timeline(
  {
    _paw: [
      [0, { dx: 8, dy: 12, scale: 1 }],
      [0.4, { dx: 0, dy: 0, scale: 0.92 }, ease.quadIn],
      [0.9, { dx: 8, dy: 12, scale: 1 }, ease.sineOut],
    ],
  },
  { loops: true, plays: true },
);

/** Its position is the tip of the finger. */
export const pointer = component("handcmp", { touchable: false, transitions: { t0: tap } }, [
  picture("_paw", "resources://rewards/paw", { ...middle(0, 0, 66), pivot: [0.5, 0.06], turn: -42 }),
]);
