import { type Finger, keys, type Touch, TouchArea } from "#engine/input";
import { Component } from "#engine/node";
import { GestureRecogniser } from "./gesture-recogniser";

/** Emits gestures on its node. After a pan, the touch no longer emits "hold". */
export class nodeGesture extends Component {
  /** The fingers that were down when the last touch started. */
  touches: readonly Finger[] = [];

  readonly recogniser = new GestureRecogniser(
    (event, ...args) => this.node.emit(event, ...args),
    () => this.touches.map(({ location }) => location),
  );

  override start(): void {
    this.node.addComponent(TouchArea).multitouch = true;
    this.node.on("touch-start", this.onTouchStart, this);
    this.node.on("touch-move", this.onTouchMove, this);
    this.node.on("touch-end", this.onTouchEnd, this);
    this.node.on("touch-cancel", this.onTouchEnd, this);
    keys.on("down", this.onKeyDown, this);
  }

  /** A hidden node doesn't get the end of the touch. */
  override onDisable(): void {
    if (this.recogniser.touchStartTime > 0) this.recogniser.end();
  }

  override onDestroy(): void {
    this.node.off("touch-start", this.onTouchStart, this);
    this.node.off("touch-move", this.onTouchMove, this);
    this.node.off("touch-end", this.onTouchEnd, this);
    this.node.off("touch-cancel", this.onTouchEnd, this);
    keys.off("down", this.onKeyDown, this);
    this.recogniser.isDown = false;
  }

  onTouchStart({ fingers, location }: Touch): void {
    this.touches = fingers;
    this.recogniser.isDown = true;
    this.recogniser.begin(location);
  }

  onTouchMove({ location }: Touch): void {
    if (this.recogniser.move(location)) this.recogniser.isDown = false;
  }

  onTouchEnd(): void {
    this.recogniser.end();
  }

  onKeyDown(code: string): void {
    this.node.emit("key", code);
  }
}
