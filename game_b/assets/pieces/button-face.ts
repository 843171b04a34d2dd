import { type Frame, Label, Sprite, type TextStyle } from "#engine/draw";
import { Component } from "#engine/node";
import { Button } from "#engine/widgets";

/** How far the pressed face, and what lies on it, goes down. */
const SINK = 6;

/** Shows what its button is: up, under the finger, or switched off. Its node's children are the face and what lies on it. */
export class ButtonFace extends Component {
  up!: Frame | null;
  down!: Frame | null;
  off!: Frame | null;
  words!: TextStyle;
  wordsOff!: TextStyle;

  #shown: "up" | "down" | "off" = "up";
  readonly #button = this.node.getComponent(Button)!;

  override update(): void {
    const { interactable, isPressed } = this.#button;
    const state = !interactable ? "off" : isPressed ? "down" : "up";
    if (state === this.#shown) return;
    const [face, top] = this.node.children;
    face.getComponent(Sprite)!.frame = this[state];
    top.y += (Number(this.#shown === "down") - Number(state === "down")) * SINK;
    const label = top.getChildByName("title")?.getComponent(Label);
    if (label) label.style = state === "off" ? this.wordsOff : this.words;
    this.#shown = state;
  }
}
