import type { Game } from "#tests/play";
import type { Trial } from "../../game_b/trial";

declare const openTrial: (trial: Trial) => Promise<void>;

/** Opens a page in the running game, with a prepared save or the game's own: `openPage(game, "shop/page/ShopPage")`. */
export async function openPage(game: Game, path: string, given: Omit<Trial, "page"> = {}): Promise<void> {
  await start(game, { page: path, ...given });
  const name = path.split("/").at(-1)!;
  await game.until(name);
  await game.step(0.5);
}

/** Starts the game with a prepared save, including everything that opens automatically. */
export const startOn = (game: Game, save: Trial["save"]) => start(game, { save });

async function start(game: Game, wanted: Trial): Promise<void> {
  await game.until(() => game.page.evaluate(() => "openTrial" in globalThis));
  await game.page.evaluate((trial) => void openTrial(trial), wanted);
}
