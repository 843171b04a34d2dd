import type { TextStyle } from "#engine/draw";
import { box, type Child, FILL, middle, picture, text } from "#engine/layout";
import { type ButtonOptions, button } from "#engine/ui";
import { FADED, ON_GOLD, ON_RED, ON_WOOD, sized } from "./letters";

export interface KeyOptions extends ButtonOptions {
  /** Shows the mark for buttons that start a video: always, or while the controller of this name is on. */
  video?: true | string;
}

/** How far the content moves down when the button is pressed, like its pictures. */
const SINK = 7;
const MARK = { width: 52, gap: 12 };
const SIDE = 26;

/** A button, 250 by 104 by default. Its font size depends on its height. `extras` move down together with the face. */
function key(finish: string, letters: TextStyle) {
  return (name: string, title: string, { video, ...options }: KeyOptions = {}, extras: readonly Child[] = []) => {
    const { w = 250, h = 104 } = options;
    const size = Math.round(h * 0.42);
    const faces = { down: { picture: `resources://ui/button-${finish}-down` }, off: { picture: OFF_FACE } };
    const room = w - 2 * SIDE - (video ? MARK.width + MARK.gap : 0);
    const [y, aside] = [h / 2 - 6, (MARK.width + MARK.gap) / 2];
    const markX = (w - Math.min(room, title.length * size) - MARK.gap) / 2;
    const bySwitch = typeof video === "string" ? video : undefined;
    return button(name, { ...options, w, h }, [
      picture("", `resources://ui/button-${finish}`, { w, h, follow: FILL, looks: { face: faces } }),
      box("", { sinks: SINK, follow: { x: 0.5, y: 0.5 } }, [
        video !== undefined &&
          picture("", "resources://ui/video", { ...middle(markX, y + 1), shownOn: onSwitch(bySwitch) }),
        text("title", title, sized(letters, size), {
          ...middle(w / 2 + (video === true ? aside : 0), y, room, h - 24),
          looks: {
            face: { off: { style: sized(FADED, size) } },
            ...(bySwitch && { [bySwitch]: { on: { x: w / 2 + aside } } }),
          },
        }),
        extras,
      ]),
    ]);
  };
}

const OFF_FACE = "resources://ui/button-off";
const onSwitch = (name?: string) => (name ? { [name]: true } : undefined);

/** For the main action. */
export const goldButton = key("gold", ON_GOLD);
/** For risky actions. */
export const redButton = key("red", ON_RED);
/** For going back or declining. */
export const woodButton = key("wood", ON_WOOD);

/**
 * A round button, 92 wide by default, with a sign ("resources://ui/sign-cross") or an icon. `share` is the icon's size
 * as a
 * fraction of the button's.
 */
export function knobButton(
  name: string,
  sign: string,
  { share = 0.52, ...options }: ButtonOptions & { share?: number },
) {
  const { w = 92 } = options;
  return button(name, { squeeze: 0.9, ...options, w, h: w }, [
    picture("", "resources://ui/knob", { w, h: w }),
    picture("", sign, middle(w / 2, w / 2, w * share)),
  ]);
}
