/** The methods of the page's local storage that are used. All of them can throw errors. */
export type Store = Pick<Storage, "getItem" | "setItem" | "removeItem" | "key" | "length">;

/** Replaces the local storage if there is no page. */
export class MemoryStore implements Store {
  readonly texts: Map<string, string>;

  constructor(texts: Record<string, string> = {}) {
    this.texts = new Map(Object.entries(texts));
  }

  get length(): number {
    return this.texts.size;
  }

  key(index: number): string | null {
    return [...this.texts.keys()][index] ?? null;
  }

  getItem(key: string): string | null {
    return this.texts.get(key) ?? null;
  }

  setItem(key: string, text: string): void {
    this.texts.set(key, text);
  }

  removeItem(key: string): void {
    this.texts.delete(key);
  }
}

/**
 * Stores texts permanently. It never throws an error: if the storage is full, writing fails. Only the first of several
 * consecutive failures is logged.
 */
class TextStorage {
  #store?: Store = typeof document === "undefined" ? new MemoryStore() : undefined;
  readonly #failing = new Set<string>();

  use(store: Store): void {
    this.#store = store;
    this.#failing.clear();
  }

  get(key: string): string | null {
    return this.#attempt("read", key, null, (store) => store.getItem(key));
  }

  /** Returns the JSON object with this key. If the text is something else, it logs a message and returns null. */
  getRecord(key: string): object | null {
    const text = this.get(key);
    if (!text) return null;
    try {
      const record = JSON.parse(text);
      if (record?.constructor === Object) return record;
    } catch {}
    console.error(`Stored "${key}" is damaged: ${text}`);
    return null;
  }

  set(key: string, text: string): boolean {
    return this.#attempt("write", key, false, (store) => {
      store.setItem(key, text);
      return true;
    });
  }

  remove(key: string): boolean {
    return this.#attempt("remove", key, false, (store) => {
      store.removeItem(key);
      return true;
    });
  }

  keys(): string[] {
    return this.#attempt("read", "keys", [], (store) =>
      Array.from({ length: store.length }, (_, at) => store.key(at)!),
    );
  }

  /** `isOwn` must return whether a key belongs to this game, because all games on one server share the storage. */
  clear(isOwn: (key: string) => boolean): void {
    for (const key of this.keys().filter(isOwn)) this.remove(key);
  }

  #attempt<Result>(verb: string, key: string, failure: Result, act: (store: Store) => Result): Result {
    try {
      const result = act(this.#store ?? localStorage);
      this.#failing.delete(verb);
      return result;
    } catch (error) {
      if (!this.#failing.has(verb)) console.error(`Storage can't ${verb} "${key}": ${error}`);
      this.#failing.add(verb);
      return failure;
    }
  }
}

export const storage = new TextStorage();
