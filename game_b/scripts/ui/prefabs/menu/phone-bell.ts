import { Component, type Node } from "#engine/node";
import { stopTweens, tween } from "#engine/time";
import { Core, GameUtil, Util } from "../../../core";

const RING_SECONDS = 3;

/**
 * Marks the phone's button with a red dot, and lets it shake and ring, while something on the phone waits for the
 * player.
 */
export class PhoneBell extends Component {
  static override stored = ["icon", "waves", "dot"];

  icon!: Node;
  waves!: Node;
  dot!: Node;

  #sinceRing = 0;

  refresh(): void {
    const isCalling = GameUtil.isExistPhoneRedDot();
    this.dot.active = this.waves.active = isCalling;
    for (const node of [this.icon, this.waves]) stopTweens(node);
    this.icon.angle = 0;
    if (!isCalling) return;
    Util.shakeAct(this.icon);
    // Synchronised with the shaking: half a second of movement, then one second of rest.
    this.waves.opacity = 0;
    tween(this.waves).to(0.08, { opacity: 255 }).delay(0.4).to(0.3, { opacity: 0 }).delay(0.7).forever().start();
  }

  override update(dt: number): void {
    if (!this.dot.active || Core.ui.isExistWindowPage()) return;
    this.#sinceRing += dt;
    if (this.#sinceRing < RING_SECONDS) return;
    this.#sinceRing = 0;
    Core.audio.playSound("newChat");
  }
}
