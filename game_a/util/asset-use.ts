import type { AssetKind } from "#engine/assets";
import { PICTURE, type Sprite } from "#engine/draw";
import { PREFAB } from "#engine/layout";
import type { Node } from "#engine/node";
import { Vq } from "../framework/vq";

/** Null for a prefab that isn't in memory. */
export function createPrefabNode(path: string, bundle: string): Node | null {
  return Vq.res.get(path, bundle, PREFAB)?.instantiate() ?? null;
}

/** `done` is called whatever became of the picture and the sprite. */
export function setSpriteFrame(path: string, bundle: string, sprite: Sprite, done?: () => unknown): void {
  getAsset(path, bundle, PICTURE, (frame) => {
    if (frame && sprite.isValid) sprite.frame = frame;
    done?.();
  });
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
