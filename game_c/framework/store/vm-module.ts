/*
 * Turns a plain configuration into observable state with accessor properties. A write to a
 * declared state goes through its setter, which wraps arrays and records, compares, stores and
 * emits an event on StageEvents under the name that getEventName builds. The wrappers get the same
 * event name, so one subscription through on covers a new value as well as changes inside it.
 * Getters and setters from the configuration receive the same state object, so their writes notify
 * listeners too.
 */
import type { Listener } from "#engine/events";
import { type Caller, StageEvents } from "./stage-events";
import { VmList } from "./vm-list";
import { VmObject } from "./vm-object";

export type States = Record<string, unknown>;
export type Functions = Record<string, (...args: unknown[]) => unknown>;

export interface ModuleConf {
  state?: object;
  /** These functions get the module's states as their first argument. */
  getter?: Record<string, unknown>;
  setter?: Record<string, unknown>;
}

/** Named states. Writing one stores the value, then calls all listeners synchronously. */
export class VmModule {
  /**
   * Only names passed to the constructor get accessors. Another name assigned later becomes a
   * plain property, and writing it emits nothing.
   */
  readonly state: States = {};
  readonly getter: Functions;
  readonly setter: Functions;

  constructor(
    readonly name: string,
    { state = {}, getter = {}, setter = {} }: ModuleConf,
  ) {
    for (const [stateName, value] of Object.entries(state)) this.#declare(stateName, value);
    this.getter = this.#bind(getter);
    this.setter = this.#bind(setter);
  }

  getEventName(stateName: string): string {
    return `${this.name}_${stateName}`;
  }

  hasListener(stateName: string): boolean {
    return StageEvents.I.hasListener(this.getEventName(stateName));
  }

  on(stateName: string, caller: Caller, listener: Listener): void {
    StageEvents.I.on(this.getEventName(stateName), caller, listener);
  }

  once(stateName: string, caller: Caller, listener: Listener): void {
    StageEvents.I.once(this.getEventName(stateName), caller, listener);
  }

  off(stateName: string, caller?: Caller, listener?: Listener): void {
    StageEvents.I.off(this.getEventName(stateName), caller, listener);
  }

  emit(stateName: string, payload?: unknown): void {
    StageEvents.I.event(this.getEventName(stateName), payload);
  }

  /** Expects the full event name. */
  offAll(eventName: string): void {
    StageEvents.I.offAll(eventName);
  }

  offAllCaller(caller: Caller): void {
    StageEvents.I.offAllCaller(caller);
  }

  #declare(stateName: string, initial: unknown): void {
    const eventName = this.getEventName(stateName);
    let stored = observable(eventName, initial);
    Object.defineProperty(this.state, stateName, {
      enumerable: true,
      get: () => stored,
      set: (written) => {
        const value = observable(eventName, written);
        // Writing 1 over 1 ends here. A plain array or record was wrapped anew just above, so it
        // differs from the stored one, and assigning equal contents still emits.
        if (value === stored) return;
        stored = value;
        if (StageEvents.I.hasListener(eventName)) StageEvents.I.event(eventName, value);
      },
    });
  }

  #bind(table: Record<string, unknown>): Functions {
    const names = Object.keys(table).filter((name) => typeof table[name] === "function");
    // Looks the function up in its table at each call, which also keeps the table as its this
    // value.
    return Object.fromEntries(
      names.map((name) => [name, (...args) => (table as Functions)[name](this.state, ...args)]),
    );
  }
}

function observable(eventName: string, value: unknown): unknown {
  if (Array.isArray(value)) return new VmList(eventName, value);
  // Wraps the contents again, so that a list taken from another state emits this state's event.
  if (value instanceof VmList) return new VmList(eventName, value.valueOf());
  const isRecord = typeof value === "object" && value !== null && !(value instanceof VmObject);
  return isRecord ? new VmObject(eventName, value) : value;
}
