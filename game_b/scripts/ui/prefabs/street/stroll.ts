import { Skeleton } from "#engine/figures";
import { Component } from "#engine/node";

/** Lets a character walk up and down, with a pause at each end. */
export class Stroll extends Component {
  static override stored = ["distance", "speed", "rest", "rests"];

  /** Distance to the right of the start position. */
  distance = 200;
  /** Design pixels per second. */
  speed = 45;
  /** Seconds of the pause at each end. */
  rest = 3;
  /** Animation during the pause. */
  rests = "idle";

  #from = 0;
  #way = 1;
  #pause = 0;

  override start(): void {
    this.#from = this.node.x;
    this.#set(this.#way, "walk");
  }

  override update(dt: number): void {
    if (this.#pause > 0) {
      this.#pause -= dt;
      if (this.#pause <= 0) this.#set(-this.#way, "walk");
      return;
    }
    this.node.x += this.#way * this.speed * dt;
    const gone = (this.node.x - this.#from) * this.#way;
    if (gone < (this.#way > 0 ? this.distance : 0)) return;
    this.#pause = this.rest;
    this.#set(this.#way, this.rests);
  }

  #set(way: number, animation: string): void {
    this.#way = way;
    this.node.scaleX = way * Math.abs(this.node.scaleX);
    this.node.getComponent(Skeleton)?.play(animation, true);
  }
}
