import type { Listener } from "#engine/events";

/** Unlike the engine's emitter, this one doesn't catch errors of its handlers: they reach the caller of `emit`. */
export class Emitter {
  // Lists are replaced and never modified, so a running `emit` isn't affected by changes.
  readonly all = new Map<string, readonly Listener[]>();

  constructor(readonly sender: unknown = null) {}

  /** Returns the handler, to pass it to `off`. */
  on<Given extends Listener>(event: string, handler: Given): Given {
    this.all.set(event, [...(this.all.get(event) ?? []), handler]);
    return handler;
  }

  /** Removes one registration of the handler, or without a handler all of the event. */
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
