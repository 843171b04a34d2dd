import type { Game } from "#tests/play";

interface Player {
  coin?: number;
  level?: number;
  /** The levels of the carvings 1, 2, … */
  works?: number[];
}

/** The save of a player who has seen both guides. */
export function saved({ coin = 1000, level = 1, works = [] }: Player = {}): Record<string, string> {
  return {
    coin: `${coin}`,
    level: `${level}`,
    GoodsCache: JSON.stringify(Object.fromEntries(works.map((lv, index) => [index + 1, { lv }]))),
    IsFirstGoodsView: "0",
    IsFirstGameView: "0",
  };
}

export const textOf = async (game: Game, path: string): Promise<string | null | undefined> =>
  (await game.find(path))?.text;
export const coins = async (game: Game): Promise<number> => Number((await game.storage()).coin);

/** Waits until the menu is open, and its counter has its final value. */
export async function start(game: Game): Promise<void> {
  await game.until("BtnStart");
  await game.step(0.75);
}

/** Taps an element, and waits until something has opened or closed. */
export async function use(game: Game, path: string): Promise<void> {
  await game.tap(path);
  await game.step(0.5);
}
