import { Emitter } from "../events";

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

interface StorageEvents {
  /** Something couldn't be stored that the player would miss. */
  failed: [];
}

interface WriteOptions {
  /** Whether the player wouldn't miss it if writing failed, for example because it is only a copy. */
  isSpare?: boolean;
}

/**
 * Stores texts permanently. It never throws an error: if the storage is full, writing fails. Only the first of several
 * consecutive failures is logged.
 */
class TextStorage extends Emitter<StorageEvents> {
  #store?: Store = typeof document === "undefined" ? new MemoryStore() : undefined;
  readonly #failing = new Set<string>();
  /** The name of this page, and the key under which the game's owner is stored. */
  #claim: { key: string; name: string } | null = null;

  use(store: Store): void {
    this.#store = store;
    this.#failing.clear();
    this.#claim = null;
  }

  /**
   * Makes this page the owner of what the game has stored. Pages that have claimed it before can't write any more, since
   * they would replace the player's progress by their own. If the claim can't be stored, nobody is locked out.
   */
  claim(game: string): void {
    const claim = { key: `${game}_owner`, name: (Date.now() + Math.random()).toFixed(3) };
    if (this.set(claim.key, claim.name, { isSpare: true })) this.#claim = claim;
  }

  /**
   * False if a newer page has claimed the storage. This is read from the storage itself, because a page that was frozen
   * in the background may run before it gets any event.
   */
  get isOwn(): boolean {
    const owner = this.#claim && this.get(this.#claim.key);
    return owner === null || owner === this.#claim?.name;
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
    this.setAside(key);
    return null;
  }

  /**
   * Keeps a damaged text under a second key, since the next write overwrites it. If there is an older one, that is kept,
   * because it was damaged first.
   */
  setAside(key: string): void {
    const [text, copy] = [this.get(key), `${key}_damaged`];
    if (text && this.get(copy) === null) this.set(copy, text, { isSpare: true });
  }

  set(key: string, text: string, { isSpare = false }: WriteOptions = {}): boolean {
    if (!this.isOwn) return false;
    const isStored = this.#attempt("write", key, false, (store) => {
      store.setItem(key, text);
      return true;
    });
    if (!isStored && !isSpare) this.emit("failed");
    return isStored;
  }

  remove(key: string): boolean {
    if (!this.isOwn) return false;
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
