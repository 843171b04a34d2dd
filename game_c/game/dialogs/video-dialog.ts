import { box, type Child, type Element, middle, part, picture, text } from "#engine/layout";
import type { ComponentClass } from "#engine/node";
import { Dialog, PressEffect, type StageEvent, turns } from "#engine/stage";
import { Fw } from "../../framework";
import { AdManager } from "../ads/ad-manager";
import { button, glow, TITLE } from "../pieces";

const [WIDTH, HEIGHT] = [570, 680];

/** Offers a reward for watching a video. If the video is closed early, the dialog stays open. */
export abstract class VideoDialog extends Dialog {
  protected abstract reward(): void;

  override onEnable(): void {
    Fw.sound.playSound("panelRises");
    AdManager.I.showBannerAd();
  }

  override onDisable(): void {
    Fw.sound.playSound("panelCloses");
    AdManager.I.hideBannerAd();
  }

  override onClick({ target }: StageEvent): void {
    if (target.name !== "BtnGet") return;
    AdManager.I.showRewardedVideoAd({ success: () => this.reward() });
  }
}

interface Words {
  title: string;
  get: string;
}

/** A dialog with a title, an illuminated object and a button. The object is positioned by its middle. */
export function dialog(name: string, script: ComponentClass, { title, get }: Words, thing: Child[]): Element {
  const size = title.length > 4 ? 72 : 84;
  return picture(name, "ui/dialog.png", { w: WIDTH, h: HEIGHT, parts: [part(script)] }, [
    box("thing", { x: WIDTH / 2, y: 288 }, [
      glow("light", { ...middle(0, 0, 520, 460), alpha: 0.45 }),
      picture("rays", "ui/rays.png", { ...middle(0, 0, 500, 500), blend: "add", alpha: 0.5, parts: [turns(10)] }),
      thing,
    ]),
    text("title", title, { ...TITLE, size }, middle(WIDTH / 2, 92)),
    button("BtnGet", "gold", get, { ...middle(WIDTH / 2, HEIGHT - 98, 390, 108), video: true }),
    picture("close", "ui/close.png", { ...middle(WIDTH - 8, 8, 92, 92), parts: [part(PressEffect)] }),
  ]);
}
