/*
 * Builds the pop-up for a newly won skin. A caller uses the static instance, and present() unlocks
 * the skin, sets its picture and then opens the panel.
 */
import { part } from "#engine/layout";
import { Script, type StageImage } from "#engine/stage";
import { level } from "./level-ui";
import {
  CARD_TOP,
  Celebration,
  confetti,
  floating,
  offer,
  offerWords,
  onTap,
  popUp,
  prize,
  ribbon,
  rises,
} from "./pieces";
import { skinPicture, unlockSkin } from "./skins";

/** Presents a new skin. */
export class getview extends Script {
  static instance: getview;

  override onBuilt(): void {
    getview.instance = this;
    // Only closes the pop-up; the skin is already unlocked by then.
    onTap(this.owner.at("bg/click"), () => level.ui.close("_getview"));
  }

  /**
   * Changes the picture alone, without unlocking or opening anything.
   */
  init(id: number): void {
    this.owner.at<StageImage>("bg/skin/icon").skin = skinPicture(id);
  }

  /** Shows the skin and unlocks it. */
  present(id: number): void {
    unlockSkin(id);
    this.init(id);
    level.ui.open("_getview");
  }
}

export const newSkinPopUp = () =>
  popUp(
    "_getview",
    [part(getview), part(Celebration)],
    [
      prize("skin", "mint", [floating("icon", null, 460)], 770),
      ribbon("获得新皮肤", { y: CARD_TOP }),
      offer("click", 1200, [offerWords("领取")], { w: 480, parts: [rises(200)] }),
      confetti(),
    ],
    "newSkin",
  );
