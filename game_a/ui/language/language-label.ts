import { Label } from "#engine/draw";
import type { Color } from "#engine/math";
import { Component } from "#engine/node";
import { LanguageData } from "./language-data";

/** Sets its node's label to a translated text. */
export class LanguageLabel extends Component {
  static override stored = ["dataID", "formatV"];

  #dataID = "";
  #formatV = "";

  get dataID(): string {
    return this.#dataID;
  }

  set dataID(id: string) {
    this.#dataID = id;
    if (this.node.isLive) this.#refresh();
  }

  /** The text's arguments, separated by "|". */
  get formatV(): string {
    return this.#formatV;
  }

  set formatV(args: string) {
    this.#formatV = args;
    if (this.node.isLive) this.#refresh();
  }

  set color(color: Color) {
    const label = this.getComponent(Label);
    if (label && !label.rich) label.color = color;
  }

  override onEnable(): void {
    this.#refresh();
  }

  #refresh(): void {
    if (!this.#dataID) return;
    const label = this.getComponent(Label);
    if (label) label.text = LanguageData.getLangByID(Number(this.#dataID), this.#formatV) ?? "";
    else console.warn("[LanguageLabel]", `"${this.node.name}" has no label`);
  }
}
