import type { Frame } from "../textures/frame";
import type { Sprite } from "./sprite";

type Loaded = Frame | null;

const requests = new WeakMap<Sprite, unknown>();

/** Shows what `load` brings, synchronously if it is there. Of several loads for one sprite, the last asked for wins. */
export async function showLoaded(sprite: Sprite, load: () => Loaded | Promise<Loaded>): Promise<boolean> {
  requests.set(sprite, load);
  const loading = load();
  const frame = loading instanceof Promise ? await loading : loading;
  if (requests.get(sprite) !== load || !sprite.node.isValid) return false;
  sprite.frame = frame;
  return frame !== null;
}
