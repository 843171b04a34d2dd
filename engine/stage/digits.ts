import { type Frame, PICTURE, Sprite } from "../draw";
import { asset, type Element, type ElementOptions, element, part } from "../layout";
import { Rect } from "../math";
import { Component, Node } from "../node";
import { StageNode } from "./stage-node";

interface DigitsOptions extends ElementOptions {
  /** The characters of the sheet's equal cells, its rows parted by spaces. */
  sheet?: string;
  /** Added to each cell's width; below 0 they overlap. */
  spacing?: number;
}

/** A number set from an untrimmed picture of digits. Its size follows the number. */
export function digits(name: string, address: string, value: string, options: DigitsOptions = {}): Element {
  const { sheet, spacing } = options;
  return element("digits", name, options, [], [part(Row, { frame: asset(PICTURE, address), sheet, spacing, value })]);
}

export class StageDigits extends StageNode {
  get value(): string {
    return this.node.getComponent(Row)?.value ?? "";
  }

  set value(value: string) {
    this.node.addComponent(Row, { value }).lay();
  }
}

class Row extends Component {
  frame: Frame | null = null;
  sheet = "01234+ 56789-";
  spacing = 0;
  value = "";

  override onBuilt(): void {
    this.lay();
  }

  lay(): void {
    const { node } = this;
    const cells = [...this.value].flatMap((character) => this.#cellOf(character) ?? []);
    const { width = 0, height = 0 } = cells[0] ?? {};
    const pitch = width + this.spacing;
    node.setSize(Math.max(0, cells.length * pitch - this.spacing), height);
    while (node.children.length < cells.length)
      node.addChild(new Node("digit")).addComponent(Sprite, { sizing: "frame" });
    for (const [index, digit] of node.children.entries()) {
      digit.getComponent(Sprite)!.frame = cells[index] ?? null;
      digit.setPosition(node.localRect.x + index * pitch + width / 2, node.localRect.center.y);
    }
  }

  #cellOf(character: string): Frame | undefined {
    const rows = this.sheet.split(" ");
    const row = rows.findIndex((characters) => characters.includes(character));
    if (row < 0 || !this.frame) return undefined;
    const { x, y, width, height } = this.frame.rect;
    const [wide, high] = [width / rows[0].length, height / rows.length];
    const rect = new Rect(x + rows[row].indexOf(character) * wide, y + row * high, wide, high);
    return this.frame.with({ rect, untrimmed: undefined });
  }
}
