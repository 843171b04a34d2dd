import type { Texture } from "#engine/draw";

const bySeed = new Map<string, Texture>();
let isShown: (texture: Texture) => boolean = () => false;

/** Caches the picture of a stone's windows until the page is closed. The cache then owns the texture. */
export function cacheMaskTexBySeed(seed: string, texture: Texture | null): void {
  if (!seed || !texture?.isValid) return;
  const replaced = bySeed.get(seed);
  bySeed.set(seed, texture);
  freeMaskTexIfUnused(replaced);
}

export function peekMaskTexCache(seed: string): Texture | null {
  const texture = bySeed.get(seed);
  return texture?.isValid ? texture : null;
}

export function releaseMaskTexCache(seed: string): void {
  const released = bySeed.get(seed);
  bySeed.delete(seed);
  freeMaskTexIfUnused(released);
}

export function setMaskTexInUseChecker(checker: (texture: Texture) => boolean): void {
  isShown = checker;
}

/** Destroys the texture if neither the cache nor a mask uses it. Both call this when they release one. */
export function freeMaskTexIfUnused(texture: Texture | null | undefined): void {
  if (texture && !isShown(texture) && ![...bySeed.values()].includes(texture)) texture.destroy();
}
