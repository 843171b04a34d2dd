import { Label, type TextFit, type TextStyle } from "../draw";
import { type Element, type ElementOptions, element } from "./element";
import { part } from "./part";

export interface TextOptions extends ElementOptions {
  /** Unless told: "own" without a size, "wrap" with `w` alone, "shrink" with both. */
  fit?: TextFit;
  align?: "left" | "center" | "right";
  /** Reads `[color=#cd5801]…[/color]` and `[b]…[/b]`. */
  rich?: boolean;
}

export function text(name: string, words: string, style: TextStyle, options: TextOptions = {}): Element {
  const { w, h, align, rich } = options;
  const { fit = w === undefined ? "own" : h === undefined ? "wrap" : "shrink" } = options;
  return element("text", name, options, [], [part(Label, { style, fit, align, rich, text: words })]);
}
