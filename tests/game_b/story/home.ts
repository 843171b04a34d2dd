import { GAME_ID } from "../../../game_b/scripts/core/enums";
import { game } from "./game";
import type { Hands } from "./hands";
import { centreOf, drag, tap, wait } from "./touch";

/** The areas onto which boards must be dragged. */
const MENDED = ["windowScopeNd", "bedScopeNd", "floorScopeNd"];

/** What to do in the player's home. */
export const HOME: Hands = {
  async HousePage() {
    if (!game.rules.isSomeGame(GAME_ID.repairHouse)) return (await tap("HousePage/submitTaskBtn")) || wait(0.5);
    for (const [index, target] of MENDED.entries()) {
      const [board, place] = [centreOf(`HousePage/board_${index + 1}`), centreOf(`HousePage/${target}`)];
      if (board && place) await drag([board, place], 0.3);
    }
    await wait(2);
  },
  RefugePage: async () => (await tap("RefugePage/submitTaskBtn")) || wait(0.5),
  SlumPage: () => wait(0.5),
  RichAreaPage: () => wait(0.5),
};
