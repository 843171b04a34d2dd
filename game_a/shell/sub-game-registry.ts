import type { StateClass } from "../framework/state/state-binder";
import type { ConfigTable } from "../framework/tables/config-table";

export interface SubLevelRow {
  id: number;
  name: string;
  /** Rewarded videos that unlock it. */
  ad: number;
  /** Marks it as hot. */
  outline?: unknown;
}

export type SubLevelConfig = ConfigTable<SubLevelRow>;

export const subGames = new Map<number, { config: SubLevelConfig; stateName: string; state: StateClass }>();

/** Decorator: registers a state class as the sub-game with that id. */
export function regSubGame(gameId: number, stateName: string, config: SubLevelConfig): (state: StateClass) => void {
  return (state) => {
    subGames.set(gameId, { config, stateName, state });
  };
}
