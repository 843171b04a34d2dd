import type { Listener } from "#engine/events";

/** An object's own events. Unlike the engine's, it lets a handler's error through to whoever emits. */
export class Emitter {
  // A list is replaced, never changed, so that an emit under way keeps its own.
  readonly all = new Map<string, readonly Listener[]>();

  constructor(readonly sender: unknown = null) {}

  /** Returns the handler, for `off`. */
  on<Given extends Listener>(event: string, handler: Given): Given {
    this.all.set(event, [...(this.all.get(event) ?? []), handler]);
    return handler;
  }

  /** Removes the handler once; without one, all of the event. */
  off(event: string, handler?: Listener): void {
    const handlers = this.all.get(event) ?? [];
    if (!handler) this.all.delete(event);
    else if (handlers.includes(handler)) this.all.set(event, handlers.toSpliced(handlers.indexOf(handler), 1));
  }

  emit(event: string, ...args: unknown[]): void {
    for (const handler of this.all.get(event) ?? []) handler(...args);
  }

  dispose(): void {
    this.all.clear();
  }
}
