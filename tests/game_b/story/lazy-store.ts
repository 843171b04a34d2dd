/**
 * The game saves its whole record at almost every tap, and the browser passes it to another process each time. To save
 * time, only the last value of each key is really written, before anything else can read it.
 */
const store = Storage.prototype;
const { getItem, setItem, removeItem } = store;
const waiting = new Map<string, string>();

/** Must be called before the page is closed. */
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
