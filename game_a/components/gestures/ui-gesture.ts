import { keys, TouchArea } from "#engine/input";
import type { Point } from "#engine/math";
import { type UiEvent, type UiObject, UiRoot } from "#engine/ui";
import { Emitter } from "../../ui/emitters/emitter";
import { GestureRecogniser } from "./gesture-recogniser";

/** Emits gestures of the whole UI, or of one of its objects, through `ev`. */
export class uiGesture {
  /** The most recently created instance. */
  static inst: uiGesture | null = null;

  readonly ev = new Emitter(this);
  readonly recogniser = new GestureRecogniser(
    (event, ...args) => this.ev.emit(event, ...args),
    () => this.touches.map(({ position }) => position),
  );

  constructor(readonly root: UiObject = UiRoot.current!) {
    for (const object of [root, UiRoot.current]) if (object) object.node.addComponent(TouchArea).multitouch = true;
    root.on("touch-begin", this.onTouchStart, this);
    root.on("touch-move", this.onTouchMove, this);
    root.on("touch-end", this.onTouchEnd, this);
    root.on("wheel", this.onMouseWheel, this);
    keys.on("down", this.onKeyDown, this);
    uiGesture.inst = this;
  }

  get touches(): { id: number; position: Point }[] {
    return UiRoot.current?.touches ?? [];
  }

  destroy(): void {
    this.root.off("touch-begin", this.onTouchStart, this);
    this.root.off("touch-move", this.onTouchMove, this);
    this.root.off("touch-end", this.onTouchEnd, this);
    this.root.off("wheel", this.onMouseWheel, this);
    keys.off("down", this.onKeyDown, this);
    this.recogniser.isDown = false;
    this.ev.dispose();
    uiGesture.inst = null;
  }

  onTouchStart(event: UiEvent): void {
    if (event.initiator === this.root) {
      event.captureTouch();
      this.ev.emit("touch-begin", event);
      this.recogniser.isDown = true;
    }
    this.recogniser.begin(event.position!);
  }

  onTouchMove(event: UiEvent): void {
    if (this.recogniser.isDown) this.ev.emit("touch-move", event);
    this.recogniser.move(event.position!);
  }

  onTouchEnd(event: UiEvent): void {
    if (this.recogniser.isDown) this.ev.emit("touch-end", event);
    this.recogniser.end();
  }

  onKeyDown(code: string): void {
    this.ev.emit("key", code);
  }

  onMouseWheel(event: UiEvent): void {
    this.ev.emit("wheel", event);
  }
}
