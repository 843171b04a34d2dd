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
import { CoversWindow, Script, TAKES_INPUT, timer, tweenTo } from "#engine/stage";
import { stopTweens } from "#engine/time";
import { GlobalData } from "../../global";
import { words } from "./letters";
import { arrive, rises, springs } from "./motion";

export const STAGE = { w: 750, h: 1624 };

/** Fades a panel's sheet in and lets its things arrive. Its node emits "entered" as they do. */
export class Entrance extends Script {
  /** Under "sounds/"; none if empty. */
  sound = "panelOpens";

  override onEnable(): void {
    if (this.owner.visible) this.play();
  }

  override onDisable(): void {
    timer.cancel(this);
  }

  /** While it waits, it takes all touches and shows what lies under it. */
  play(wait = 0): void {
    const sheet = this.owner.at("sheet");
    timer.cancel(this);
    stopTweens(sheet);
    sheet.alpha = 0;
    this.owner.at("bg").visible = false;
    if (wait > 0) timer.after(wait, this, this.#enter);
    else this.#enter();
    // What waits was opened a moment ago, and must not be heard then.
    if (this.sound) timer.after(wait, this, () => GlobalData.playEffect(this.sound));
  }

  #enter(): void {
    const { owner } = this;
    owner.at("bg").visible = true;
    tweenTo(owner.at("sheet"), { alpha: 1 }, 140);
    arrive(owner.at("bg"));
    owner.event("entered");
  }
}

/** The workshop's wall, as far as the window goes. */
export const wall = (name: string) =>
  picture(name, "load/bj.png", { parts: [part(CoversWindow, { proportions: { width: 1, height: 1 } }), TAKES_INPUT] });

export const sheet = (fill: string, name = "sheet", options: ElementOptions = {}) =>
  shape(name, { ...options, fill, parts: [part(CoversWindow), TAKES_INPUT] });

export const DEEP = "#2e6fc4eb";

/** Closed until it is opened. */
export function panel(name: string, parts: Part[], behind: Element, children: Child[]): Element {
  return box(name, { ...STAGE, hidden: true, parts }, [behind, box("bg", STAGE, children)]);
}

export function popUp(name: string, parts: Part[], children: Child[], sound?: string): Element {
  return panel(name, [...parts, part(Entrance, { sound })], sheet(DEEP), children);
}

export function fullPage(name: string, script: Part, children: Child[]): Element {
  return panel(name, [script, part(Entrance)], wall("sheet"), children);
}

/** The white board of a page, under its ribbon. */
export function board(height: number, children: Child[] = []): Element {
  return picture("board", "ui/panel.png", { x: 28, y: 264, w: 694, h: height, parts: [rises()] }, children);
}

/** It hangs over the level number. */
export function ribbon(said: string, { name = "title", label = "words", y = 250, isStill = false } = {}): Element {
  return picture(name, "ui/ribbon.png", { ...middle(375, y, 560, 120), parts: isStill ? [] : [springs()] }, [
    words(label, said, "red", 50, { x: 280, y: 50 }),
  ]);
}
