import type { AssetKind } from "#engine/assets";
import { type Frame, PICTURE, type Sprite, showLoaded } from "#engine/draw";
import { PREFAB } from "#engine/layout";
import type { Node } from "#engine/node";
import { Vq } from "../framework/vq";

/** Null if the prefab isn't in memory. */
export function createPrefabNode(path: string, bundle: string): Node | null {
  return Vq.res.get(path, bundle, PREFAB)?.instantiate() ?? null;
}

/**
 * If loading fails the sprite isn't changed. If it is called several times for one sprite, the last call wins. `done`
 * is always called.
 */
export function setSpriteFrame(path: string, bundle: string, sprite: Sprite, done?: () => unknown): void {
  const load = () =>
    new Promise<Frame | null>((loaded) => getAsset(path, bundle, PICTURE, (frame) => loaded(frame ?? sprite.frame)));
  void showLoaded(sprite, load).then(() => done?.());
}

export function createPrefabNodeAsync(path: string, bundle: string): Promise<Node | null> {
  return new Promise((made) => getAsset(path, bundle, PREFAB, () => made(createPrefabNode(path, bundle))));
}

/** Calls back with null after a failure. */
export function getAsset<Asset>(
  path: string,
  bundle: string,
  kind: AssetKind<Asset, never>,
  callback?: (asset: Asset | null) => unknown,
): void {
  Vq.res.load(path, bundle, kind, null, callback ?? null);
}
