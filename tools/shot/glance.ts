import { join } from "node:path";
import type { OpenTile } from "#tools/tile";
import { Album } from "../../tests/play/album";
import { Game } from "../../tests/play/game";
import type { ShotOrder } from "../../tests/play/play-through";
import { Target } from "../../tests/play/target";
import { openBrowser } from "../chromium";

declare const tile: Promise<OpenTile>;

/** Pictures without a script: a game's start; or each tile of a file, as it opens and after each of its buttons. */
export async function glance(target: Target, { folder, timed, options }: ShotOrder, wait?: string): Promise<boolean> {
  const { tileFile } = target;
  const seconds = Number(wait ?? (tileFile ? 1 : 3));
  const album = new Album(tileFile ? folder : join(folder, "start"), timed);
  const [site, browser] = await Promise.all([target.serve(), openBrowser()]);
  let passed = true;

  /** Answers the names of the file's other tiles. */
  async function look(target: Target): Promise<string[]> {
    const game = await Game.open(browser, site, target, options, album);
    const { name, labels, others } = tileFile
      ? await game.page.evaluate(() => tile.then(({ name, labels, others }) => ({ name, labels, others })))
      : { name: "start", labels: [], others: [] };
    await game.step(seconds);
    await game.shot(name);
    for (const label of labels) {
      await game.press(label);
      await game.step(seconds);
      await game.shot(`${name} ${label}`);
    }
    await game.page.context().close();
    passed &&= game.faults.length === 0;
    return others;
  }

  try {
    const others = await look(target);
    if (target.name === tileFile) for (const name of others) await look(new Target(`${tileFile}#${name}`));
    return passed;
  } finally {
    await album.writeSheet();
    await browser.close();
    site.close();
  }
}
