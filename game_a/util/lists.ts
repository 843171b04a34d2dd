/** Takes the element out of the list; null when it isn't there. */
export function fetchArrEle<Element>(list: Element[], element: Element): Element | null {
  const at = list.indexOf(element);
  return at < 0 ? null : list.splice(at, 1)[0];
}

/** Adds one that isn't there; `toFront` also moves one that is. */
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

/** The index counts without the element. */
export function arraySetEleIndex<Element>(list: Element[], element: Element, index: number): void {
  if (!list.includes(element)) return;
  fetchArrEle(list, element);
  list.splice(index, 0, element);
}

/** In place, wherever they occur. */
export function ArrRemoveEles<List extends unknown[] | null | undefined>(list: List, ...values: unknown[]): List {
  if (list) keepOnly(list, (element) => !values.includes(element));
  return list;
}

/** In place; the first of each stays. */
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

/** Lists of one length both lose their repeats, and then `b` must cover `a`. */
export function arraySame<Element>(a: Element[], b: Element[]): boolean {
  return a.length === b.length && arrayCover(arrNoRepeat(a), arrNoRepeat(b));
}

/** The low byte of each 16-bit unit. */
export function stringToArrayBuffer(text: string): ArrayBuffer {
  return Uint8Array.from(text.split(""), (unit) => unit.charCodeAt(0)).buffer;
}

function keepOnly<Element>(list: Element[], stays: (element: Element) => boolean): void {
  const kept = list.filter(stays);
  Object.assign(list, kept).length = kept.length;
}
