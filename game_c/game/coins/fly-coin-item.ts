import { type Point, Vec2 } from "#engine/math";
import { pool, Script, type StageImage } from "#engine/stage";
import { seededRandom } from "#engine/time";
import { Fw } from "../../framework";

export const COIN_POOL = "earn_single";
const SPRAY_FRAMES = 10;
/** Separate from the game's random numbers, so that an animation doesn't change which stones are found. */
export const coinRandom = seededRandom(7);

/** One coin of a burst: it flies outwards, stops for a frame, then accelerates towards its target. */
export class FlyCoinItem extends Script<StageImage> {
  onLanded?: () => unknown;

  #target: Point = new Vec2();
  /** Pixels per frame, and its change per frame. */
  #speed = { x: 0, y: 0 };
  #pull = { x: 0, y: 0 };
  #frame = 0;
  #lastFrame = Infinity;

  launch(speed: Point, target: Point): void {
    this.#speed = { ...speed };
    this.#target = target;
    this.#pull = { x: 0, y: 0 };
    this.#frame = 0;
    this.#lastFrame = Infinity;
    this.owner.rotation = speed.x * 2;
  }

  override update(): void {
    if (++this.#frame === SPRAY_FRAMES) this.#aim();
    else if (this.#frame <= this.#lastFrame) this.#move();
    else this.#land();
  }

  override onDisable(): void {
    Fw.sound.playSound("coin");
    pool.put(COIN_POOL, this.owner);
  }

  #aim(): void {
    const frames = 20 + Math.ceil(20 * coinRandom());
    const pullOn = (axis: "x" | "y") =>
      (2 * (this.#target[axis] - this.owner[axis] - this.#speed[axis] * frames)) / (frames * (frames + 1));
    this.#pull = { x: pullOn("x"), y: pullOn("y") };
    this.#lastFrame = SPRAY_FRAMES + frames;
  }

  #move(): void {
    const { owner } = this;
    this.#speed.x += this.#pull.x;
    this.#speed.y += this.#pull.y;
    owner.setPosition(owner.x + this.#speed.x, owner.y + this.#speed.y);
    // The scale imitates a spinning coin.
    owner.scaleX = 0.85 + 0.35 * Math.cos(this.#frame * 0.4 + owner.rotation);
  }

  #land(): void {
    this.owner.removeFromParent();
    this.onLanded?.();
  }
}
