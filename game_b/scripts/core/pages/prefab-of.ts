import { assets } from "#engine/assets";
import { PREFAB, type Prefab } from "#engine/layout";

/** The bundle with the pictures that all pages share. */
const COMMON_BUNDLE = "publicRes";

/** "shop/page/ShopPage" is the prefab "page/ShopPage" of the bundle "shop", and has a component "ShopPage". */
export const classOf = (path: string): string => path.slice(path.lastIndexOf("/") + 1);

const addressOf = (path: string) => path.replace("/", "://");

/** Null after a failure, which is logged. */
export async function loadPrefab(path: string): Promise<Prefab | null> {
  await assets.loadBundle(COMMON_BUNDLE);
  return assets.load(PREFAB, addressOf(path));
}

/** Tries again until the prefab is loaded, or `isAwaited` returns false. */
export async function loadAwaited(path: string, isAwaited: () => boolean): Promise<void> {
  await assets.loadShown(PREFAB, addressOf(path), isAwaited);
}
