import type { Listener } from "#engine/events";

const pool: Handler[] = [];

/** A callback with its `this` object. `recover` returns it to the pool that `Create` uses. */
export class Handler {
  #binding: { callback: Listener | null; target: unknown } | null = null;

  static Create(callback: Listener | null, target: unknown): Handler {
    const handler = pool.shift() ?? new Handler();
    handler.#binding = { callback, target };
    return handler;
  }

  /** Does nothing without a target. */
  apply(...args: unknown[]): void {
    if (this.#binding?.target) this.#binding.callback?.apply(this.#binding.target, args);
  }

  recover(): void {
    if (this.#binding) pool.push(this);
    this.#binding = null;
  }
}
