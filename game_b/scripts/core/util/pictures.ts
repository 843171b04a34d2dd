import { assets } from "#engine/assets";
import { Frame, loadPicture, PICTURE, type Sprite, showLoaded, Texture } from "#engine/draw";
import { decodeImage } from "#engine/page";
import { clock } from "#engine/time";
import { shownWith } from "../pages/arrivals";

/**
 * Loads a picture into a sprite by a path like "publicRes/img/itemIcon/1". If it is missing, the sprite becomes empty.
 */
export async function loadBundleSpFr(sprite: Sprite, address: string, done?: () => unknown): Promise<void> {
  const [bundle] = address.split("/", 1);
  const path = address.slice(bundle.length + 1);
  sprite.node.active = true;
  sprite.frame = null;
  const load = async (isAwaited: () => boolean) => {
    const loaded = await assets.loadBundle(bundle);
    return loaded?.has(PICTURE, path) === false ? null : loadPicture(`${bundle}://${path}`, isAwaited);
  };
  const shown = showLoaded(sprite, (isAwaited) => assets.getBundle(bundle)?.getReady(PICTURE, path) ?? load(isAwaited));
  if (await shownWith(shown)) done?.();
}

/** Loads a picture from outside the bundles, bypassing the browser's cache. Null if that fails. */
export function loadRemoteRes(name: string, base = "answer/"): Promise<HTMLImageElement | null> {
  return decodeImage(`${base}${name}?timestamp=${clock.wallTime}`);
}

/** The texture is destroyed together with the sprite's node. */
export async function setRemoteImage(sprite: Sprite, name: string, base?: string): Promise<void> {
  await showLoaded(sprite, async () => {
    const image = await loadRemoteRes(name, base);
    if (!image || !sprite.node.isValid) return null;
    const texture = Texture.fromImage(image);
    sprite.node.once("destroyed", () => texture.destroy());
    return new Frame(texture);
  });
}
