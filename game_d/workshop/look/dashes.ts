import { toDegrees, Vec2 } from "#engine/math";
import { Component, Node } from "#engine/node";
import { Instances, Material, shapes } from "#engine/space";
import type { Blank, StepGuide } from "../../levels";
import { BLOCK_DEPTH } from "./block";

const LENGTH = 0.042;
const THICKNESS = 0.012;
const PITCH = 0.068;
/** A larger difference in height between two slices is drawn as a vertical line with corners. */
const WALL = 0.05;
/** A dash is shown as long as there is marked wood within this distance. */
const SIGHT = 0.06;
const FRONT = -BLOCK_DEPTH / 2 - 0.004;
const RIM = 0.004;

const capsule = (radius: number) =>
  shapes.fuse([
    shapes.plane(LENGTH - THICKNESS, 2 * radius),
    ...[-1, 1].map((end) => shapes.disc(radius, 10).moved((end * (LENGTH - THICKNESS)) / 2, 0, 0)),
  ]);

/** Has a dark border, to be visible on pale wood too. */
const DASH = shapes.fuse([
  capsule(THICKNESS / 2 + RIM).painted(0x9a4f14),
  capsule(THICKNESS / 2)
    .painted(0xffffff)
    .moved(0, 0, -0.002),
]);
const CHALK = new Material({ kind: "unlit", vertexColors: true, side: "both", toneMapped: false });
const RED_CHALK = CHALK.copy({ color: 0xff2010 });
/** Seconds for which they are red, then white, and so on. */
const BLINK = 0.09;

export const chalk = (capacity: number): Instances =>
  new Node("guide").addComponent(Instances, {
    shape: DASH,
    material: CHALK,
    castsShadow: false,
    takesShadow: false,
    capacity,
  });

interface Dash {
  at: Vec2;
  angle: number;
  /** The slices for which it is shown. */
  slices: number[];
  /** Negative until its turn to appear. */
  size: number;
}

/** The dashed line of a step. The dashes appear one after the other, and vanish as the wood is removed. */
export class Dashes extends Component {
  #blank!: Blank;
  #guide!: StepGuide;
  #dashes: Dash[] = [];
  #drawn!: Instances;
  #secondsToWarn = 0;

  static make(blank: Blank, guide: StepGuide): Dashes {
    const dashes = runsOf(blank, guide)
      .flatMap(legsOf)
      .flatMap((leg) => dashesAlong(leg, blank));
    for (const [index, dash] of dashes.entries()) dash.size = (-2.5 * index) / dashes.length;
    const drawn = chalk(dashes.length);
    const made = drawn.node.addComponent(Dashes);
    made.#blank = blank;
    made.#guide = guide;
    made.#dashes = dashes;
    made.#drawn = drawn;
    return made;
  }

  /** Blinks red three times. */
  warn(): void {
    this.#secondsToWarn = 5 * BLINK;
  }

  override lateUpdate(dt: number): void {
    this.#secondsToWarn = Math.max(0, this.#secondsToWarn - dt);
    this.#drawn.material = Math.ceil(this.#secondsToWarn / BLINK) % 2 ? RED_CHALK : CHALK;
    for (const [index, dash] of this.#dashes.entries()) {
      const isNeeded = dash.slices.some((k) => this.#guide.holdsWood(this.#blank, k));
      const size = isNeeded ? Math.min(1, dash.size + dt * 8) : Math.max(0, dash.size - dt * 8);
      if (size === dash.size) continue;
      dash.size = size;
      this.#drawn.place(index, {
        at: [dash.at.x, dash.at.y, FRONT],
        turn: [0, 0, dash.angle],
        scale: Math.max(0, size),
      });
    }
  }
}

/** The connected parts of the line, as far as there is wood. */
function runsOf(blank: Blank, { line }: StepGuide): Vec2[][] {
  const runs: Vec2[][] = [[]];
  for (const [k, height] of line.entries()) {
    if (blank.hasWood[k] && height > blank.surface(k) - blank.heights[k] - 0.02)
      runs.at(-1)!.push(new Vec2(blank.x(k), height));
    else runs.push([]);
  }
  return runs.filter((run) => run.length > 1);
}

/** Splits a part at its corners, so that no dash cuts a corner. */
function legsOf(run: Vec2[]): Vec2[][] {
  const legs = [[run[0]]];
  for (let index = 1; index < run.length; index++) {
    const [last, next] = [run[index - 1], run[index]];
    if (Math.abs(next.y - last.y) > WALL) legs.push([last, new Vec2(last.x, next.y)], [next]);
    else legs.at(-1)!.push(next);
  }
  return legs.filter((leg) => leg.length > 1);
}

function dashesAlong(run: Vec2[], blank: Blank): Dash[] {
  const reached = [0];
  for (let index = 1; index < run.length; index++)
    reached.push(reached[index - 1] + run[index].minus(run[index - 1]).length);
  const whole = reached.at(-1)!;
  const pointAt = (way: number) => {
    const next = Math.max(
      1,
      reached.findIndex((length) => length >= Math.min(way, whole)),
    );
    return run[next - 1].lerp(run[next], (way - reached[next - 1]) / (reached[next] - reached[next - 1]));
  };
  const count = Math.max(1, Math.round(whole / PITCH));
  return Array.from({ length: count }, (_, index) => {
    const [from, to] = [-1, 1].map((end) => pointAt(((index + 0.5) * whole) / count + (end * LENGTH) / 3));
    const at = from.lerp(to, 0.5);
    const slices = [...blank.heights.keys()].filter((k) => Math.abs(blank.x(k) - at.x) < SIGHT);
    return { at, angle: toDegrees(Math.atan2(to.y - from.y, to.x - from.x)), slices, size: 0 };
  });
}
