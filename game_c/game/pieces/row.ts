import { box, type Child, type Element, type ElementOptions, middle, part, picture, text } from "#engine/layout";
import { Script, StageLabel } from "#engine/stage";
import { COIN } from "../addresses";
import { NUMBER } from "./letters";

/** Keeps its children side by side about its own place. */
class Row extends Script {
  gap = 12;

  override onBuilt(): void {
    this.lateUpdate();
  }

  override lateUpdate(): void {
    const { children } = this.owner;
    for (const child of children) if (child instanceof StageLabel) child.label.layOut();
    let left = -children.reduce((total, { width }) => total + width + this.gap, -this.gap) / 2;
    for (const child of children) {
      const x = left + child.width / 2;
      if (x !== child.x) child.x = x;
      left += child.width + this.gap;
    }
  }
}

export const row = (name: string, options: ElementOptions, children: Child[]): Element =>
  box(name, { ...options, parts: [part(Row), ...(options.parts ?? [])] }, children);

export const icon = (address: string, size: number): Element => picture("icon", address, middle(0, 0, size, size));

/** A coin and the amount "txtPrice", for a row. */
export const price = (amount: string, size: number): Child => [
  icon(COIN, size * 1.25),
  text("txtPrice", amount, { ...NUMBER, size }, middle(0, -size * 0.03)),
];
