import type { GameStateBase } from "./game-state-base";

export type StateClass = new (stateName: string) => GameStateBase;

export const stateClasses = new Map<string, StateClass>();

/** Registers the class under a name for `changeState`. */
export function StateBinder(name: string): (State: StateClass) => void {
  return (State) => {
    stateClasses.set(name, State);
  };
}
