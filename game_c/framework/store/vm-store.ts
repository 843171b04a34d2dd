/*
 * Gives scripts one entry point to the VmModule instances. init builds the root module and the
 * named ones, and must run before a path is resolved, since unknown names fall back to the root.
 * onState, onceState and offState take a path and translate it into an event name, while on, once
 * and off take the event name itself, such as root_coin. Both kinds end at the same StageEvents
 * instance.
 */
import type { Listener } from "#engine/events";
import { page } from "#engine/page";
import { type Caller, StageEvents } from "./stage-events";
import { type Functions, type ModuleConf, type States, VmModule } from "./vm-module";

export interface StateConf extends ModuleConf {
  modules?: Record<string, ModuleConf | null>;
}

/** State that scripts share. A path is the name of a root state, or "module.state". */
export class VmStore {
  static readonly I = new VmStore();

  modules: Record<string, VmModule> = {};
  /**
   * After init this is the root module's own state object, so changing vm.state.coin emits
   * root_coin.
   */
  state: States = {};
  getter: Functions = {};
  setter: Functions = {};

  private constructor() {
    page.setGlobal("vm", this);
  }

  init(conf: StateConf): void {
    const { state, getter, setter } = this.initModule("root", conf);
    Object.assign(this, { state, getter, setter });
    // A root entry here would replace the module whose tables were just assigned above.
    for (const [name, module] of Object.entries(conf.modules ?? {}))
      if (name !== "root" && module) this.initModule(name, module);
  }

  /**
   * Replaces a module of the same name. Listeners stay, since they are registered by event name,
   * but only init updates state, getter and setter for a new root.
   */
  initModule(name: string, conf: ModuleConf): VmModule {
    this.modules[name] = new VmModule(name, conf);
    return this.modules[name];
  }

  /** Unknown modules are treated as the root. */
  name2moduleAndState(path: string): { moduleName: string; stateName: string } {
    const point = path.indexOf(".");
    // Without a point, indexOf gives -1. The clamp to 0 makes the module name empty, where
    // slice(0, -1) would turn coin into coi. The state name is then slice(0), the whole path.
    const named = path.slice(0, Math.max(0, point));
    return { moduleName: Object.hasOwn(this.modules, named) ? named : "root", stateName: path.slice(point + 1) };
  }

  onState(path: string, caller: Caller, listener: Listener): void {
    this.on(this.#eventOf(path), caller, listener);
  }

  onceState(path: string, caller: Caller, listener: Listener): void {
    this.once(this.#eventOf(path), caller, listener);
  }

  offState(path: string, caller?: Caller, listener?: Listener): void {
    this.off(this.#eventOf(path), caller, listener);
  }

  hasState(path: string): boolean {
    // A state that holds null exists, but one that holds undefined counts as missing.
    return this.getState(path) !== undefined;
  }

  getState(path: string): unknown {
    const { moduleName, stateName } = this.name2moduleAndState(path);
    return this.modules[moduleName].state[stateName];
  }

  hasListener(name: string): boolean {
    return StageEvents.I.hasListener(name);
  }

  on(name: string, caller: Caller, listener: Listener): void {
    StageEvents.I.on(name, caller, listener);
  }

  once(name: string, caller: Caller, listener: Listener): void {
    StageEvents.I.once(name, caller, listener);
  }

  off(name: string, caller?: Caller, listener?: Listener): void {
    StageEvents.I.off(name, caller, listener);
  }

  offAll(name: string): void {
    StageEvents.I.offAll(name);
  }

  offAllCaller(caller: Caller): void {
    StageEvents.I.offAllCaller(caller);
  }

  /** An array is passed to the listeners as separate arguments. */
  emit(name: string, payload?: unknown): void {
    StageEvents.I.event(name, payload);
  }

  #eventOf(path: string): string {
    const { moduleName, stateName } = this.name2moduleAndState(path);
    return this.modules[moduleName].getEventName(stateName);
  }
}
