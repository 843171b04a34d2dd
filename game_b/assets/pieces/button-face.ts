import { type Frame, Label, Sprite, type TextStyle } from "#engine/draw";
import { Component } from "#engine/node";
import { Button } from "#engine/widgets";

/** How far the face and its content move down when the button is pressed. */
const SINK = 6;

/**
 * Displays a button's state: normal, pressed or disabled. The children of its node must be the face and the content.
 */
export class ButtonFace extends Component {
  up!: Frame | null;
  down!: Frame | null;
  off!: Frame | null;
  words!: TextStyle;
  wordsOff!: TextStyle;
  /** The path of the video mark. While that is visible, the button has the look of buttons that start a video. */
  videoMark?: string;
  videoUp: Frame | null = null;
  videoDown: Frame | null = null;

  #shown: "up" | "down" | "off" = "up";
  #showsVideo = false;
  readonly #button = this.node.getComponent(Button)!;

  override update(): void {
    const { interactable, isPressed } = this.#button;
    const state = !interactable ? "off" : isPressed ? "down" : "up";
    const mark = this.videoMark && this.node.getChildByPath(this.videoMark);
    const isVideo = mark ? mark.active : false;
    if (state === this.#shown && isVideo === this.#showsVideo) return;
    const [face, top] = this.node.children;
    const looks = isVideo ? { up: this.videoUp, down: this.videoDown, off: this.off } : this;
    face.getComponent(Sprite)!.frame = looks[state];
    top.y += (Number(this.#shown === "down") - Number(state === "down")) * SINK;
    const label = top.getComponentInChildren(Label);
    if (label) label.style = state === "off" ? this.wordsOff : this.words;
    this.#shown = state;
    this.#showsVideo = isVideo;
  }
}
