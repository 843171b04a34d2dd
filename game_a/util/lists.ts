/** Takes the element out of the list; null when it isn't there. */
export function fetchArrEle<Element>(list: Element[], element: Element): Element | null {
  const at = list.indexOf(element);
  return at < 0 ? null : list.splice(at, 1)[0];
}

/** At every depth. Records come out plain, without their class. */
export function deepCopy<Value>(value: Value): Value {
  if (typeof value !== "object" || value === null) return value;
  if (Array.isArray(value)) return value.map(deepCopy) as Value;
  return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, deepCopy(member)])) as Value;
}
