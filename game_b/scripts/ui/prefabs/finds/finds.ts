/*
 * Reveals the items of a search in three steps, which share the icons and the best quality. `hide`
 * prepares an invisible icon for each item, so that the pictures can load while the search
 * animation runs. `leap` fans the icons out and lights them up, and `clear` destroys them and
 * hides the lights. FindsPage calls them in this order; without a preceding `hide`, `leap` has no
 * icons to move.
 */
import { Particles, Shape, Sprite } from "#engine/draw";
import { Color } from "#engine/math";
import { Component, clone, type Node } from "#engine/node";
import { ease, stopTweens, tween } from "#engine/time";
import { Core, GameUtil, type ItemData } from "../../../core";

/** Colours of the light by quality. */
const LIGHTS = ["#f3ffe6", "#8fd4ff", "#c99aff", "#ffd75e"];
const [APART, ARCH] = [118, 26];
const LEAP = 0.3;
/** From this quality on, the light covers the whole screen. */
const RARE = 2;

/** Shows found items before the reward dialog opens. The light has the colour of the best one. */
export class Finds extends Component {
  static override stored = ["rise"];

  /** How high the items jump. Negative values let them drop. */
  rise = 190;

  #icons: Node[] = [];
  #quality = 0;

  /** Loads the pictures of the items without showing them. */
  hide(items: readonly ItemData[]): void {
    // FindsPage skips its delayed `clear` if another search has started by then, so icons of the
    // previous search may still be here.
    this.clear();
    // The leading 0 covers an empty list, for which `Math.max` would return -Infinity. Items
    // without a table row or a quality count as 0.
    this.#quality = Math.max(0, ...items.map(({ itemId }) => Core.config.getItem(itemId)?.Quality ?? 0));
    const model = this.node.getChildByName("model")!;
    this.#icons = items.map(({ itemId }) => {
      // The model is hidden, so the clone has to be activated. Opacity 0 keeps it unseen until
      // `leap`.
      const icon = this.node.addChild(Object.assign(clone(model), { active: true, opacity: 0 }));
      GameUtil.loadBagItemSpFr(icon.getComponent(Sprite)!, itemId);
      return icon;
    });
  }

  leap(): void {
    const middle = (this.#icons.length - 1) / 2;
    const scale = this.#icons.length > 1 ? 1 : 1.35;
    for (const [index, icon] of this.#icons.entries()) {
      // Three items get -1, 0 and 1: x is -118, 0 and 118, and with a rise of 190 the outer two
      // end at 164, tilted by 7 degrees. Two items get -0.5 and 0.5, so they stand evenly about
      // the middle.
      const aside = index - middle;
      icon.setScale(0.2);
      icon.opacity = 255;
      tween(icon)
        .to(
          LEAP,
          { x: aside * APART, y: this.rise - ARCH * aside * aside, angle: -7 * aside, scaleX: scale, scaleY: scale },
          { easing: ease.backOut },
        )
        .start();
    }
    const light = this.node.getChildByName("light")!;
    // Quality 0 gives half the size and 6 sparks, quality 3 gives 1.01 and 48 sparks.
    const size = 0.5 + 0.17 * this.#quality;
    light.getComponent(Sprite)!.color = Color.from(LIGHTS[this.#quality]);
    light.active = true;
    light.setPosition(0, this.rise);
    light.setScale(0.1);
    tween(light).to(LEAP, { scaleX: size, scaleY: size, angle: 40 }, { easing: ease.quadOut }).start();
    const sparks = this.node.getChildByName("sparks")!;
    sparks.y = this.rise;
    sparks.getComponent(Particles)!.emit(6 + 14 * this.#quality);
    if (this.#quality >= RARE) this.#highlightRare(LIGHTS[this.#quality]);
  }

  #highlightRare(colour: string): void {
    Core.audio2.playSound(`getItem/audio/rare-${this.#quality}`);
    const flash = this.node.getChildByName("flash")!;
    flash.getComponent(Shape)!.color = Color.from(colour);
    Object.assign(flash, { active: true, opacity: 230 });
    stopTweens(flash);
    tween(flash).to(0.5, { opacity: 0 }, { easing: ease.quadOut }).start();
    const halo = this.node.getChildByName("halo")!;
    halo.getComponent(Sprite)!.color = Color.from(colour);
    Object.assign(halo, { active: true, y: this.rise, angle: 0 });
    halo.setScale(0.2);
    // `clear` only hides the halo, whose tween lasts 2.3 seconds. Without this, a second find in
    // that time would have two tweens turning it.
    stopTweens(halo);
    tween(halo).to(LEAP, { scaleX: 1, scaleY: 1, angle: -30 }, { easing: ease.quadOut }).to(2, { angle: -90 }).start();
    // The delay lets the leap end first, since both tweens change `y`. The hop is relative and
    // goes down as far as up, so each icon returns to its place in the arch.
    for (const icon of this.#icons)
      tween(icon).delay(LEAP).by(0.1, { y: 26 }).by(0.16, { y: -26 }, { easing: ease.quadIn }).start();
  }

  clear(): void {
    for (const icon of this.#icons) {
      stopTweens(icon);
      icon.destroy();
    }
    this.#icons = [];
    for (const name of ["flash", "halo", "light"]) this.node.getChildByName(name)!.active = false;
  }
}
