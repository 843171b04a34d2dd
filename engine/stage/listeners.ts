import { guard, type Listener } from "../events";

export type Caller = object | null | undefined;

interface Entry {
  caller: Caller;
  listener: Listener;
  once: boolean;
}

/** Event listeners by event name. Adding the same function with the same caller again has no effect. */
export class Listeners {
  readonly #byName = new Map<string, readonly Entry[]>();

  add(name: string, entry: Entry): void {
    const entries = this.#byName.get(name) ?? [];
    const isKnown = entries.some(({ caller, listener }) => caller === entry.caller && listener === entry.listener);
    if (!isKnown) this.#byName.set(name, [...entries, entry]);
  }

  /** Parameters that are undefined or null match all listeners. */
  remove(name: string | undefined, caller: Caller, listener?: Listener | null): void {
    const goes = (entry: Entry) => (!caller || entry.caller === caller) && (!listener || entry.listener === listener);
    for (const each of name === undefined ? [...this.#byName.keys()] : [name]) this.#drop(each, goes);
  }

  has(name: string): boolean {
    return this.#byName.has(name);
  }

  deliver(name: string, args: unknown[]): boolean {
    const entries = this.#byName.get(name) ?? [];
    for (const entry of entries) {
      if (entry.once && !this.#byName.get(name)?.includes(entry)) continue;
      if (entry.once) this.#drop(name, (other) => other === entry);
      guard(entry.listener, entry.caller, ...args);
    }
    return entries.length > 0;
  }

  #drop(name: string, goes: (entry: Entry) => boolean): void {
    const left = this.#byName.get(name)?.filter((entry) => !goes(entry));
    if (left?.length) this.#byName.set(name, left);
    else this.#byName.delete(name);
  }
}
