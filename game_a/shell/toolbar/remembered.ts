/** A text in the page's local storage. Errors are ignored: then nothing is stored. */
class Remembered {
  constructor(private readonly key: string) {}

  read(): string | null {
    try {
      return localStorage.getItem(this.key);
    } catch {
      return null;
    }
  }

  /** Null removes it. */
  write(text: string | null): void {
    try {
      if (text === null) localStorage.removeItem(this.key);
      else localStorage.setItem(this.key, text);
    } catch {}
  }
}

export const remembered = {
  device: new Remembered("__desktop_device"),
  place: new Remembered("__bar_pos"),
  minimized: new Remembered("__bar_hidden"),
};
