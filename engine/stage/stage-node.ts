import { Grey } from "../draw";
import type { Listener } from "../events";
import { TouchArea } from "../input";
import type { Point, Vec2 } from "../math";
import { Box, type Component, type ComponentClass, type ComponentKind } from "../node";
import { type Caller, Listeners } from "./listeners";
import { HOOKS } from "./stage-event";

/**
 * A node on the stage of games C and D. If it is removed from the stage, it keeps its state, and its scripts are
 * paused.
 */
export class StageNode extends Box<StageNode> {
  readonly #listeners = new Listeners();

  constructor(name = "") {
    super();
    this.name = name;
  }

  get isOnStage(): boolean {
    return this.node.isLive;
  }

  /** Scripts of invisible nodes continue to run. */
  get visible(): boolean {
    return this.node.visible;
  }

  set visible(visible: boolean) {
    this.node.visible = visible;
  }

  /** This only changes the look. A grey button can still be clicked. */
  get grey(): boolean {
    return this.node.getComponent(Grey)?.enabled ?? false;
  }

  set grey(enabled: boolean) {
    if (enabled !== this.grey) this.node.addComponent(Grey, { enabled });
  }

  /**
   * Becomes true when a pointer listener is added. If it is set to false, neither the node nor its descendants can be
   * hit.
   */
  get takesInput(): boolean {
    return this.node.getComponent(TouchArea)?.solid ?? false;
  }

  set takesInput(takes: boolean) {
    this.node.addComponent(TouchArea, { solid: takes, passThrough: !takes });
  }

  /** Returns the element at a path like "bg/close". Throws an error if there is none. */
  at<Kind extends StageNode = StageNode>(path: string): Kind {
    const found = this.getChildByPath(path);
    if (!found) throw new Error(`"${this.name}" has no element "${path}"`);
    return found as Kind;
  }

  addScript<Kind extends Component>(Class: ComponentClass<Kind>, stored?: Partial<Kind>): Kind {
    return this.node.addComponent(Class, stored, (script) => script.onBuilt?.());
  }

  getScript<Kind extends Component>(kind: ComponentKind<Kind>): Kind | null {
    return this.node.getComponent(kind);
  }

  /**
   * Converts a point that is relative to the top left corner of this node. If the node isn't on the stage, the result
   * is relative to the root of its tree.
   */
  toStage(point: Point): Vec2 {
    return this.toBox(point, this.#top);
  }

  on(name: string, caller: Caller, listener: Listener): void {
    this.#listen(name, caller, listener, false);
  }

  once(name: string, caller: Caller, listener: Listener): void {
    this.#listen(name, caller, listener, true);
  }

  /** If there is no caller or no listener, all match. */
  off(name: string, caller?: Caller, listener?: Listener | null): void {
    this.#listeners.remove(name, caller, listener);
  }

  offAll(name?: string): void {
    this.#listeners.remove(name, null);
  }

  offAllCaller(caller: Caller): void {
    if (caller) this.#listeners.remove(undefined, caller);
  }

  hasListener(name: string): boolean {
    return this.#listeners.has(name);
  }

  /** The items of an array are passed as separate arguments. Returns whether there was a listener. */
  event(name: string, payload?: unknown): boolean {
    if (payload === undefined || payload === null) return this.#listeners.deliver(name, []);
    return this.#listeners.deliver(name, Array.isArray(payload) ? payload : [payload]);
  }

  get #top(): StageNode {
    const { parent } = this;
    return parent ? parent.#top : this;
  }

  #listen(name: string, caller: Caller, listener: Listener, once: boolean): void {
    this.#listeners.add(name, { caller: caller ?? null, listener, once });
    if (Object.hasOwn(HOOKS, name)) this.node.addComponent(TouchArea, { solid: true });
  }
}
