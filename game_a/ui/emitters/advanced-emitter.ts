import type { Listener } from "#engine/events";

/** Calls handlers in ascending order of priority and awaits each one. A handler that returns `true` stops the rest. */
export class AdvancedEmitter {
  readonly all = new Map<string, readonly { handler: Listener; priority: number }[]>();

  constructor(readonly sender: unknown = null) {}

  on<Given extends Listener>(event: string, handler: Given, priority = 1): Given {
    const entries = [...(this.all.get(event) ?? []), { handler, priority }];
    entries.sort((a, b) => a.priority - b.priority);
    this.all.set(event, entries);
    return handler;
  }

  off(event: string, handler: Listener): void {
    const entries = this.all.get(event) ?? [];
    const at = entries.findIndex((entry) => entry.handler === handler);
    if (at >= 0) this.all.set(event, entries.toSpliced(at, 1));
  }

  async emit(event: string, ...args: unknown[]): Promise<void> {
    for (const { handler } of this.all.get(event) ?? []) if ((await handler(...args)) === true) return;
  }

  dispose(): void {
    this.all.clear();
  }
}
