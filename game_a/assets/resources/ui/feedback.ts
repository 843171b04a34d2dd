// Not on the first screen: @late
import { middle, shape, text } from "#engine/layout";
import { button, component, list, textInput, use } from "#engine/ui";
import { CENTRED, closeKnob, ON_GOLD, ON_PAPER, PAGE, POPS_IN, sized, ui, veil, WINDOW_WIDTH } from "../../pieces";
import { textButton } from "./buttons";

const COMPLAINTS = ["虚假宣传", "数据丢失", "游戏卡顿", "广告异常"];

const SHEET = { w: WINDOW_WIDTH, h: 916 };
const COLUMN = { x: 64, w: 480 };
/**
 * Two choices and the gap of 16 fill the column: 2 * 232 + 16 = 480. Two rows fill the list's
 * height: 2 * 92 + 16 = 200. The list doesn't scroll, so a fifth complaint would need more room.
 */
const CHOICE = { w: 232, h: 92 };
/**
 * Ends at 494 + 208 = 702. The field's edge, its paper and the input are all placed from it.
 */
const NOTE = { ...COLUMN, y: 494, h: 208 };

const heading = (name: string, words: string, y: number) =>
  text(name, words, { ...sized(ON_PAPER, 32), fill: "#a5281a" }, { ...COLUMN, y, h: 48, align: "left" });

/**
 * The button's `selected` state swaps the tile for the pressed gold face and changes the letters
 * to match. That face begins 8 higher and is 10 taller than the tile.
 */
const choice = (complaint: string) =>
  button("", CHOICE, [
    ui("tile", { ...CHOICE, shownOn: { selected: false } }),
    ui("button-gold-down", { y: -8, w: CHOICE.w, h: CHOICE.h + 10, shownOn: { selected: true } }),
    text("title", complaint, ON_PAPER, {
      ...middle(CHOICE.w / 2, CHOICE.h / 2 - 2),
      looks: { selected: { on: { style: ON_GOLD } } },
    }),
  ]);

/**
 * The two shapes make a field with an edge: the lighter one is inset by 2 at the sides and the
 * bottom and by 4 at the top. The input comes after them so that it is drawn above.
 */
export const feedComp = component("feedComp", { ...SHEET, opaque: true, parts: POPS_IN }, [
  ui("window", SHEET),
  text("", "意见反馈", sized(ON_PAPER, 46), middle(SHEET.w / 2, 88)),
  heading("fk", "反馈类型", 150),
  list("list_tog", { ...COLUMN, y: 208, h: 200, columns: 2, gap: 16, scrolls: false }, COMPLAINTS.map(choice)),
  ui("groove-filling", middle(SHEET.w / 2, 126, 200, 4)),
  heading("des", "详细描述", 436),
  shape("", { ...NOTE, fill: "#b0763a", radius: 16 }),
  shape("", { x: NOTE.x + 2, y: NOTE.y + 4, w: NOTE.w - 4, h: NOTE.h - 6, fill: "#fdf5df", radius: 14 }),
  use("btn_confirm", textButton, { ...middle(SHEET.w / 2, 798), title: "提交" }),
  closeKnob("btn_close"),
  textInput(
    "txt_input",
    { ...sized(ON_PAPER, 30), weight: 700 },
    { x: NOTE.x + 20, y: NOTE.y + 18, w: NOTE.w - 40, h: NOTE.h - 32, prompt: "请描述问题", multiline: true },
  ),
]);

/**
 * The form is a component of its own, so it pops up while the veil stays still.
 */
export const feedback = component("Feedback", PAGE, [veil("img_bg"), use("view", feedComp, CENTRED)]);
