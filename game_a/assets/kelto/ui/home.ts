/*
 * Combines the intro and the three shop pages in one component, whose `state` controller decides
 * which page is shown. The tabs select a state, and a timeline named after that state then fades
 * the page in. The header and the tabs also depend on the separate switches `withTop` and
 * `withMenu`, so either can be hidden without leaving the page.
 */
import { box, FILL, middle, picture, shape, text } from "#engine/layout";
import { ease } from "#engine/time";
import { button, component, label, timeline, use } from "#engine/ui";
import { CAPTION, GOLDEN, knobButton, ON_PAPER, ON_WOOD, PAGE, POPS_IN, pill, sized, tipStrip } from "../../pieces";
import { intro } from "./intro";
import { market } from "./market";
import { purchase } from "./purchase";
import { workshop } from "./workshop";

/**
 * Leaves out "intro", which keeps the header and the tabs off the opening page.
 */
const IN_SHOP = ["buy", "edit", "sell"];
const WITH_TOP = { shownOn: { state: IN_SHOP, withTop: true } };
const WITH_MENU = { shownOn: { state: IN_SHOP, withMenu: true } };
/**
 * Moves by half of any additional width, so the header's contents stay centred: on a page 100
 * wider they shift by 50. The beam behind them stretches instead.
 */
const AT_TOP = { ...WITH_TOP, follow: { x: 0.5 } };
/**
 * Equal to the height of a tab, so the tabs end exactly at the foot of the page. The speech bubble
 * is placed from here as well.
 */
const TABS_TOP = PAGE.h - 148;

/**
 * The name must be one of the pages of the `state` controller in `home`, or the page has no state
 * to be shown in.
 */
const page = (name: string) => ({ follow: FILL, shownOn: { state: name } });

/** Fades a page in from black while its contents are being arranged. */
const dawn = (name: string) =>
  timeline(
    {
      [name]: [
        [0, { alpha: 0.25 }],
        [0.33, { alpha: 1 }, ease.sineOut],
      ],
    },
    { plays: { state: name } },
  );

/**
 * Places 0, 1 and 2 start at x 9, 253 and 497, and the last tab ends at 741. When a tab is
 * selected, its contents rise by 20 and its picture is 20 taller (224 instead of 204), so the
 * lower edge stays where it was. The outer box sinks separately, which keeps the press apart from
 * the selected position.
 */
function tab(name: string, place: number, title: string, icon: string) {
  const at = { x: 9 + place * 244, y: TABS_TOP, w: 244, h: 148, follow: { x: 0.5, y: 1 } };
  const when = (selected: boolean) => ({ shownOn: { selected } });
  return button(`${name}_btn`, { ...at, ...WITH_MENU, selects: { state: name } }, [
    box("", { sinks: 6 }, [
      box("", { looks: { selected: { on: { y: -20 } } }, glide: 0.12 }, [
        picture("", "kelto://shop/tab", { w: 244, h: 204, ...when(false) }),
        picture("", "kelto://shop/tab-chosen", { w: 244, h: 224, ...when(true) }),
        picture("", icon, { ...middle(122, 54, 76), looks: { selected: { on: { y: 60, scale: 1.2 } } }, glide: 0.12 }),
      ]),
      text(
        "title",
        title,
        { ...sized(ON_WOOD, 32), fill: "#f3d6a3" },
        {
          ...middle(122, 116),
          looks: { selected: { on: { style: ON_PAPER } } },
        },
      ),
    ]),
  ]);
}

/**
 * Ends at the offset it starts from, so the loop has no visible jump. It moves "bubble" by `dy`,
 * and the hand goes along as its child.
 */
const beckon = timeline(
  {
    bubble: [
      [0, { dy: 0 }],
      [0.45, { dy: -12 }, ease.sineInOut],
      [0.9, { dy: 0 }, ease.sineInOut],
    ],
  },
  { loops: true, plays: true },
);

/** A speech bubble with a customer's hand, above the tab of the stall. */
const sellTip = box(
  "sellTip",
  { x: 640, y: TABS_TOP - 4, w: 112, h: 108, pivot: [0.5, 1], follow: { x: 0.5, y: 1 }, ...WITH_MENU, parts: POPS_IN },
  [
    component("", { transitions: { beckon } }, [
      picture("bubble", "kelto://shop/bubble", {}, [picture("", "kelto://shop/hand", middle(56, 45, 100))]),
    ]),
  ],
);

/** Extends upwards to below a notch. */
const beam = box("", { w: PAGE.w, h: 106, follow: { w: 1 }, opaque: true, ...WITH_TOP }, [
  shape("", { y: -200, w: PAGE.w, h: 120, fill: "#1f130d", follow: { w: 1 } }),
  picture("", "kelto://shop/beam", { y: -88, w: PAGE.w, h: 194, follow: { w: 1 } }),
  box("", { follow: { x: 0.5 } }, [
    pill({ x: 34, y: 24, w: 222 }),
    pill({ x: 274, y: 24, w: 264 }),
    text("", "今日应付", sized(CAPTION, 24), middle(344, 52)),
  ]),
]);

/**
 * Starts on "intro" with both switches on, so the header and the tabs appear as soon as a shop
 * page is selected. The keys in `transitions` are only labels; the page a fade belongs to comes
 * from the argument of `dawn`. "hand" and "text_tip" start hidden and take no touches, so they can
 * lie over a page without blocking its buttons.
 */
export const home = component(
  "Home",
  {
    ...PAGE,
    controllers: { state: { pages: ["buy", "edit", "sell", "intro"], start: "intro" }, withMenu: true, withTop: true },
    transitions: { _buy: dawn("buy"), _edit: dawn("edit"), _sell: dawn("sell") },
  },
  [
    use("sell", market, page("sell")),
    use("buy", purchase, page("buy")),
    use("edit", workshop, page("edit")),
    sellTip,
    tab("buy", 0, "进货", "kelto://shop/stone"),
    tab("edit", 1, "开石", "kelto://shop/chisel"),
    tab("sell", 2, "出售", "kelto://shop/pendant"),
    beam,
    knobButton("settings", "resources://ui/gear", { x: 560, y: 15, w: 76, share: 0.56, ...AT_TOP }),
    label("rent", { x: 400, y: 26, w: 122, h: 52, ...AT_TOP }, [
      text("title", "0", { ...ON_WOOD, fill: "#ffffff" }, { w: 122, h: 52 }),
    ]),
    text("money", "0", GOLDEN, { x: 94, y: 26, w: 146, h: 52, ...AT_TOP }),
    knobButton("help", "resources://ui/sign-question", { x: 654, y: 15, w: 76, share: 0.56, ...AT_TOP }),
    picture("_coin", "resources://gold", { ...middle(52, 53, 84), ...AT_TOP }),
    use("intro", intro, page("intro")),
    box("hand", { hidden: true, touchable: false }, [
      picture("ripple", "kelto://shop/brush-ring", { ...middle(0, 0, 150, 150), alpha: 0 }),
      picture("paw", "kelto://shop/paw", { pivot: [0.5, 0.06] }),
    ]),
    tipStrip("text_tip", "", {
      ...middle(375, 170),
      follow: { x: 0.5 },
      hidden: true,
      touchable: false,
      parts: POPS_IN,
    }),
  ],
);
