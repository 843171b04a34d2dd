import { box, type Child, type Element, type ElementOptions, middle, part, picture } from "#engine/layout";
import type { StageNode } from "#engine/stage";
import { INK, words } from "./letters";
import { Press } from "./press";
import { film, row } from "./row";

type Tone = "gold" | "mint" | "white" | "blue";

/** How far the face of each form moves down when pressed: the height of its lower edge minus 3. */
const DROPS = { button: 10, pill: 5, key: 3 };

export interface ButtonOptions extends ElementOptions {
  breath?: number;
}

export function tile(
  name: string,
  form: keyof typeof DROPS,
  tone: Tone,
  options: ButtonOptions,
  children: Child[],
): Element {
  const { breath, parts = [] } = options;
  const path = `ui/${form}-${tone}`;
  const press = part(Press, { tile: { path, drop: DROPS[form] }, breath });
  return picture(name, `${path}.png`, { ...options, parts: [press, ...parts] }, children);
}

/** The text is slightly above the middle of the picture, to be centred on the button's face. */
export function button(name: string, tone: Tone, options: ButtonOptions, face: Child[]): Element {
  const { w = 0, h = 0 } = options;
  return tile(name, "button", tone, options, [row(w / 2, h * 0.45, face)]);
}

/** The button for the main action of a screen. */
export function offer(name: string, y: number, face: Child[], options: ButtonOptions = {}): Element {
  return button(name, "gold", { ...middle(375, y, 540, 136), ...options }, face);
}

export const offerWords = (said: string) => words("words", said, "gold", 58);

export function videoOffer(name: string, y: number, said: string, options: ButtonOptions = {}): Element {
  return offer(name, y, [film(), offerWords(said)], { breath: 0.0015, ...options });
}

/** The free alternative, below the main button. */
export function alternativeButton(name: string, y: number, said: string, options: ButtonOptions = {}): Element {
  return button(name, "white", { ...middle(375, y, 310, 112), ...options }, [words("words", said, "plain", 48)]);
}

/** Hides the button for a video that isn't available, and moves the alternative to its place. */
export function hideUnavailableOffer(offered: StageNode, way: StageNode): void {
  if (offered.visible) way.y -= 130;
  offered.visible = false;
}

export const sign = (name: string, x: number, y: number, size: number, tint = INK) =>
  picture(name, `ui/sign-${name}.png`, { ...middle(x, y, size, size), tint });

export const closeKey = (name: string, x: number, y: number) =>
  tile(name, "key", "white", middle(x, y, 84, 84), [sign("cross", 42, 39, 40)]);

export const backKey = (name: string) =>
  tile(name, "key", "white", middle(82, 136, 96, 86), [sign("back", 45, 39, 42)]);

interface BadgeOptions extends ButtonOptions {
  size?: number;
  tone?: Tone;
  /** Size of the icon, as a fraction of the button's. */
  fill?: number;
}

/** A round button with an icon and its name below. Positions of children are relative to its middle. */
export function badge(name: string, said: string, icon: string, options: BadgeOptions, marks: Child[] = []): Element {
  const { x = 0, y = 0, size = 112, tone = "blue", fill = 0.6, breath, parts = [] } = options;
  // Thumbs often land a little below the name.
  const [w, h] = [size + 24, size + 76];
  const place = { x, y, w, h, pivot: [0.5, (size / 2 + 8) / h] } as const;
  return box(name, { ...place, parts: [part(Press, { breath }), ...parts] }, [
    box("face", { x: w / 2, y: size / 2 + 8 }, [
      picture("disc", `ui/badge-${tone}.png`, middle(0, 0, size, size)),
      picture("icon", icon, middle(0, -2, size * fill)),
      words("name", said, "ink", 30, { y: size / 2 + 24 }),
      marks,
    ]),
  ]);
}
