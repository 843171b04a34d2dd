import type { AssetKind } from "#engine/assets";
import { type Frame, PICTURE, type Sprite, showLoaded } from "#engine/draw";
import { PREFAB } from "#engine/layout";
import type { Node } from "#engine/node";
import { Vq } from "../framework/vq";

/** Null for a prefab that isn't in memory. */
export function createPrefabNode(path: string, bundle: string): Node | null {
  return Vq.res.get(path, bundle, PREFAB)?.instantiate() ?? null;
}

/**
 * A picture that can't be loaded leaves the sprite as it was; of several for one sprite, the last asked for wins.
 * `done` is called in any case.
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
