/*
 * Offers free coins for a video. VideoDialog handles the button and the video, then calls reward,
 * which credits the coins, closes the dialog and starts the burst of coins.
 */
import { middle, picture, text } from "#engine/layout";
import { Fw } from "../../framework";
import { GameEvent } from "../names";
import { glints, hovers, NUMBER } from "../pieces";
import { dialog, VideoDialog } from "./video-dialog";

/** What a video is worth. */
export const FREE_COINS = 1000;

export class CoinDialog extends VideoDialog {
  protected reward(): void {
    // The balance changes here at once, and the burst that follows is only for show.
    Fw.state.coin += FREE_COINS;
    this.close();
    Fw.emit(GameEvent.MoreCoinAni);
  }
}

/**
 * Positions count from the middle of the dialog's object. Different seconds keep the three coins
 * from hovering in step.
 */
const coin = (x: number, y: number, size: number, turn: number, seconds: number) =>
  picture("coin", "ui/coin-large.png", { ...middle(x, y, size, size), turn, parts: [hovers(8, seconds)] });

export const coinDialog = () =>
  dialog("CoinDialog", CoinDialog, { title: "免费金币", get: "免费领取" }, [
    [coin(-128, 32, 160, -18, 2.3), coin(128, 32, 160, 14, 2.9), coin(0, -4, 230, 0, 2.6)],
    glints(0, 0, 380, 190, 3),
    text("amount", `+${FREE_COINS}`, { ...NUMBER, size: 84 }, middle(0, 168)),
  ]);
