import {
  at,
  box,
  type Child,
  type ElementOptions,
  FILL,
  middle,
  type PictureOptions,
  picture,
  text,
} from "#engine/layout";
import { signKey } from "./buttons";
import { SIGN, sized, TALK, widthOf } from "./letters";
import { veil } from "./page";

/** One of the pictures that all pages share. */
export const ui = (name: string, options: PictureOptions = {}, children?: readonly Child[]) =>
  picture("", `publicRes://ui/${name}`, options, children);

type Sized = ElementOptions & { w: number; h: number };

export interface TitleOptions {
  /** The name of the label, if a script sets the title. */
  titleName?: string;
  /** The ribbon's width without its tails. By default it depends on the title. */
  ribbonWidth?: number;
}

/** A red ribbon with a title, centred at x, y. */
export function ribbon(title: string, x: number, y: number, { titleName = "title", ribbonWidth }: TitleOptions = {}) {
  const w = (ribbonWidth ?? Math.max(260, widthOf(title, 40) + 110)) + 80;
  return ui("ribbon", middle(x, y, w, 68), [text(titleName, title, sized(SIGN, 40), middle(w / 2, 32, w - 130, 60))]);
}

/** A paper card, with an optional title on a ribbon. */
export const panel = (name: string, options: Sized & TitleOptions & { title?: string }, children: readonly Child[]) =>
  picture(name, "publicRes://ui/panel", options, [
    options.title !== undefined && ribbon(options.title, options.w / 2, 0, options),
    children,
  ]);

export interface DialogOptions extends TitleOptions {
  /** 706 by default. */
  w?: number;
  h: number;
  /** Distance of its middle above the middle of the screen. */
  up?: number;
  /** The name of the close button. By default there is none. */
  close?: string;
  /** Drawn behind the panel. The origin is the panel's upper left corner. */
  behind?: readonly Child[];
}

/**
 * The content of a dialog page: a dimmed background and the panel, whose scale is animated by the page manager. The
 * panel is
 * as large as "mainLayer", which scripts may resize.
 */
export function dialog(title: string, options: DialogOptions, children: readonly Child[]): Child[] {
  const { w = 706, h, up = 0, close, behind } = options;
  return [
    veil(),
    box("mainLayer", at(0, up, w, h), [
      behind,
      panel("panel", { ...options, title, w, h, follow: FILL }, children),
      close !== undefined && signKey(close, "close", { x: w - 70, y: -34, follow: { x: 1, y: 0 } }),
    ]),
  ];
}

/** The background of a row in a list. */
export const card = (name: string, options: Sized, children?: readonly Child[]) =>
  picture(name, "publicRes://ui/card", options, children);

/** A dark background for numbers whose colour changes. */
export const slate = (name: string, options: Sized, children?: readonly Child[]) =>
  picture(name, "publicRes://ui/slate", options, children);

/** A small sign with a name. By default its width depends on the name. */
export function tag(
  name: string,
  title: string,
  colour: "red" | "blue" | "green" | "violet" | "grey",
  options: ElementOptions & { size?: number } = {},
) {
  const { size = 25, w = widthOf(title, size) + 36 } = options;
  const h = Math.round(size * 1.56);
  return picture(name, `publicRes://ui/tag-${colour}`, { pivot: [0.5, 0.5], ...options, w, h }, [
    text(
      "title",
      title,
      { ...SIGN, size, fill: "#ffffff", outline: { color: "#3b2136", width: 0.2 } },
      middle(w / 2, h / 2 - 1, w - 20, h),
    ),
  ]);
}

/** The name of a speaker on a red plate, 66 high. By default its width depends on the name. */
export function nameplate(name: string, title: string, options: ElementOptions = {}) {
  const { w = Math.min(320, Math.max(180, widthOf(title, 35) + 70)) } = options;
  return picture(name, "publicRes://ui/nameplate", { ...options, w, h: 66 }, [
    text("title", title, sized(SIGN, 35), middle(w / 2, 32, w - 40, 60)),
  ]);
}

export interface BubbleOptions extends Sized {
  tail?: "left" | "right";
  size?: number;
  /** The name of the label, if a script sets the text. */
  wordsName?: string;
  /** The text may contain colour tags. */
  rich?: boolean;
  /** For texts that appear letter by letter: they are left-aligned, so that the visible letters don't move. */
  typed?: boolean;
}

/** A speech bubble with its tail at the lower left or right. Its label is called "words" by default. */
export function bubble(name: string, words: string, options: BubbleOptions) {
  const { w, h, tail = "left", size = 29, wordsName = "words", rich, typed } = options;
  const place = typed ? ({ x: 24, y: 16, w: w - 44, align: "left" } as const) : middle(w / 2, h / 2, w - 44, h - 24);
  const tailAt = tail === "left" ? { x: 34, scale: 1 } : { x: w - 34, scale: [-1, 1] as const };
  return picture(name, "publicRes://ui/bubble", options, [
    ui("bubble-tail", { ...tailAt, y: h }),
    text(wordsName, words, sized(TALK, size), { ...place, rich }),
  ]);
}
