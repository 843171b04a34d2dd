import { assets, type Bundle } from "#engine/assets";
import { loadScene } from "#engine/layout";

/** Loads and releases bundles. */
export class BundleMgr {
  /** Null after a failure, which is logged. */
  static loadBundleByName_vabri(name: string): Promise<Bundle | null> {
    console.log(`加载资源包 ${name}`);
    return assets.loadBundle(name);
  }

  static getBundle_vabri(name: string): Bundle | null {
    return assets.getBundle(name);
  }

  /** If `isReleased` is false, assets that were loaded from it remain usable. */
  static removeBundle_vabri(name: string, isReleased = true): void {
    if (isReleased) assets.removeBundle(name);
    else assets.forgetBundle(name);
  }

  /** Returns false if the scene can't be loaded; the old one then continues. */
  static async runScene_vabri(bundle: string, scene: string): Promise<boolean> {
    return (await loadScene(`${bundle}://${scene}`)) !== null;
  }
}
