import type { TextStyle } from "#engine/draw";
import { type Child, type ElementOptions, middle, picture, text } from "#engine/layout";
import { button } from "#engine/widgets";
import { CENTRED, ON_GOLD, ON_PAPER, ON_WOOD, sized, ui, WINDOW_WIDTH } from "../pieces";

export const GAME_NAME = "Marvoly";

type Place = ElementOptions & { w: number; h: number };

function key(finish: string, letters: TextStyle) {
  return (name: string, title: string, place: Place) => {
    const { w, h } = place;
    return button(name, place, [
      picture("", `resources://ui/button-${finish}`, { w, h }),
      text("", title, sized(letters, Math.round(h * 0.42)), middle(w / 2, h / 2 - 6, w - 52, h - 24)),
    ]);
  };
}

/** The shop's buttons for layouts without the UI package. */
export const [goldKey, woodKey] = [key("gold", ON_GOLD), key("wood", ON_WOOD)];

/** A sheet with a heading in the middle of the page. */
export const sheet = (h: number, heading: string, children: readonly Child[]) =>
  picture("sheet", "resources://ui/window", { ...CENTRED, w: WINDOW_WIDTH, h }, [
    text("", heading, sized(ON_PAPER, 46), middle(WINDOW_WIDTH / 2, 88)),
    ui("groove-filling", { ...middle(WINDOW_WIDTH / 2, 126, 200, 4) }),
    children,
  ]);
