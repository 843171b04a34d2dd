import { Particles } from "#engine/draw";
import { ease, scaled, tween } from "#engine/time";
import { ComponentBase, Core, Util } from "../../../core";

const [GROWS, STAYS, FADES] = [0.4, 0.8, 0.8];

/** Light, confetti and a fanfare above a page, for the greatest moments. Touches pass through. */
export class Triumph extends ComponentBase {
  override initView(): void {
    Core.audio2.playSound("getItem/audio/quality-3");
    for (const key of ["sparksNd", "confettiNd"]) this.rc.get(key, Particles).play();
    Util.lightTurnAct(this.rc.get("raysNd"));
    const light = this.rc.get("lightNd");
    light.setScale(0.2);
    tween(light)
      .to(GROWS, scaled(1), { easing: ease.backOut })
      .delay(STAYS)
      .to(FADES, { opacity: 0 })
      .call(() => this.node.destroy())
      .start();
  }
}
