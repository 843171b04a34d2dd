import { part } from "#engine/layout";
import { Script, type StageNode, tweenTo } from "#engine/stage";
import { ease, type Tween } from "#engine/time";

/** Animates its node when a panel opens: prizes scale up, everything else moves up into place. */
class Arrival extends Script {
  way: "rises" | "springs" = "rises";
  delay = 0;
  share = 1;

  #sunk = 0;
  #tween?: Tween<Arrival>;

  play(wait: number): void {
    this.#tween?.stop();
    this.share = 0;
    this.#show();
    const options = { delay: this.delay + wait, easing: ease.backOut, onUpdate: () => this.#show() };
    this.#tween = tweenTo<Arrival>(this, { share: 1 }, this.way === "springs" ? 380 : 300, options);
  }

  #show(): void {
    const { owner, share } = this;
    owner.alpha = Math.min(1, share * 1.6);
    if (this.way === "springs") owner.setScale(0.3 + 0.7 * share);
    else this.#sink(56 * (1 - share));
  }

  #sink(depth: number): void {
    this.owner.y += depth - this.#sunk;
    this.#sunk = depth;
  }
}

export const rises = (delay = 0) => part(Arrival, { delay });
export const springs = (delay = 0) => part(Arrival, { way: "springs", delay });

/** Starts the opening animations of a node and its descendants, after `wait` milliseconds. */
export function arrive(node: StageNode, wait = 0): void {
  for (const arrival of node.node.getComponentsInChildren(Arrival)) arrival.play(wait);
}

/** Moves slowly up and down and from side to side, to attract attention. */
export class Floating extends Script {
  #seconds = 0;
  #restY = 0;

  override onBuilt(): void {
    this.#restY = this.owner.y;
  }

  override update(dt: number): void {
    this.#seconds += dt;
    this.owner.y = this.#restY + 10 * Math.sin(this.#seconds * 2.6);
    this.owner.rotation = 3 * Math.sin(this.#seconds * 1.7);
  }
}
