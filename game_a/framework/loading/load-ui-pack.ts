import { assets } from "#engine/assets";
import { guard } from "#engine/events";
import { UI_PACKAGE, UiPackage } from "#engine/ui";

/** A UI package, given as "bundle@Name", or by name and bundle. */
export class LoadUIPack {
  readonly bundle: string;
  readonly packName: string;

  constructor(name: string, bundle = "resources") {
    [this.bundle, this.packName] = name.includes("@") ? name.split("@") : [bundle, name];
  }

  static removeUIPack(packages: readonly (string | { name: string; bundle: string })[] = []): void {
    for (const pack of packages) UiPackage.remove(new LoadUIPack(typeof pack === "string" ? pack : pack.name).#path);
  }

  get packPath(): string {
    return `${this.bundle}@/${this.packName}`;
  }

  get #path(): string {
    return `ui/${this.packName}`;
  }

  /** Also calls back after a failure. Synchronous if the package is in memory. */
  startLoad(onDone: () => unknown): void {
    if (assets.getBundle(this.bundle)?.get(UI_PACKAGE, this.#path)) {
      console.log("UI缓存命中", this.packPath);
      onDone();
      return;
    }
    guard(async () => {
      if (await UiPackage.load(this.bundle, this.#path)) console.log("加载UI包", this.packPath);
      return onDone();
    });
  }
}
