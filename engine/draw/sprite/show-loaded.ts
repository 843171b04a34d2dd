import type { Frame } from "../textures/frame";
import type { Sprite } from "./sprite";

type Loaded = Frame | null;

const requests = new WeakMap<Sprite, unknown>();

/**
 * Shows the frame that `load` returns, immediately if it is already loaded. Otherwise it fades in on an empty sprite. If
 * there are several calls for a sprite, the last one counts. Resolves to whether this frame is shown.
 */
export async function showLoaded(
  sprite: Sprite,
  load: (isAwaited: () => boolean) => Loaded | Promise<Loaded>,
): Promise<boolean> {
  requests.set(sprite, load);
  const isAwaited = () => requests.get(sprite) === load && sprite.node.isValid;
  const loading = load(isAwaited);
  const frame = loading instanceof Promise ? await loading : loading;
  if (!isAwaited()) return false;
  const isLate = loading instanceof Promise && sprite.frame === null;
  sprite.frame = frame;
  if (isLate) sprite.fadeIn();
  return frame !== null;
}
