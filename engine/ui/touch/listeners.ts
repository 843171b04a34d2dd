import { Emitter, type Listener } from "../../events";

/** Binding the same listener and target again changes nothing: screens bind at every opening. */
export class Listeners<Events extends Record<keyof Events, unknown[]>> extends Emitter<Events> {
  override on<Type extends keyof Events>(type: Type, listener: Listener<Events[Type]>, target?: unknown): void {
    if (!this.hasListener(type, listener, target)) super.on(type, listener, target);
  }
}
