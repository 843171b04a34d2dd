import { box, type Child, type Element, type ElementOptions, middle, part, picture, text } from "#engine/layout";
import { Row } from "#engine/stage";
import { COIN } from "../addresses";
import { NUMBER } from "./letters";

export const row = (name: string, options: ElementOptions, children: Child[]): Element =>
  box(name, { ...options, parts: [part(Row, { gap: 12 }), ...(options.parts ?? [])] }, children);

export const icon = (address: string, size: number): Element => picture("icon", address, middle(0, 0, size, size));

/** A coin icon and the amount, named "txtPrice". To be placed in a row. */
export const price = (amount: string, size: number): Child => [
  icon(COIN, size * 1.25),
  text("txtPrice", amount, { ...NUMBER, size }, middle(0, -size * 0.03)),
];
