/** Adds the functions that the games use and browsers from before 2023 lack. */
function add(target: object, functions: object): void {
  for (const [name, value] of Object.entries(functions))
    if (!(name in target)) Object.defineProperty(target, name, { value, writable: true, configurable: true });
}

type Test = (item: unknown, index: number, list: unknown[]) => unknown;

for (const { prototype } of [Array, String, Object.getPrototypeOf(Int8Array)])
  add(prototype, {
    at(this: unknown[], index: number) {
      return this[index < 0 ? this.length + index : index];
    },
  });
add(Array.prototype, {
  findLast(this: unknown[], test: Test) {
    return this[this.findLastIndex(test)];
  },
  findLastIndex(this: unknown[], test: Test) {
    let index = this.length - 1;
    while (index >= 0 && !test(this[index], index, this)) index--;
    return index;
  },
  toReversed(this: unknown[]) {
    return [...this].reverse();
  },
  toSorted(this: unknown[], compare?: (a: unknown, b: unknown) => number) {
    return [...this].sort(compare);
  },
  toSpliced(this: unknown[], ...change: [number, number, ...unknown[]]) {
    const copy = [...this];
    copy.splice(...change);
    return copy;
  },
});
add(Object, {
  hasOwn: (object: object, key: PropertyKey) => Object.getOwnPropertyDescriptor(object, key) !== undefined,
});
