import type { Listener } from "#engine/events";

interface Registration {
  listener: Listener;
  object: unknown;
  once: boolean;
}

/**
 * Unlike with the engine's emitter, listeners that are added or removed during a dispatch take effect at once, and
 * errors of listeners reach the caller.
 */
export class EventDispatcher {
  readonly events = new Map<string, Set<Registration>>();

  on(event: string, listener: Listener, object?: unknown): void {
    this.#register(event, { listener, object, once: false });
  }

  once(event: string, listener: Listener, object?: unknown): void {
    this.#register(event, { listener, object, once: true });
  }

  off(event: string, listener: Listener, object?: unknown): void {
    const all = this.events.get(event);
    for (const registration of this.#matching(event, listener, object)) all?.delete(registration);
    if (all?.size === 0) this.clear(event);
  }

  clear(event: string): void {
    this.events.delete(event);
  }

  dispatchEvent(event: string, ...args: unknown[]): void {
    for (const { listener, object, once } of this.events.get(event) ?? []) {
      listener.apply(object, args);
      if (once) this.off(event, listener, object);
    }
  }

  destroy(): void {
    this.events.clear();
  }

  #register(event: string, registration: Registration): void {
    const { listener, object, once } = registration;
    if (!event || !listener) console.warn(`EventDispatcher事件${event}监听函数为空`);
    else if (this.#matching(event, listener, object).some((other) => other.once !== once))
      console.warn(`EventDispatcher重复注册事件 ${event}`);
    else this.events.set(event, (this.events.get(event) ?? new Set<Registration>()).add(registration));
  }

  #matching(event: string, listener: Listener, object: unknown): Registration[] {
    return [...(this.events.get(event) ?? [])].filter(
      (other) => other.listener === listener && (other.object ?? null) === (object ?? null),
    );
  }
}
