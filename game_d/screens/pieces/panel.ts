import {
  box,
  type Child,
  type Element,
  type ElementOptions,
  middle,
  type Part,
  part,
  picture,
  shape,
} from "#engine/layout";
import { CoversWindow, TAKES_INPUT } from "#engine/stage";
import { STAGE_SIZE } from "../../stage-size";
import { Entrance } from "./entrance";
import { words } from "./letters";
import { rises, springs } from "./motion";

export const STAGE = { w: STAGE_SIZE.width, h: STAGE_SIZE.height };

/** The wall of the workshop as a background that covers the whole window. */
export const wall = (name: string, options: ElementOptions & { tint?: string } = {}) =>
  picture(name, "load/bj.png", {
    ...options,
    parts: [part(CoversWindow, { proportions: { width: 1, height: 1 } }), TAKES_INPUT],
  });

export const sheet = (fill: string, name = "sheet", options: ElementOptions = {}) =>
  shape(name, { ...options, fill, parts: [part(CoversWindow), TAKES_INPUT] });

/** Backgrounds: behind a full page, and behind a pop-up, where the room stays visible. */
export const SKY = "#bfe0ffe6";
export const DEEP = "#2b6cbfcc";

/** A panel that is hidden until it is opened. */
export function panel(name: string, parts: Part[], behind: Element, children: Child[]): Element {
  return box(name, { ...STAGE, hidden: true, parts }, [behind, box("bg", STAGE, children)]);
}

export function popUp(name: string, parts: Part[], children: Child[], sound?: string): Element {
  return panel(name, [...parts, part(Entrance, { sound, fill: DEEP })], sheet(DEEP), children);
}

/** The plain colour behind the picture tells the engine that the workshop can't be seen. */
export function fullPage(name: string, script: Part, children: Child[]): Element {
  const behind = box("sheet", STAGE, [sheet("#c3e1ff", "paint"), wall("wall")]);
  return panel(name, [script, part(Entrance, { fill: SKY })], behind, children);
}

/** Position of the ribbon on a pop-up, low enough to keep the level's result visible. */
export const CARD_TOP = 440;

/** The white area of a page, below its ribbon. */
export function board(height: number, children: Child[] = []): Element {
  return picture("board", "ui/panel.png", { x: 28, y: 264, w: 694, h: height, parts: [rises()] }, children);
}

const RIBBONS = {
  title: { skin: "ui/ribbon.png", look: "red" },
  won: { skin: "ui/ribbon-won.png", look: "gold" },
  lost: { skin: "ui/ribbon-lost.png", look: "deep" },
} as const;

/** A ribbon for titles. On a page it covers the level number. */
export function ribbon(
  said: string,
  { name = "title", label = "words", y = 250, isStill = false, kind = "title" as keyof typeof RIBBONS } = {},
): Element {
  const { skin, look } = RIBBONS[kind];
  return picture(name, skin, { ...middle(375, y, 560, 120), parts: isStill ? [] : [springs()] }, [
    words(label, said, look, 50, { x: 280, y: 50 }),
  ]);
}
