/** What the page's local storage offers. Any call may throw. */
export type Store = Pick<Storage, "getItem" | "setItem" | "removeItem" | "key" | "length">;

/** Keeps texts where there is no page. */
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

/** Texts that outlive the page. It never throws: a write into a full store fails, and the first in a row is logged. */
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

  /** The JSON object under a key. Any other text is logged, and counts as none. */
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

  /** Games that are served from one host share its storage, so each tells which keys are its own. */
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
