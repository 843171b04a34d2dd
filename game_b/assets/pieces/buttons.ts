import { PICTURE, type TextStyle } from "#engine/draw";
import { asset, box, type Child, middle, part, picture, text } from "#engine/layout";
import { autoLayout, type ButtonOptions, button } from "#engine/widgets";
import { FMButton } from "../../scripts/core/components/fm-button";
import { ButtonFace } from "./button-face";
import { CAPTION, SIGN, SIGN_OFF, sized, widthOf } from "./letters";

type Finish = "sun" | "leaf" | "sky";

export interface KeyOptions extends ButtonOptions {
  w?: number;
  h?: number;
  /** Font size. */
  size?: number;
  /** The name of the label, if a script sets the title. */
  titleName?: string;
}

export interface TurningOptions extends KeyOptions {
  w: number;
  title?: string;
  /** The name of the video mark, which a script shows and hides. */
  videoName: string;
}

const faceOf = (finish: string) => `publicRes://ui/button-${finish}`;
const frame = (finish: string) => asset(PICTURE, faceOf(finish));

/** A button of any size. `on` is its content, which moves down when it is pressed. */
function faced(
  name: string,
  finish: Finish,
  words: TextStyle,
  options: KeyOptions & { w: number; h: number },
  on: readonly Child[],
  video: object = {},
) {
  const { w, h } = options;
  const face = part(ButtonFace, {
    ...video,
    up: frame(finish),
    down: frame(`${finish}-down`),
    off: frame("off"),
    words,
    wordsOff: sized(SIGN_OFF, words.size),
  });
  return button(name, { ...options, parts: [face, part(FMButton), ...(options.parts ?? [])] }, [
    picture("face", faceOf(finish), { w, h }),
    box("top", { w, h }, on),
  ]);
}

const VIDEO = { width: 46, gap: 14 };

function worded(finish: Finish, video: boolean) {
  return (name: string, title: string, options: KeyOptions = {}, extras: readonly Child[] = []) => {
    const { w = 300, h = 104, size = Math.round(h * 0.4), titleName = "title" } = options;
    const mark = video ? VIDEO.width + VIDEO.gap : 0;
    const room = w - 44 - mark;
    const wide = Math.min(room, widthOf(title, size));
    const y = h / 2 - 4;
    return faced(name, finish, sized(SIGN, size), { ...options, w, h }, [
      video && picture("video", "publicRes://ui/video", middle((w - wide - VIDEO.gap) / 2, y)),
      text(titleName, title, sized(SIGN, size), middle((w + mark) / 2, y, room, h - 16)),
      extras,
    ]);
  };
}

/** For the one or two main actions of a page. 300 by 104 by default. */
export const mainButton = worded("sun", false);
/** For rewards that require a video. */
export const videoButton = worded("leaf", true);
/** For other places, and for going back. */
export const travelButton = worded("sky", false);

/** A main button that has the look of a video button while its video mark is visible. */
export function turningButton(name: string, options: TurningOptions, extras: readonly Child[] = []) {
  const { w, h = 114, size = Math.round(h * 0.4), title = "", titleName = "title", videoName } = options;
  const video = { videoMark: `top/words/${videoName}`, videoUp: frame("leaf"), videoDown: frame("leaf-down") };
  const row = { ...middle(w / 2, h / 2 - 4, 0, h - 16), runs: "row", gap: VIDEO.gap, align: "center" } as const;
  return faced(
    name,
    "sun",
    sized(SIGN, size),
    { ...options, w, h },
    [
      autoLayout("words", row, [picture(videoName, "publicRes://ui/video"), text(titleName, title, sized(SIGN, size))]),
      extras,
    ],
    video,
  );
}

/** A square button with an icon and a caption, 116 by 112 by default. */
export function pictureKey(
  name: string,
  address: string | null,
  title: string,
  { finish = "sky", ...options }: KeyOptions & { finish?: Finish } = {},
  extras: readonly Child[] = [],
) {
  const { w = 116, h = 112, size = 27 } = options;
  return faced(name, finish, sized(CAPTION, size), { ...options, w, h }, [
    address !== null && picture("icon", address, middle(w / 2, title ? h * 0.4 : h / 2 - 4)),
    title !== "" && text("title", title, sized(CAPTION, size), middle(w / 2, h - 15 - size * 0.36)),
    extras,
  ]);
}

/** A round button with a sign, 84 by 84: "close" at the upper right of a dialog, "back" at the upper left of a page. */
export const signKey = (name: string, sign: "back" | "close" | "plus" | "minus", options: KeyOptions = {}) =>
  faced(name, "sky", CAPTION, { w: 84, h: 84, ...options }, [picture("sign", `publicRes://ui/sign-${sign}`)]);
