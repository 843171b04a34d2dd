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
  /** The name of the title's label, for a title that a script sets. */
  titleName?: string;
  /** The ribbon's width without its tails; by default as the title needs. */
  ribbonWidth?: number;
}

/** A red ribbon, whose middle is at x, y. */
export function ribbon(title: string, x: number, y: number, { titleName = "title", ribbonWidth }: TitleOptions = {}) {
  const w = (ribbonWidth ?? Math.max(260, widthOf(title, 40) + 110)) + 80;
  return ui("ribbon", middle(x, y, w, 68), [text(titleName, title, sized(SIGN, 40), middle(w / 2, 32, w - 130, 60))]);
}

/** A paper card, with its title on a ribbon when it has one. */
export const panel = (name: string, options: Sized & TitleOptions & { title?: string }, children: readonly Child[]) =>
  picture(name, "publicRes://ui/panel", options, [
    options.title !== undefined && ribbon(options.title, options.w / 2, 0, options),
    children,
  ]);

export interface DialogOptions extends TitleOptions {
  /** 706 by default. */
  w?: number;
  h: number;
  /** How far its middle lies above that of the screen. */
  up?: number;
  /** The name of its close button; it has none by default. */
  close?: string;
  /** Drawn behind the panel, from its upper left corner. */
  behind?: readonly Child[];
}

/**
 * What a dialog page holds: the veil, and the panel, which the page manager lets grow and shrink. The panel has the size
 * of "mainLayer", which scripts may change.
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

/** The ground of a row in a list. */
export const card = (name: string, options: Sized, children?: readonly Child[]) =>
  picture(name, "publicRes://ui/card", options, children);

/** Dark, for numbers that turn green or red. */
export const slate = (name: string, options: Sized, children?: readonly Child[]) =>
  picture(name, "publicRes://ui/slate", options, children);

/** A little board with a name, as wide as that. */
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

/** Who speaks: a red plate, 66 high and as wide as the name. */
export function nameplate(name: string, title: string, options: ElementOptions = {}) {
  const { w = Math.min(320, Math.max(180, widthOf(title, 35) + 70)) } = options;
  return picture(name, "publicRes://ui/nameplate", { ...options, w, h: 66 }, [
    text("title", title, sized(SIGN, 35), middle(w / 2, 32, w - 40, 60)),
  ]);
}

export interface BubbleOptions extends Sized {
  tail?: "left" | "right";
  size?: number;
  /** The name of the label, for words that a script sets. */
  wordsName?: string;
  /** The words have colours. */
  rich?: boolean;
  /** The words come letter by letter: those that stand don't move. */
  typed?: boolean;
}

/** A speech bubble with its tail at the lower left or right; its label is "words" by default. */
export function bubble(name: string, words: string, options: BubbleOptions) {
  const { w, h, tail = "left", size = 29, wordsName = "words", rich, typed } = options;
  const place = typed ? ({ x: 24, y: 16, w: w - 44, align: "left" } as const) : middle(w / 2, h / 2, w - 44, h - 24);
  const tailAt = tail === "left" ? { x: 34, scale: 1 } : { x: w - 34, scale: [-1, 1] as const };
  return picture(name, "publicRes://ui/bubble", options, [
    ui("bubble-tail", { ...tailAt, y: h }),
    text(wordsName, words, sized(TALK, size), { ...place, rich }),
  ]);
}
