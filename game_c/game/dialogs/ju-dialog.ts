/*
 * Refills the small saw's blade in return for a video; VideoDialog requests the video and calls
 * reward.
 */
import { middle, picture, text } from "#engine/layout";
import { turns } from "#engine/stage";
import { Fw } from "../../framework";
import { glints, PLAIN } from "../pieces";
import { dialog, VideoDialog } from "./video-dialog";

/** Offers a new blade for the small saw. */
export class JuDialog extends VideoDialog {
  protected reward(): void {
    // Sets the full value instead of adding to the rest, so 3 of 10 becomes 10, not 13.
    Fw.state.juHp = Fw.state.juHpMax;
    this.close();
  }
}

/**
 * The title has more than four characters, so dialog sets it in size 72 instead of 84.
 */
export const juDialog = () =>
  dialog("JuDialog", JuDialog, { title: "补充锯片寿命", get: "免费补充" }, [
    picture("blade", "ui/blade.png", { ...middle(0, 8, 280, 280), parts: [turns(40)] }),
    picture("gleam", "ui/blade-gleam.png", middle(0, 8, 280, 280)),
    glints(0, 8, 240, 240, 2),
    text("words", "观看广告获得锯片寿命", { ...PLAIN, size: 36 }, middle(0, 190)),
  ]);
