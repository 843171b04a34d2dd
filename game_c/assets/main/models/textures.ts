import { assets, type Need } from "#engine/assets";
import { type Frame, PICTURE } from "#engine/draw";
import { Texture3D, type TextureOptions } from "#engine/space";
import { texturePath } from "./paths";

const made = new WeakMap<Frame, Texture3D>();

export const needsTextures = (...names: string[]): Need[] =>
  names.map((name) => ({ kind: PICTURE, address: texturePath(name) }));

/** Cached, so that each picture has only one texture. */
export function textureOf(picture: Frame, options?: TextureOptions): Texture3D {
  if (!made.has(picture)) made.set(picture, Texture3D.fromPicture(picture, { mipmaps: true, ...options }));
  return made.get(picture)!;
}

/** A texture of a picture that was preloaded. Null if that failed; the surface then has no texture. */
export function texture(name: string, options?: TextureOptions): Texture3D | null {
  const picture = assets.get(PICTURE, texturePath(name));
  return picture && textureOf(picture, options);
}
