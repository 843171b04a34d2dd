import { guard } from "./errors";

// biome-ignore lint/suspicious/noExplicitAny: listeners of open event names say themselves what they expect
export type AnyEvents = Record<string, any[]>;
export type Listener<Args extends unknown[] = AnyEvents[string]> = (...args: Args) => unknown;

interface Binding {
  listener: Listener;
  target: unknown;
  callsLeft: number;
}

/**
 * Calls listeners immediately, in the order in which they were added. Listeners that are added during an event only get
 * the next one.
 */
export class Emitter<Events extends Record<keyof Events, unknown[]> = AnyEvents> {
  // Lists are replaced and never modified, so that they can change during an event.
  #bindings?: Map<keyof Events, readonly Binding[]>;

  on<Type extends keyof Events>(type: Type, listener: Listener<Events[Type]>, target?: unknown): void {
    this.#bind(type, { listener: listener as Listener, target, callsLeft: Infinity });
  }

  once<Type extends keyof Events>(type: Type, listener: Listener<Events[Type]>, target?: unknown): void {
    this.#bind(type, { listener: listener as Listener, target, callsLeft: 1 });
  }

  /** Without a listener, removes all of this type. */
  off<Type extends keyof Events>(type: Type, listener?: Listener<Events[Type]>, target?: unknown): void {
    this.#unbind(type, (binding) => !listener || (binding.listener === listener && binding.target === target));
  }

  /** Removes all listeners with this target, or all if there is no target. */
  offAll(target?: unknown): void {
    for (const type of this.#bindings?.keys() ?? [])
      this.#unbind(type, (binding) => target === undefined || binding.target === target);
  }

  hasListener<Type extends keyof Events>(type: Type, listener?: Listener<Events[Type]>, target?: unknown): boolean {
    const bindings = this.#bindings?.get(type);
    if (!bindings) return false;
    return !listener || bindings.some((binding) => binding.listener === listener && binding.target === target);
  }

  get listenerCount(): number {
    let count = 0;
    for (const bindings of this.#bindings?.values() ?? []) count += bindings.length;
    return count;
  }

  emit<Type extends keyof Events>(type: Type, ...args: Events[Type]): void {
    const bindings = this.#bindings?.get(type);
    if (!bindings) return;
    for (const binding of bindings) {
      if (binding.callsLeft === 0) continue;
      if (--binding.callsLeft === 0) this.#unbind(type, (other) => other === binding);
      guard(binding.listener, binding.target, ...args);
    }
  }

  #bind(type: keyof Events, binding: Binding): void {
    this.#bindings ??= new Map();
    this.#bindings.set(type, [...(this.#bindings.get(type) ?? []), binding]);
  }

  #unbind(type: keyof Events, goes: (binding: Binding) => boolean): void {
    const left = this.#bindings?.get(type)?.filter((binding) => !goes(binding));
    if (left?.length) this.#bindings?.set(type, left);
    else this.#bindings?.delete(type);
  }
}
