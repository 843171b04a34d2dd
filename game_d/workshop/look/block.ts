import { clamp } from "#engine/math";
import { Component, Node } from "#engine/node";
import { type Hooks, Instances, type Pair, type Shape, shapes } from "#engine/space";
import { type Silhouette, sliceX } from "../../levels";
import { evenRuns } from "./runs";
import { wood } from "./wood";

export const BLOCK_DEPTH = 0.3;
const ROUNDING = 0.02;
/** Neighbouring slices with a smaller difference in height are shaded as one smooth surface, others as a step. */
const JOINED = 0.06;
/** A value of `shed` with which all wood is there. */
const WHOLE = -2;

/**
 * `top` and `low` hold the heights and slopes at a bar's left and right side, `pale` the heights of the blade inside,
 * `reach` half its length, and `wall` the visible part of each side: the lower and upper end of what the neighbouring
 * bar doesn't cover.
 */
const BARS: Hooks = {
  declare: "varying vec2 beyondBlade, spare, fromEdge; varying float aboveMark;",
  declareVertex: "attribute vec4 top, low, pale, wall; attribute vec2 ride, marked; attribute float reach;",
  normal: /* glsl */ `
    vec4 lean = mix(low, top, ride.x);
    objectNormal = normalize(vec3(normal.x - mix(lean.z, lean.w, step(0.0, position.x)) * normal.y, normal.yz));`,
  position: /* glsl */ `
    float joint = step(0.0, position.x), along = instanceMatrix[3].x + position.x * reach;
    vec2 span = vec2(mix(low.x, low.y, joint), mix(top.x, top.y, joint));
    vec2 blade = vec2(mix(pale.x, pale.y, joint), mix(pale.z, pale.w, joint));
    float husk = smoothstep(shed - 0.3, shed, along);
    transformed.y = mix(span.x, span.y, ride.x) + ride.y * min(1.0, (span.y - span.x) / 0.05);
    transformed.z *= step(0.001, span.y - span.x) * husk;
    // Where a neighbour hides an end, it would shimmer through the front.
    vec2 free = mix(wall.xy, wall.zw, joint);
    transformed.y = mix(transformed.y, clamp(transformed.y, free.x, free.y), abs(normal.x));
    inWood = vec3(along, transformed.yz);
    transformed.x *= reach * step(0.001, husk);
    beyondBlade = blade.y > blade.x ? vec2(blade.x - transformed.y, transformed.y - blade.y) : vec2(1.0);
    fromEdge = vec2(transformed.y - span.x, span.y - transformed.y);
    spare = blade.y > blade.x ? vec2(blade.x - span.x, span.y - blade.y) : vec2(1.0);
    aboveMark = upward * transformed.y - mix(marked.x, marked.y, joint);`,
  // While wood is being shed, the rest hides the sharpened blade inside, whose surface is nearly the same.
  placed: "if (shed > -1.5) gl_Position.z -= 1e-3 * husk * husk * gl_Position.w;",
  color: /* glsl */ `
    float seam = abs(fract((1.0 - inWood.x) / sliceWidth + 0.5) - 0.5) * 2.0;
    float isResolved = 1.0 - smoothstep(0.2, 0.4, fwidth(inWood.x) / sliceWidth);
    diffuseColor.rgb *= 1.0 - 0.04 * isResolved * smoothstep(0.72, 0.95, seam) * step(0.149, abs(inWood.z));
    vec2 bark = smoothstep(0.0, 0.006, beyondBlade) * smoothstep(0.03, 0.042, spare);
    vec3 chestnut = vec3(0.50, 0.185, 0.05) * (0.5 + 0.85 * diffuseColor.g);
    diffuseColor.rgb = mix(diffuseColor.rgb, chestnut, max(bark.x, bark.y));
    vec2 sore = smoothstep(0.015, 0.06, -spare) * (1.0 - smoothstep(0.0, 0.07, fromEdge));
    diffuseColor.rgb *= mix(vec3(1.0), vec3(1.0, 0.2, 0.16), max(sore.x, sore.y));`,
  glow: /* glsl */ `
    totalEmissiveRadiance += vec3(0.42, 0.17, 0.01) * beckon * smoothstep(0.0, 0.006, aboveMark);
    float fromHead = upward > 0.0 ? fromEdge.y : fromEdge.x;
    float pain = alarm * (1.0 - smoothstep(0.15, 0.4, abs(inWood.x - wound))) * (1.0 - smoothstep(0.02, 0.08, fromHead));
    diffuseColor.rgb = mix(diffuseColor.rgb, vec3(0.9, 0.02, 0.02), pain);
    totalEmissiveRadiance += vec3(0.7, 0.0, 0.0) * pain;`,
};

const UNMARKED = 9;
/**
 * What is known of each side of a slice: height and slope of the wood's top and underside, the blade's underside and
 * top, and the mark. If neighbours differ less from a straight line than this, they are drawn as one bar.
 */
const TOLERANCES = [0.0006, 0.02, 0.0006, 0.02, 0.0006, 0.0006, 0.004];

/**
 * Draws the wood in one call: brown where it must be removed, pale where the blade is, red where the blade was damaged.
 */
export class Block extends Component {
  /** Wood with an x below this is gone, and it becomes thinner towards it. */
  shed = WHOLE;
  /** From 0 to 1: how brightly the marked wood glows. */
  beckon = 0;
  /** From 0 to 1: how red the edge around `wound` is, the x at which the blade was damaged last. */
  alarm = 0;
  wound = 0;

  #bars!: Instances;
  #wooden!: Silhouette;
  #blade!: Silhouette;
  #marks: readonly number[] = [];
  #isWhole = true;

  static make(wooden: Silhouette, blade: Silhouette): Block {
    const count = wooden.top.length;
    const block = new Node("block").addComponent(Block);
    const uniforms = { sliceWidth: 2 / count, shed: block.shed, beckon: 0, upward: 1, alarm: 0, wound: 0 };
    block.#bars = block.node.addComponent(Instances, {
      shape: BAR,
      material: wood(BARS, { roughness: 0.58, uniforms }),
      attributes: { top: 4, low: 4, pale: 4, wall: 4, marked: 2, reach: 1 },
      capacity: count,
    });
    block.#marks = wooden.top.map(() => UNMARKED);
    block.#blade = blade;
    block.show(wooden);
    return block;
  }

  show(wooden: Silhouette): void {
    this.#wooden = wooden;
    this.#arrange();
  }

  /** Marks the wood above these heights, or below them if `upward` is -1. NaN marks nothing. */
  mark(heights: readonly number[], upward: 1 | -1): void {
    this.#marks = heights.map((height) => (Number.isNaN(height) ? UNMARKED : height * upward));
    this.#bars.material!.set({ uniforms: { upward } });
    this.#arrange();
  }

  override lateUpdate(): void {
    if (this.#isWhole !== this.shed <= WHOLE) this.#arrange();
    this.#bars.material!.setFloat("shed", this.shed);
    for (const name of ["beckon", "alarm", "wound"] as const) this.#bars.material!.setFloat(name, this[name]);
  }

  /** While wood is being shed, each slice has its own thickness. */
  #arrange(): void {
    const bars = this.#bars;
    const wooden = this.#wooden;
    const count = wooden.top.length;
    const sides = { left: this.#sides(1), right: this.#sides(-1) };
    this.#isWhole = this.shed <= WHOLE;
    const runs = this.#isWhole ? evenRuns(sides, TOLERANCES) : wooden.top.map((_, k) => [k, k] as const);
    const shown = runs.filter(([first]) => wooden.top[first] > wooden.low[first]);
    const [top, low, pale, wall, marked, reach] = ["top", "low", "pale", "wall", "marked", "reach"].map((name) =>
      bars.values(name),
    );
    for (const [index, [first, last]] of shown.entries()) {
      const at = (value: number) => [
        sides.left[last * TOLERANCES.length + value],
        sides.right[first * TOLERANCES.length + value],
      ];
      bars.place(index, { at: [(sliceX(first, count) + sliceX(last, count)) / 2, 0, 0] });
      top.set([...at(0), ...at(1)], index * 4);
      low.set([...at(2), ...at(3)], index * 4);
      pale.set([...at(4), ...at(5)], index * 4);
      marked.set(at(6), index * 2);
      wall.set([...freeEnd(wooden, last, 1), ...freeEnd(wooden, first, -1)], index * 4);
      // Slightly longer than necessary, to avoid gaps between neighbours.
      reach[index] = (last - first + 1.03) / count;
    }
    bars.count = shown.length;
  }

  /** The values of `TOLERANCES` for the side of each slice that faces slice k + `toward`. */
  #sides(toward: 1 | -1): Float32Array {
    const wooden = this.#wooden;
    const blade = this.#blade;
    const count = wooden.top.length;
    const sides = new Float32Array(count * TOLERANCES.length);
    for (let k = 0; k < count; k++) {
      const [top, low] = [wooden.top, wooden.low].map((side) => jointOf(wooden, side, k, toward));
      const slope = (side: readonly number[], joint: number) => clamp((side[k] - joint) * toward * count, -3, 3);
      const values = [
        top,
        slope(wooden.top, top),
        low,
        slope(wooden.low, low),
        jointOf(blade, blade.low, k, toward),
        jointOf(blade, blade.top, k, toward),
        markNear(this.#marks, k, toward),
      ];
      sides.set(values, k * TOLERANCES.length);
    }
    return sides;
  }
}

function markNear(marks: readonly number[], k: number, toward: 1 | -1): number {
  const [here, near] = [marks[k], marks[k + toward]];
  return Math.abs(near - here) < JOINED ? (here + near) / 2 : here;
}

function isJoined({ top, low }: Silhouette, side: readonly number[], k: number, toward: 1 | -1): boolean {
  const other = k + toward;
  return top[k] > low[k] && top[other] > low[other] && Math.abs(side[k] - side[other]) < JOINED;
}

/** The lower and upper end of the part of a slice's side that its neighbour doesn't cover. */
function freeEnd({ top, low }: Silhouette, k: number, toward: 1 | -1): Pair {
  const other = k + toward;
  if (!(top[other] > low[other])) return [low[k], top[k]];
  const [isAbove, isBelow] = [top[k] - top[other] >= JOINED, low[other] - low[k] >= JOINED];
  // Completely covered: an empty range in the middle, where it is hidden.
  if (!isAbove && !isBelow) return [(low[k] + top[k]) / 2, (low[k] + top[k]) / 2];
  // Extended by the radius of the neighbour's rounded edge, to avoid a gap.
  return [isBelow ? low[k] : top[other] - ROUNDING, isAbove ? top[k] : low[other] + ROUNDING];
}

function jointOf(wooden: Silhouette, side: readonly number[], k: number, toward: 1 | -1): number {
  return isJoined(wooden, side, k, toward) ? (side[k] + side[k + toward]) / 2 : side[k];
}

/**
 * A bar from -1 to 1 with rounded edges and no height. The attribute `ride` of each vertex tells whether it belongs to the
 * top, and its distance from the edge.
 */
function bar(): Shape {
  const ring = [-90, 0, 90, 180].flatMap((from) =>
    [0, 45, 90].map((degrees) => {
      const angle = ((from + degrees) * Math.PI) / 180;
      const [isTop, side, y, z] = [from === 0 || from === 90, from <= 0 ? 1 : -1, Math.sin(angle), Math.cos(angle)];
      const ride = [Number(isTop), (y + (isTop ? -1 : 1)) * ROUNDING];
      return { ride, z: side * (BLOCK_DEPTH / 2 - ROUNDING) + z * ROUNDING, normal: [0, y, z] };
    }),
  );
  const [positions, normals, rides, indices]: number[][] = [[], [], [], []];
  for (const isCap of [false, true])
    for (const end of [-1, 1])
      for (const { ride, z, normal } of ring) {
        positions.push(end, 0, z);
        normals.push(...(isCap ? [end, 0, 0] : normal));
        rides.push(...ride);
      }
  const around = ring.length;
  for (let here = 0; here < around; here++) {
    const next = (here + 1) % around;
    indices.push(here, around + here, around + next, here, around + next, next);
    if (here === 0 || next === 0) continue;
    indices.push(2 * around, 2 * around + here, 2 * around + next, 3 * around, 3 * around + next, 3 * around + here);
  }
  return shapes.from({ positions, normals, indices, attributes: { ride: [2, rides] } });
}

const BAR = bar();
