import { Lifecycle } from "./lifecycle";
import type { Node } from "./node";

export interface ComponentClass<Kind extends Component = Component> {
  new (node: Node): Kind;
  readonly requires: readonly ComponentClass[];
}

/** A class, which may be abstract, or its name. */
export type ComponentKind<Kind extends Component> = (abstract new (node: Node) => Kind) | string;

const registered = new Map<string, ComponentClass>();

/** Registers a class by a name that can be used instead of the class. */
export function registerComponent(name: string, Class: ComponentClass): void {
  registered.set(name, Class);
}

/** Returns the class that was registered with this name. */
export function componentClass(name: string): ComponentClass | null {
  return registered.get(name) ?? null;
}

export function isRegistered(Class: ComponentClass): boolean {
  return [...registered.values()].includes(Class);
}

export function isOfKind<Kind extends Component>(component: Component, kind: ComponentKind<Kind>): component is Kind {
  if (typeof kind !== "string") return component instanceof kind;
  const Class = registered.get(kind);
  return Class ? component instanceof Class : component.constructor.name === kind;
}

/**
 * Adds a function to a node. Components are created by `node.addComponent`. All times are in seconds, and affected by
 * `loop.timeScale`.
 */
export class Component {
  /** Components with lower values are loaded and updated first. */
  static executionOrder = 0;
  /** These components are added to the node first, if it has none. */
  static requires: readonly ComponentClass[] = [];
  /** The properties that `clone` copies, in addition to those that are set in a layout. */
  static stored: readonly string[] = [];

  readonly lifecycle: Lifecycle = new Lifecycle(this);

  constructor(readonly node: Node) {}

  /** Called when the whole layout has been built, even if the node isn't in the running scene. */
  onBuilt?(): unknown;
  /** Called when the node becomes live for the first time (see `node.isLive`). */
  onLoad?(): unknown;
  onEnable?(): unknown;
  /** Called in the tick after the first `onEnable`. */
  start?(): unknown;
  update?(dt: number): unknown;
  lateUpdate?(dt: number): unknown;
  onDisable?(): unknown;
  /** Called at the end of the tick in which it was destroyed, if `onLoad` was called before. */
  onDestroy?(): unknown;
  /** Called last, even if `onLoad` was never called. Frees GPU resources and elements of the page. */
  release?(): unknown;

  get enabled(): boolean {
    return this.lifecycle.enabled;
  }

  set enabled(enabled: boolean) {
    this.lifecycle.enabled = enabled;
    this.lifecycle.refresh();
  }

  /** True between `onEnable` and `onDisable`. */
  get isRunning(): boolean {
    return this.lifecycle.isRunning;
  }

  /** See `node.isFrozen`. */
  get isFrozen(): boolean {
    return this.node.isFrozen;
  }

  /** False after `release`. It is still true when the node's `isValid` is already false. */
  get isValid(): boolean {
    return !this.lifecycle.isDisposed;
  }

  getComponent<Kind extends Component>(kind: ComponentKind<Kind>): Kind | null {
    return this.node.getComponent(kind);
  }

  /** Calls the function after each interval, or in each tick if that is 0. */
  schedule(callback: (dt: number) => unknown, interval = 0, calls = Infinity): void {
    this.lifecycle.schedules?.add(callback, interval, calls);
  }

  /** With delay 0, the function is called in the next tick. */
  scheduleOnce(callback: (dt: number) => unknown, delay = 0): void {
    this.schedule(callback, delay, 1);
  }

  unschedule(callback: (dt: number) => unknown): void {
    this.lifecycle.schedules?.cancel(callback);
  }

  unscheduleAll(): void {
    this.lifecycle.schedules?.cancelAll();
  }

  /**
   * Resolves to true after the delay, or to false if the component is destroyed or `unscheduleAll` is called before.
   */
  wait(delay = 0): Promise<boolean> {
    return new Promise((answer) => {
      const { schedules } = this.lifecycle;
      const [done, cancelled] = [() => answer(true), () => answer(false)];
      if (schedules) schedules.add(done, delay, 1, cancelled);
      else cancelled();
    });
  }

  destroy(): void {
    this.node.removeComponent(this);
  }
}
