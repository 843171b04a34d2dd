/*
 * Wraps the synchronous file system of some mini-game hosts so that its errors don't reach the
 * caller. A failed write returns false, a failed read an empty string, and a failed removal is
 * ignored. `SaveImage` relies on this: when a write is refused, it puts the image into local
 * storage instead.
 */
import { type HostId, host, page } from "#engine/page";

interface FileSystem {
  accessSync(path: string): void;
  mkdirSync(path: string, withParents: boolean): void;
  writeFileSync(path: string, text: string, encoding: "utf8"): void;
  /**
   * Typed as unknown, so that `read` has to check for text.
   */
  readFileSync(path: string, encoding: "utf8"): unknown;
  unlinkSync(path: string): void;
}

interface HostWithFiles {
  env?: { USER_DATA_PATH?: string };
  getFileSystemManager(): FileSystem;
}

/**
 * The global object through which each host offers its API. A host that isn't listed here gets no
 * files.
 */
const HOST_OBJECTS: Partial<Record<HostId, string>> = { WECHAT_GAME: "wx", BYTEDANCE_MINI_GAME: "tt" };

/** Stores each image in a text file, for hosts whose local storage is too small for images. */
export class HostFiles {
  private constructor(
    private readonly system: FileSystem,
    private readonly folder: string,
  ) {}

  /** Null on hosts without a file system. */
  static open(): HostFiles | null {
    const api = page.global<HostWithFiles>(HOST_OBJECTS[host.id] ?? "");
    const home = api?.env?.USER_DATA_PATH;
    return home ? new HostFiles(api.getFileSystemManager(), `${home}/SaveImage`) : null;
  }

  write(key: string, text: string): boolean {
    // Checked at each write, so the folder is created on first use and again if it has
    // disappeared.
    if (!this.#ensureFolder()) return false;
    try {
      this.system.writeFileSync(this.#pathOf(key), text, "utf8");
      return true;
    } catch (error) {
      console.warn("[SaveImage] writeFileSync failed, fallback to localStorage:", error);
      return false;
    }
  }

  read(key: string): string {
    try {
      const text = this.system.readFileSync(this.#pathOf(key), "utf8");
      return typeof text === "string" ? text : "";
    } catch (error) {
      console.warn("[SaveImage] readFileSync failed:", error);
      return "";
    }
  }

  remove(key: string): void {
    try {
      this.system.unlinkSync(this.#pathOf(key));
    } catch {
      // No such file: the image was in local storage.
    }
  }

  #pathOf(key: string): string {
    // Encoding keeps each image directly in the folder: `a/b:c` becomes `a%2Fb%3Ac.txt`, while a
    // raw slash would point into a subfolder that nothing creates.
    return `${this.folder}/${encodeURIComponent(key)}.txt`;
  }

  #ensureFolder(): boolean {
    try {
      if (!this.#hasFolder()) this.system.mkdirSync(this.folder, true);
      return true;
    } catch (error) {
      console.warn("[SaveImage] ensureFsDir failed:", error);
      return false;
    }
  }

  #hasFolder(): boolean {
    try {
      // Reports a missing path by throwing, so the exception is the answer here.
      this.system.accessSync(this.folder);
      return true;
    } catch {
      return false;
    }
  }
}
