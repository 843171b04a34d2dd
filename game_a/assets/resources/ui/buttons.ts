// The shop's buttons as items of the package, for layouts that select a button's finish by a controller.
import { type ElementOptions, FILL, middle, picture, shape, text } from "#engine/layout";
import { button, loader } from "#engine/ui";
import { GOLDEN, ON_GOLD, ON_RED, ON_WOOD, sized, ui } from "../../pieces";

const KEY = { w: 320, h: 112 };
/**
 * The title's centre is at 112 / 2 - 6 = 50, a little above the middle of the key.
 */
const TITLE_Y = KEY.h / 2 - 6;
const LETTERS = { gold: sized(ON_GOLD, 46), red: sized(ON_RED, 46), wood: sized(ON_WOOD, 46) };
/**
 * These names serve as controller pages and as parts of picture addresses. A new finish therefore
 * needs its pictures too.
 */
const FINISHES = Object.keys(LETTERS);

/**
 * The pressed picture is set through `looks`. Since `options` comes last, passing `looks` there
 * would remove it.
 */
function face(name: string, finish: string, options: ElementOptions = {}) {
  const address = `resources://ui/button-${finish}`;
  const looks = { face: { down: { picture: `${address}-down` } } };
  return picture(name, address, { ...KEY, follow: FILL, looks, ...options });
}

const onFace = (x: number, w?: number, h?: number) => ({
  ...middle(x, TITLE_Y, w, h),
  sinks: 7,
  follow: { x: 0.5, y: 0.5 },
});
/**
 * Letters are gold unless `looks` says otherwise.
 */
const title = (looks?: ElementOptions["looks"]) =>
  text("title", "确定", LETTERS.gold, { ...onFace(KEY.w / 2, KEY.w - 52, 80), looks });
/**
 * Stacks one face per finish in the same place. Each is shown on its own page, so one is visible
 * at a time.
 */
const facesBy = (controller: string) =>
  FINISHES.map((finish) => face("", finish, { shownOn: { [controller]: finish } }));
/**
 * Gold is absent because it is the title's own style.
 */
const LETTERS_BY_FINISH = { red: { style: LETTERS.red }, wood: { style: LETTERS.wood } };

export const simpleButton = button("btn_text_01", KEY, [face("bg", "gold"), title()]);

/**
 * The controller `color` switches the face and the letters together.
 */
export const textButton = button("TextBtn", { ...KEY, controllers: { color: FINISHES } }, [
  facesBy("color"),
  title({ color: LETTERS_BY_FINISH }),
]);

export const dottedButton = button("TextBtn2", KEY, [
  face("", "gold"),
  title(),
  shape("red", { ...middle(KEY.w - 20, 14, 32, 32), fill: "#c9472f", radius: 16, follow: { x: 1 } }),
]);

/**
 * Shared by the icon and the count, so that they appear and vanish together.
 */
const priced = { shownOn: { type: "priced" } };

/**
 * On the page "priced" the title moves from x = 160 to 88 and shrinks from 268 to 120 wide. It
 * then spans 28 to 148, the icon 152 to 200 and the count 204 to 296, so the three don't overlap.
 */
export const commonButton = button(
  "common_btn",
  { ...KEY, controllers: { theme: FINISHES, type: ["plain", "priced"] } },
  [
    facesBy("theme"),
    title({ theme: LETTERS_BY_FINISH, type: { priced: { x: 88, w: 120 } } }),
    loader("icon", { ...onFace(176, 48, 48), url: "resources://gold", ...priced }),
    text("count", "100", GOLDEN, { ...onFace(250, 92, 56), ...priced }),
  ],
);

/**
 * The video mark sits over the lower right of the knob, and is hidden until `withAD` is set.
 */
export const iconButton = button("icon_btn_center", { w: 108, h: 108, controllers: { withAD: false } }, [
  ui("knob", { w: 108, h: 108 }),
  loader("icon", { ...middle(54, 54, 68, 68), url: "resources://gold" }),
  ui("video", { ...middle(94, 94), shownOn: { withAD: true } }),
]);
