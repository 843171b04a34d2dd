import type { Node } from "#engine/node";
import type { Pair } from "#engine/space";
import type { TweenValues } from "#engine/time";
import type { Model } from "../../levels";

/** The sides of the blade that are sharpened. */
export type Edge = "top" | "under" | "both" | "none";

/** How a model's handle is attached. Positions refer to the upright tool. */
export interface Hilt {
  readonly edge: Edge;
  readonly x: number;
  /** Height at which the handle ends and the blade begins. */
  readonly top: number;
  /** An axe's shaft continues up to this height. */
  readonly shaft?: number;
  /** A bar that holds separate blades: half its length along x and along z. */
  readonly bar?: Pair;
}

/** Height of the handle's node when it is attached. */
export const HANDLE_HEIGHT = 1.2;
/** Distance of the block's underside from the blank's origin when it is upright. */
export const SEAT = -0.5;
/** Where mirrored blades overlap, faces at the same depth would flicker. */
const DEPTH_GAP = 0.004;

const hilt = (edge: Edge, more: Partial<Hilt> = {}): Hilt => ({
  edge,
  x: 0,
  top: HANDLE_HEIGHT,
  ...more,
});

/** By model index. */
export const HILTS: readonly Hilt[] = [
  hilt("top", { x: -0.055, top: 1.24 }),
  hilt("under", { x: 0.02 }),
  hilt("under", { bar: [0, 0.3] }),
  hilt("under", { shaft: 2.2 }),
  hilt("none", { top: 1.24 }),
  hilt("under", { top: 1.23 }),
  hilt("top", { x: 0.03, top: 1.22 }),
  hilt("top", { top: 1.23, bar: [0.32, 0] }),
  hilt("top", { x: -0.11, top: 1.3, shaft: 2.06 }),
  hilt("none"),
  hilt("both", { x: 0.02, top: 1.3 }),
  hilt("top", { top: 1.26 }),
  hilt("both", { top: 1.63 }),
  hilt("under", { x: 0.08, top: 1.3, shaft: 2.82 }),
  hilt("none", { x: 0.01, top: 1.13 }),
  hilt("top", { top: 1.19 }),
  hilt("both", { x: 0.01, top: 1.12 }),
  hilt("top"),
  hilt("under", { top: 1.3, shaft: 1.98 }),
  hilt("none"),
];

/** The pose of the blank when the handle is attached. */
export function uprightPose({ BladePosX, BladePosY }: Model): TweenValues<Node> {
  return { x: BladePosX, y: BladePosY, eulerY: -180, eulerZ: 90 };
}

/** Poses of the tool's other blades, relative to the first. */
export function partnerPoses({ BladeCopies, BladeMirror, BladeOffset, BladePosY }: Model): TweenValues<Node>[] {
  if (BladeCopies === 1) return [];
  if (BladeCopies > 0) return [{ z: -0.25 }, { z: 0.25 }];
  if (BladeMirror > 0) return [{ x: BladeOffset, z: DEPTH_GAP, eulerY: 0 }];
  return [{ x: -0.45, y: BladePosY - BladeOffset, eulerZ: 270 }];
}
