import type { Point } from "#engine/math";
import { seededRandom } from "#engine/time";
import { Blank, facing, type Silhouette, UNITS_PER_PIXEL } from "./blank";
import { type HeadShape, mountedHead, reaches } from "./grind-heads";
import { LevelTarget } from "./level-target";
import { MODELS } from "./models";
import { FULL_COUNT, planOf } from "./plan";
import { errorSum } from "./score";
import type { StepGuide } from "./step-guide";

/** How far a calm finger moves in one frame. */
const PACE = 4 * UNITS_PER_PIXEL;
const MAX_STROKES = 12;

/** What a player sees in one step. */
export interface Sight {
  readonly blank: Blank;
  readonly head: HeadShape;
  readonly guide: StepGuide;
  /** The outline of the finished blade, shown as paler wood. */
  readonly blade: Silhouette;
}

export interface Manner {
  /** Distance that it keeps above the dashed line, in stage pixels. */
  readonly distance?: number;
  /** How much it trembles to each side, in stage pixels. */
  readonly tremble?: number;
  readonly seed?: number;
}

/**
 * A simulated player, who only uses what the level shows. It proves that every level can be won, and provides the
 * hints' movements.
 */
export class GuidedHand {
  readonly #chance: () => number;

  constructor(private readonly manner: Manner = {}) {
    this.#chance = seededRandom(manner.seed ?? 1);
  }

  /**
   * The shaft's positions relative to the blank in each frame: down to the wood that must go, along it, and up again.
   */
  stroke(sight: Sight): Point[] {
    const places = Array.from({ length: 867 }, (_, index) => 1.3 - index * UNITS_PER_PIXEL);
    const ride = places.map((x) => ({ x, y: this.#lowest(sight, x) }));
    const bites = ride.map((shaft) => bitesMarkedWood(sight, shaft));
    const way = ride.slice(bites.indexOf(true), bites.lastIndexOf(true) + 1).filter(({ y }) => Number.isFinite(y));
    if (way.length === 0) return [];
    const clear = sight.blank.model.WoodHeight + 0.45;
    return this.#shaken(limitSpeed([{ ...way[0], y: clear }, ...way, { ...way.at(-1)!, y: clear }]));
  }

  /** The lowest position of the head at x that touches the dashed line but not the blade. */
  #lowest({ blank, head, guide, blade }: Sight, x: number): number {
    let lowest = -Infinity;
    guide.line.forEach((dash, k) => {
      if (!blank.hasWood[k] || !reaches(head, x - blank.x(k))) return;
      const rest = Number.isNaN(dash)
        ? blade.top[k] > blade.low[k]
          ? facing(blank, blade, k)
          : blank.surface(k)
        : dash;
      lowest = Math.max(lowest, rest + head.depth(x - blank.x(k)));
    });
    return lowest + (this.manner.distance ?? 0) * UNITS_PER_PIXEL;
  }

  /** Adds trembling with about eight movements per second. */
  #shaken(way: Point[]): Point[] {
    const size = (this.manner.tremble ?? 0) * UNITS_PER_PIXEL;
    const shake = () => {
      const [phase, speed] = [this.#chance() * 7, 0.7 + this.#chance() * 0.3];
      return (frame: number) => size * Math.sin(phase + frame * speed);
    };
    const [sideways, upward] = [shake(), shake()];
    return way.map(({ x, y }, frame) => ({ x: x + sideways(frame), y: y + upward(frame) }));
  }
}

function bitesMarkedWood({ blank, head, guide }: Sight, shaft: Point): boolean {
  return guide.floor.some((floor, k) => {
    const d = shaft.x - blank.x(k);
    return guide.holdsWood(blank, k) && reaches(head, d) && shaft.y - head.depth(d) < floor;
  });
}

/**
 * Limits the speed, and slows down at corners. At a vertical edge it first moves up and then sideways, or first
 * sideways and then down.
 */
function limitSpeed(way: Point[]): Point[] {
  const frames = [way[0]];
  for (const [index, to] of way.entries()) {
    const from = frames.at(-1)!;
    const rise = to.y - from.y;
    const isAtWall = Math.abs((way[index + 1] ?? to).y - to.y) > PACE;
    if (!isAtWall && Math.hypot(to.x - from.x, rise) < PACE) continue;
    const parts = Math.ceil(Math.abs(rise) / (2 * PACE));
    for (let part = 1; part < parts; part++)
      frames.push({ x: rise > 0 ? from.x : to.x, y: from.y + (rise * part) / parts });
    frames.push(to);
  }
  return frames;
}

/** Grinds a whole model without a scene. Returns the strokes of each step; throws if a step can't be completed. */
export function grindByGuide(modelIndex: number, manner: Manner = {}, count = FULL_COUNT) {
  const model = MODELS[modelIndex];
  const { blade, guides } = planOf(modelIndex, count);
  const blank = new Blank(model, count);
  const hand = new GuidedHand(manner);
  const strokes = guides.map((guide, step) => {
    if (step > 0 && step === model.FlipStep) blank.turnOver();
    const head = mountedHead(model.LevelRecipe[step]);
    let made = 0;
    for (; guide.istouch(blank) && !blank.isRuined; made++) {
      if (made === MAX_STROKES) throw new Error(`Step ${step} of model ${modelIndex + 1} can't be cleared`);
      for (const shaft of hand.stroke({ blank, head, guide, blade })) blank.grind(head, shaft);
    }
    guide.breakCrumbs(blank);
    return made;
  });
  return { blank, strokes, error: errorSum(blank.samples, LevelTarget(modelIndex)) };
}
