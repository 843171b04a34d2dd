import { assets } from "#engine/assets";
import { FONT, type Frame, setDefaultFont } from "#engine/draw";
import { PREFAB, type Prefab } from "#engine/layout";
import type { Point3 } from "#engine/math";
import { type Node, scenes } from "#engine/node";
import { UI_PACKAGE, type UiComponent, type UiLoader, UiPackage } from "#engine/ui";
import { KINDS, type Kind, kindAt } from "../framework/loading/res-loader";

/** Parses "bundle://path", "bundle/path", or only a bundle's name. */
export function parseBundleResourceUrl(url: string): { bundle: string; path: string } {
  const mark = url.includes("://") ? "://" : "/";
  const at = url.indexOf(mark);
  const hasPath = at > 0 || mark === "://";
  return hasPath ? { bundle: url.slice(0, at), path: url.slice(at + mark.length) } : { bundle: url, path: "" };
}

/**
 * If `path` is omitted, `bundle` is "bundle/path". Without a kind, it loads whatever is there. Returns null after a
 * failure, which is logged.
 */
export async function dynamicLoadRes<Asset>(bundle: string, path?: string, kind?: Kind<Asset>): Promise<Asset | null> {
  const place = path ? { bundle, path } : parseBundleResourceUrl(bundle);
  const found = await assets.loadBundle(place.bundle);
  return found?.load(kind ?? (kindAt(found, place.path) as Kind<Asset>), place.path) ?? null;
}

export function dynamicLoadPref(bundle: string, path?: string): Promise<Prefab | null> {
  return dynamicLoadRes(bundle, path, PREFAB);
}

/** Adds a new instance of a prefab to the parent. Also returns null if the parent was destroyed in the meantime. */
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

/** Shows a new instance of the prefab in the loader, scaled like a picture. */
export async function bindLoaderPrefab(loader: UiLoader, url: string): Promise<Node | null> {
  const prefab = await dynamicLoadPref(url);
  if (!prefab || loader.isDisposed) return null;
  const node = prefab.instantiate();
  loader.host(node);
  return node;
}

/** The picture of an image item in a loaded UI package; null for other items. */
export function getSpriteFrameFromUi(url: string): Frame | null {
  const kind = UiPackage.findItem(url)?.kind;
  const frame = UiPackage.frameOf(url);
  if (!frame && kind !== "component") console.error("没有这个资源", url);
  return frame;
}

/** Adds a new instance of the prefab to the component's node. With `clears` it replaces all other children. */
export async function addPrefabToCom(
  component: UiComponent,
  bundle: string,
  path: string,
  clears = true,
  scale = 1,
  index = 0,
): Promise<Node | null> {
  const prefab = await dynamicLoadPref(bundle, path);
  if (!prefab || component.isDisposed) return null;
  if (clears) component.node.destroyAllChildren();
  const node = prefab.instantiate();
  node.setLayerDeep(component.node.layer);
  node.setScale(scale, scale, scale);
  return component.node.addChild(node, index);
}

/** Makes it the default font of all texts. */
export async function loadUIFont(bundle: string, path?: string): Promise<void> {
  const font = await dynamicLoadRes(bundle, path, FONT);
  if (!font) return;
  setDefaultFont(font.name);
  console.log("注册字体", font.name);
}

export function applyLoaderPrefabLayout(loader: UiLoader): void {
  loader.layOut();
}

export async function dynamicLoadUIPackage(bundle: string, path?: string): Promise<null> {
  const pack = await dynamicLoadRes(bundle, path, UI_PACKAGE);
  if (!pack) return null;
  console.log("加载bundle", pack.bundle);
  console.log("加载package", pack.bundle, pack.path);
  return null;
}

/** Loads all assets of a folder. With `inBackground` it returns as soon as loading has started. */
export async function dynamicLoadDir(bundleName: string, folder: string, inBackground = false): Promise<null> {
  const bundle = await assets.loadBundle(bundleName);
  if (!bundle) return null;
  console.log("加载bundle", bundleName);
  const loading = Promise.all(KINDS.map((kind) => bundle.loadFolder(kind, folder)));
  if (inBackground) return null;
  await loading;
  console.log("完成加载文件夹", folder);
  return null;
}

/** Loads a UI package of the bundle "resources". */
export async function loadUIPage(name: string, before?: () => unknown): Promise<void> {
  before?.();
  await UiPackage.load("resources", `ui/${name}`);
}
