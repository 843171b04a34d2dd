import { saved } from "../../../tests/game_c/menu";
import { batch, carve, holdBigSaw, pick, use } from "../../../tests/game_c/workshop";
import { grindLevel, swipe } from "../../../tests/game_d/grind";
import type { Game, PlayOptions } from "../../../tests/play/game";
import { FIRST_SCREENS } from "../../first-screens";
import { games } from "../../project";

export interface MeasuredScreen {
  game: string;
  options?: PlayOptions;
  /** Leads on from the game's first screen. */
  reach?(game: Game): Promise<unknown>;
}

async function openShelf(game: Game) {
  await game.tap("BtnStart");
  return batch(game);
}

/** Cuts the best stone of the shelf. */
async function polish(game: Game): Promise<void> {
  const grades = (await openShelf(game)).map(({ lv }) => lv);
  await pick(game, grades.indexOf(Math.max(...grades)));
  await use(game, "Panel2/BtnYes");
  await holdBigSaw(game);
  await carve(game);
}

/** Closes the menu, and declines the trial skin. */
async function openBench(game: Game): Promise<void> {
  await game.tap({ x: 180, y: 330 });
  await game.until("_shiyong/close");
  await game.step(0.6);
  await game.tap("_shiyong/close");
  await game.step(1);
}

/** The wheel covers the result. */
async function win(game: Game): Promise<void> {
  await openBench(game);
  await grindLevel(game, 1);
  await game.until("main/tip");
  await swipe(game, 0);
  await game.until("_zhuanpan/free");
}

/** All places of the shelf are taken. */
const FULL_SHELF = { game: "game_c", options: { storage: saved({ coin: 90_000, level: 8, works: Array(9).fill(4) }) } };

/** The first screen of each game, and the screens that are the most expensive to draw. */
export const SCREENS: Record<string, MeasuredScreen> = {
  ...Object.fromEntries(games().flatMap((game) => (FIRST_SCREENS[game] ? [[game, { game }]] : []))),
  game_c_shelf: { ...FULL_SHELF, reach: openShelf },
  game_c_polishing: { ...FULL_SHELF, reach: polish },
  game_d_grinding: { game: "game_d", reach: openBench },
  game_d_win: { game: "game_d", reach: win },
};
