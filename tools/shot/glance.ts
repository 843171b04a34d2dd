import { join } from "node:path";
import { Album } from "../../tests/play/album";
import { Game } from "../../tests/play/game";
import type { ShotOrder } from "../../tests/play/play-through";
import type { Target } from "../../tests/play/target";
import { openBrowser } from "../chromium";

/**
 * Screenshots without a script: of a game's first screen; or of each tile of a file, initially and after each of its
 * buttons.
 */
export async function glance(target: Target, { folder, timed, options }: ShotOrder, wait?: string): Promise<boolean> {
  const { tileFile } = target;
  const seconds = Number(wait ?? (tileFile ? 1 : 3));
  const album = new Album(tileFile ? folder : join(folder, "start"), timed);
  const [site, browser] = await Promise.all([target.serve(), openBrowser()]);
  try {
    const game = await Game.open(browser, site, target, options, album);
    const look = (step: string) => game.step(seconds).then(() => game.shot(step));
    await (tileFile ? game.tour(look, target.name === tileFile) : look("start"));
    return game.faults.length === 0;
  } finally {
    await album.writeSheet();
    await browser.close();
    site.close();
  }
}
