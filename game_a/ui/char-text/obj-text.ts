import { Node } from "#engine/node";
import { type ObjChar, ObjCharFactory } from "./obj-char";

/** Shows a text as a row of nodes, centred on its root. Characters without a prefab are left out. */
export class ObjText {
  readonly rootObj: Node;

  readonly #row = new Node("subParent");
  readonly #chars: ObjChar[] = [];
  #text: string;

  constructor(text: string) {
    this.#text = text;
    this.rootObj = new Node(text);
    this.rootObj.addChild(this.#row);
    this.UpdateText();
  }

  get text(): string {
    return this.#text;
  }

  set text(text: string) {
    this.#text = text;
    this.UpdateText();
  }

  /** Reuses the characters up to the first difference. */
  UpdateText(): void {
    const [text, chars] = [this.#text, this.#chars];
    const differs = chars.findIndex(({ charCode }, at) => charCode !== text.charCodeAt(at));
    if (differs >= 0) this.#dropFrom(differs);
    while (chars.length < text.length) this.#append(text.charCodeAt(chars.length));
    const ends = chars.length > 0 ? (chars[0].width + chars.at(-1)!.width) / 2 : 0;
    this.#row.x = (ends - this.#width) / 2;
  }

  Destory(): void {
    this.#dropFrom(0);
    this.rootObj.destroy();
  }

  get #width(): number {
    return this.#chars.reduce((sum, { width }) => sum + width, 0);
  }

  #append(charCode: number): void {
    const char = ObjCharFactory.gen?.(charCode) ?? { viewObj: null, charCode, width: 0, height: 0 };
    if (char.viewObj) {
      char.viewObj.setPosition(this.#width, 0, 0);
      char.viewObj.euler = { x: 0, y: 0 };
      this.#row.addChild(char.viewObj);
    }
    this.#chars.push(char);
  }

  #dropFrom(index: number): void {
    for (const char of this.#chars.splice(index)) ObjCharFactory.return?.(char);
  }
}
