import { type AssetKind, assets } from "#engine/assets";
import type { Frame } from "#engine/draw";
import { PREFAB, type Prefab } from "#engine/layout";
import type { Point3 } from "#engine/math";
import { type Node, scenes } from "#engine/node";
import { type UiLoader, UiPackage } from "#engine/ui";

/** Reads "bundle://path", "bundle/path", or a bundle's name alone. */
export function parseBundleResourceUrl(url: string): { bundle: string; path: string } {
  const mark = url.includes("://") ? "://" : "/";
  const at = url.indexOf(mark);
  const hasPath = at > 0 || mark === "://";
  return hasPath ? { bundle: url.slice(0, at), path: url.slice(at + mark.length) } : { bundle: url, path: "" };
}

/** Without a path, `bundle` is "bundle/path". Null after a failure, which is logged. */
export function dynamicLoadRes<Asset>(
  bundle: string,
  path: string | undefined,
  kind: AssetKind<Asset, never>,
): Promise<Asset | null> {
  const place = path ? { bundle, path } : parseBundleResourceUrl(bundle);
  return assets.load(kind, `${place.bundle}://${place.path}`);
}

export function dynamicLoadPref(bundle: string, path?: string): Promise<Prefab | null> {
  return dynamicLoadRes(bundle, path, PREFAB);
}

/** Puts a new instance of a prefab under the parent; null too when that has gone meanwhile. */
export async function dynamicLoadInst(
  bundle: string,
  path?: string,
  parent: Node = scenes.current,
  worldPosition?: Point3,
): Promise<Node | null> {
  const prefab = await dynamicLoadPref(bundle, path);
  if (!prefab || !parent.isValid) return null;
  const node = prefab.instantiate();
  node.setLayerDeep(parent.layer);
  parent.addChild(node);
  if (worldPosition) node.worldPosition = worldPosition;
  return node;
}

/** The loader shows a new instance of the prefab, fitted as a picture would be. */
export async function bindLoaderPrefab(loader: UiLoader, url: string): Promise<Node | null> {
  const prefab = await dynamicLoadPref(url);
  if (!prefab || loader.isDisposed) return null;
  const node = prefab.instantiate();
  loader.host(node);
  return node;
}

/** The picture of an image item in a loaded UI package; null for an item of another kind. */
export function getSpriteFrameFromUi(url: string): Frame | null {
  const kind = UiPackage.findItem(url)?.kind;
  const frame = UiPackage.frameOf(url);
  if (!frame && kind !== "component") console.error("没有这个资源", url);
  return frame;
}
