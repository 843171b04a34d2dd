import { type AssetKind, assets, type Bundle, type Progress } from "#engine/assets";
import { clock } from "#engine/time";
import { shownWith } from "../pages/arrivals";
import { idPart } from "./nodes";

// These functions log failures and return null.

type Kind<Asset> = AssetKind<Asset, never>;

/** From the game's main bundle. */
export function loadRes<Asset>(path: string, kind: Kind<Asset>, progress?: Progress): Promise<Asset | null> {
  return assets.load(kind, path, progress);
}

/** By the assets' names; with a mode other than 1 by the id in their names. */
export function loadResDir<Asset>(folder: string, kind: Kind<Asset>, progress?: Progress, keyMode = 1) {
  return loadBundleResDir(assets.split(folder).bundle, folder, kind, progress, keyMode === 1 ? 2 : 3);
}

export function loadBundle(name: string): Promise<Bundle | null> {
  return assets.loadBundle(name);
}

export function loadBundleRes<Asset>(bundle: string, path: string, kind: Kind<Asset>, progress?: Progress) {
  return assets.load(kind, `${bundle}://${path}`, progress);
}

/** Mode 1 returns a list, 2 a record by name, 3 a record by the id in the name. */
export function loadBundleResDir<Asset>(
  bundle: string,
  folder: string,
  kind: Kind<Asset>,
  progress?: Progress,
  mode?: 1,
): Promise<Asset[] | null>;
export function loadBundleResDir<Asset>(
  bundle: string,
  folder: string,
  kind: Kind<Asset>,
  progress: Progress | undefined,
  mode: 2 | 3,
): Promise<Map<string, Asset> | null>;
export async function loadBundleResDir<Asset>(
  bundleName: string,
  folder: string,
  kind: Kind<Asset>,
  progress?: Progress,
  mode: 1 | 2 | 3 = 1,
): Promise<Asset[] | Map<string, Asset> | null> {
  const bundle = await assets.loadBundle(bundleName);
  if (!bundle) return null;
  const loaded = await shownWith(bundle.loadFolder(kind, folder, progress));
  if (mode === 1) return loaded;
  const names = bundle.paths(kind, folder).filter((path) => bundle.get(kind, path) !== null);
  return new Map(names.map((path, at) => [keyOf(path, mode), loaded[at]]));
}

/** In seconds. It isn't cancelled when the page closes. */
export function sleep(seconds: number): Promise<void> {
  return clock.sleep(seconds * 1000);
}

function keyOf(path: string, mode: 2 | 3): string {
  const name = path.slice(path.lastIndexOf("/") + 1);
  return mode === 2 ? name : (idPart(name) ?? name);
}
