import { random, seededRandom } from "#engine/time";

/** Uses the game's random source until it gets a seed of its own. */
export class RandomManager {
  static readonly instance = new RandomManager();

  #source = random;

  setSeed(seed: number | string): void {
    const hash = [...String(seed)].reduce((sum, char) => Math.imul(sum, 31) + char.charCodeAt(0), 0);
    this.#source = seededRandom(hash);
  }

  getRandom(): number {
    return this.#source();
  }

  getRandomFloat(min: number, max: number): number {
    return this.getRandom() * (max - min) + min;
  }

  /** Mode 1 excludes `max`, mode 2 excludes both bounds, mode 3 includes both. Other modes return 0. */
  getRandomInt(min: number, max: number, mode = 2): number {
    if (![1, 2, 3].includes(mode)) return 0;
    const least = Math.ceil(min) + (mode === 3 ? 1 : 0);
    const most = Math.floor(max) - (mode === 2 ? 0 : 1);
    return least + Math.floor(this.getRandom() * (most - least + 1));
  }

  getRandomByMinMaxList(min: number, max: number, count: number): number[] {
    return Array.from({ length: count }, () => this.getRandomInt(min, max));
  }

  /** Picks different elements without changing the list. */
  getRandomByObjectList<Element>(list: readonly Element[], count: number): Element[] {
    const left = [...list];
    const take = () => left.splice(this.getRandomInt(0, left.length, 1), 1)[0];
    return Array.from({ length: Math.min(count, list.length) }, take);
  }

  /** Random whole numbers whose sum is `sum`. */
  getRandomBySumList(parts: number, sum: number): number[] {
    let left = sum;
    return Array.from({ length: parts }, (_, index) => {
      const drawn = Math.min(left, this.getRandomInt(0, left, 3));
      const part = index === parts - 1 ? left : drawn;
      left -= part;
      return part;
    });
  }
}
