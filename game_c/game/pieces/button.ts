/*
 * Builds the game's buttons and repaints them as their state changes. Both builders hand a node
 * named "face" to `cushion`, which lays it on a picture carrying the `Button` script. From then on
 * the script chooses the skin from the lacquer, the disabled state and the press. It finds its
 * text at "face/words", so the builders must keep those two names.
 */
import type { TextStyle } from "#engine/draw";
import { box, type Child, type Element, type ElementOptions, middle, part, picture, text } from "#engine/layout";
import { Script, type StageImage, type StageLabel } from "#engine/stage";
import { PLAIN } from "./letters";
import { icon, row } from "./row";

/** gold: the main action; dark: the alternative; amber: an extra; off: disabled. */
export type Lacquer = "gold" | "dark" | "amber" | "off";

const INKS: Record<Lacquer, [fill: string, lip: string]> = {
  gold: ["#4a2208", "#ffeebb"],
  dark: ["#ffdfa6", "#1c0e06"],
  amber: ["#fff3d6", "#4a2408"],
  off: ["#cfc6b8", "#1c1a18"],
};
const PRESS_DEPTH = 4;

/**
 * Sizes below 36 get no letter spacing: 34 gives 0, the default 40 gives 0.1. The shadow list
 * replaces the one from PLAIN, so only the lip colour is drawn, two pixels lower.
 */
export function inkOn(lacquer: Lacquer, size = 40): TextStyle {
  const [fill, lip] = INKS[lacquer];
  return { ...PLAIN, size, spacing: size < 36 ? 0 : 0.1, fill, shadows: [{ color: lip, y: 2 }] };
}

/** Moves down while it is pressed. A disabled button is grey, but still gets clicks. */
export class Button extends Script<StageImage> {
  lacquer: Lacquer = "gold";

  #isOff = false;

  get isOff(): boolean {
    return this.#isOff;
  }

  set isOff(isOff: boolean) {
    if (isOff === this.#isOff) return;
    this.#isOff = isOff;
    this.#repaint();
  }

  /** Changes how much the button stands out. */
  paint(lacquer: Lacquer): void {
    if (lacquer === this.lacquer) return;
    // While the button is off this is only remembered, because `#show` and the ink keep using
    // "off" until `isOff` becomes false.
    this.lacquer = lacquer;
    this.#repaint();
  }

  override onMouseDown(): void {
    this.#show(!this.#isOff);
  }

  override onMouseUp(): void {
    this.#show(false);
  }

  #repaint(): void {
    // Ends a press that is still showing, so the face is back at its upper position. The text
    // below keeps the size it was built with.
    this.#show(false);
    const words = this.owner.at<StageLabel>("face/words");
    words.label.style = inkOn(this.#isOff ? "off" : this.lacquer, words.label.style.size);
  }

  #show(isDown: boolean): void {
    this.owner.skin = `ui/button-${this.#isOff ? "off" : this.lacquer}${isDown ? "-down" : ""}.png`;
    this.owner.at("face").shiftY = isDown ? PRESS_DEPTH : 0;
  }
}

interface ButtonOptions extends ElementOptions {
  /** Font size. */
  size?: number;
  /** Whether a rewarded video is shown first. */
  video?: boolean;
  after?: Child;
}

function cushion(name: string, lacquer: Lacquer, options: ElementOptions, face: Element): Element {
  // The caller's parts are merged here because `parts` is written after the spread in the next
  // line and would otherwise replace them.
  const parts = [part(Button, { lacquer }), ...(options.parts ?? [])];
  return picture(name, `ui/button-${lacquer}.png`, { ...options, parts }, [face]);
}

/**
 * Centres the face on the area above the lowest PRESS_DEPTH pixels: with h = 108 it rests at y 52,
 * and a press shifts it to 56.
 */
const faceOf = ({ w = 0, h = 0 }: ElementOptions) => ({ x: w / 2, y: (h - PRESS_DEPTH) / 2, follow: { x: 0.5 } });

export function button(name: string, lacquer: Lacquer, words: string, options: ButtonOptions): Element {
  const { size, video, after } = options;
  const face = [video && icon("ui/video.png", 48), text("words", words, inkOn(lacquer, size), middle(0, -1)), after];
  return cushion(name, lacquer, options, row("face", faceOf(options), face));
}

/** A button for an extra: a picture above small text. */
export function badgeButton(name: string, words: string, address: string, options: ElementOptions, more?: Child) {
  const face = box("face", faceOf(options), [
    picture("icon", address, middle(0, -21, 56, 56)),
    text("words", words, inkOn("amber", 28), middle(0, 25)),
    more,
  ]);
  return cushion(name, "amber", options, face);
}
