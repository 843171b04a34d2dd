import { GameStateBase, StateBinder } from "../framework";

/** The jade shop: the game's main state. */
@StateBinder("kelto")
export class KeltoState extends GameStateBase {
  readonly bundle = "kelto";

  protected override _sceneName = "Game";

  protected _doEnterState(): void {}

  protected _doDestroy(): void {}
}
