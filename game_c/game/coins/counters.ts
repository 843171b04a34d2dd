/*
 * Shows the player's coins and stars in small counters. The coin counter listens to the state and
 * counts towards each new value, and its icon is registered as a target for flying coins while the
 * counter is enabled. The star counter rereads its number at each StarChange. Both subscribe in
 * onEnable with themselves as the caller, so that onDisable can remove everything at once.
 */
import { type Element, middle, part, picture, text } from "#engine/layout";
import { bump, openDialog, Script, type StageLabel, tweenTo } from "#engine/stage";
import { stopTweens } from "#engine/time";
import { Fw } from "../../framework";
import { COIN, Views } from "../addresses";
import { GoodsControl } from "../goods-control";
import { GameEvent } from "../names";
import { PLAIN } from "../pieces";
import { CoinManager } from "./coin-manager";

const COUNT_MS = 600;
const [WORDS_LEFT, WORDS_RIGHT] = [70, 22];

/** Animates a number from the displayed value to the new one. */
class NumberShow extends Script {
  shown = 0;

  protected countTo(value: number): void {
    const show = () => {
      this.owner.at<StageLabel>("Txt").text = `${Math.floor(this.shown)}`;
    };
    // A running count is stopped first, or two tweens would write shown at once. The new one goes
    // on from the number reached so far.
    stopTweens(this);
    tweenTo<NumberShow>(this, { shown: value }, COUNT_MS, { onUpdate: show });
  }
}

/** What the last counter showed, so that the next one counts from there and the player sees the gain. */
let lastShown = 0;

export class CoinShow extends NumberShow {
  override onEnable(): void {
    CoinManager.I.addPanel(this.owner.at("Icon"));
    // Must be set before countTo, which starts from it: with 200 coins at the last closing and
    // 1200 now, it counts from 200 to 1200.
    this.shown = lastShown;
    this.countTo(Fw.state.coin);
    Fw.onState("coin", this, (coins: number) => {
      if (coins > this.shown) bump(this.owner.at("Icon"), 1.18);
      this.countTo(coins);
    });
  }

  override onClick(): void {
    openDialog(Views.coinDialog);
  }

  override onDisable(): void {
    // Takes the real balance instead of shown, so a count that was cut short isn't repeated by the
    // next counter.
    lastShown = Fw.state.coin;
    CoinManager.I.removePanel(this.owner.at("Icon"));
    Fw.offAllCaller(this);
  }
}

export class StarShow extends Script {
  override onEnable(): void {
    this.#show();
    Fw.on(GameEvent.StarChange, this, this.#show);
  }

  override onDisable(): void {
    Fw.offAllCaller(this);
  }

  #show(): void {
    this.owner.at<StageLabel>("Txt").text = `${GoodsControl.I.star}`;
  }
}

/**
 * The scripts look this text up by the name Txt. Its width is what the margins leave: 220 - 70 -
 * 22 = 128 for coins, and 150 - 70 - 22 = 58 for stars.
 */
const amount = (w: number) =>
  text("Txt", "0", { ...PLAIN, size: 34 }, { x: WORDS_LEFT, y: -1, w: w - WORDS_LEFT - WORDS_RIGHT, h: 60 });

export const coinCounter = (x: number, y: number): Element =>
  picture("CoinShow", "ui/counter.png", { x, y, w: 220, h: 60, parts: [part(CoinShow)] }, [
    picture("Icon", COIN, middle(28, 31, 72, 72)),
    amount(220),
  ]);

export const starCounter = (x: number, y: number): Element =>
  picture("StarShow", "ui/counter.png", { x, y, w: 150, h: 60, parts: [part(StarShow)] }, [
    picture("icon", "ui/star-large.png", middle(28, 29, 72, 72)),
    amount(150),
  ]);
