import { assets } from "#engine/assets";
import { PREFAB, type Prefab } from "#engine/layout";

/** The bundle with the pictures that all pages share. */
const COMMON_BUNDLE = "publicRes";

/** "shop/page/ShopPage" is the prefab "page/ShopPage" of the bundle "shop", and has a component "ShopPage". */
export const classOf = (path: string): string => path.slice(path.lastIndexOf("/") + 1);

/** Null after a failure, which is logged. */
export async function loadPrefab(path: string): Promise<Prefab | null> {
  await assets.loadBundle(COMMON_BUNDLE);
  return assets.load(PREFAB, path.replace("/", "://"));
}
