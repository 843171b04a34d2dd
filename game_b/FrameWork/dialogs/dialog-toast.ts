import { Label } from "#engine/draw";
import { Component } from "#engine/node";
import { ease, scaled, tween } from "#engine/time";
import { ToastPlace } from "./toast-place";

const [COMES, GOES] = [0.15, 0.25];
const STAYS = 1.6;
/** How long a toast stays if others are waiting. */
const STAYS_BRIEFLY = 0.7;
/** Distance from the upper edge of the screen: below the HUD and finished tasks, and above the faces of characters. */
const TOP = 300;
const MAX_WIDTH = 640;
const [ROOM_X, ROOM_Y] = [80, 40];

/** The first one is visible, the others wait. */
let toasts: DialogToast[] = [];

/** A short text above everything, which disappears by itself. Only one is visible at a time. */
export class DialogToast extends Component {
  text = "";
  #age = 0;

  openTip(text: string): void {
    // The player may tap a button many times.
    if (toasts.at(-1)?.text === text) return void this.node.destroy();
    this.text = text;
    this.node.opacity = 0;
    toasts.push(this);
    if (toasts.length === 1) DialogToast.#showFirst();
  }

  override update(dt: number): void {
    if (toasts[0] !== this) return;
    this.#age += dt;
    if (this.#age > COMES + (toasts.length > 1 ? STAYS_BRIEFLY : STAYS)) this.#leave();
  }

  override onDestroy(): void {
    const wasFirst = toasts[0] === this;
    toasts = toasts.filter((other) => other !== this);
    if (wasFirst) DialogToast.#showFirst();
  }

  static #showFirst(): void {
    if (toasts.length === 0) return;
    const [toast] = toasts;
    const { node } = toast;
    const canvas = node.parent!;
    const place = canvas.getComponentsInChildren(ToastPlace).findLast((each) => each.node.isLive)?.node;
    const { x, y } = place ? canvas.toLocal({ x: 0, y: 0 }, place) : { x: 0, y: canvas.height / 2 - TOP };
    node.setPosition(x, y);
    toast.#write(place?.width ?? MAX_WIDTH);
    const size = Math.min(1, (place?.height ?? node.height) / node.height);
    node.opacity = 255;
    node.setScale(0.8 * size);
    tween(node).to(COMES, scaled(size), { easing: ease.backOut }).start();
  }

  #leave(): void {
    toasts.shift();
    tween(this.node)
      .to(GOES, { opacity: 0, y: this.node.y + 16 })
      .call(() => this.node.destroy())
      .start();
    DialogToast.#showFirst();
  }

  #write(maxWidth: number): void {
    const label = this.node.getComponentInChildren(Label)!;
    label.text = this.text;
    label.layOut();
    if (label.node.width > maxWidth - ROOM_X) {
      label.fit = "wrap";
      label.node.width = maxWidth - ROOM_X;
      label.layOut();
    }
    this.node.setSize(label.node.width + ROOM_X, label.node.height + ROOM_Y);
  }
}
