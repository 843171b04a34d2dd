import { clamp, toDegrees, toRadians } from "../../math";
import { Bone, type Spot } from "./bone";
import type { FigureMesh, Piece } from "./figure-mesh";
import { Hose } from "./hose";

/** Where an arm can lie: behind the trunk, before it, before the head. */
export const FAR = 0;
export const NEAR = 1;
export const TOP = 2;

/** From the wrist to the middle of the fist. */
export const FIST = 26;

interface Layer {
  held: Piece | null;
  hand: Piece;
  arm: Piece;
}

/** Angles from straight down, outwards: of the upper arm, and how much the others turn on. */
export interface Bend {
  up: number;
  fore: number;
  wrist: number;
}

export interface Held {
  swing: number;
  /** It stays upright, however the hand turns. */
  hangs: boolean;
}

const turnBetween = (from: number, to: number) => ((((to - from) % 360) + 540) % 360) - 180;

/** The angle between the sides a and b of a triangle whose third side is c. */
const corner = (a: number, b: number, c: number) =>
  toDegrees(Math.acos(clamp((a * a + b * b - c * c) / (2 * a * b), -1, 1)));

const GRIP = new Bone();

/** An arm is in the mesh three times, at three depths, and one of them is seen. */
export class Arm {
  readonly wrist = new Bone();

  readonly #hose: Hose;
  readonly #layers: Layer[] = [];
  #layer = -1;

  /** `side` is -1 on the left of the picture. */
  constructor(
    readonly side: -1 | 1,
    private readonly upper: number,
    private readonly fore: number,
  ) {
    this.#hose = new Hose(upper, fore, upper * 0.34);
  }

  /** Adds the next depth. */
  addTo(mesh: FigureMesh, holds: boolean): void {
    this.#layers.push({ held: holds ? mesh.add("", 4) : null, hand: mesh.add(), arm: mesh.add("", 14, true) });
  }

  bend(x: number, y: number, { up, fore, wrist }: Bend): void {
    const low = up + fore;
    const elbowX = x + Math.sin(toRadians(up)) * this.upper;
    const elbowY = y + Math.cos(toRadians(up)) * this.upper;
    const wristX = elbowX + Math.sin(toRadians(low)) * this.fore;
    const wristY = elbowY + Math.cos(toRadians(low)) * this.fore;
    this.#hose.set(x, y, elbowX, elbowY, wristX, wristY);
    this.wrist.set(wristX, wristY, -(low + wrist));
  }

  /** The fist goes to a place. */
  grasp(x: number, y: number, bend: Bend, to: Spot): void {
    this.reach(x, y, { ...bend, wrist: 0 }, to, 1, 0, FIST);
  }

  /**
   * The wrist goes to a place by `weight`, or what lies `beyond` it. `elbow` is the side that the elbow points to; 0: down.
   */
  reach(x: number, y: number, bend: Bend, to: Spot, weight: number, elbow: number, beyond = 0): void {
    const [upper, lower] = [this.upper, this.fore + beyond];
    const [dx, dy] = [to.x - x, to.y - y];
    const far = clamp(Math.hypot(dx, dy), Math.abs(upper - lower) + 4, upper + lower - 2);
    const way = toDegrees(Math.atan2(dx, dy));
    const side = elbow || Math.sign(way) || 1;
    const up = turnBetween(bend.up, way - side * corner(upper, far, lower));
    const fore = turnBetween(bend.fore, side * (180 - corner(upper, lower, far)));
    this.bend(x, y, { up: bend.up + up * weight, fore: bend.fore + fore * weight, wrist: bend.wrist });
  }

  draw(depth: number, hand: string, scale: number, thing: Held | null): void {
    if (depth !== this.#layer) {
      this.#layer = depth;
      for (const { held, hand, arm } of this.#layers) {
        held?.show();
        hand.show();
        arm.show();
      }
    }
    const pieces = this.#layers[depth];
    const { wrist, side } = this;
    pieces.arm.show(side < 0 ? "armL" : "armR");
    pieces.arm.follow(this.#hose);
    pieces.hand.show(`hand.${thing ? "fist" : hand}`);
    pieces.hand.place(wrist, side * scale, scale);
    pieces.held?.show(thing ? "held" : "");
    if (!thing) return;
    GRIP.on(wrist, 0, 18 * scale);
    const angle = thing.hangs ? thing.swing * 0.4 : wrist.angle + side * 84 + thing.swing * 0.2;
    pieces.held?.place(GRIP.set(GRIP.x, GRIP.y, angle));
  }
}
