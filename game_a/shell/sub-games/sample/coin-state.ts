/*
 * Runs a level in which coins are tapped against the clock. Entering picks the level's row, opens
 * the field and scatters the coins. After that `update` counts the time down while taps count the
 * hits up, and either the last coin or the end of the time opens the result view. One flag stops
 * the clock, both for the pause and after the end.
 */
import { assets } from "#engine/assets";
import { Label } from "#engine/draw";
import { PREFAB } from "#engine/layout";
import type { Node } from "#engine/node";
import { random } from "#engine/time";
import { AutoConfigSetter, ConfigTable, GameStateBase, Vq } from "../../../framework";
import { regSubGame, type SubLevelRow } from "../../sub-game-registry";
import { SettingView } from "../setting-view";
import { SubEndData } from "../sub-end-view";
import { openPage, partOf } from "./open-page";

export interface CoinLevel extends SubLevelRow {
  coins: number;
  seconds: number;
}

const [CoinLevels, ManyLevels] = [new ConfigTable<CoinLevel>("CoinLevels"), new ConfigTable<CoinLevel>("ManyLevels")];
// The name has to equal `bundle` in the sub-game's row, because opening a sub-game sets the tables
// by that name.
AutoConfigSetter.declare("start", [CoinLevels, ManyLevels]);

/** The player taps all coins before the time is up. */
@regSubGame(1, "coins", CoinLevels)
@regSubGame(2, "many coins", ManyLevels)
export class CoinState extends GameStateBase {
  readonly bundle = "start";

  #page!: Node;
  #level!: CoinLevel;
  #time = 0;
  #hits = 0;
  #stands = false;

  protected async _doEnterState(gameId: number, levelId: number): Promise<void> {
    // The class is registered under two ids, so the id decides which table the level comes from.
    this.#level = (gameId === 1 ? CoinLevels : ManyLevels).data[levelId];
    this.#page = await openPage("field");
    const prefab = (await assets.load(PREFAB, "start://coin"))!;
    const coins = partOf(this.#page, "coins");
    for (let index = 0; index < this.#level.coins; index++) {
      const coin = coins.addChild(prefab.instantiate());
      // Three coins to a row: index 4 is in column 1 of row 1, at x 375 and y -520 before the
      // random shift.
      coin.setPosition(150 + 225 * (index % 3) + 50 * random(), -300 - 220 * Math.floor(index / 3) - 60 * random());
      coin.on("click", () => this.#hit(coin));
    }
    partOf(this.#page, "pause").on("click", () => this.#pause());
  }

  protected _doDestroy(): void {
    // The state may be destroyed before the page has opened.
    this.#page?.destroy();
  }

  override update(dt: number): void {
    if (this.#stands || !this.#page) return;
    this.#time += dt;
    // The clamp keeps the text from going below 0.0 and makes the comparison with 0 below exact.
    const left = Math.max(0, this.#level.seconds - this.#time);
    partOf(this.#page, "time").getComponent(Label)!.text = left.toFixed(1);
    if (left === 0) this.#end(false);
  }

  #hit(coin: Node): void {
    coin.destroy();
    if (++this.#hits === this.#level.coins) this.#end(true);
  }

  #pause(): void {
    this.#stands = true;
    SettingView.instance.show((leaves) => {
      if (leaves) void Vq.logic.onEnterHall();
      else this.#stands = false;
    });
  }

  #end(isWin: boolean): void {
    this.#stands = true;
    // The state counts in seconds, the result in milliseconds.
    SubEndData.showEnd({ isWin, time: this.#time * 1000, killCount: this.#hits, enemyCount: this.#level.coins });
  }
}
