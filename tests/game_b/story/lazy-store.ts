/**
 * The game writes its whole record at nearly every tap, which the browser hands to another process each time. Here only
 * the last text of each key goes there, before anybody else can read it.
 */
const store = Storage.prototype;
const { getItem, setItem, removeItem } = store;
const waiting = new Map<string, string>();

/** To be called before the page ends. */
export function writeStore(): void {
  for (const [key, text] of waiting) setItem.call(localStorage, key, text);
  waiting.clear();
}

store.setItem = function (key, text) {
  if (this === localStorage) waiting.set(key, text);
  else setItem.call(this, key, text);
};
store.getItem = function (key) {
  return (this === localStorage ? waiting.get(key) : null) ?? getItem.call(this, key);
};
store.removeItem = function (key) {
  if (this === localStorage) waiting.delete(key);
  removeItem.call(this, key);
};
