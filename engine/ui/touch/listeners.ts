import { Emitter, type Listener } from "../../events";

/**
 * Adding the same listener with the same target again has no effect, because screens do this whenever they are opened.
 */
export class Listeners<Events extends Record<keyof Events, unknown[]>> extends Emitter<Events> {
  override on<Type extends keyof Events>(type: Type, listener: Listener<Events[Type]>, target?: unknown): void {
    if (!this.hasListener(type, listener, target)) super.on(type, listener, target);
  }
}
