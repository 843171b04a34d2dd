import { assets } from "#engine/assets";
import { clone, type Node } from "#engine/node";
import { MODEL, rehearse } from "#engine/space";
import { pool } from "#engine/stage";
import type { SpriteRecord } from "./conf";

const signOf = ({ url }: SpriteRecord) => `d3_${url}`;

/** The sprites in use, by id. A node keeps its id when it is reused. */
export class Instances {
  readonly #live = new Map<number, { sprite: Node; record: SpriteRecord }>();

  get(id: number): Node | null {
    return this.#live.get(id)?.sprite ?? null;
  }

  /** For all paths, unless one is given. */
  ids(url?: string): number[] {
    return [...this.#live].filter(([, { record }]) => url === undefined || record.url === url).map(([id]) => id);
  }

  /** Null if the file isn't loaded. */
  take(record: SpriteRecord): Node | null {
    const master = assets.get(MODEL, record.url);
    if (!master) return null;
    console.debug("pool", record.url);
    const sprite = pool.take(signOf(record), () => {
      for (const Script of record.script ?? []) master.addComponent(Script);
      if (record.type === "particle3d") rehearse(master);
      return clone(master);
    });
    sprite.active = true;
    this.#live.set(sprite.serial, { sprite, record });
    return sprite;
  }

  release(id: number, mayPool = true): void {
    const live = this.#live.get(id);
    if (!live) return;
    const { sprite, record } = live;
    this.#live.delete(id);
    sprite.active = false;
    if (!mayPool || !record.pool || !sprite.isValid) {
      sprite.destroy();
      return;
    }
    sprite.removeFromParent();
    pool.put(signOf(record), sprite);
  }
}
