import { clamp } from "#engine/math";
import { Component, Node } from "#engine/node";
import { type Hooks, Instances, type Pair, type Shape, shapes } from "#engine/space";
import { type Silhouette, sliceX } from "../../levels";
import { wood } from "./wood";

export const BLOCK_DEPTH = 0.3;
const ROUNDING = 0.02;
/** Neighbouring slices with a smaller difference in height are shaded as one smooth surface, others as a step. */
const JOINED = 0.06;

/**
 * `top` and `low` hold the heights and slopes at a slice's left and right side, `pale` the heights of the blade inside,
 * and `wall` the visible part of each side: the lower and upper end of what the neighbouring slice doesn't cover.
 */
const SLICES: Hooks = {
  declare: "varying vec2 beyondBlade, spare, fromEdge; varying float aboveMark;",
  declareVertex: "attribute vec4 top, low, pale, wall; attribute vec2 ride; attribute float marked;",
  normal: /* glsl */ `
    vec4 lean = mix(low, top, ride.x);
    objectNormal = normalize(vec3(normal.x - mix(lean.z, lean.w, step(0.0, position.x)) * normal.y, normal.yz));`,
  position: /* glsl */ `
    float joint = step(0.0, position.x), along = instanceMatrix[3].x + position.x;
    vec2 span = vec2(mix(low.x, low.y, joint), mix(top.x, top.y, joint));
    vec2 blade = vec2(mix(pale.x, pale.y, joint), mix(pale.z, pale.w, joint));
    float husk = smoothstep(shed - 0.3, shed, along);
    transformed.y = mix(span.x, span.y, ride.x) + ride.y * min(1.0, (span.y - span.x) / 0.05);
    transformed.z *= step(0.001, span.y - span.x) * husk;
    // Where a neighbour hides an end, it would shimmer through the front.
    vec2 free = mix(wall.xy, wall.zw, joint);
    transformed.y = mix(transformed.y, clamp(transformed.y, free.x, free.y), abs(normal.x));
    inWood = vec3(along, transformed.yz);
    transformed.x *= step(0.001, husk);
    beyondBlade = blade.y > blade.x ? vec2(blade.x - transformed.y, transformed.y - blade.y) : vec2(1.0);
    fromEdge = vec2(transformed.y - span.x, span.y - transformed.y);
    spare = blade.y > blade.x ? vec2(blade.x - span.x, span.y - blade.y) : vec2(1.0);
    aboveMark = upward * transformed.y - marked;`,
  color: /* glsl */ `
    float seam = abs(fract((1.0 - inWood.x) / sliceWidth + 0.5) - 0.5) * 2.0;
    float isResolved = 1.0 - smoothstep(0.2, 0.4, fwidth(inWood.x) / sliceWidth);
    diffuseColor.rgb *= 1.0 - 0.04 * isResolved * smoothstep(0.72, 0.95, seam) * step(0.149, abs(inWood.z));
    vec2 bark = smoothstep(0.0, 0.006, beyondBlade) * smoothstep(0.018, 0.034, spare);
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
 * Draws all slices of the wood in one call: brown where they must be removed, pale where the blade is, red where the
 * blade was damaged.
 */
export class Block extends Component {
  /** Wood with an x below this is gone, and it becomes thinner towards it. */
  shed = -2;
  /** From 0 to 1: how brightly the marked wood glows. */
  beckon = 0;
  /** From 0 to 1: how red the edge around `wound` is, the x at which the blade was damaged last. */
  alarm = 0;
  wound = 0;

  #slices!: Instances;

  static make(wooden: Silhouette, blade: Silhouette): Block {
    const count = wooden.top.length;
    const block = new Node("block").addComponent(Block);
    const uniforms = { sliceWidth: 2 / count, shed: block.shed, beckon: 0, upward: 1, alarm: 0, wound: 0 };
    const slices = block.node.addComponent(Instances, {
      // Slightly wider than necessary, to avoid gaps between neighbours.
      shape: slice(2.06 / count),
      material: wood(SLICES, { roughness: 0.58, uniforms }),
      attributes: { top: 4, low: 4, pale: 4, wall: 4, marked: 1 },
      capacity: count,
    });
    block.#slices = slices;
    for (let k = 0; k < count; k++) slices.place(k, { at: [sliceX(k, count), 0, 0] });
    slices.values("marked").fill(UNMARKED);
    block.showBlade(blade);
    block.show(wooden);
    return block;
  }

  /** The part of the wood that is shown as pale. */
  showBlade(blade: Silhouette): void {
    const pale = this.#slices.values("pale");
    for (let k = 0; k < blade.top.length; k++) {
      const joints = [blade.low, blade.top].flatMap((side) => [
        jointOf(blade, side, k, 1),
        jointOf(blade, side, k, -1),
      ]);
      pale.set(joints, k * 4);
    }
  }

  show(wooden: Silhouette): void {
    const count = wooden.top.length;
    const wall = this.#slices.values("wall");
    for (let k = 0; k < count; k++) wall.set([...freeEnd(wooden, k, 1), ...freeEnd(wooden, k, -1)], k * 4);
    for (const name of ["top", "low"] as const) {
      const [side, values] = [wooden[name], this.#slices.values(name)];
      for (let k = 0; k < count; k++) {
        const [next, last] = [jointOf(wooden, side, k, 1), jointOf(wooden, side, k, -1)];
        values[k * 4] = next;
        values[k * 4 + 1] = last;
        values[k * 4 + 2] = clamp((side[k] - next) * count, -3, 3);
        values[k * 4 + 3] = clamp((last - side[k]) * count, -3, 3);
      }
    }
  }

  /** Marks the wood above these heights, or below them if `upward` is -1. NaN marks nothing. */
  mark(heights: readonly number[], upward: 1 | -1): void {
    this.#slices.values("marked").set(heights.map((height) => (Number.isNaN(height) ? UNMARKED : height * upward)));
    this.#slices.material!.set({ uniforms: { upward } });
  }

  override lateUpdate(): void {
    this.#slices.material!.setFloat("shed", this.shed);
    for (const name of ["beckon", "alarm", "wound"] as const) this.#slices.material!.setFloat(name, this[name]);
  }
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
 * A short bar with rounded edges and no height. The attribute `ride` of each vertex tells whether it belongs to the
 * top, and its distance from the edge.
 */
function slice(width: number): Shape {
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
        positions.push((end * width) / 2, 0, z);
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
