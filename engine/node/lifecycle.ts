import { guard } from "../events";
import { loop, Schedules, timeFor } from "../time";
import type { Component } from "./component";
import { Roster } from "./roster";

type Hook = "onLoad" | "onEnable" | "start" | "onDisable" | "onDestroy" | "release";

const orderOf = (component: Component) => (component.constructor as typeof Component).executionOrder;
const byOrder = (a: Lifecycle, b: Lifecycle) => orderOf(a.component) - orderOf(b.component) || a.serial - b.serial;

const starting = new Roster(byOrder);
const updating = new Roster(byOrder);
const lateUpdating = new Roster(byOrder);
const toDispose: (() => void)[] = [];
let made = 0;

loop.on("start", () => {
  for (const lifecycle of starting.inOrder) lifecycle.start();
});

loop.on("update", (dt) => {
  for (const { component } of updating.inOrder)
    if (component.isRunning) guard(component.update!, component, timeFor(component, dt));
});

loop.on("lateUpdate", (dt) => {
  for (const { component } of lateUpdating.inOrder)
    if (component.isRunning) guard(component.lateUpdate!, component, timeFor(component, dt));
});

loop.on("dispose", () => {
  while (toDispose.length > 0) for (const dispose of toDispose.splice(0)) dispose();
});

export function disposeLater(dispose: () => void): void {
  toDispose.push(dispose);
}

/**
 * Called when a tree becomes live, with its components, parents first. All are loaded before the first one is enabled.
 */
export function wake(components: Component[]): void {
  components.sort((a, b) => orderOf(a) - orderOf(b));
  for (const component of components) component.lifecycle.load();
  for (const component of components) component.lifecycle.refresh();
}

/** The state of a component. It calls the methods like `onLoad`. Only used by the engine. */
export class Lifecycle {
  readonly serial = ++made;
  enabled = true;
  isRunning = false;
  isDisposed = false;
  /** The properties that are set in a layout. */
  authoredKeys: readonly string[] = [];

  #loaded = false;
  #started = false;
  #ended = false;
  #schedules?: Schedules;

  constructor(readonly component: Component) {}

  /** Undefined if the component was destroyed. */
  get schedules(): Schedules | undefined {
    if (this.#ended) return undefined;
    this.#schedules ??= Object.assign(new Schedules(this.component), { running: this.isRunning });
    return this.#schedules;
  }

  load(): void {
    if (this.#loaded || this.#ended || !this.component.node.isLive) return;
    this.#loaded = true;
    this.#call("onLoad");
  }

  /** Enables or disables the component if its own switch or the state of the node has changed. */
  refresh(): void {
    const running = this.#loaded && !this.#ended && this.enabled && this.component.node.isLive;
    if (running === this.isRunning) return;
    this.isRunning = running;
    if (this.#schedules) this.#schedules.running = running;
    this.#enlist();
    this.#call(running ? "onEnable" : "onDisable");
  }

  start(): void {
    if (!this.isRunning) return;
    this.#started = true;
    this.#enlist();
    this.#call("start");
  }

  end(): void {
    this.#ended = true;
    this.#schedules?.cancelAll();
    this.refresh();
  }

  dispose(): void {
    if (this.#loaded) this.#call("onDestroy");
    this.#call("release");
    this.isDisposed = true;
  }

  #enlist(): void {
    const { start, update, lateUpdate } = this.component;
    if (!start && !update && !lateUpdate) return;
    starting.set(this, this.isRunning && !this.#started);
    if (update) updating.set(this, this.isRunning && this.#started);
    if (lateUpdate) lateUpdating.set(this, this.isRunning && this.#started);
  }

  #call(name: Hook): void {
    const hook = this.component[name];
    if (hook) guard(hook, this.component);
  }
}
