import { part } from "#engine/layout";
import { Component } from "#engine/node";
import { ease, loop, stopTweens, tween } from "#engine/time";

class PopIn extends Component {
  override onEnable(): void {
    const { node } = this;
    stopTweens(node);
    node.setScale(loop.logicPaused ? 1 : 0.8);
    tween(node).to(0.2, { scaleX: 1, scaleY: 1 }, { easing: ease.backOut }).start();
  }
}

/** For `parts`: the element pops up around its pivot whenever it is shown. */
export const POPS_IN = [part(PopIn)];

/** Swings its node about its pivot, by this many degrees to each side. */
export class Sway extends Component {
  degrees = 2;
  seconds = 4;

  #time = 0;

  override update(dt: number): void {
    this.#time += dt;
    this.node.angle = this.degrees * Math.sin((2 * Math.PI * this.#time) / this.seconds);
  }
}
