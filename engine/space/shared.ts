/** A GPU resource that is uploaded while something uses it, freed after its last user, and uploaded again if needed. */
export abstract class Shared {
  static #inUse = 0;
  #users = 0;

  /** The number of shapes, materials, textures and environments that are in use. */
  static get count(): number {
    return Shared.#inUse;
  }

  protected get isUsed(): boolean {
    return this.#users > 0;
  }

  retain(): void {
    if (this.#users++ > 0) return;
    Shared.#inUse++;
    this.onUsed?.();
  }

  drop(): void {
    if (--this.#users > 0) return;
    Shared.#inUse--;
    this.onUnused();
  }

  protected onUsed?(): void;
  protected abstract onUnused(): void;
}

/** Used in setters: `this.#shape = exchange(this.#shape, shape)`. */
export function exchange<Thing extends Shared | null>(old: Shared | null, next: Thing): Thing {
  next?.retain();
  old?.drop();
  return next;
}
