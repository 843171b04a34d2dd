/*
 * Runs the main screen: it opens the hall page, hands the sub-games to its buttons, and shows the
 * list of further sub-games or the settings on a tap.
 */
import type { Node } from "#engine/node";
import { GameStateBase, LoadingManager, StateBinder } from "../../../framework";
import { SettingView } from "../setting-view";
import { SubGamesView } from "../sub-games-view";
import { SubgameBtn } from "../subgame-btn";
import { openPage, partOf } from "./open-page";

/** A main screen with places for two sub-games. */
@StateBinder("hall")
export class HallState extends GameStateBase {
  readonly bundle = "start";
  #page?: Node;

  /**
   * Those two views are shown directly, without the loading that `loadSubGameData` does, so their
   * package is loaded with the state.
   */
  protected override _loadUIPackage(): Promise<void> {
    return LoadingManager.instance.loadUIPackage(["SubGame"]);
  }

  protected async _doEnterState(): Promise<void> {
    this.#page = await openPage("hall");
    SubgameBtn.initBtns(this.#page);
    partOf(this.#page, "more").on("click", () => SubGamesView.instance.show());
    partOf(this.#page, "settings").on("click", () => SettingView.instance.show());
  }

  protected _doDestroy(): void {
    this.#page?.destroy();
  }
}
