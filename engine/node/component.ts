import { Lifecycle } from "./lifecycle";
import type { Node } from "./node";

export interface ComponentClass<Kind extends Component = Component> {
  new (node: Node): Kind;
  readonly requires: readonly ComponentClass[];
}

/** A class, abstract or not, or the name of one. */
export type ComponentKind<Kind extends Component> = (abstract new (node: Node) => Kind) | string;

const registered = new Map<string, ComponentClass>();

/** For a class that is looked up under another name than its own. */
export function registerComponent(name: string, Class: ComponentClass): void {
  registered.set(name, Class);
}

/** For data that names the component to be made. */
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

/** A look or a behaviour of a node; made by `node.addComponent`. Its times are scaled seconds. */
export class Component {
  /** Lower goes first, in loading and in updates. */
  static executionOrder = 0;
  /** Added to the node before this one. */
  static requires: readonly ComponentClass[] = [];
  /** Properties that a clone takes over, beside those that a layout has set. */
  static stored: readonly string[] = [];

  readonly lifecycle: Lifecycle = new Lifecycle(this);

  constructor(readonly node: Node) {}

  /** A layout has built the whole tree; the node may never go live. */
  onBuilt?(): unknown;
  /** The node is live for the first time. */
  onLoad?(): unknown;
  onEnable?(): unknown;
  /** In the tick after the first `onEnable`. */
  start?(): unknown;
  update?(dt: number): unknown;
  lateUpdate?(dt: number): unknown;
  onDisable?(): unknown;
  /** At the end of the tick of its destruction, if it was ever loaded. */
  onDestroy?(): unknown;
  /** Called last, also if `onLoad` never ran: frees GPU resources and page elements. */
  release?(): unknown;

  get enabled(): boolean {
    return this.lifecycle.enabled;
  }

  set enabled(enabled: boolean) {
    this.lifecycle.enabled = enabled;
    this.lifecycle.refresh();
  }

  /** Between `onEnable` and `onDisable`. */
  get isRunning(): boolean {
    return this.lifecycle.isRunning;
  }

  /** True until it is disposed of, which is later than for its node. */
  get isValid(): boolean {
    return !this.lifecycle.isDisposed;
  }

  getComponent<Kind extends Component>(kind: ComponentKind<Kind>): Kind | null {
    return this.node.getComponent(kind);
  }

  /** Every `interval`, first after one; 0 is every tick. */
  schedule(callback: (dt: number) => unknown, interval = 0, calls = Infinity): void {
    this.lifecycle.schedules?.add(callback, interval, calls);
  }

  /** Delay 0 is the next tick. */
  scheduleOnce(callback: (dt: number) => unknown, delay = 0): void {
    this.schedule(callback, delay, 1);
  }

  unschedule(callback: (dt: number) => unknown): void {
    this.lifecycle.schedules?.cancel(callback);
  }

  unscheduleAll(): void {
    this.lifecycle.schedules?.cancelAll();
  }

  /** True after the delay; false when the component dies or cancels its schedules before. */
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
