import { Label } from "#engine/draw";
import { Component } from "#engine/node";
import { ease, scaled, tween } from "#engine/time";

const [COMES, STAYS, GOES] = [0.15, 1.6, 0.3];
const MAX_WIDTH = 560;
const [ROOM_X, ROOM_Y] = [80, 40];
const GAP = 12;

/** A short text above everything, which disappears by itself. Newer ones push it up. */
export class DialogToast extends Component {
  openTip(text: string): void {
    const { node } = this;
    this.#write(text);
    for (const older of node.parent!.children)
      if (older !== node) older.getComponent(DialogToast)?.rise(node.height + GAP);
    node.setScale(0.8);
    tween(node)
      .to(COMES, scaled(1), { easing: ease.backOut })
      .delay(STAYS)
      .to(GOES, { opacity: 0 })
      .call(() => node.destroy())
      .start();
  }

  rise(height: number): void {
    tween(this.node).by(COMES, { y: height }).start();
  }

  #write(text: string): void {
    const label = this.node.getComponentInChildren(Label)!;
    label.text = text;
    label.layOut();
    if (label.node.width > MAX_WIDTH) {
      label.fit = "wrap";
      label.node.width = MAX_WIDTH;
      label.layOut();
    }
    this.node.setSize(label.node.width + ROOM_X, label.node.height + ROOM_Y);
  }
}
