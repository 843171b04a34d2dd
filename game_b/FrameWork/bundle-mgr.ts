import { assets, type Bundle } from "#engine/assets";
import { loadScene } from "#engine/layout";

/** Loads and lets go of bundles. */
export class BundleMgr {
  /** Null after a failure, which is logged. */
  static loadBundleByName_vabri(name: string): Promise<Bundle | null> {
    console.log(`加载资源包 ${name}`);
    return assets.loadBundle(name);
  }

  static getBundle_vabri(name: string): Bundle | null {
    return assets.getBundle(name);
  }

  /** With `isReleased` false, what was loaded from it stays usable. */
  static removeBundle_vabri(name: string, isReleased = true): void {
    if (isReleased) assets.removeBundle(name);
    else assets.forgetBundle(name);
  }

  /** False if the scene can't be loaded; the old one then runs on. */
  static async runScene_vabri(bundle: string, scene: string): Promise<boolean> {
    return (await loadScene(`${bundle}://${scene}`)) !== null;
  }
}
