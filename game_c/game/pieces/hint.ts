import { Sprite } from "#engine/draw";
import { box, type Child, type Element, type ElementOptions, middle, part, picture } from "#engine/layout";
import { Script } from "#engine/stage";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { HAND } from "../addresses";

const PARTS = ["finger", "finger/hand", "finger/ring", "finger/carried"];

export type Way = readonly (readonly [x: number, y: number])[];

/** The names of the hints whose gesture the player has done since the game was opened. */
const learned = new Set<string>();

/**
 * An animated hand that presses, moves along a path and lifts, repeatedly. Without a path it keeps pressing, while a
 * ring fills up. It stays away once the player has done what it shows.
 */
export class Hint extends Script {
  way: Way = [];
  seconds = 1;
  /** The size that the carried picture has at the start of the path, relative to that at the end. */
  startSize = 1;

  override onBuilt(): void {
    this.owner.at("finger").visible = !learned.has(this.owner.name);
    this.#play();
  }

  /** The player has done what the hand shows. */
  learn(): void {
    learned.add(this.owner.name);
    this.owner.at("finger").visible = false;
  }

  /** Shows the hand again, since the player has tried something else. */
  remind(): void {
    this.owner.at("finger").visible = true;
  }

  /** Changes the path, keeping the duration. The path starts at the hint's own position. */
  follow(way: Way): void {
    this.way = way;
    for (const path of [...PARTS, "finger/dial"]) stopTweens(this.owner.at(path));
    this.#play();
  }

  #play(): void {
    const [finger, hand, ring, carried] = PARTS.map((path) => this.owner.at(path));
    const dial = finger.at("dial").getScript(Sprite)!;
    Object.assign(dial, { fill: "radial", fillStart: 0.25 });
    const stroke = this.way.length
      ? tween(finger)
      : tween(finger).sequence(tween(dial).to(this.seconds, { fillRange: -1 }));
    for (const [x, y] of this.way) stroke.to(this.seconds / this.way.length, { x, y }, { easing: ease.sineInOut });
    tween(finger)
      .set({ x: 0, y: 0, alpha: 0 })
      .sequence(
        tween(dial).set({ fillRange: 0 }),
        tween(hand).set(scaled(1.1)),
        tween(ring).set({ ...scaled(1.8), alpha: 0 }),
        tween(carried).set(scaled(this.startSize)),
      )
      .to(0.25, { alpha: 1 })
      .parallel(tween(hand).to(0.2, scaled(0.9)), tween(ring).to(0.2, { ...scaled(1), alpha: 1 }))
      .parallel(stroke, tween(carried).to(this.seconds, scaled(1), { easing: ease.sineInOut }))
      .parallel(tween(hand).to(0.25, scaled(1.1)), tween(finger).to(0.25, { alpha: 0 }))
      .forever()
      .start();
  }
}

export const hint = (name: string, options: ElementOptions, seconds: number, way: Way = [], carried?: Child): Element =>
  box(name, { ...options, parts: [part(Hint, { way, seconds })] }, [
    box("finger", { alpha: 0 }, [
      box("carried", {}, [carried]),
      picture("dial", "ui/ring.png", { ...middle(0, 0, 150, 150), tint: "#ffcf7a" }),
      picture("ring", "ui/ring.png", middle(0, 0, 96, 96)),
      picture("hand", HAND, { w: 130, h: 130, pivot: [0.3, 0.1] }),
    ]),
  ]);
