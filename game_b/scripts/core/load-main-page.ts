import { assets, firstScreen, RANK } from "#engine/assets";
import { PREFAB } from "#engine/layout";
import { UI_PATH } from "./ui-path";

/**
 * Loads the page and its menu. Returns false if a picture is missing: buttons would only be words. The opening story has
 * no menu.
 */
export async function loadMainPage(path: string): Promise<boolean> {
  const widgets = path === UI_PATH.PlotPage ? [path] : [path, UI_PATH.MenuItem];
  const addresses = widgets.map((path) => path.replace("/", "://"));
  await Promise.all(addresses.map((address) => assets.load(PREFAB, address)));
  return addresses.every((address) => assets.isComplete(PREFAB, address));
}

/** Loads pages and widgets that the player will open soon, after everything else. */
export function prepare(...paths: string[]): void {
  const load = (path: string) => assets.load(PREFAB, path.replace("/", "://"));
  for (const path of paths) firstScreen.after(() => load(path), RANK.nextPage);
}
