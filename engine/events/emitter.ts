import { guard } from "./errors";

// biome-ignore lint/suspicious/noExplicitAny: listeners of open event names say themselves what they expect
export type AnyEvents = Record<string, any[]>;
export type Listener<Args extends unknown[] = AnyEvents[string]> = (...args: Args) => unknown;

interface Binding {
  listener: Listener;
  target: unknown;
  callsLeft: number;
}

/** Events run synchronously, in order of registration, over the listeners that were there when the call began. */
export class Emitter<Events extends Record<keyof Events, unknown[]> = AnyEvents> {
  // A list is replaced, never changed, so that an emit under way keeps its own.
  #bindings?: Map<keyof Events, readonly Binding[]>;

  on<Type extends keyof Events>(type: Type, listener: Listener<Events[Type]>, target?: unknown): void {
    this.#bind(type, { listener: listener as Listener, target, callsLeft: Infinity });
  }

  once<Type extends keyof Events>(type: Type, listener: Listener<Events[Type]>, target?: unknown): void {
    this.#bind(type, { listener: listener as Listener, target, callsLeft: 1 });
  }

  /** Without a listener, all of that type go. */
  off<Type extends keyof Events>(type: Type, listener?: Listener<Events[Type]>, target?: unknown): void {
    this.#unbind(type, (binding) => !listener || (binding.listener === listener && binding.target === target));
  }

  /** Removes what one target has bound; without a target, everything. */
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
