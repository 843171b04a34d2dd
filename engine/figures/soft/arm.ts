import { clamp, toDegrees, toRadians } from "../../math";
import { Bone, type Spot } from "./bone";
import type { FigureMesh, Piece } from "./figure-mesh";
import { Hose } from "./hose";

/** The possible depths of an arm: behind the trunk, in front of it, or in front of the head. */
export const FAR = 0;
export const NEAR = 1;
export const TOP = 2;

/** The distance from the wrist to the middle of the fist. */
export const FIST = 26;

interface Layer {
  held: Piece | null;
  hand: Piece;
  arm: Piece;
}

/**
 * Angles in degrees, positive towards the right of the picture. `up` is that of the upper arm from the vertical, the
 * others are relative to the previous part.
 */
export interface Bend {
  up: number;
  fore: number;
  wrist: number;
}

export interface Held {
  swing: number;
  /** Whether the object stays upright when the hand turns. */
  hangs: boolean;
}

const turnBetween = (from: number, to: number) => ((((to - from) % 360) + 540) % 360) - 180;

/** The angle between the sides a and b of a triangle whose third side is c. */
const corner = (a: number, b: number, c: number) =>
  toDegrees(Math.acos(clamp((a * a + b * b - c * c) / (2 * a * b), -1, 1)));

const GRIP = new Bone();

/** The mesh contains each arm at three depths. Only one of them is visible. */
export class Arm {
  readonly wrist = new Bone();

  readonly #hose: Hose;
  readonly #layers: Layer[] = [];
  #layer = -1;

  /** `side` is -1 for the arm on the left of the picture. */
  constructor(
    readonly side: -1 | 1,
    private readonly upper: number,
    private readonly fore: number,
  ) {
    this.#hose = new Hose(upper, fore, upper * 0.34);
  }

  /** Must be called once for each depth, in ascending order. */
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

  /** Moves the fist to a point. */
  grasp(x: number, y: number, bend: Bend, to: Spot): void {
    this.reach(x, y, { ...bend, wrist: 0 }, to, 1, 0, FIST);
  }

  /**
   * Moves the wrist towards a point, completely if `weight` is 1. `beyond` extends the forearm, to move the fist there
   * instead. `elbow` is the side to which the elbow points, or 0 if it points down.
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
