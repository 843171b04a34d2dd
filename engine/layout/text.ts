import { Label, type TextAlign, type TextFit, type TextStyle, type VerticalAlign } from "../draw";
import { type Element, type ElementOptions, element } from "./element";
import { part } from "./part";

export interface TextOptions extends ElementOptions {
  /** The default is "own" without a size, "wrap" with only `w`, and "shrink" with both. */
  fit?: TextFit;
  /** The default is centred in both directions. */
  align?: TextAlign;
  verticalAlign?: VerticalAlign;
  /** Whether tags like `[color=#cd5801]…[/color]`, `[size=46]…[/size]` and `[b]…[/b]` are interpreted. */
  rich?: boolean;
}

export function text(name: string, words: string, style: TextStyle, options: TextOptions = {}): Element {
  const { w, h, align, verticalAlign, rich } = options;
  const { fit = w === undefined ? "own" : h === undefined ? "wrap" : "shrink" } = options;
  return element("text", name, options, [], [part(Label, { style, fit, align, verticalAlign, rich, text: words })]);
}
