import type { Prefab } from "#engine/layout";
import { type Node, scenes } from "#engine/node";
import { loadPrefab } from "./prefab-of";

export enum PoolName {
  kNone,
  kTips,
}

interface Pool {
  prefab: Prefab;
  /** The component that hears `reuse` and `unuse`. */
  handler: string;
  waiting: Node[];
}

interface Reusable {
  reuse?(...args: unknown[]): void;
  unuse?(): void;
}

type Rest = [handler: string, count?: number, done?: () => void];

/** Pools of prefab instances, which are taken and given back instead of being made and destroyed. */
export class PoolMgr {
  static readonly #pools = new Map<unknown, Pool>();

  static initPool(name: unknown, prefab: Prefab, ...rest: Rest): void;
  static initPool(name: unknown, bundle: string, path: string, ...rest: Rest): void;
  static initPool(name: unknown, source: Prefab | string, ...rest: unknown[]): void {
    if (typeof source === "string") {
      const [path, ...others] = rest as [string, ...Rest];
      loadPrefab(`${source}/${path}`).then((prefab) => prefab && PoolMgr.#make(name, prefab, others));
    } else PoolMgr.#make(name, source, rest as Rest);
  }

  /** Makes one more where none is left. Null for an unknown name. */
  static get(name: unknown, ...args: unknown[]): Node | null {
    const pool = PoolMgr.#pools.get(name);
    if (!pool) return null;
    const node = pool.waiting.pop() ?? pool.prefab.instantiate();
    handlerOf(node, pool)?.reuse?.(...args);
    return node;
  }

  /** Passes over a node without a parent: it isn't in use. */
  static put(name: unknown, nodes: Node | readonly Node[] | null): void {
    if (!nodes) console.log("加入对象池的节点为null！");
    const pool = PoolMgr.#pools.get(name);
    for (const node of nodes && pool ? [nodes].flat() : []) {
      if (!pool || !node.parent) continue;
      node.removeFromParent();
      handlerOf(node, pool)?.unuse?.();
      pool.waiting.push(node);
    }
  }

  static size(name: unknown): number | undefined {
    return PoolMgr.#pools.get(name)?.waiting.length;
  }

  /** Empties all pools when the next scene is launched, and at every later launch. */
  static clear(): void {
    scenes.on("loading", () => {
      for (const { waiting } of PoolMgr.#pools.values()) for (const node of waiting) node.destroy();
      PoolMgr.#pools.clear();
    });
  }

  static #make(name: unknown, prefab: Prefab, [handler, count = 10, done]: Rest): void {
    if (!PoolMgr.#pools.has(name)) {
      const waiting = Array.from({ length: count }, () => prefab.instantiate());
      PoolMgr.#pools.set(name, { prefab, handler, waiting });
    }
    done?.();
  }
}

function handlerOf(node: Node, { handler }: Pool): Reusable | null {
  return node.getComponent(handler) as Reusable | null;
}
