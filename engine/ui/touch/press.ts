import type { Vec2 } from "../../math";
import type { UiObject } from "../objects/object";
import { type RisingEvent, UiEvent } from "./event";

/** A drag starts when the finger has moved this far. Until then it can still be a tap. */
const DRAG_FROM = 12;

/** A touch from its start to its end. Points are in coordinates of the root. */
export class Press {
  position: Vec2;

  #clicks = true;
  #drag: { object: UiObject; hold: Vec2 } | null = null;
  readonly #captors = new Set<UiObject>();

  constructor(
    readonly id: number,
    readonly root: UiObject,
    readonly initiator: UiObject,
    readonly start: Vec2,
  ) {
    this.position = start;
  }

  /** Whether the touched object would be clicked if the finger was lifted on it now. */
  get clicks(): boolean {
    return this.#clicks;
  }

  get hasWandered(): boolean {
    return this.position.distanceTo(this.start) >= DRAG_FROM;
  }

  /** The finger's position in local coordinates of an object. */
  positionIn(object: UiObject): Vec2 {
    return this.root.toBox(this.position, object);
  }

  isOver(object: UiObject): boolean {
    return object.covers(this.root.toWorld(this.position));
  }

  capture(captor: UiObject): void {
    this.#captors.add(captor);
  }

  cancelClick(): void {
    if (!this.#clicks) return;
    this.#clicks = false;
    this.#tell("click-cancel");
  }

  begin(): void {
    new UiEvent("touch-begin", this.initiator, this).rise();
  }

  move(position: Vec2): void {
    this.position = position;
    if (this.#clicks && this.hasWandered) this.#startDrag();
    this.#dragAlong();
    this.#tell("touch-move");
  }

  end(position: Vec2, onInitiator: boolean): void {
    this.position = position;
    if (this.#drag) new UiEvent("drag-end", this.#drag.object, this).rise();
    this.#tell("touch-end");
    const { initiator } = this;
    const stillThere = initiator.isOnStage && initiator.lineage.every((object) => object.letsTouchesIn);
    if (this.#clicks && onInitiator && stillThere) new UiEvent("click", initiator, this).rise();
  }

  #startDrag(): void {
    const object = this.initiator.lineage.find(({ draggable }) => draggable);
    if (!object?.parent) return;
    this.#drag = { object, hold: this.root.toBox(this.start, object.parent).minus(object) };
    this.cancelClick();
    new UiEvent("drag-start", object, this).rise();
  }

  #dragAlong(): void {
    if (!this.#drag) return;
    const { object, hold } = this.#drag;
    if (!object.draggable || !object.parent) return;
    const { x, y } = this.positionIn(object.parent).minus(hold);
    object.setPosition(x, y);
    new UiEvent("drag-move", object, this).rise();
  }

  #tell(type: RisingEvent): void {
    const below = this.initiator.lineage.filter((object) => object !== this.root);
    new UiEvent(type, this.initiator, this).rise(new Set([...below, ...this.#captors, this.root]));
  }
}
