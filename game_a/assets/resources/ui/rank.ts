// Not on the first screen: @late
import { middle, text } from "#engine/layout";
import { component } from "#engine/ui";
import { closeKnob, inWindow, ON_PAPER, PAGE, sized, slate, ui, veil, WINDOW_WIDTH } from "../../pieces";

const HEIGHT = 980;
/**
 * Leaves 56 at each side of the window and, since the board begins at 140, 980 - 140 - 776 = 64
 * below it.
 */
const BOARD = { w: WINDOW_WIDTH - 112, h: HEIGHT - 204 };
/**
 * The window's corner is at (71, 177) in the page, which `at` adds to each position.
 */
const at = inWindow(HEIGHT);

/** The host draws the friends' list above the lacquer. */
export const rank = component("Rank", PAGE, [
  veil("bg"),
  ui("window", { ...at(0, 0), w: WINDOW_WIDTH, h: HEIGHT }),
  slate({ ...at(56, 140), ...BOARD }, [
    ui("glow", { ...middle(BOARD.w / 2, BOARD.h / 2, 400), alpha: 0.16 }),
    ui("sign-ranks", { ...middle(BOARD.w / 2, BOARD.h / 2, 120), alpha: 0.2 }),
  ]),
  text("name", "排行榜", sized(ON_PAPER, 46), { ...at(WINDOW_WIDTH / 2, 88), pivot: [0.5, 0.5] }),
  closeKnob("btn_close", at),
]);
