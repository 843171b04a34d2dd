/** Removes and returns the element; null if it isn't in the list. */
export function fetchArrEle<Element>(list: Element[], element: Element): Element | null {
  const at = list.indexOf(element);
  return at < 0 ? null : list.splice(at, 1)[0];
}

/** Adds the element unless it is in the list. With `toFront` an existing one is moved to the front. */
export function arrAdd<Element>(list: Element[], element: Element, toFront = false): void {
  if (!list.includes(element)) list.push(element);
  if (toFront) arraySetEleIndex(list, element, 0);
}

export function arrReplace<Element>(list: Element[], old: Element, fresh: Element): void {
  if (list.includes(old)) list[list.indexOf(old)] = fresh;
}

export function arraySwitchEle<Element>(list: Element[], a: Element, b: Element): void {
  const [atA, atB] = [list.indexOf(a), list.indexOf(b)];
  if (atA >= 0 && atB >= 0) [list[atA], list[atB]] = [b, a];
}

/** The index refers to the list without the element. */
export function arraySetEleIndex<Element>(list: Element[], element: Element, index: number): void {
  if (!list.includes(element)) return;
  fetchArrEle(list, element);
  list.splice(index, 0, element);
}

/** Removes all occurrences, in place. */
export function ArrRemoveEles<List extends unknown[] | null | undefined>(list: List, ...values: unknown[]): List {
  if (list) keepOnly(list, (element) => !values.includes(element));
  return list;
}

/** Removes duplicates in place, keeping the first of each. */
export function arrNoRepeat<Element>(list: Element[]): Element[] {
  const unseen = new Set(list);
  keepOnly(list, (element) => unseen.delete(element));
  return list;
}

export function arrFlatten(list: readonly unknown[]): unknown[] {
  return list.flat(Infinity);
}

export function isArrNull(list: readonly unknown[] | null | undefined): boolean {
  return !list?.length;
}

export function getArrEleCount<Element>(list: readonly Element[], value: Element): number {
  return list.filter((element) => element === value).length;
}

export function arrayOverlap<Element>(a: readonly Element[], b: readonly Element[]): boolean {
  return a.some((element) => b.includes(element));
}

/** Whether all of `part` is in `whole`. */
export function arrayCover<Element>(part: readonly Element[], whole: readonly Element[]): boolean {
  return part.every((element) => whole.includes(element));
}

/** For lists of equal length it removes duplicates from both, and then checks whether `b` contains all of `a`. */
export function arraySame<Element>(a: Element[], b: Element[]): boolean {
  return a.length === b.length && arrayCover(arrNoRepeat(a), arrNoRepeat(b));
}

/** Uses the low byte of each UTF-16 code unit. */
export function stringToArrayBuffer(text: string): ArrayBuffer {
  return Uint8Array.from(text.split(""), (unit) => unit.charCodeAt(0)).buffer;
}

function keepOnly<Element>(list: Element[], stays: (element: Element) => boolean): void {
  const kept = list.filter(stays);
  Object.assign(list, kept).length = kept.length;
}
