// The screens around sub-games. They come after the shop's first screen, and so do their letters: @late
import type { TextStyle } from "#engine/draw";
import { box, type Child, FILL, middle, picture, shape, text } from "#engine/layout";
import { ease } from "#engine/time";
import {
  type ButtonOptions,
  button,
  component,
  label,
  list,
  loader,
  progressBar,
  textInput,
  timeline,
  use,
} from "#engine/ui";
import {
  brassSlider,
  brassToggle,
  CAPTION,
  closeKnob,
  FADED,
  GOLDEN,
  goldButton,
  inWindow,
  ON_GOLD,
  ON_PAPER,
  ON_RED,
  ON_WOOD,
  PAGE,
  sized,
  slate,
  twinkling,
  ui,
  veil,
  WINDOW_WIDTH,
  woodButton,
} from "../../pieces";

const MIDDLE = WINDOW_WIDTH / 2;
const ROW = { w: 496, h: 148 };

const show = timeline({
  "": [
    [0, { alpha: 0, dy: 70 }],
    [0.22, { alpha: 1, dy: 0 }, ease.cubicOut],
  ],
});
const close = timeline({ "": [[0.14, { alpha: 0, dy: 40 }, ease.quadIn]] });
/**
 * Shared by the settings, both lists and the tip; the end screen uses its own timeline instead.
 */
const transitions = { show, close };

/** Groups decorations in a single child of the page. */
const decor = (...children: Child[]) => box("", { ...PAGE, follow: FILL }, children);

type At = ReturnType<typeof inWindow>;
const sheet = (at: At, h: number) => ui("window", { ...at(0, 0), w: WINDOW_WIDTH, h });
const heading = (name: string, words: string, at: At) =>
  text(name, words, sized(ON_PAPER, 46), { ...at(MIDDLE, 88), pivot: [0.5, 0.5] });
/**
 * Starting 100 left of the middle with a width of 200 keeps the line centred under the heading.
 */
const underline = (at: At) => ui("groove-filling", { ...at(MIDDLE - 100, 124), w: 200, h: 4 });

/** A button whose parts are its direct children, since the classes of these buttons access them by index. */
function key(
  name: string,
  title: Child,
  finish: "gold" | "red",
  { w = 212, h = 92, ...options }: ButtonOptions,
  extras: readonly Child[] = [],
) {
  const address = `resources://ui/button-${finish}`;
  // Relies on the naming of the resources: each finish needs a second picture ending in -down,
  // while both finishes share one picture for off.
  const face = { down: { picture: `${address}-down` }, off: { picture: "resources://ui/button-off" } };
  // The order is fixed: face, title, then extras. Size is taken out of the options so that the
  // face gets the same w and h as the button.
  return button(name, { w, h, ...options }, [
    picture("", address, { w, h, follow: FILL, looks: { face } }),
    title,
    extras,
  ]);
}

/**
 * The extras of both keys use the same sinks value, so they behave like the title.
 */
const onKey = (words: string, letters: TextStyle, x: number, y: number, w: number, h: number) =>
  text("title", words, letters, { ...middle(x, y, w, h), sinks: 7 });

export const adButton = goldButton("btnAd", "再试一次", { w: 360, h: 112, controllers: { ad: true }, video: "ad" });

/**
 * New parts belong at the end of the extras; inserting one earlier would shift the indexes of
 * video and txt_cnt.
 */
export const unlockButton = key("btnUnlock", onKey("解锁", sized(ON_RED, 32), 136, 28, 120, 40), "red", {}, [
  ui("video", { ...middle(48, 40), sinks: 7 }),
  text("txt_cnt", "0/1", sized(ON_RED, 28), { ...middle(136, 62, 120, 34), sinks: 7 }),
]);

/**
 * Ends at dx 0, so a finished shake leaves the button where it was.
 */
const shake = timeline({
  "": [
    [0, { dx: 0 }],
    [0.05, { dx: -8 }],
    [0.15, { dx: 8 }],
    [0.2, { dx: 0 }],
  ],
});

/**
 * The title's box spans x = 30 to 330 and the level's box 270 to 342, so a long title can run into
 * the number. The dot is a 28 unit square with radius 14, hence a circle, and appears only while
 * red is true.
 */
export const levelButton = key(
  "TextBtn2",
  onKey("下一关", sized(ON_GOLD, 47), 180, 50, 300, 80),
  "gold",
  { w: 360, h: 112, controllers: { red: false }, transitions: { shake } },
  [
    text("txt_lv", "", sized(ON_GOLD, 30), { ...middle(306, 50, 72, 40), sinks: 7 }),
    shape("", { ...middle(346, 12, 28, 28), fill: "#c9472f", radius: 14, shownOn: { red: true } }),
  ],
);

/**
 * The empty box holds the first place among the children, so removing it would shift the positions
 * of the title and slider. The title is supplied where the row is used.
 */
export const volumeRow = label("tog_set", { w: 480, h: 64, controllers: { button: true } }, [
  box("", {}, []),
  text("title", "", ON_PAPER, middle(40, 32, 96, 56)),
  brassSlider("slide", { x: 104, value: 100 }),
]);

/**
 * Window heights by state. The keys must equal the names in the setting's state controller,
 * because they are passed on as shownOn.
 */
const SETTINGS = { hall: 624, paused: 772 };
/**
 * Positions are based on the taller window in both states, so the rows stay put and only the
 * bottom edge changes.
 */
const inSettings = inWindow(SETTINGS.paused);
/**
 * Rows 0 to 3 start at y = 144, 248, 352 and 456. The code button in row 3 ends at 456 + 16 + 88 =
 * 560, inside even the shorter window.
 */
const settingY = (row: number) => 144 + row * 104;
const whilePaused = { shownOn: { state: "paused" } };

/**
 * The close knob exists only in the hall state; while paused, the exit and continue buttons fill
 * the extra height from 608 to 716. The two stacked shapes behind the input form a frame, the
 * lighter one inset so that the darker one shows as a border.
 */
export const setting = component("Setting", { ...PAGE, transitions, controllers: { state: ["hall", "paused"] } }, [
  veil("bg"),
  decor(
    Object.entries(SETTINGS).map(([state, h]) =>
      ui("window", { ...inSettings(0, 0), w: WINDOW_WIDTH, h, shownOn: { state } }),
    ),
    underline(inSettings),
    text("", "震动", ON_PAPER, { ...inSettings(104, settingY(2) + 32), pivot: [0.5, 0.5] }),
  ),
  heading("title", "设置", inSettings),
  closeKnob("btn_close", (x, y) => ({ ...inSettings(x, y), shownOn: { state: "hall" } })),
  woodButton("btn_code", "兑换", { ...inSettings(390, settingY(3) + 16), w: 156, h: 88 }),
  box("", inSettings(64, settingY(3) + 16), [
    shape("", { w: 308, h: 80, fill: "#b0763a", radius: 16 }),
    shape("", { x: 2, y: 4, w: 304, h: 74, fill: "#fdf5df", radius: 14 }),
  ]),
  textInput("input_code", sized(ON_PAPER, 30), {
    ...inSettings(82, settingY(3) + 20),
    ...{ w: 272, h: 72, prompt: "兑换码" },
  }),
  use("cmp_msc", volumeRow, { ...inSettings(64, settingY(0)), title: "音乐" }),
  use("cmp_sound", volumeRow, { ...inSettings(64, settingY(1)), title: "音效" }),
  brassToggle("btn_virb", inSettings(418, settingY(2))),
  woodButton("btn_exit", "退出", { ...inSettings(64, 608), w: 228, h: 108, ...whilePaused }),
  goldButton("btn_cont", "继续", { ...inSettings(316, 608), w: 228, h: 108, ...whilePaused }),
]);

const END_HEIGHT = 900;
const inEnd = inWindow(END_HEIGHT);
const PLAQUE = { w: 496, h: 212 };
/**
 * Both refer to the win controller that is declared on the end component.
 */
const [lost, won] = [{ shownOn: { win: false } }, { shownOn: { win: true } }];
/**
 * Shares x and width with its caption, which ends at 466, 8 above the figure's top at 474.
 */
const figure = (name: string, words: string, x: number) =>
  text(name, words, sized(GOLDEN, 44), { ...inEnd(x, 474), w: 216, h: 60 });
const caption = (words: string, x: number) => text("", words, sized(CAPTION, 26), { ...inEnd(x, 426), w: 216, h: 40 });
/**
 * Both verdicts occupy the same spot, so they must be given opposite conditions.
 */
const verdict = (name: string, words: string, style: TextStyle, when: object) =>
  text(name, words, sized(style, 92), { ...inEnd(MIDDLE, 262), pivot: [0.5, 0.5], ...when });

/**
 * The keys must match the names of the two verdicts exactly, spelling included. Both tracks run at
 * once, but only the verdict chosen by win is visible: the victory slams down from double size,
 * the defeat sinks in from 40 above.
 */
const stamped = timeline(
  {
    title1: [
      [0, { scale: 2, alpha: 0 }],
      [0.16, { scale: 2, alpha: 0 }],
      [0.34, { scale: 1, alpha: 1 }, ease.cubicIn],
    ],
    titile2: [
      [0, { dy: -40, alpha: 0 }],
      [0.4, { dy: 0, alpha: 1 }, ease.cubicOut],
    ],
  },
  { plays: true },
);

/**
 * One even turn in 24 seconds; 360 degrees looks like 0, so the loop has no visible seam.
 */
const turns = timeline(
  {
    rays: [
      [0, { turn: 0 }],
      [24, { turn: 360 }],
    ],
  },
  { loops: true, plays: true },
);

/**
 * The inner component gives the rays a clipped area and a looping timeline of their own. It is 480
 * by 196, centred on (240, 98). Half the side of the 620 square, 310, exceeds half the area's
 * diagonal, about 259, so the rotating square covers the corners at every angle.
 */
const verdictGround = [
  sheet(inEnd, END_HEIGHT),
  underline(inEnd),
  slate({ ...inEnd(56, 152), ...PLAQUE }, [
    component("", { x: 8, y: 8, w: PLAQUE.w - 16, h: PLAQUE.h - 16, clips: true, transitions: { turns }, ...won }, [
      picture("rays", "resources://rewards/rays", { ...middle(240, 98, 620, 620), alpha: 0.35 }),
      ui("glow", { ...middle(240, 98, 400, 300), alpha: 0.8 }),
    ]),
    box("", won, [twinkling(84, 60, 56), twinkling(420, 150, 44), twinkling(392, 48, 36)]),
  ]),
  slate({ ...inEnd(56, 400), w: PLAQUE.w, h: 184 }),
];

/**
 * The retry and next buttons share the place (124, 610) and are told apart by win, while the way
 * back to the hall is offered after either result. The progress bar's filling is inset by 4 on
 * each side of its 440 by 24 groove.
 */
export const end = component("End", { ...PAGE, controllers: { win: false }, transitions: { t0: stamped } }, [
  decor(veil(""), verdictGround),
  use("adBtn", adButton, { ...inEnd(124, 610), title: "再试一次", ...lost }),
  woodButton("noBtn", "返回大厅", { ...inEnd(124, 742), w: 360, h: 104 }),
  [caption("用时", 82), caption("击败", 310)],
  use("btnNext", levelButton, { ...inEnd(124, 610), title: "下一关", ...won }),
  verdict("title1", "胜利", GOLDEN, won),
  verdict("titile2", "失败", FADED, lost),
  figure("txt_timer", "00:00", 82),
  figure("txt_damage", "0", 310),
  heading("title", "本关成绩", inEnd),
  progressBar("progress", { ...inEnd(84, 536), w: 440, h: 24 }, [
    ui("groove", { w: 440, h: 24 }),
    picture("bar", "resources://ui/groove-filling", { x: 4, y: 4, w: 432, h: 16 }),
  ]),
]);

const LIST_HEIGHT = 1080;
const inList = inWindow(LIST_HEIGHT);
/**
 * The list runs from y = 148 to 1024 and leaves 56 below it. With 148 high rows and gaps of 12,
 * each row takes 160, so between five and six fit.
 */
const ROWS = { ...inList(56, 148), w: ROW.w, h: LIST_HEIGHT - 204, gap: 12, margin: 4, virtual: true };

/** A lit background for a game's icon. */
const lit = () => [slate(ROW), ui("glow", { ...middle(78, ROW.h / 2, 150), alpha: 0.7 })];
const icon = () => loader("icon", middle(78, ROW.h / 2, 92, 92));

/**
 * The negative horizontal scale mirrors the back sign so that it points the other way.
 */
const gameRow = button("game", { ...ROW, squeeze: 0.96 }, [
  lit(),
  icon(),
  text("title", "", sized(ON_WOOD, 40), { x: 144, w: 256, h: ROW.h, align: "left" }),
  box("", middle(444, ROW.h / 2), [picture("", "resources://ui/sign-back", { ...middle(0, 0, 44), scale: [-1, 1] })]),
]);

export const subGames = component("SubGames", { ...PAGE, transitions }, [
  veil("bg"),
  decor(sheet(inList, LIST_HEIGHT), underline(inList)),
  heading("", "更多玩法", inList),
  list("list", { ...ROWS, item: gameRow }),
  closeKnob("btn_close", inList),
]);

/**
 * The start button ends at 266 + 212 = 478, within the 496 wide row.
 */
const ACTION = { x: ROW.w - 230, y: 30 };

/**
 * The start and unlock buttons have the same place and size, and neither has a condition here, so
 * this layout does not decide which one is seen. The texts end at x = 260, just before the buttons
 * begin at 266.
 */
export const levelRow = component("itemSubLevel", { ...ROW, controllers: { hot: false } }, [
  slate(ROW),
  picture("iconBG", "resources://ui/glow", { ...middle(70, ROW.h / 2, 140), alpha: 0.7 }),
  goldButton("btnStart", "开始", { ...ACTION, w: 212, h: 92 }),
  use("btnUnlock", unlockButton, ACTION),
  box("", {}, []),
  picture("zb", "resources://rewards/band", { ...middle(44, 24), scale: 0.42, turn: -12, shownOn: { hot: true } }, [
    text("", "热门", sized(ON_RED, 48), middle(110, 38)),
  ]),
  text("txt_name", "", sized(CAPTION, 24), { x: 128, y: 92, w: 132, h: 34, align: "left" }),
  text("txt_lv", "", sized(ON_WOOD, 36), { x: 128, y: 34, w: 132, h: 52, align: "left" }),
  loader("icon", middle(70, ROW.h / 2, 84, 84)),
]);

/**
 * Unlike in subGames, the sheet and underline are direct children of the page, so wrapping them in
 * decor would change the child positions.
 */
export const subLevels = component("SubLevels", { ...PAGE, transitions }, [
  veil("bg"),
  sheet(inList, LIST_HEIGHT),
  heading("", "关卡", inList),
  underline(inList),
  list("list", { ...ROWS, item: levelRow }),
  closeKnob("btn_close", inList),
]);

const TIP_HEIGHT = 600;
const inTip = inWindow(TIP_HEIGHT);

/**
 * Overrides the shared ad button's width and title but keeps its height of 112, so it ends at 532
 * in the 600 high window.
 */
export const coolDownTip = component("TipsSubGame", { ...PAGE, transitions }, [
  veil("bg"),
  decor(sheet(inTip, TIP_HEIGHT), slate({ ...inTip(56, 152), w: 496, h: 224 })),
  underline(inTip),
  heading("title", "提示", inTip),
  closeKnob("btn_close", inTip),
  text("text_des", "", { ...sized(ON_WOOD, 34), lineHeight: 1.7 }, { ...inTip(74, 164), w: 460, h: 200, rich: true }),
  use("btn_get", adButton, { ...inTip(104, 420), w: 400, title: "立即进入" }),
]);
