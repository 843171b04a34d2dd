/*
 * Lets the player into the super mine in return for a video. VideoDialog calls reward, which
 * closes the dialog and leaves the start of play to enterSuperMine.
 */
import { middle, picture, text } from "#engine/layout";
import { enterSuperMine } from "../menu/start-play";
import { SUPER_MINE } from "../mine-level-generator";
import { ENGRAVED, glints, hovers } from "../pieces";
import { dialog, VideoDialog } from "./video-dialog";

export class SuperDialog extends VideoDialog {
  protected reward(): void {
    this.close();
    enterSuperMine();
  }
}

/**
 * The title is the constant that the level generator exports, so both use the same name.
 */
export const superDialog = () =>
  dialog("SuperDialog", SuperDialog, { title: SUPER_MINE, get: "立即进入" }, [
    picture("crown", "ui/crown-large.png", { ...middle(0, 0, 290, 290), parts: [hovers(8, 2.6)] }),
    glints(0, 0, 300, 220, 3),
    picture("plate", "ui/plate.png", middle(0, 176, 190, 66), [
      text("words", "VIP", { ...ENGRAVED, size: 44, spacing: 0.2 }, middle(95, 31)),
    ]),
  ]);
