import type { Prefab } from "#engine/layout";
import { type Node, NodePool, scenes } from "#engine/node";
import { loadPrefab } from "./prefab-of";

export enum PoolName {
  kNone,
  kTips,
}

/** The component whose `reuse` and `unuse` are called, and the number of instances to create in advance. */
type Rest = [handler: string, count?: number, done?: () => void];

/** Object pools for prefab instances. */
export class PoolMgr {
  static readonly #pools = new Map<unknown, { prefab: Prefab; waiting: NodePool }>();

  static initPool(name: unknown, prefab: Prefab, ...rest: Rest): void;
  static initPool(name: unknown, bundle: string, path: string, ...rest: Rest): void;
  static initPool(name: unknown, source: Prefab | string, ...rest: unknown[]): void {
    if (typeof source === "string") {
      const [path, ...others] = rest as [string, ...Rest];
      loadPrefab(`${source}/${path}`).then((prefab) => prefab && PoolMgr.#make(name, prefab, others));
    } else PoolMgr.#make(name, source, rest as Rest);
  }

  /** Creates a new instance if the pool is empty. Null for an unknown name. */
  static get(name: unknown, ...args: unknown[]): Node | null {
    const pool = PoolMgr.#pools.get(name);
    if (!pool) return null;
    if (pool.waiting.size === 0) pool.waiting.put(pool.prefab.instantiate());
    return pool.waiting.get(...args);
  }

  /** Ignores nodes without a parent, since they are already in a pool. */
  static put(name: unknown, nodes: Node | readonly Node[] | null): void {
    if (!nodes) console.log("加入对象池的节点为null！");
    const waiting = PoolMgr.#pools.get(name)?.waiting;
    for (const node of [nodes ?? []].flat()) if (node.parent) waiting?.put(node);
  }

  static size(name: unknown): number | undefined {
    return PoolMgr.#pools.get(name)?.waiting.size;
  }

  /** Empties all pools whenever a new scene is loaded. */
  static clear(): void {
    scenes.on("loading", () => {
      for (const { waiting } of PoolMgr.#pools.values()) waiting.clear();
      PoolMgr.#pools.clear();
    });
  }

  static #make(name: unknown, prefab: Prefab, [handler, count = 10, done]: Rest): void {
    if (!PoolMgr.#pools.has(name)) {
      const waiting = new NodePool(handler);
      for (let made = 0; made < count; made++) waiting.put(prefab.instantiate());
      PoolMgr.#pools.set(name, { prefab, waiting });
    }
    done?.();
  }
}
