/*
 * Wraps a private array so that changes made through the list emit an event on the stage, with the
 * list itself as the argument. Mutating methods change the array first; then `#changed` adds
 * accessors for new positions, emits the event and passes the method's result through. Reading
 * methods delegate to the array without an event.
 */
import { StageEvents } from "./stage-events";

/** An observable list in the store: each change emits the event of its state. */
export class VmList<Item = unknown> {
  [position: number]: Item;

  readonly #eventName: string;
  readonly #items: Item[];
  /**
   * Number of positions that have accessors. It never falls: the properties aren't configurable,
   * so defining one again would throw.
   */
  #observed = 0;

  constructor(eventName: string, items: readonly Item[]) {
    this.#eventName = eventName;
    this.#items = [...items];
    this.#observe();
  }

  get length(): number {
    return this.#items.length;
  }

  /**
   * Shrinking keeps the accessors: after a cut from 3 to 1, position 2 reads as undefined until
   * the list grows again.
   */
  set length(length: number) {
    if (length === this.#items.length) return;
    this.#items.length = length;
    this.#changed(length);
  }

  push(...items: Item[]): number {
    return this.#changed(this.#items.push(...items));
  }

  unshift(...items: Item[]): number {
    return this.#changed(this.#items.unshift(...items));
  }

  pop(): Item | undefined {
    return this.#changed(this.#items.pop());
  }

  shift(): Item | undefined {
    return this.#changed(this.#items.shift());
  }

  /** Without `count` nothing is removed. */
  splice(start: number, count = 0, ...items: Item[]): Item[] {
    return this.#changed(this.#items.splice(start, count, ...items));
  }

  /**
   * Returns the inner array itself, as do `sort` and `valueOf`. Changes made directly to that
   * array emit no event.
   */
  reverse(): Item[] {
    return this.#changed(this.#items.reverse());
  }

  sort(compare?: (a: Item, b: Item) => number): Item[] {
    return this.#changed(this.#items.sort(compare));
  }

  concat(...lists: Item[][]): Item[] {
    return this.#items.concat(...lists);
  }

  slice(start?: number, end?: number): Item[] {
    return this.#items.slice(start, end);
  }

  /** Unlike `Array.join`, the default separator is empty. */
  join(separator = ""): string {
    return this.#items.join(separator);
  }

  indexOf(item: Item): number {
    return this.#items.indexOf(item);
  }

  forEach(visit: (item: Item, position: number) => void): void {
    this.#items.forEach(visit);
  }

  toString(): string {
    return this.#items.toString();
  }

  toLocaleString(): string {
    return this.#items.toLocaleString();
  }

  toSource(): string {
    return JSON.stringify(this.#items);
  }

  valueOf(): Item[] {
    return this.#items;
  }

  #changed<Result>(result: Result): Result {
    // Must come before the event, so that listeners can read new positions of the list.
    this.#observe();
    StageEvents.I.event(this.#eventName, this);
    return result;
  }

  #observe(): void {
    while (this.#observed < this.#items.length) {
      const position = this.#observed++;
      Object.defineProperty(this, position, {
        enumerable: true,
        get: () => this.#items[position],
        set: (item: Item) => {
          // Assigning the same value is no change. An object altered in place emits nothing
          // either, as only the position is watched.
          if (item === this.#items[position]) return;
          this.#items[position] = item;
          this.#changed(item);
        },
      });
    }
  }
}
